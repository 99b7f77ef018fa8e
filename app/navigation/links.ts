/*
 * Turns the word of a link into a place in the navigator tree or into a chat. `destinationOf` only
 * works out the answer from the word, its data and the current state; `getNavigationPayloadFrom`
 * also opens the chat and hands back the place. `navigationPromotionLink` reads nearly the same
 * words but answers with a flat route and screen, and opens chats itself. The small builders nest
 * from the inside out: screen, tab, main stack, then the navigators around it. A chat needs a
 * signed-in account; without one its link leads to the sign-in.
 */
import { type ChatWindowRequest, guestChatActions } from '#/chat/guest/guest-chat-slice';
import { config } from '#/core/config';
import { getSmoochAppId, hotelChat, isSingleApp } from '#/core/levels';
import type { Id } from '#/core/records';
import { currentState, getStore } from '#/core/state/store';
import { MAIN_STACK_CHAIN } from './route-names';
import type { LobbyLink } from './screen-props';

interface LinkRoute {
  name: string;
  params?: object;
  state?: RouteState;
}

/** One place of the navigator tree, from the root down. */
export interface RouteState {
  routes: [LinkRoute];
}

/** A link leads to a screen, or opens a chat and leads nowhere. */
export interface Destination {
  state?: RouteState;
  chat?: ChatWindowRequest;
}

/** What may come with a link's word. */
export interface LinkData {
  node_id?: Id;
  smooch_app_id?: string;
  smooch_integrations?: { android_id?: string; ios_id?: string };
  title?: string;
  autoreply_display_text?: string;
}

const only = (name: string, more?: Omit<LinkRoute, 'name'>): RouteState => ({ routes: [{ name, ...more }] });

const signIn = (screen: string, params?: object) => only('Auth', { state: only(screen, params && { params }) });

/**
 * Wraps from the last name of the chain to the first, so the first ends up at the root: `Folio`
 * goes into `MainStack`, that into `LeftDrawerStack`, and so on up to `DrawerStack`.
 */
const inMainStack = (inner: RouteState) =>
  MAIN_STACK_CHAIN.reduceRight<RouteState>((state, name) => only(name, { state }), inner);

const tab = (name: string, state?: RouteState) =>
  inMainStack(only('MainScreen', { state: only(name, state && { state }) }));

const lobby = (deepLink?: LobbyLink) => tab('MainLobby', deepLink && only('Lobby', { params: { deepLink } }));

const exploreTab = () => (isSingleApp() ? 'MainLobby' : 'Home');

/** "hotelscreen/5/6/12": company, brand and hotel. */
function hotelOf(link: string): LobbyLink | undefined {
  // The first part is the word itself and is skipped. With fewer than three ids, as in
  // "hotelscreen/7/3", the answer is undefined and the plain lobby opens.
  const [, companyId, brandId, propertyId] = link.split('/');
  return companyId !== undefined && brandId !== undefined && propertyId !== undefined
    ? { companyId, brandId, propertyId }
    : undefined;
}

/**
 * Plus signs become spaces before decoding, so an encoded plus survives: "a+b%2Bc" gives "a b+c".
 */
const decode = (text = '') => decodeURIComponent(text.replaceAll('+', ' '));

function nodeIdOf(link: string) {
  // For "nodescreen?page=1&node_id=a%20b" the pairs are `page=1` and `node_id=a%20b`, and the
  // answer is "a b". The first matching pair counts; without a query or a match the id is empty.
  const pairs = link.split('?')[1]?.split('&') ?? [];
  try {
    const [, id] = pairs.map((pair) => pair.split('=')).find(([key]) => decode(key) === 'node_id') ?? [];
    return decode(id);
  } catch {
    return ''; // broken percent-encoding
  }
}

const chatUser = ({ account } = currentState()) => String(account.info?.id ?? '');

const brandChat = ({ account, brand } = currentState()): ChatWindowRequest => ({
  smoochAppId: getSmoochAppId(brand.info),
  smoochUserId: chatUser(),
  smoochJwtToken: String(account.info?.smooch_user_jwt ?? ''),
  smoochConversationHeader: brand.info?.short_name,
  smoochDisplayLogo: brand.info?.logo,
});

const chatOf = ({ title }: LinkData, smoochAppId?: string): ChatWindowRequest => ({
  smoochAppId,
  smoochUserId: chatUser(),
  smoochJwtToken: '',
  smoochConversationHeader: title,
});

/**
 * The hotel's chat is spread first, so that the app id and text given here replace its own.
 */
const propertyChat = (smoochAppId?: string, smoochDisplayText?: string): ChatWindowRequest => ({
  ...hotelChat(),
  smoochAppId,
  smoochDisplayText,
});

const isSignedIn = () => Boolean(currentState().account.info);

/**
 * Takes a function, so the chat is put together only for somebody signed in.
 */
