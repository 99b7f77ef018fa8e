import { call, put } from 'typed-redux-saga';
import type { TokenRecord } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { clientCredentials, huaweiPushFields } from '#/core/app-token';
import { callRestApi } from '#/core/backend';
import { messageOf } from '#/core/response-check';
import { POST } from '#/core/rest-client';
import { currentState } from '#/core/store';
import { checkUserTokenExpires } from '#/core/user-token';

/** After a failed sign-in the record of an earlier user is still held: it must not bring them back. */
function isDue({ token, userTokenData: record } = currentState().account) {
  const isOwnRecord = Boolean(token) && token === (record?.access_token || record?.user_token);
  return isOwnRecord && Boolean(record?.refresh_token) && checkUserTokenExpires();
}

/** A refresh token works once, so one run serves everybody who asks meanwhile. */
export function* refreshUserToken() {
  try {
    if (!isDue()) throw new Error('no need to refresh the token');
    const record = currentState().account.userTokenData;
    const fields = {
      ...clientCredentials(),
      grant_type: 'refresh_token',
      refresh_token: record?.refresh_token,
      ...(yield* call(huaweiPushFields)),
    };
    const renewed = yield* callRestApi<TokenRecord>('oauth/token', POST, fields);
    if (!renewed.access_token && !renewed.user_token) throw new Error('no token in the answer');
    yield* put(accountActions.refreshUserTokenSuccess(renewed));
  } catch (error) {
    yield* put(accountActions.refreshUserTokenFailure(messageOf(error)));
  }
}
