/*
 * Holds the rules for web pages inside the app: where an address may go, what is added to it, what
 * a page may ask for, and which script it gets. The address functions take their state as an
 * argument, so those tests build one with `stateWith`. `obeyPage` reaches for the shared store
 * instead, which is why a mock store is set for it and taken away after each test. Many rows are
 * lookalikes, with a known host in the query, in front of another domain or before an @, and they
 * must be treated as strangers.
 */
import type { Store } from 'redux';
import { config } from '#/core/config';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import * as service from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';
import { cardOf } from './card-check';
import { missingToken, wayTo, wholeAddress, withProfile, withToken } from './page-address';
import { obeyPage } from './page-messages';
import { scriptFor } from './page-scripts';

/**
 * Paths are appended to it directly, so it has to end in a slash.
 */
const OWN = config.webUrl;
const BOOKING = 'https://booking.solvera.example/12';
/**
 * It has a query already, so the token rows show that more parameters are joined with & and not
 * with a second question mark.
 */
const ENGINE = 'https://reservations.tremona.example/?hotel=1';
const GROUP = 'https://www.tremona.example/offers';
const PARTNER = 'https://shop.talven.example/';

afterEach(() => setMockStore(undefined));

// The two PDF rows hold only where `isBrowser` is true: there a stranger's document goes outside
// and the app's own one loads. `new URL` trims the blank, drops the line break and lowers the
// case, so each disguised `javascript:` ends in the same branch. Only the path makes a document,
// hence `?file=menu.pdf` is refused like any other http page.
it.each([
  ['https://hotel.example/a', 'load'],
  [`${OWN}booking/12`, 'load'],
  ['http://hotel.example/a', 'refuse'],
  ['http://hotel.example/?from=https://hotel.example', 'refuse'],
  ['https://hotel.example/menu.pdf', 'outside'],
  [`${OWN}menu.pdf`, 'load'],
  ['http://hotel.example/?file=menu.pdf', 'refuse'],
  ['about:blank', 'load'],
  ['blob:https://pay.example/1', 'load'],
  ['javascript:alert(1)', 'refuse'],
  [' JavaScript:alert(1)//https://hotel.example', 'refuse'],
  ['java\nscript:alert(1)', 'refuse'],
  ['file:///data/user/0/app/tokens', 'refuse'],
  ['', 'drop'],
  ['samsungapps://ProductDetail/com.baidu.BaiduMap', 'drop'],
  ['baidumap://map/direction', 'outside'],
  ['itms-appss://apps.apple.com/app/id1', 'outside'],
  ['tel:+39040555', 'outside'],
])('%j → %s', (address, way) => expect(wayTo(address)).toBe(way));

it.each([
  ['http://hotel.example/?back=https://a.example', 'https://hotel.example/?back=https://a.example'],
  ['hotel.example/spa', 'https://hotel.example/spa'],
  [`${OWN}booking`, `${OWN}booking`],
  ['javascript:alert(1)', 'javascript:alert(1)'],
  ['', ''],
])('asks for %j at %j', (address, whole) => expect(wholeAddress(address)).toBe(whole));

it('tells only the page of the guest’s own stays who asks, encoded', () => {
  const extra_data = { subscription_id: 'a&b', last_name: 'O’Neil #2' };
  const state = stateWith({ account: { info: { id: 1, user_loyalty: { extra_data } } } });
  const presets = { sitecore_hotel_code: 'X' };
  const page = withProfile(BOOKING, 'nt_my_reservation', presets, state);
  expect(page).toMatch(/\?__profileid__=/);
  // Read back through `searchParams`, the values must be whole. Unencoded, the & would start
  // another parameter and the # would cut off the rest as a fragment.
  expect(Object.fromEntries(new URL(page).searchParams)).toEqual({
    __profileid__: 'a&b',
    __dez_profile_id__: '',
    __dez_profile_lastname__: 'O’Neil #2',
  });
  expect(withProfile(BOOKING, 'booking_link', presets, state)).toBe(BOOKING);
  expect(withProfile(BOOKING, 'nt_my_reservation', {}, state)).toBe(BOOKING);
});

const SSO = 'TALVEN SSO';
/**
 * `current_time` is in milliseconds and `expires_in` in seconds. Times 950, the 600 seconds give
 * 570,000 milliseconds, so this token counts as held for nine and a half minutes.
 */
const held = { access_token: 'u', token: 't', expires_in: 600, current_time: Date.now() };

