/*
 * Checks the top bar's plain functions against states built with `stateWith`: colours, the way
 * back, which buttons show, the unread count, the shared address and the delayed chat button.
 * Tables of rows give the input first and the expected result last. Navigation and alerts are
 * mocked for the whole run, so a move is only recorded and the tests read those records. Only the
 * chat test needs a store and a clock of its own, and it puts both back at the end.
 */
import { createStore } from 'redux';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import { deepNavigate, navigate, pop, replace } from '#/navigation/navigation-service';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { pressButton, publicAddress } from './top-bar-actions';
import { type BackRules, goBackFrom } from './top-bar-back';
import { shownButtons, type TopBarButton, type TopBarIcon, unreadLiveChat } from './top-bar-buttons';
import { type TopBarPaint, topBarColors } from './top-bar-colors';

// Vitest lifts this above the imports, so `goBackFrom` and the assertions below work with the same
// mocked functions.
vi.mock('#/navigation/navigation-service');
vi.mock('#/platform/touch/alert');

type State = Parameters<typeof stateWith>[0];

/**
 * The values name their source, so a failing row tells which level won. Hotel and brand use
 * different keys for text and icon but share the one for the background.
 */
const HOTEL = {
  app_home_text_top_nav: 'hotel text',
  app_home_top_nav_icon_color: 'hotel icon',
  app_top_nav_bg_color: 'hotel bar',
};
const BRAND = {
  app_brand_text_top_nav: 'brand text',
  app_brand_top_nav_icon_color: 'brand icon',
  app_top_nav_bg_color: 'brand bar',
};

// "Brand" skips the hotel altogether, while "Dez" changes only text and icon, so its background is
// still "hotel bar". A legal page takes the brand's text colour for the icon too: with BRAND both
// are "brand text", with an empty brand both are white. With no presets at all, the icon falls
// back to the palette's text colour.
it.each<[TopBarPaint, hotel: object | undefined, brand: object, text: string, icon: string, background: string]>([
  [{}, HOTEL, BRAND, 'hotel text', 'hotel icon', 'hotel bar'],
  [{}, {}, BRAND, 'brand text', 'brand icon', 'brand bar'],
  [{}, undefined, {}, color.appBrandTextTopNav, color.appBrandTextTopNav, color.appBrandColorPrimary],
  [{ primaryColor: 'own' }, HOTEL, BRAND, 'hotel text', 'hotel icon', 'own'],
  [{ resourceType: 'Brand' }, HOTEL, BRAND, 'brand text', 'brand icon', 'brand bar'],
  [{ resourceType: 'Dez' }, HOTEL, BRAND, color.appBrandDezTextTopNav, color.appBrandDezTextTopNav, 'hotel bar'],
  [{ webTerms: true }, HOTEL, BRAND, 'brand text', 'brand text', 'hotel bar'],
  [{ webTerms: true }, HOTEL, {}, color.white, color.white, 'hotel bar'],
])('colours of %j with %j over %j', (paint, hotel, brand, text, icon, background) => {
  // The cast lets the row with undefined hotel presets pass the type check.
  const state = stateWith({
    property: { presets: hotel as State['property'] & object },
    brand: { presets: { ...brand } },
  });
  expect(topBarColors(paint, state)).toEqual({ text, icon, background });
});

const node = { id: 1, tag: 'spa', node_type: 'page' };

// "Folio" has no case of its own in the switch, so it covers the default branch: a plain
// `navigate` without params.
it.each<[BackRules, unknown, unknown[]]>([
  [{}, pop, []],
  [{ backTo: '' }, pop, []],
  [{ backTo: 'BasicInfoScreen', node }, navigate, ['BasicInfoScreen', { node }]],
  [{ backTo: 'UserProfile' }, deepNavigate, ['MainScreen', { screen: 'UserProfile' }]],
  [{ backTo: 'MembershipQrScanner' }, replace, ['MembershipQrScanner']],
  [{ backTo: 'Folio' }, navigate, ['Folio']],
])('the way back with %j', (rules, move, args) => {
  goBackFrom(rules);
  expect(move).toHaveBeenCalledExactlyOnceWith(...args);
  // The first two rows both end in `pop`, so the records are emptied for the next exactly-once
  // check to start from zero.
  vi.clearAllMocks();
});

// The mocked alert shows nothing, so the test takes the buttons from the third argument of the
// call and presses them itself. Cancel has no `onPress`, and only OK may pop.
it('asks before the pictures of a request are lost', () => {
  goBackFrom({ backAlert: true, backTo: 'Folio' });
  const [stay, leave] = vi.mocked(showAlert).mock.lastCall?.[2] ?? [];
  stay?.onPress?.();
  expect(pop).not.toHaveBeenCalled();
  leave?.onPress?.();
  expect(pop).toHaveBeenCalledOnce();
});

// Both ways are given on purpose: the function has to win over `backTo`.
it("leaves the way back to the screen's own function", () => {
  const checkFunctionBeforeBack = vi.fn();
  goBackFrom({ checkFunctionBeforeBack, backTo: 'Folio' });
  expect(checkFunctionBeforeBack).toHaveBeenCalledOnce();
  expect(navigate).not.toHaveBeenCalled();
});

/**
 * Turns short names into presets that are switched on: `on('enable_fan')` gives `{
 * app_feature_enable_fan: true }`.
 */
const on = (...features: string[]) => Object.fromEntries(features.map((feature) => [`app_feature_${feature}`, true]));
const guest = (more: object = {}) => ({ account: { info: { id: 1, ...more } } });
/**
 * One device with a component for each type given. Without types the guest still counts as paired,
 * which is what the folio row relies on.
 */
