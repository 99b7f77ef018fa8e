import { call, delay, put, race, take } from 'typed-redux-saga';
import { config } from '#/core/config';
import { getSmoochAppId } from '#/core/levels';
import { metaInfoActions } from '#/core/meta-info-slice';
import { getParentAndNodeById } from '#/core/service-tree';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { executeNodeType } from '#/lobby/services/execute-node';
import { followLink } from '#/navigation/follow-link';
import { navigate } from '#/navigation/navigation-service';
import { type ChatWindowRequest, guestChatActions } from './guest-chat-slice';

const WEB = /^https?:\/\/./i;
const LOBBY = 'main-lobby';
const CHAT = 'guest-chat';
/** The other tabs: whoever goes there has left the page that the chat led to. */
const ELSEWHERE = ['user-profile', 'message-list', 'explore-scroller', 'brand-home'];
/** The lobby may have to load first. */
const PAGE_OPENS = 10_000;

const queryOf = (link: string) =>
  Object.fromEntries([...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]));

/** A page of the menu, which the lobby opens; one of a carousel opens at once. */
function openNode(link: string) {
  const { node_id: nodeId = '', external_id: id } = queryOf(link);
  if (!link.includes('&page=carousel')) return navigate('Lobby', { deepLink: { nodeId } });
  const { property, brand } = currentState();
  const found = id && getParentAndNodeById((property.guestServices ?? brand.guestServices)?.lobby, id);
  if (found) executeNodeType({ ...found, isBrandLobby: !property.guestServices, isFromOutside: true });
}

function* nextScreen() {
  const { screenName } = yield* take<ReturnType<typeof metaInfoActions.setScreenName>>(
    metaInfoActions.setScreenName.type,
  );
  return screenName;
}

function* untilPageOpens() {
  let name = LOBBY;
  while (name === LOBBY || name === CHAT) name = yield* call(nextScreen);
}

/** The menu's pages lie over the lobby, not over the chat: whoever comes back from them is led on to it. */
function* returnFromPage() {
  const { isOpen } = yield* race({ isOpen: call(untilPageOpens), isMissing: delay(PAGE_OPENS) });
  let name = isOpen === undefined ? LOBBY : '';
  while (name !== LOBBY && name !== CHAT && !ELSEWHERE.includes(name)) name = yield* call(nextScreen);
  const { reopenChatWindow, openChatWindowAction } = currentState().smooch;
  if (!reopenChatWindow) return;
  yield* put(guestChatActions.setChatNeedReopen(false));
  if (name === LOBBY && openChatWindowAction) yield* put(guestChatActions.requestOpenChatWindow(openChatWindowAction));
}

function chatIn(link: string): ChatWindowRequest {
  const { account, brand, property } = currentState();
  const smoochUserId = String(account.info?.id ?? '');
  const { info } = property;
  if (!info) return { smoochUserId: '' };
  return link.includes('brandchatscreen')
    ? {
        smoochAppId: getSmoochAppId(),
        smoochUserId,
        smoochJwtToken: account.info?.smooch_user_jwt,
        smoochConversationHeader: brand.info?.short_name,
      }
    : {
        smoochAppId: getSmoochAppId(info),
        smoochUserId,
        smoochJwtToken: info.smooch_user_jwt,
        smoochConversationHeader: info.name,
      };
}

/** Goes where a link in a chat leads. Anybody may have written it: it opens things and does no more. */
export function* followChatLink({ screenDestination: link }: Action<typeof guestChatActions.navigateScreen>) {
  yield* put(guestChatActions.setChatNeedReopen(true));
  if (!link) return;
  const { property, brand } = currentState();
  if (WEB.test(link)) {
    navigate('OpenWebView', { url: link, presets: property.presets ?? brand.presets, title: '' });
  } else if (link.includes('nodescreen')) {
    openNode(link);
    yield* call(returnFromPage);
  } else if (/brandchatscreen|propertychatscreen/.test(link)) {
    yield* put(guestChatActions.requestOpenChatWindow(chatIn(link)));
  } else if (link.startsWith(config.prefixDeepLink)) {
    followLink(link.slice(config.prefixDeepLink.length));
  }
}