// A booking page asks for a token even while one is held. The other pages ask only when they are
// signed in to and none is usable. Rows without a third value expect the address back unchanged,
// through the default of `signedIn`.
it.each([
  [BOOKING, undefined, `${BOOKING}?TOKENSSO=t`, { serviceName: 'dez_tovra' }],
  [ENGINE, SSO, `${ENGINE}&user_token=u&TOKENSSO=t`, { serviceName: 'dez_tovra' }],
  [GROUP, undefined, `${GROUP}?TOKENSSO=t`, undefined],
  [PARTNER, SSO, `${PARTNER}?user_token=u`, undefined],
  [OWN, SSO, `${OWN}?user_token=u`, undefined],
  [PARTNER, undefined, PARTNER, undefined],
  ['https://thief.example/?x=booking.solvera.example', SSO, undefined, undefined],
  ['https://booking.solvera.example.thief.example/', SSO, undefined, undefined],
  ['https://booking.solvera.example@thief.example/', SSO, undefined, undefined],
  ['http://booking.solvera.example/', SSO, undefined, undefined],
])('%s (%s) becomes %s', (address, partners, signedIn = address, request) => {
  const state = stateWith({ account: { info: { id: 1 }, webToken: held } });
  expect(withToken(address, partners, state)).toBe(signedIn);
  expect(missingToken(address, partners, state)).toEqual(request);
});

it('wants a new token when there is none or it nears its end, and none for a stranger', () => {
  // Exactly 570,000 milliseconds old: the comparison is strict, so the token is no longer held
  // from this moment on.
  const old = { ...held, current_time: Date.now() - 0.95 * 600_000 };
  const ask = (account: object) => missingToken(PARTNER, SSO, stateWith({ account }));
  expect([ask({ info: { id: 1 } }), ask({ info: { id: 1 }, webToken: old }), ask({})]).toEqual([{}, {}, undefined]);
});

describe('what a page asks of the app', () => {
  const dispatch = vi.fn();
  const back = vi.fn();
  const navigate = vi.spyOn(service, 'navigate').mockReturnValue();
  beforeEach(() => {
    vi.clearAllMocks();
    // Set anew before each row, after the recorded calls are cleared, so that a row sees only its
    // own effects.
    setMockStore({ dispatch, getState: () => stateWith({}) } as unknown as Store);
  });

  // Lists effects by kind, not by time: dispatched actions, then routes, then steps back. It
  // collects them at once, so the requests screen that `openRequests` opens after 500 milliseconds
  // is not among them.
  const calls = (message: string, sender: string) => {
    obeyPage(message, { sender, back, navigation: {} as Navigation });
    return [
      ...dispatch.mock.calls.map(([action]) => action.type),
      ...navigate.mock.calls.map(([route]) => route),
      ...back.mock.calls.map(() => 'back'),
    ];
  };

  // `toString` is found on every object through its prototype, and only `Object.hasOwn` keeps it
  // from counting as a message. The sender 'null' is how an opaque origin is written.
  it.each([
    ['navigation_back', OWN, ['back']],
    ['navigation_logout', 'https://emenu.solvera.example', ['REQUEST_LOGOUT_BACKGROUND']],
    ['navigation_back_my_request', OWN, ['REQUEST_MY_HISTORY', 'back']],
    ['navigation_pair_room', OWN, ['PairToRoomModal']],
    ['navigation_login_options', OWN, ['LoginOptions']],
    ['navigation_back', 'https://secure.reddotpayment.com/pay', ['back']],
    ['navigation_logout', 'https://secure.reddotpayment.com/pay', []],
    ['navigation_logout', 'https://thief.example/?emenu.solvera.example', []],
    ['navigation_back', 'null', []],
    ['toString', OWN, []],
  ])('%s from %s', (message, sender, effects) => expect(calls(message, sender)).toEqual(effects));
});

it.each([
  [`${OWN}delete_account`, 'btn-danger'],
  ['https://thief.example/delete_account', ''],
  ['https://emenu.solvera.example/?pay=reddotpayment.com', 'webview-open-my-request'],
  ['https://sec.windcave.com/pay', 'viewport'],
  ['https://hotel.example/?from=windcave.com', ''],
])('%s gets the script with %j', (address, part) => {
  const script = scriptFor(address);
  // Any string includes the empty one, so an empty `part` asks for an empty script instead.
  expect(part ? script.includes(part) : script === '').toBe(true);
});

it('keeps no card that the payment service didn’t name', () => {
  const answer = (card: unknown) => ({ windcave_transaction_response: { transactions: [{ card }] } });
  expect([undefined, {}, answer(undefined), answer({ cardHolderName: 'A' })].map(cardOf)).toEqual(
    Array(4).fill(undefined),
  );
  // Of the masked number the last four digits are expected, the year as text, and an empty name
  // where none was given.
  expect(cardOf(answer({ cardNumber: '411111......1234', dateExpiryYear: 29 }))).toEqual({
    card_holder_name: '',
    card_number: '1234',
    exp: '29',
  });
});
