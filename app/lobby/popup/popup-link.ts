/*
 * Turns the type and address of a popup button into a move: to a web view, a node of the service
 * tree, a screen or the chat. followAction decides, openNode finds nodes, and the chat goes
 * through a delayed dispatch. An address that fits none of these leads nowhere, without an error.
 */
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { hotelChat } from '#/core/levels';
import type { Id, Presets } from '#/core/records';
import { getParentAndNodeById } from '#/core/service-tree';
import { currentState, getStore } from '#/core/state/store';
import { lastOfBurst } from '#/core/utils/press-gates';
import { executeNodeType } from '#/lobby/services/execute-node';
import { navigationPromotionLink } from '#/navigation/links';
import { navigate } from '#/navigation/navigation-service';
import type { PopupAction } from './popup-message';

/** What it takes to open the chat with the hotel, or with the brand where no hotel is chosen. */
function hotelOrBrandChat() {
  const { account, brand, property } = currentState();
  const withBrand = {
    smoochJwtToken: account.info?.smooch_user_jwt ?? '',
    smoochConversationHeader: brand.info?.short_name ?? '',
  };
  const smoochDisplayLogo = property.info?.property_system_icon ?? '';
  // Spreading false adds nothing, so with a hotel chosen hotelChat() stands; without one the
  // brand's token and header replace its own.
  return { ...hotelChat(), smoochDisplayLogo, ...(!property.info && withBrand) };
}

const CHAT_DELAY = 2000;

const openChat = lastOfBurst(CHAT_DELAY, (chat: ReturnType<typeof hotelOrBrandChat>) => {
  // Whoever signed out meanwhile gets no chat.
  if (hotelOrBrandChat().smoochUserId === chat.smoochUserId)
    getStore()?.dispatch(guestChatActions.requestOpenChatWindow(chat));
});

/** Once the message has made room. */
const openChatSoon = () => openChat(hotelOrBrandChat());

function openNode(url: string) {
  // Drops the fragment and treats further question marks as separators: "nodescreen?a=1?b=2#c"
  // gives a=1 and b=2.
  const query = new URLSearchParams(url.split('#')[0]?.split('?').slice(1).join('&'));
  const { property, brand } = currentState();
  // The hotel's tree needs both the parameter and loaded services; otherwise the brand's tree is
  // searched.
  const isOfProperty = query.has('property_id') && property.guestServices;
  const id: Id | null = query.get(query.get('page') === 'carousel' ? 'external_id' : 'node_id');
  const found = id && getParentAndNodeById((isOfProperty ? property : brand).guestServices?.lobby, id);
  if (found) executeNodeType({ ...found, isBrandLobby: !isOfProperty });
}

const WEB = /^https?:\/\/./i;

/** Goes where a button of the message leads; one that only closes it leads nowhere. */
export function followAction({ type, name, url = '' }: PopupAction, presets?: Presets | null) {
  if (type === 'message') return openChatSoon();
  if (type !== 'link') return;
  if (WEB.test(url)) return navigate('OpenWebView', { url, presets, title: name });
  const [, word] = url.match(/^[^:/?#]+:\/\/(\w+)/) ?? [];
  if (word === 'nodescreen') return openNode(url);
  if (word === 'propertychatscreen') return openChatSoon();
  const { parentRoute, screen } = word ? navigationPromotionLink(word) : {};
  if (parentRoute && screen) navigate(parentRoute, { screen });
}
