import { delay } from 'redux-saga/effects';
import { put, race, take } from 'typed-redux-saga';
import { config } from './config';
import { featureActions } from './feature-actions';
import { currentState } from './store';
import { checkTimeStamp } from './timestamps';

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

/** Renews the user's token when it is due. Always returns: the caller goes on with the token that the store then holds. */
export function* callRefreshToken() {
  yield* put(featureActions.refreshUserToken());
  yield* race([take(['REFRESH_USER_TOKEN_SUCCESS', 'REFRESH_USER_TOKEN_FAILURE']), delay(config.apiRequestTimeout)]);
}

export const getProfileId = (state = currentState()) => {
  const { user_loyalty, provider_data } = state.account.info ?? {};
  return user_loyalty?.extra_data?.profile_id || provider_data?.profile_id;
};
