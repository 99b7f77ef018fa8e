import { call, put } from 'typed-redux-saga';
import type { TokenRecord } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { clientCredentials, huaweiPushFields } from '#/core/app-token';
import { callRestApi } from '#/core/backend';
import { messageOf, RequestFailure } from '#/core/response-check';
import { POST } from '#/core/rest-client';
import type { Action } from '#/core/slice';
import { currentState } from '#/core/store';
import { checkUserTokenExpires } from '#/core/user-token';

/** After a failed sign-in the record of an earlier user is still held: it must not bring them back. */
function canRenew({ token, userTokenData: kept } = currentState().account) {
  return Boolean(token) && token === (kept?.access_token || kept?.user_token) && Boolean(kept?.refresh_token);
}

/** The backend hasn't refused: it couldn't be asked, or had a fault. Another time the token can be renewed. */
const whyUnreachable = (error: unknown) =>
  error instanceof RequestFailure && !(error.status && error.status >= 400 && error.status < 500)
    ? error.message
    : undefined;

/** A refresh token works once, so one run serves everybody who asks meanwhile. */
export function* refreshUserToken({ isRefused }: Action<typeof accountActions.refreshUserToken>) {
  try {
    if (!canRenew() || !(isRefused || checkUserTokenExpires())) throw new Error('no need to refresh the token');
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
    yield* put(accountActions.refreshUserTokenFailure(messageOf(error), whyUnreachable(error)));
  }
}