const chatOrSignIn = (chat: () => ChatWindowRequest): Destination =>
  isSignedIn() ? { chat: chat() } : { state: signIn('LoginOptions') };

/** The greeting in the link only marks it as a chat link: the chat opens without it. */
const PROPERTY_CHAT = /^propertychatscreen$|propertychatscreen\?autoreply_display_text=[\p{L}\p{N}_\s%]/u;

/** Where a link leads, without going there. */
export function destinationOf(path: string, data?: LinkData): Destination {
  if (path === 'promotionscreen') return { state: signIn('LandingPage') };
  if (path === 'loginscreen') return { state: signIn('LoginOptions') };
  if (path === 'explorescreen') return { state: tab(exploreTab()) };
  if (path === 'hotelscreen') return { state: lobby() };
  if (path.includes('hotelscreen/')) return { state: lobby(hotelOf(path)) };
  if (path === 'viewfolioscreen') return { state: inMainStack(only('Folio')) };
  if (path === 'messagesscreen') return { state: tab('MessageList') };
  if (path === 'brandchatscreen') return chatOrSignIn(brandChat);
  if (path === 'profilescreen') return { state: tab('UserProfile') };
  if (path.includes('nodescreen?')) {
    const nodeId = nodeIdOf(path);
    return nodeId ? { state: lobby({ nodeId }) } : {};
  }
  // The greeting must begin with a letter, digit, underscore, white space or percent sign; after a
  // bare "=" the test fails and the link leads nowhere.
  if (PROPERTY_CHAT.test(path)) {
    return chatOrSignIn(() => {
      if (data?.smooch_app_id) return chatOf(data, getSmoochAppId(data));
      const { info } = currentState().property;
      return propertyChat(getSmoochAppId(info?.smooch_app_id ? info : undefined), data?.autoreply_display_text ?? '');
    });
  }
  return {};
}

export const openChat = (chat?: ChatWindowRequest) =>
  chat && getStore()?.dispatch(guestChatActions.requestOpenChatWindow(chat));

/** The place that a link leads to; a chat link opens its chat and gives nothing. */
export function getNavigationPayloadFrom(path: string, data?: LinkData) {
  // An undefined place may mean an opened chat or an unknown word; the caller can't tell them
  // apart.
  const { state, chat } = destinationOf(path, data);
  openChat(chat);
  return state;
}

export interface PromotionLink {
  parentRoute?: string;
  screen?: string;
  params?: { deepLink: Partial<LobbyLink> };
}

const lobbyTab = (deepLink?: Partial<LobbyLink>): PromotionLink => ({
  parentRoute: 'MainScreen',
  screen: 'MainLobby',
  ...(deepLink && { params: { deepLink } }),
});

/**
 * Opens the chat during the call, so asking for such a link already has its effect; the empty
 * answer means that nothing is left to navigate to.
 */
function chatOrSignInLink(chat: () => ChatWindowRequest): PromotionLink {
  if (!isSignedIn()) return { parentRoute: 'Auth', screen: 'LoginOptions' };
  openChat(chat());
  return {};
}

/** The same words on a promotion's button: a screen and the route that holds it. */
export function navigationPromotionLink(key: string, data?: LinkData): PromotionLink {
  // Stands before the switch, which compares whole words and would miss the ids after the slash.
  if (key.includes('hotelscreen/')) return lobbyTab(hotelOf(key));
  switch (key) {
    case 'promotionscreen':
      return { parentRoute: 'Auth', screen: 'LandingPage' };
    case 'loginscreen':
      return { parentRoute: 'Auth', screen: 'LoginOptions' };
    case 'explorescreen':
      return { parentRoute: 'MainScreen', screen: exploreTab() };
    case 'hotelscreen':
      return lobbyTab();
    case 'viewfolioscreen':
      return { parentRoute: 'MainStack', screen: 'Folio' };
    case 'messagesscreen':
      return { parentRoute: 'MainScreen', screen: 'MessageList' };
    case 'brandchatscreen':
      return chatOrSignInLink(brandChat);
    case 'profilescreen':
      return { parentRoute: 'MainScreen', screen: 'UserProfile' };
    case 'nodescreen':
      return lobbyTab({ nodeId: data?.node_id });
    case 'propertychatscreen':
      // The app id is used as given here, without `getSmoochAppId`; the configured one stands in
      // only while there is no hotel.
      return chatOrSignInLink(() => {
        if (data?.smooch_app_id) return chatOf(data, data.smooch_app_id);
        const { info } = currentState().property;
        return propertyChat(info ? info.smooch_app_id : config.smoochAppId, data?.autoreply_display_text);
      });
    default:
      return {};
  }
}

/** Where a password-reset message leads. */
export const navigationToResetPassword = () => signIn('SendEmail', { title: 'FORGOT_PASSWORD' });
