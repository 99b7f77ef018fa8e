import { call, delay, put, spawn, take } from 'typed-redux-saga';
import { accountActions } from '#/account/account-slice';
import { messageOf } from '#/core/backend/response-check';
import { getUserToken } from '#/core/backend/user-token';
import { isFixedDevice } from '#/core/meta-info-slice';
import { getUserChannel, unSubscribeLastUser } from '#/core/push/push-channels';
import { startTimeOutFunction, stopTimers } from '#/core/retry-timers';
import { isStaff, signedInStatus } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import { flushKeptState } from '#/core/state/persistence';
import { currentState } from '#/core/state/store';
import { checkRtlLanguage } from '#/core/utils/device-tests';
import { existLanguage } from '#/i18n/exist-language';
import { GetCurrentLanguage, languageActions } from '#/i18n/language-slice';
import { switchLanguage } from '#/i18n/translate';
import { getNavigation, replace } from '#/navigation/navigation-service';
import { isInFront } from '#/navigation/tree-state';
import { facebook } from '#/platform/kits/social-sign-in';
import { forgetPasses } from '#/platform/kits/wallet';
import { endOtherTabs } from '#/platform/pages/other-tabs';
import { clearWebData } from '#/platform/pages/web-data';
import { forgetPictures } from '#/platform/pictures/picture-files';
import { propertyActions } from '#/property/property-slice';
import { neighbourActions } from './neighbour-actions';
import { revokeToken } from './revoke-token';

const BACKGROUND_LOGOUT_AFTER = 10_000;
const LAST_STEPS_AFTER = 5000;

/** What is left to do once the store is empty. Each step is taken, whatever became of the one before. */
const CLEARING: (() => unknown)[] = [
  // An app that is closed now must not find the person again.
  flushKeptState,
  stopTimers,
  endOtherTabs,
  clearWebData,
  forgetPictures,
  forgetPasses,
  facebook.logOut,
  () => switchLanguage(existLanguage()),
];

/** Unless somebody has signed in meanwhile: these would be their channel and their screen. */
function* settle(wasStaff: boolean) {
  yield* delay(LAST_STEPS_AFTER);
  if (signedInStatus() || getUserToken()) return;
  unSubscribeLastUser();
  // Whoever is about to sign in keeps what they have typed; nobody else goes back to the screens of the one who left.
  if (wasStaff && !isInFront('Auth', getNavigation()?.getRootState())) replace('Auth', { screen: 'LoginOptions' });
}

/**
 * The one way out, with a network or without: the person, their room with its link, their chat and their keys leave the
 * device at once. The backend hears of it when it can be reached.
 */
export function* requestLogout() {
  const wasStaff = isStaff();
  const token = getUserToken();
  const channel = getUserChannel();
  if (channel) yield* put(featureActions.requestUnsubscribePusher([channel]));
  yield* put(accountActions.logoutSuccess());
  yield* put(neighbourActions.setBadgeNumber(0));
  if (token) yield* spawn(revokeToken, token);
  yield* spawn(settle, wasStaff);
  for (const step of CLEARING) {
    try {
      yield* call(step);
    } catch (error) {
      yield* put(accountActions.logoutFailure(messageOf(error)));
    }
  }
}

/** An in-room tablet greets the next guest in English. */
export function* handleLogoutSuccess() {
  if (!isFixedDevice()) return;
  const isChosen = GetCurrentLanguage() !== 'en';
  if (isChosen) {
    yield* put(languageActions.requestSetLanguage('en'));
    yield* put(featureActions.requestBrandGuestServices());
    yield* put(propertyActions.requestPropertyGuestServices());
  }
  // Turning the layout round takes a new start, which must not break off what the tablet does for the next guest.
  while (currentState().metaInfo.restartAppFetching) yield* take('*');
  const next = isChosen ? 'en' : existLanguage();
  if (checkRtlLanguage(next)) yield* put(languageActions.requestRestartInLanguage(next));
}

/** Signs out a little later, unless a push message says at once that the account is gone. */
export function requestLogoutBackground() {
  startTimeOutFunction('requestLogoutBackground', BACKGROUND_LOGOUT_AFTER);
}
