import { call, put, take } from 'typed-redux-saga';
import { config } from '#/core/config';
import { getDeviceUIDForCore, isHuaweiServiceAvailable } from '#/core/launch/device-identity';
import { type AppTokenReply, metaInfoActions } from '#/core/meta-info-slice';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { appVersion, platformName } from '#/platform/device/device';
import { record } from './expected';
import { messageOf, validateOrThrowApiResponse } from './response-check';
import { execute, POST } from './rest-client';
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
  return validateOrThrowApiResponse(response, record<AppTokenReply>('access_token'));
}

/** Answers from the store as long as the token there lasts and isn't the one that the backend has refused. */
export function* provideAppToken({ refused }: Action<typeof metaInfoActions.getAppToken>) {
  try {
    const kept = currentState().metaInfo.appTokenData;
    const isGood = kept && !checkAppTokenExpires() && kept.access_token !== refused;
    yield* put(metaInfoActions.getAppTokenSuccess(isGood ? kept : yield* requestToken()));
  } catch (error) {
    yield* put(metaInfoActions.getAppTokenFailure(messageOf(error)));
  }
}

/** The app's own token; nothing when none can be had. One request serves all who ask meanwhile. */
export function* getAppToken(refused?: string) {
  yield* put(metaInfoActions.getAppToken(refused));
  yield* take([metaInfoActions.getAppTokenSuccess.type, metaInfoActions.getAppTokenFailure.type]);
  return currentState().metaInfo.appToken ?? undefined;
}
