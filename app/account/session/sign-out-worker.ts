import type { Action } from 'redux';
import { call, delay, put, race, spawn } from 'typed-redux-saga';
import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { getDeviceUIDForCore } from '#/core/device-identity';
import { featureActions } from '#/core/feature-actions';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { getAllChannel, isUserChannel, unSubscribeLastUser } from '#/core/push-channels';
import { messageOf } from '#/core/response-check';
import { execute, POST } from '#/core/rest-client';
import { startTimeOutFunction } from '#/core/retry-timers';
import { isStaff, signedInStatus } from '#/core/roles';
import { callRefreshToken, getUserToken } from '#/core/user-token';
import { existLanguage } from '#/i18n/exist-language';
import { GetCurrentLanguage, languageActions } from '#/i18n/language-slice';
import { switchLanguage } from '#/i18n/translate';
import { getNavigation, navigateToAuth } from '#/navigation/navigation-service';
import { isInFront } from '#/navigation/tree-state';
import { facebook } from '#/platform/social-sign-in';
import { locationActions } from '#/property/location-slice';
import { propertyActions } from '#/property/property-slice';
import { neighbourActions } from './neighbour-actions';

const BACKGROUND_LOGOUT_AFTER = 10_000;
const LAST_STEPS_AFTER = 5000;
/** Nobody who wants to leave waits for a bad network. */
const LONGEST_RENEWAL = 3000;

/** What other features hold of the person. */
const RESETS: Action[] = [
  neighbourActions.conversationsReset(),
  metaInfoActions.popupMessageReset(),
  neighbourActions.openKeyReset(),
  neighbourActions.resetStorePayload(),
  neighbourActions.setBadgeNumber(0),
  neighbourActions.resetHubState(),
  neighbourActions.resetFolio(),
  locationActions.resetLocation(),
  neighbourActions.resetTriggerGroupChat(),
];

function* unsubscribeUser() {
  const channels = (yield* call(getAllChannel)).filter(isUserChannel);
  if (channels.length) yield* put(featureActions.requestUnsubscribePusher(channels));
}

function* forgetPerson() {
  yield* put(accountActions.logoutSuccess());
  for (const reset of RESETS) yield* put(reset);
}

function* revoke(token: string) {
  yield* call(execute, 'oauth/revoke', POST, {
    client_id: config.clientId,
    client_secret: config.clientSecret,
    token,
    device_uid: yield* call(getDeviceUIDForCore),
  });
}

/** Unless somebody has signed in meanwhile: these would be their channel and their screen. */
function* settle(wasStaff: boolean) {
  yield* delay(LAST_STEPS_AFTER);
  if (signedInStatus() || getUserToken()) return;
  unSubscribeLastUser();
  // Whoever is about to sign in keeps what they have typed.
  if (wasStaff && !isInFront('Auth', getNavigation()?.getRootState())) navigateToAuth('LoginOptions');
}

/** Every step is taken, whatever became of the one before: nobody stays half signed in. */
export function* requestLogout() {
  const wasStaff = isStaff();
  // A token still being renewed would outlive the sign-out.
  yield* race([call(callRefreshToken), delay(LONGEST_RENEWAL)]);
  const token = getUserToken();
  const steps: (() => unknown)[] = [
    unsubscribeUser,
    forgetPerson,
    () => switchLanguage(existLanguage()),
    facebook.logOut,
    () => token && revoke(token),
  ];
  for (const step of steps) {
    try {
      yield* call(step);
    } catch (error) {
      yield* put(accountActions.logoutFailure(messageOf(error)));
    }
  }
  yield* spawn(settle, wasStaff);
}

/** A phone forgets the hotel; an in-room tablet greets the next guest in English. */
export function* handleLogoutSuccess() {
  if (!isFixedDevice()) {
    yield* put(propertyActions.setPropertyData(null));
  } else if (GetCurrentLanguage() !== 'en') {
    yield* put(languageActions.requestSetLanguage('en'));
    yield* put(featureActions.requestBrandGuestServices());
    yield* put(propertyActions.requestPropertyGuestServices());
  }
}

/** Signs out a little later, unless a push message says at once that the account is gone. */
export function requestLogoutBackground() {
  startTimeOutFunction('requestLogoutBackground', BACKGROUND_LOGOUT_AFTER);
}
