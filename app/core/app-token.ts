import { call, put } from 'typed-redux-saga';
import { appVersion, platformName } from '#/platform/device';
import { config } from './config';
import { getDeviceUIDForCore, isHuaweiServiceAvailable } from './device-identity';
import { type AppTokenReply, metaInfoActions } from './meta-info-slice';
import { validateOrThrowApiResponse } from './response-check';
import { execute, POST } from './rest-client';
import { currentState } from './store';
import { checkAppTokenExpires } from './user-token';

/** The client that the app is at the backend. */
export const clientCredentials = () =>
  config.enableCompanyApp
    ? { client_id: config.companyClientId, client_secret: config.companyClientSecret }
    : { client_id: config.clientId, client_secret: config.clientSecret };

/** What a token request adds on a device with Huawei's push service. */
export function* huaweiPushFields() {
  if (!isHuaweiServiceAvailable()) return {};
  const device_uid = yield* call(getDeviceUIDForCore);
  return { device_uid, push_token: currentState().huawei.huaweiPushToken, push_type: 'huawei' };
}

function* requestToken() {
  const body = {
    ...clientCredentials(),
    grant_type: 'client_credentials',
    app_version: appVersion,
    platform: platformName,
    ...(config.enableCompanyApp && { scope: 'company public' }),
    ...(yield* huaweiPushFields()),
  };
  const response = yield* call(execute, 'oauth/token', POST, JSON.stringify(body));
  return validateOrThrowApiResponse(response) as AppTokenReply;
}

/** The app's own token, from the store as long as it lasts; nothing when none can be had. */
export function* getAppToken() {
  try {
    const kept = currentState().metaInfo.appTokenData;
    const token = kept && !checkAppTokenExpires() ? kept : yield* requestToken();
    yield* put(metaInfoActions.getAppTokenSuccess(token));
    return token.access_token;
  } catch (error) {
    yield* put(metaInfoActions.getAppTokenFailure(error));
  }
}

/** A new one in place of a token that the backend has refused before its time. */
export function* replaceAppToken() {
  yield* put(metaInfoActions.getAppTokenFailure('status: 401 - The access token is invalid'));
  yield* put(metaInfoActions.getAppTokenSuccess());
  return yield* call(getAppToken);
}
