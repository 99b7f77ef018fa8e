/**
 * Checks where the account helpers send a guest and what they work out from the state, without
 * real navigation or alerts. Each case passes its own state as an argument instead of filling the
 * store, and reads the result from the return value or from two spies. The spies are made in
 * `vi.hoisted` because `vi.mock` is moved above the imports and its factories need them by then.
 */
const { navigate, showAlert } = vi.hoisted(() => ({ navigate: vi.fn(), showAlert: vi.fn() }));
vi.mock('#/navigation/navigation-service', async (original) => ({ ...(await original<object>()), navigate }));
vi.mock('#/platform/touch/alert', async (original) => ({ ...(await original<object>()), showAlert }));

import {
  checkPropertyLogin,
  dataUpdateProfileRequest,
  getCurrentScreenNameFromLeftMenu,
  getCurrentScreenNameFromTopbar,
  getSignUpSuccessScreen,
  hideRemoteKeyTopBarIcon,
  navigateMobileKey,
} from './account-routes';
import { stateWith } from './test-state';

// The spies are shared by the whole file, so calls left from one case would break the next one's
// exact-once check.
beforeEach(() => vi.clearAllMocks());

const paired = { pairingRoom: { info: {} } };
const guest = { id: 1, phone: '612345678', phone_country_code: '+31' };

test.each([
  ['remote_key', 'PinCodeAccessNode'],
  ['assa_abloy', 'MobileKeyAssaAbloy'],
  ['assa_vostio_cloud', 'MobileKeyAssaAbloy'],
  ['openkey', 'MobileKeySalto'],
  ['', 'MobileKeySalto'],
])('the key system “%s” opens %s', (app_feature_mobile_key, route) => {
  // A verified phone matters only to the openkey rows: without it they would go to
  // `OtpVerificationRequest`.
  const state = stateWith({ ...paired, account: { info: { ...guest, phone_verified: true } } });
  navigateMobileKey({ app_feature_mobile_key }, false, state);
  expect(navigate).toHaveBeenCalledExactlyOnceWith(route);
});

test('a guest whose phone isn’t verified goes there first', () => {
  const presets = { app_feature_mobile_key: 'openKey' };
  navigateMobileKey(presets, true, stateWith({ ...paired, account: { info: guest } }));
  // The country code loses its plus sign, '+31' to '31', and the presets travel along under
  // `fromMobileKey`.
  expect(navigate).toHaveBeenCalledExactlyOnceWith('OtpVerificationRequest', {
    phoneNumber: '612345678',
    phoneCountryCode: '31',
    fromSpaBooker: false,
    fromMobileKey: { mobileKey: true, presets },
    useBrandPresets: true,
  });
});

test('no key without a room, on an in-room device, or for an unknown system', () => {
  navigateMobileKey({}, false, stateWith({}));
  navigateMobileKey({}, false, stateWith({ ...paired, metaInfo: { deviceType: 'fixed_device' } }));
  // Checked before the third call because that one does alert; the first two return before the key
  // system is looked at.
  expect(showAlert).not.toHaveBeenCalled();
  navigateMobileKey({ app_feature_mobile_key: 'magic' }, false, stateWith(paired));
  expect(showAlert).toHaveBeenCalledExactlyOnceWith('Mobile Key', 'Not support');
  expect(navigate).not.toHaveBeenCalled();
});

// Without the enabling flag the icon is hidden. With it, only 'remote_key' also asks for a stay,
// meaning a reservation and a room together, so the third row, paired but without a reservation,
// still hides it.
test.each([
  [{}, {}, true],
  [{ app_feature_enable_mobile_key: true, app_feature_mobile_key: 'assa_abloy' }, {}, false],
  [{ app_feature_enable_mobile_key: true, app_feature_mobile_key: 'remote_key' }, paired, true],
  [
    { app_feature_enable_mobile_key: true, app_feature_mobile_key: 'remote_key' },
    { ...paired, account: { info: { ...guest, reservation: {} } } },
    false,
  ],
])('%o hide the key icon', (presets, state, isHidden) => {
  expect(hideRemoteKeyTopBarIcon(stateWith({ property: { presets }, ...state }))).toBe(isHidden);
});

const member = { account: { info: { ...guest, membership: { status: 'approved' } } } };
const scrollWheel = { brand: { presets: { app_brand_explore_scroll_wheel: true } } };

// The rows follow the order of the checks. The first is paired as well, which shows that an unpaid
// membership comes before the lobby; the third has neither hotel nor room, so the brand's preset
// decides.
test.each([
  ['MembershipPayment', { ...member, membership: { membershipPaymentFirstTimeOpen: false }, ...paired }],
  ['MainLobby', { ...member, ...paired }],
  ['ExploreScroller', scrollWheel],
  ['Home', {}],
])('after signing up comes %s', (route, state) => {
  expect(getSignUpSuccessScreen(stateWith(state))).toBe(route);
});

test('in-room devices sign in with a name of their own', () => {
  // The prefix is cut off by its length, so '000-1234' leaves '1234'; a name without the prefix
  // gives an empty uid, whatever the second argument.
  expect(checkPropertyLogin('000-1234', true)).toEqual({ status: true, uid: '1234' });
  expect(checkPropertyLogin('000-1234')).toEqual({ status: true, uid: '000-1234' });
  expect(checkPropertyLogin('guest@example.com', true)).toEqual({ status: false, uid: '' });
});

test('a profile editor sends the whole record with its changes', () => {
  const state = stateWith({ account: { info: { ...guest, gender: 'male' } } });
  // The changes are spread last, so 'female' replaces the stored 'male'; the avatar is the
  // fallback because this account has none.
  expect(dataUpdateProfileRequest({ gender: 'female' }, 'GENDER', state)).toEqual({
    ...guest,
    gender: 'female',
    provider: 'email',
    update_profile: true,
    avatar: 'avatarMale1',
  });
  // 'Avatar' isn't among the known profile editors, so nothing is sent from the record.
  expect(dataUpdateProfileRequest({ gender: 'female' }, 'Avatar', state)).toEqual({});
});

test('the current screen’s name, as the top bar and the left menu see it', () => {
  // Index 1 picks 'Lobby' inside 'MainStack'. The top bar stops at the outer route, while the left
  // menu goes one level deeper and finds nothing when that level has no state yet.
  const inner = { index: 1, routes: [{ name: 'Home' }, { name: 'Lobby' }] };
  const navigation = (state?: typeof inner) => ({
    getState: () => ({ index: 0, routes: [{ name: 'MainStack', state }] }),
  });
  expect(getCurrentScreenNameFromTopbar(navigation(inner))).toBe('MainStack');
  expect(getCurrentScreenNameFromLeftMenu(navigation(inner))).toBe('Lobby');
  expect(getCurrentScreenNameFromLeftMenu(navigation())).toBeUndefined();
});
