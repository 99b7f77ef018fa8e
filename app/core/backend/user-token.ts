import { delay, put, race, take } from 'typed-redux-saga';
import { config } from '#/core/config';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { checkTimeStamp } from '#/core/timestamps';

export const getUserToken = (state = currentState()) => state.account.token || null;

/** True when the user's token must be renewed before the next request. */
export function checkUserTokenExpires(state = currentState()) {
  const { refresh_token, created_at, expires_in } = state.account.userTokenData ?? {};
  if (!refresh_token && !created_at && !expires_in) return false;
  return checkTimeStamp(created_at, expires_in);
}

export function checkAppTokenExpires(state = currentState()) {
  const { created_at, expires_in } = state.metaInfo.appTokenData ?? {};
  return checkTimeStamp(created_at, expires_in);
}

/**
 * Renews the user's token when it is due, or the backend has refused it. Always returns: the caller goes on with the token
 * that the store then holds.
 */
export function* callRefreshToken(isRefused = false) {
  yield* put(featureActions.refreshUserToken(isRefused));
  const { failure } = yield* race({
    success: take('REFRESH_USER_TOKEN_SUCCESS'),
    failure: take<ReturnType<typeof featureActions.refreshUserTokenFailure>>('REFRESH_USER_TOKEN_FAILURE'),
    timeout: delay(config.apiRequestTimeout),
  });
  return failure;
}

/** The token in place of one that was refused before its time; a problem when the backend couldn't be asked for it. */
export function* renewRefusedToken(refused: string) {
  // Somebody else's request may have renewed it already.
  const failure = getUserToken() === refused ? yield* callRefreshToken(true) : undefined;
  const token = getUserToken();
  return { renewed: token === refused ? undefined : token, problem: failure?.unreachable };
}

export const getProfileId = (state = currentState()) => {
  const { user_loyalty, provider_data } = state.account.info ?? {};
  return user_loyalty?.extra_data?.profile_id || provider_data?.profile_id;
};