const room = (...types: string[]) => ({
  pairingRoom: {
    info: { room: { devices: [{ components: types.map((type) => ({ component_uid: type, component_type: type })) }] } },
  },
});
const hotel = (presets: object) => ({ property: { presets: { ...presets } } });
const tablet = { metaInfo: { deviceType: 'fixed_device' as const } };

// No list, or just the menu, gives an empty bar even on a tablet. Any other list there gains chat
// and home, yet chat still has to meet its own condition, so the third row shows only home. The
// fifth row asks for close, share, open and gets open, share, close: the bar's order counts, not
// the caller's. The bell preset may be an object with `enable` or a plain value. A fan shows room
// control only if fans are switched on; the preset for curtains doesn't help.
it.each<[TopBarIcon[] | undefined, State, TopBarButton[]]>([
  [undefined, tablet, []],
  [['left-menu'], tablet, []],
  [['left-menu', 'search-hotel'], tablet, ['search-hotel', 'home']],
  [[], { ...tablet, ...room(), ...hotel(on('enable_message_badge')) }, ['chat', 'home']],
  [['close-button', 'share', 'open-browser'], {}, ['open-browser', 'share', 'close-button']],

  [['alert-mark'], guest({ membership: { status: 'pending_payment' } }), ['alert-mark']],
  [['alert-mark'], guest({ membership: { status: 'active' } }), []],

  [['mobile-key'], { ...guest(), ...hotel(on('enable_mobile_key')) }, ['mobile-key']],
  [['mobile-key'], hotel(on('enable_mobile_key')), []],
  [['mobile-key'], { ...guest(), ...hotel({ ...on('enable_mobile_key'), app_feature_mobile_key: 'remote_key' }) }, []],

  [['my-request'], { ...guest(), ...hotel({ app_feature_bell_icon: { enable: true } }) }, ['my-request']],
  [['my-request'], { ...guest(), ...hotel({ app_feature_bell_icon: { enable: false } }) }, []],
  [['my-request'], { ...guest(), ...hotel({ app_feature_bell_icon: 'Bell' }) }, ['my-request']],
  [['my-request'], hotel({ app_feature_bell_icon: 'Bell' }), []],

  [['folio'], { ...room(), ...hotel(on('enable_view_folio_icon')) }, ['folio']],
  [['folio'], hotel(on('enable_view_folio_icon')), []],

  [['room-control'], { ...room('fan'), ...hotel(on('enable_fan')) }, ['room-control']],
  [['room-control'], { ...room('fan'), ...hotel(on('enable_curtain')) }, []],
])('of %j, with %j, the bar shows %j', (icons, state, shown) => {
  expect(shownButtons(icons, stateWith(state))).toEqual(shown);
});

// The second conversation has no count and adds nothing, and the 4 of hotel 13 stay out, so 150 is
// left. A state without a hotel gives 0.
it('counts the unread messages of the open hotel alone', () => {
  const state = stateWith({
    property: { info: { id: 12, actions: { property_id: 12 } } },
    smooch: {
      conversationsPayload: [
        { property_id: 12, unread_message_count: 150 },
        { property_id: 12 },
        { property_id: 13, unread_message_count: 4 },
      ],
    },
  });
  expect(unreadLiveChat(state)).toBe(150);
  expect(unreadLiveChat(stateWith({}))).toBe(0);
});

// What identifies the guest goes, while `id=7` and the fragment stay, and a question mark with
// nothing left behind it goes too. The fourth row has its token after "&" without any "?", and in
// capitals. `tokens` stays, as it only begins like a token's name.
it.each([
  ['https://hotel.example/stay?id=7&__profileid__=1&__dez_profile_lastname__=Silva', 'https://hotel.example/stay?id=7'],
  ['https://hotel.example/stay?user_token=abc&id=7#top', 'https://hotel.example/stay?id=7#top'],
  ['https://hotel.example/stay?access_token=abc', 'https://hotel.example/stay'],
  ['https://hotel.example/stay&TOKENSSO=abc', 'https://hotel.example/stay'],
  ['https://hotel.example/stay?tokens=2', 'https://hotel.example/stay?tokens=2'],
])('shares %s as %s', (address, shared) => {
  expect(publicAddress(address)).toBe(shared);
});

it('opens the chat once for a burst of taps, two seconds after the last', () => {
  // The fake clock has to run before the first tap, or the wait would be timed by the real one.
  vi.useFakeTimers();
  const store = createStore(() => stateWith({ ...guest(), property: { info: { id: 12, name: 'Solvera Bay' } } }));
  const dispatch = vi.spyOn(store, 'dispatch');
  setMockStore(store);
  // The taps fall at 0, 200, 400, 600 and 800 ms, and the loop ends at 1000, already 200 ms after
  // the last one.
  for (let tap = 0; tap < 5; tap += 1) {
    pressButton.chat({});
    vi.advanceTimersByTime(200);
  }
  // 200 + 1799 = 1999 ms since the last tap, one short of the two seconds; the next step completes
  // them.
  vi.advanceTimersByTime(1799);
  expect(dispatch).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  // The order counts as well: the list is marked for a refresh before the window is asked for.
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual(['SET_REFRESH_CHAT_LIST', 'REQUEST_OPEN_CHAT_WINDOW']);
  // The store and the clock are shared, so a later test would otherwise inherit them.
  setMockStore(undefined);
  vi.useRealTimers();
});
