/*
 * Trades the refresh token for a new user token, when the held one has expired or been refused.
 * The kept record must belong to the token in use, or nothing is sent. A run ends in a success or
 * a failure action, so whoever waits for the outcome gets an answer.
 */
import { call, put } from 'typed-redux-saga';
import type { TokenRecord } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { clientCredentials, huaweiPushFields } from '#/core/backend/app-token';
import { callRestApi } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { isRefusal, messageOf } from '#/core/backend/response-check';
import { POST } from '#/core/backend/rest-client';
import { checkUserTokenExpires } from '#/core/backend/user-token';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';

/** After a failed sign-in the record of an earlier user is still held: it must not bring them back. */
function canRenew({ token, userTokenData: kept } = currentState().account) {
  // With token 'b' in use and a kept record for 'a', the answer is no.
  return Boolean(token) && token === (kept?.access_token || kept?.user_token) && Boolean(kept?.refresh_token);
}

/** A refresh token works once, so one run serves everybody who asks meanwhile. */
export function* refreshUserToken({ isRefused }: Action<typeof accountActions.refreshUserToken>) {
  // After a refusal by the backend the expiry time no longer matters.
  if (!canRenew() || !(isRefused || checkUserTokenExpires())) {
    yield* put(accountActions.refreshUserTokenFailure('no need to refresh the token'));
    return;
  }
  try {
    const held = currentState().account.userTokenData;
    const fields = {
      ...clientCredentials(),
      grant_type: 'refresh_token',
      refresh_token: held?.refresh_token,
      ...(yield* call(huaweiPushFields)),
    };
    const renewed = yield* callRestApi('oauth/token', POST, fields, record<TokenRecord>());
    // A reply without either token would otherwise be taken for a renewal.
    if (!renewed.access_token && !renewed.user_token) throw new Error('no token in the answer');
    yield* put(accountActions.refreshUserTokenSuccess(renewed));
  } catch (error) {
    const reason = messageOf(error);
    // The second argument is missing for a refusal and repeats the reason for other failures, so
    // the receiver can tell them apart.
    yield* put(accountActions.refreshUserTokenFailure(reason, isRefusal(error) ? undefined : reason));
  }
}
