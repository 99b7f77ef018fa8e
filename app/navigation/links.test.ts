/*
 * Runs link words through two readers, in an opened app that holds a hotel and a brand: one reader
 * gives nested navigator state, the other a flat pair of route and screen. `signIn` must come
 * first in a case, because the readers take account, hotel and brand from the current state. Chat
 * links are checked by the action they dispatch, since they give no place to go to.
 */
import { openApp } from '#/core/testing';
import { getNavigationPayloadFrom, type LinkData, navigationPromotionLink, type RouteState } from './links';

const guest = { id: 7, smooch_user_jwt: 'user-jwt' };
const harbour = { id: 12, name: 'Solvera Harbour', smooch_app_id: 'harbour-chat', smooch_user_jwt: 'hotel-jwt' };
const brandInfo = { id: 6, short_name: 'Solvera', logo: 'logo.svg', smooch_app_id: 'brand-chat' };

let app: ReturnType<typeof openApp>;

/**
 * Without `info` the app opens signed out. The spy is set after the hotel has arrived, so actions
 * dispatched before that aren't among the recorded calls.
 */
async function signIn(info?: typeof guest) {
  app = openApp({ account: { info }, property: { info: harbour }, brand: { info: brandInfo } });
  await app.until(({ property }) => property.info);
  return vi.spyOn(app.store, 'dispatch');
}
afterEach(() => app.close());

/** "Auth>LandingPage"; the way down to the main stack is left out. */
function placeOf(state?: RouteState): string {
  // Each level holds one route, so the first is the whole way down; no state at all, as for an
  // unknown link, gives an empty string.
  const [route] = state?.routes ?? [];
  if (!route) return '';
  const own = route.params ? `${route.name}${JSON.stringify(route.params)}` : route.name;
  return route.state ? `${own}>${placeOf(route.state)}` : own;
}
/**
 * Written out rather than built from the chain in use, so a changed order of navigators fails
 * here. It ends in ">" to let the place follow directly.
 */
const TO_MAIN_STACK = 'DrawerStack>MyRequestDetail>MyRequest>RoomControl>RoomControlList>LeftDrawerStack>MainStack>';
/**
 * The params are compared as JSON text, so the order of the ids counts as well.
 */
const lobbyWith = (deepLink: object) => `MainScreen>MainLobby>Lobby${JSON.stringify({ deepLink })}`;

it.each([
  ['explorescreen', 'MainScreen>Home'],
  ['hotelscreen', 'MainScreen>MainLobby'],
  ['hotelscreen/7/3/120', lobbyWith({ companyId: '7', brandId: '3', propertyId: '120' })],
  ['hotelscreen/7/3', 'MainScreen>MainLobby'],
  ['viewfolioscreen', 'Folio'],
  ['messagesscreen', 'MainScreen>MessageList'],
  ['profilescreen', 'MainScreen>UserProfile'],
  ['nodescreen?node_id=42', lobbyWith({ nodeId: '42' })],
  ['nodescreen?page=1&node_id=a%20b', lobbyWith({ nodeId: 'a b' })],
])('the link "%s" leads to %s in the signed-in app', async (path, place) => {
  await signIn(guest);
  expect(placeOf(getNavigationPayloadFrom(path))).toBe(TO_MAIN_STACK + place);
});

// A greeting or node id that is empty, missing or wrongly encoded leads nowhere: `%E0%A4%A` breaks
// off within its last byte, so decoding throws and the id counts as empty.
it.each([
  ['promotionscreen', 'Auth>LandingPage'],
  ['loginscreen', 'Auth>LoginOptions'],
  ['brandchatscreen', 'Auth>LoginOptions'],
  ['propertychatscreen', 'Auth>LoginOptions'],
  ['propertychatscreen?autoreply_display_text=', ''],
  ['nodescreen?node_id=', ''],
  ['nodescreen?page=carousel', ''],
  ['nodescreen?node_id=%E0%A4%A', ''],
  ['somewhere', ''],
])('the link "%s" leads to "%s" for somebody who is signed out', async (path, place) => {
  await signIn();
  expect(placeOf(getNavigationPayloadFrom(path))).toBe(place);
});

const brandChat = {
  smoochAppId: 'brand-chat',
  smoochUserId: '7',
  smoochJwtToken: 'user-jwt',
  smoochConversationHeader: 'Solvera',
  smoochDisplayLogo: 'logo.svg',
};
/**
 * The token is the hotel's, while the user id is still the account's 7, turned into text.
 */
const hotelChat = {
  smoochAppId: 'harbour-chat',
  smoochUserId: '7',
  smoochJwtToken: 'hotel-jwt',
  smoochConversationHeader: 'Solvera Harbour',
  smoochDisplayText: '',
};
const givenChat = {
  smoochAppId: 'spa-chat',
  smoochUserId: '7',
  smoochJwtToken: '',
  smoochConversationHeader: 'Spa',
};
const spa: LinkData = { smooch_app_id: 'spa-chat', title: 'Spa' };

// A greeting within the link is dropped, so its case expects an empty display text; one handed
// over as data arrives.
it.each<[string, LinkData | undefined, object]>([
  ['brandchatscreen', undefined, brandChat],
  ['propertychatscreen', undefined, hotelChat],
  ['propertychatscreen?autoreply_display_text=%D9%85rhaba', undefined, hotelChat],
  ['propertychatscreen', { autoreply_display_text: 'Hello' }, { ...hotelChat, smoochDisplayText: 'Hello' }],
  ['propertychatscreen', spa, givenChat],
])('the link "%s" with %j opens one chat and leads nowhere', async (path, data, openChatWindowAction) => {
  const dispatch = await signIn(guest);
  expect(getNavigationPayloadFrom(path, data)).toBeUndefined();
  expect(dispatch.mock.calls).toEqual([[{ type: 'REQUEST_OPEN_CHAT_WINDOW', openChatWindowAction }]]);
});

// Here the node id comes from the data and not from the word, so it stays the number 42, where a
// link's query gives text.
it.each<[string, LinkData | undefined, object]>([
  ['promotionscreen', undefined, { parentRoute: 'Auth', screen: 'LandingPage' }],
  ['loginscreen', undefined, { parentRoute: 'Auth', screen: 'LoginOptions' }],
  ['explorescreen', undefined, { parentRoute: 'MainScreen', screen: 'Home' }],
  ['hotelscreen', undefined, { parentRoute: 'MainScreen', screen: 'MainLobby' }],
  [
    'hotelscreen/7/3/120',
    undefined,
    {
      parentRoute: 'MainScreen',
      screen: 'MainLobby',
      params: { deepLink: { companyId: '7', brandId: '3', propertyId: '120' } },
    },
  ],
  ['viewfolioscreen', undefined, { parentRoute: 'MainStack', screen: 'Folio' }],
  ['messagesscreen', undefined, { parentRoute: 'MainScreen', screen: 'MessageList' }],
  ['profilescreen', undefined, { parentRoute: 'MainScreen', screen: 'UserProfile' }],
  [
    'nodescreen',
    { node_id: 42 },
    { parentRoute: 'MainScreen', screen: 'MainLobby', params: { deepLink: { nodeId: 42 } } },
  ],
  ['brandchatscreen', undefined, {}],
  ['propertychatscreen', spa, {}],
  ['somewhere', undefined, {}],
])('the promotion link "%s" with %j gives %j', async (key, data, link) => {
  await signIn(guest);
  expect(navigationPromotionLink(key, data)).toEqual(link);
});
