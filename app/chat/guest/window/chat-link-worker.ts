import { type EventChannel, eventChannel } from 'redux-saga';
import { call, delay, put, race, take } from 'typed-redux-saga';
import { config } from '#/core/config';
import { getSmoochAppId, hotelChat } from '#/core/levels';
import { isCurrentlyPaired } from '#/core/pairing-state';
import type { Id } from '#/core/records';
import { getParentAndNodeById } from '#/core/service-tree';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { executeNodeType } from '#/lobby/services/execute-node';
import { followLink } from '#/navigation/follow-link';
import { getNavigation, navigate } from '#/navigation/navigation-service';
import { propertyActions } from '#/property/property-slice';
import { type ChatWindowRequest, guestChatActions } from '../guest-chat-slice';

const WEB = /^https?:\/\/./i;
/** The lobby goes by the names of what holds it until it has been drawn. */
const LOBBY = ['Lobby', 'MainLobby', 'MainScreen'];
/** Whoever goes there has left the page that the chat led to. */
const OTHER_TABS = ['Home', 'BrandHome', 'ExploreScroller', 'MessageList', 'UserProfile'];

/** The page may have to be read from the network. */
const PAGE_OPENS = 10_000;

const queryOf = (link: string) =>
  Object.fromEntries([...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]));

function* loadHotel(id: Id) {
  yield* put(propertyActions.propertyGetAllDataRequest({ id }));
  yield* race([
    take([propertyActions.setPropertyData.type, propertyActions.propertyGetAllDataFailure.type]),
    delay(config.apiRequestTimeout),
  ]);
}

/** A page of its hotel's menu, which the lobby opens; one of a carousel opens at once. */
function* openNode(link: string) {
  const { node_id: nodeId = '', external_id: id, property_id } = queryOf(link);
  const { property, brand } = currentState();
  if (!link.includes('&page=carousel')) {
    const isOfOther = property_id && property_id !== String(property.info?.id);
    if (isOfOther && !isCurrentlyPaired()) yield* call(loadHotel, property_id);
    navigate('Lobby', { deepLink: { nodeId } });
    return;
  }
  const found = id && getParentAndNodeById((property.guestServices ?? brand.guestServices)?.lobby, id);
  if (found) executeNodeType({ ...found, isBrandLobby: !property.guestServices, isFromOutside: true });
}

const placeNow = () => getNavigation()?.getCurrentRoute()?.name ?? '';

const moves = () =>
  eventChannel<string>((tell) => getNavigation()?.addListener('state', () => tell(placeNow())) ?? (() => {}));

/** Follows the person until they are at another place than these; answers where. */
function* leave(places: EventChannel<string>, isPassing: (place: string) => boolean) {
  let place = placeNow();
  while (isPassing(place)) place = yield* take(places);
  return place;
}

const isLobby = (place: string) => LOBBY.includes(place);

/** The menu's pages lie over the lobby, not over the chat: whoever comes back from them is led on to it. */
function* returnFromPage() {
  const places = yield* call(moves);
  try {
    const isUnderWay = (place: string) => isLobby(place) || place === 'GuestChat';
    const { page } = yield* race({ page: call(leave, places, isUnderWay), isMissing: delay(PAGE_OPENS) });
    if (!page) return;
    const place = yield* call(leave, places, (at: string) => !isUnderWay(at) && !OTHER_TABS.includes(at));
    const { reopenChatWindow, openChatWindowAction } = currentState().smooch;
    if (reopenChatWindow && isLobby(place) && openChatWindowAction)
      yield* put(guestChatActions.requestOpenChatWindow(openChatWindowAction));
  } finally {
    places.close();
  }
}

function chatIn(link: string): ChatWindowRequest {
  const { account, brand, property } = currentState();
  if (!property.info) return { smoochUserId: '' };
  if (!link.includes('brandchatscreen')) return hotelChat();
  return {
    smoochAppId: getSmoochAppId(),
    smoochUserId: String(account.info?.id ?? ''),
    smoochJwtToken: account.info?.smooch_user_jwt,
    smoochConversationHeader: brand.info?.short_name,
  };
}

/** Goes where a link in a chat leads. Anybody may have written it: it opens things and does no more. */
export function* followChatLink({ screenDestination: link }: Action<typeof guestChatActions.navigateScreen>) {
  yield* put(guestChatActions.setChatNeedReopen(true));
  if (!link) return;
  if (WEB.test(link)) {
    const { property, brand } = currentState();
    navigate('OpenWebView', { url: link, presets: property.presets ?? brand.presets, title: '' });
    return;
  }
  if (link.includes('nodescreen')) {
    yield* call(openNode, link);
    yield* call(returnFromPage);
  } else if (/brandchatscreen|propertychatscreen/.test(link)) {
    yield* put(guestChatActions.requestOpenChatWindow(chatIn(link)));
  } else if (link.startsWith(config.prefixDeepLink)) {
    followLink(link.slice(config.prefixDeepLink.length));
  }
  // Or the chat would come back after some other page, much later.
  yield* put(guestChatActions.setChatNeedReopen(false));
}
