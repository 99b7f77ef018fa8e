import type { UnknownAction } from 'redux';
import { call, delay, put, race, take } from 'typed-redux-saga';
import { accountActions } from '#/account/account-slice';
import { race as outcomeOf } from '#/core/backend/backend';
import { messageOf } from '#/core/backend/response-check';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { signedInStatus } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { translate } from '#/i18n/translate';
import { deepReplace } from '#/navigation/navigation-service';

const LOOKUP_TAKES = 60_000;

function* signOut() {
  yield* put(accountActions.requestLogout());
  // Nothing may be asked for in the last guest's name any more.
  if (signedInStatus()) yield* take(accountActions.logoutSuccess.type);
}

/** Asks whose the room is now; answers why nobody could tell, or nothing. */
function* findGuest(status: string, failures: string[]) {
  yield* put(accountActions.requestGetUser({ status }));
  const { isSettled, isRefused } = yield* race({
    isSettled: take([featureActions.unpairRoomSuccess.type, featureActions.autoPairSuccess.type]),
    isRefused: take(failures),
    isLate: delay(LOOKUP_TAKES),
  });
  if (isSettled) return 'found';
  return isRefused ? 'refused' : 'late';
}

function* restart(status: string) {
  // In a fresh tree nothing is left of what was open, a chat included.
  yield* call(deepReplace, 'RefreshAppWaiting');
  if (status !== 'check_in') yield* call(signOut);

  yield* put(metaInfoActions.requestMobileLaunch());
  const { success } = yield* outcomeOf('MOBILE_LAUNCH');
  if (!success) throw new Error(translate('SOMETHING_WRONG'));
  yield* put(metaInfoActions.setRestartAppTimestamp());

  const { type: loginFailure } = accountActions.loginFailure;
  const { type: getUserFailure } = accountActions.getUserFailure;
  // A tablet that has been released is nobody's, and hears so at once. In a room, a lookup that fails is tried again.
  const first = yield* findGuest(status, isFixedDevice() ? [loginFailure] : [loginFailure, getUserFailure]);
  if (first === 'refused') throw new Error('Request get user loginFailure');
  if (first === 'late' && (yield* findGuest(status, [getUserFailure])) !== 'found') {
    throw new Error('Request get user requestGetUserTimeout');
  }
}

/**
 * A tablet whose room changes hands signs in and pairs anew while the app goes on running. Whatever becomes of it, it
 * ends once, the clock may show again, and the hotel hears how the tablet is now.
 */
export function* requestRestartApp({ requestRestartAppAction }: Action<typeof metaInfoActions.requestRestartApp>) {
  yield* put(metaInfoActions.isDisableDockClock(true));
  let outcome: UnknownAction | undefined = metaInfoActions.restartAppSuccess('success');
  try {
    const { isGivenUp } = yield* race({
      isDone: call(restart, requestRestartAppAction?.status ?? ''),
      isGivenUp: take(metaInfoActions.restartAppReset.type),
    });
    if (isGivenUp) outcome = undefined;
  } catch (error) {
    outcome = metaInfoActions.restartAppFailure(messageOf(error));
  }
  yield* put(metaInfoActions.isDisableDockClock(false));
  if (outcome) yield* put(outcome);
  yield* put(metaInfoActions.fixedDeviceStatusRequest({ forceSend: true }));
}
