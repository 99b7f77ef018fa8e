import { call, put, race, take } from 'typed-redux-saga';
import type { AccountInfo, TokenRecord } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { translate } from '#/i18n/translate';

/** Replies about a user may carry their token; one without must not put out the token that is held. */
export function* keepToken(record?: TokenRecord) {
  if (record?.access_token) yield* put(accountActions.setUserToken(record));
}

/** With the token in hand: who is it, and in which room? */
export function* completeSignIn(record?: TokenRecord) {
  if (!record?.access_token) throw new Error(translate('SOMETHING_WRONG'));
  yield* put(accountActions.setUserToken(record));
  yield* put(accountActions.requestUserProfile());
  yield* put(featureActions.autoPairRequest());
}

/** The same where the backend tells at once who it is. */
export function* welcome(user: AccountInfo) {
  yield* call(keepToken, user.token_body);
  yield* put(accountActions.autoLoginSuccess(user));
  yield* put(featureActions.autoPairRequest());
}

/** One way in at a time: what an earlier one still waits for must not sign that person in over the next, or after a sign-out. */
const OTHER_SIGN_IN = [
  accountActions.logoutSuccess.type,
  accountActions.requestLogin.type,
  accountActions.requestPincodeLogin.type,
  accountActions.requestBackgroundLogin.type,
  accountActions.requestJobId.type,
  accountActions.userSocialLogin.type,
];

export const untilOtherSignIn = <Taken>(worker: (action: Taken) => Generator) =>
  function* run(action: Taken) {
    yield* race([call(worker, action), take(OTHER_SIGN_IN)]);
  };

/** Where the device was last seen; null when nobody knows. */
export function lastPosition({ location } = currentState()) {
  const { latitude = null, longitude = null } = location.gpsLocationPayload?.coords ?? {};
  return { lat: latitude, lng: longitude };
}
