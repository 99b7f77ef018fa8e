import { config } from '#/core/config';
import { isSingleApp, switchLevelPresets } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import type { Presets } from '#/core/records';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, getStore } from '#/core/state/store';
import { deepReplace, navigate } from '#/navigation/navigation-service';
import { showAlert } from '#/platform/touch/alert';

/** Opens the key of the lock system that the hotel uses. Only a guest's own device with a room has one. */
export function navigateMobileKey(presets?: Presets | null, useBrandPresets = false, state = currentState()) {
  if (isFixedDevice(state) || !isCurrentlyPaired(state)) return true;
  const { phone, phone_country_code, phone_verified } = state.account.info ?? {};
  switch (presets?.app_feature_mobile_key || 'openKey') {
    case 'remote_key':
      navigate('PinCodeAccessNode');
      break;
    case 'assa_abloy':
    case 'assa_vostio_cloud':
      navigate('MobileKeyAssaAbloy');
      break;
    case 'openKey':
    case 'openkey':
      if (phone_verified) {
        navigate('MobileKeySalto');
        break;
      }
      navigate('OtpVerificationRequest', {
        phoneNumber: phone,
        phoneCountryCode: phone_country_code?.replace('+', '') || '00',
        fromSpaBooker: false,
        fromMobileKey: { mobileKey: true, presets },
        useBrandPresets,
      });
      break;
    default:
      showAlert('Mobile Key', 'Not support');
  }
  return true;
}

export function hideRemoteKeyTopBarIcon(state = currentState()) {
  const presets = state.property.presets;
  if (!presets?.app_feature_enable_mobile_key) return true;
  const isStaying = state.account.info?.reservation && isCurrentlyPaired(state);
  return presets.app_feature_mobile_key === 'remote_key' && !isStaying;
}

/** A key's screen closes when the room is gone. */
export function checkPairingOnMobileKey(state = currentState()) {
  if (!isCurrentlyPaired(state) && state.metaInfo.onScreenName === 'mobile-key') navigate('MainLobby');
}

/** A membership counts from its first payment. */
export const awaitsFee = (status?: string) => status === 'approved' || status === 'pending_payment';

export const owesMembershipFee = ({ account } = currentState()) => awaitsFee(account.info?.membership?.status);

/** Where a new member goes first. */
export function getSignUpSuccessScreen(state = currentState()) {
  if (owesMembershipFee(state) && !state.membership.membershipPaymentFirstTimeOpen) return 'MembershipPayment';
  if (state.property.info || isCurrentlyPaired(state)) return 'MainLobby';
  if (switchLevelPresets(state)?.app_brand_explore_scroll_wheel) return 'ExploreScroller';
  return isSingleApp() ? 'MainLobby' : 'Home';
}

/** Leaves the sign-in screens for good; a guest who still has to choose an account goes on signing in. */
export function goToScreenWithLogin(route: string, params: object = {}) {
  deepReplace(route, params);
  if (route !== 'MultipleAccountDez') getStore()?.dispatch(featureActions.loginSocialSuccess());
}

/** Tells an in-room device's account by how its name begins. */
export function checkPropertyLogin(name = '', withoutPrefix = false) {
  const prefix = config.prefixPropertyLogin;
  const status = Boolean(prefix) && name.startsWith(prefix);
  const uid = withoutPrefix ? name.slice(prefix.length) : name;
  return { status, uid: status ? uid : '' };
}

const PROFILE_EDITORS = [
  'EmailPreferences',
  'ExpPreferences',
  'RoomPreferences',
  'Address',
  'BirthDayPicker',
  'NATIONALITY',
  'RESIDENCE',
  'GENDER',
];

/** The account's record with the changes of one profile editor, as the update sends it. */
export function dataUpdateProfileRequest(changes: object, editor: string, state = currentState()) {
  if (!PROFILE_EDITORS.includes(editor)) return {};
  const { info } = state.account;
  return {
    ...info,
    provider: 'email',
    update_profile: true,
    avatar: info?.avatar?.url || 'avatarMale1',
    ...changes,
  };
}

interface RouteState {
  index?: number;
  routes: readonly { name: string; state?: RouteState }[];
}

const currentRoute = (state?: RouteState) => state?.routes[state.index ?? state.routes.length - 1];

/** The screen open beneath the navigator that the top bar stands in. */
export const getCurrentScreenNameFromTopbar = (navigation: { getState(): RouteState }) =>
  currentRoute(navigation.getState())?.name;

/** The same one navigator further down, as the left menu sees it. */
export const getCurrentScreenNameFromLeftMenu = (navigation: { getState(): RouteState }) =>
  currentRoute(currentRoute(navigation.getState())?.state)?.name;
