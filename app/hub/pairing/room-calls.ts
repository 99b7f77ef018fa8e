import type { Action } from 'redux';
import { call, put } from 'typed-redux-saga';
import { callRestApi } from '#/core/backend/backend';
import type { Expected } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import type { Method } from '#/core/backend/rest-client';
import { callRefreshToken, getUserToken } from '#/core/backend/user-token';
import { forSameUser } from '#/core/state/while-same';

/** A room opens to a guest, never to the app as such. */
export function* userToken() {
  yield* call(callRefreshToken);
  const token = getUserToken();
  if (!token) throw new Error("Can't get user token.");
  return token;
}

type Request<Reply> = [path: string, method: Method, fields?: object, isExpected?: Expected<Reply>];

/** Sends the request that an action stands for; the reply, or why there is none, goes to the slice. */
export const exchange = <Taken, Reply>(
  requestOf: (action: Taken) => Request<Reply>,
  succeed: (reply: Reply) => Action,
  fail: (reason: string) => Action,
) =>
  forSameUser(function* run(action: Taken) {
    try {
      const [path, method, fields, isExpected] = requestOf(action);
      const access_token = yield* call(userToken);
      yield* put(succeed(yield* callRestApi(path, method, { access_token, ...fields }, isExpected)));
    } catch (error) {
      yield* put(fail(adviceFor(error)));
    }
  });
