import type { UnknownAction } from 'redux';
import { delay } from 'redux-saga/effects';
import { call, cancel, race as firstOf, fork, put, take } from 'typed-redux-saga';
import { config } from '#/core/config';
import { StartupComplete } from '#/core/launch/startup-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { randomNumber } from '#/core/utils/numbers';
import { getAppToken } from './app-token';
import { askBackend } from './ask-backend';
import type { Expected } from './expected';
import { validateOrThrowApiResponse } from './response-check';
import type { Method } from './rest-client';
import { callRefreshToken, getUserToken } from './user-token';

/** The token that a request carries: the signed-in user's, renewed when due, else the app's own. */
export function* tokenForRequest() {
  const appToken = yield* call(getAppToken);
  yield* call(callRefreshToken);
  return getUserToken() ?? appToken;
}

/**
 * Sends a request and gives the data of its answer; throws a `RequestFailure`, whose message can be shown, also when the
 * answer isn't of the expected kind: `callRestApi(path, GET, fields, record<BrandReply>('info'))`.
 */
export function* callRestApi<Data = unknown>(
  path: string,
  method: Method,
  body?: unknown,
  isExpected?: Expected<Data>,
) {
  return validateOrThrowApiResponse<Data>(yield* call(askBackend, path, method, body), isExpected);
}

/** The same with a fresh token among the fields. */
export function* callBackend<Data = unknown>(
  path: string,
  method: Method,
  fields: object = {},
  isExpected?: Expected<Data>,
) {
  const access_token = yield* call(tokenForRequest);
  return yield* callRestApi<Data>(path, method, { access_token, ...fields }, isExpected);
}

/** The tablets of a whole hotel must not ask in the same second. */
export function* waitForTurn() {
  if (isFixedDevice()) yield delay(randomNumber(0, 5) * 1000);
}

/** Waits for the outcome of a request that another worker carries out. */
export function* race(prefix: string) {
  return yield* firstOf({
    success: take<UnknownAction>(`${prefix}_SUCCESS`),
    failure: take<UnknownAction>(`${prefix}_FAILURE`),
    timeout: delay(config.apiRequestTimeout, true),
  });
}

function* reportHubConnected() {
  while (currentState().hub.hubState !== 'CONNECTED') yield* take('ON_HUB_STATE');
  yield* put(featureActions.hubConnected());
}

export function* waitForHubToConnect(milliseconds: number) {
  const watcher = yield* fork(reportHubConnected);
  const { connected } = yield* firstOf({
    connected: take(featureActions.hubConnected.type),
    timeout: delay(milliseconds),
  });
  yield* cancel(watcher);
  return Boolean(connected);
}

export function* waitForStartupToComplete() {
  if (!StartupComplete()) yield* take('STARTUP_COMPLETE');
}
