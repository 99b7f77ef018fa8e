import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { fieldOf } from '#/core/presets';
import { isStaff } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { showAlert } from '#/platform/touch/alert';
import { getAppToken } from './app-token';
import { errorIn } from './response-check';
import { type ApiResponse, execute, type Method } from './rest-client';
import { getUserToken, renewRefusedToken } from './user-token';

/** A form's token stands in the address. */
const IN_ADDRESS = /(?<=[?&]access_token=)[^&]*/;

function tokenIn(path: string, body: unknown) {
  const [inAddress] = path.match(IN_ADDRESS) ?? [];
  const token = inAddress ? decodeURIComponent(inAddress) : fieldOf(body, 'access_token');
  return typeof token === 'string' ? token : undefined;
}

function* askWith(token: string, path: string, method: Method, body: unknown) {
  const isInFields = fieldOf(body, 'access_token') !== undefined;
  return yield* call(
    execute,
    path.replace(IN_ADDRESS, encodeURIComponent(token)),
    method,
    isInFields ? { ...(body as object), access_token: token } : body,
  );
}

/** Signed out elsewhere, or the account is gone. The sign-out also ends whoever asked, so the person is told first. */
function* endSession() {
  showAlert(translate('SORRY'), translate('PLEASE_SIGN_IN_AGAIN'));
  yield* put(featureActions.requestLogout());
}

/** Nothing renews the token: the guest stays signed in, unless the backend says that the session is over. */
function* giveUp(token: string, refusal: ApiResponse) {
  const isOver = fieldOf(refusal.data, 'error_message') === 'The access token was revoked';
  if (isOver && getUserToken() === token) yield* call(endSession);
  return { ...refusal, problem: translate('PLEASE_SIGN_IN_AGAIN') };
}

/**
 * Sends a request and gives its outcome, whatever that is. Where the token is refused before its time, the app's or the
 * user's, it is renewed, once for all who ask, and the request sent once more.
 */
export function* askBackend(path: string, method: Method, body?: unknown): SagaGenerator<ApiResponse> {
  const token = tokenIn(path, body);
  const isUsers = token === getUserToken();
  const userId = currentState().account.info?.id;
  const response = yield* call(execute, path, method, body);
  if (!token || response.status !== 401) return response;

  if (!isUsers) {
    const renewed = yield* call(getAppToken, token);
    // A refused password isn't tried twice.
    const isSure = fieldOf(body, 'password') === undefined;
    return renewed && isSure ? yield* askWith(renewed, path, method, body) : response;
  }
  // The first refusal in words ends a staff user's session.
  if (isStaff() && errorIn(response.data)) return response;
  const { renewed, problem } = yield* renewRefusedToken(token);
  // Somebody else's token must not answer for this person.
  if (currentState().account.info?.id !== userId) return response;
  if (problem) return { ok: false, problem };
  const second = renewed ? yield* askWith(renewed, path, method, body) : response;
  return second.status === 401 ? yield* giveUp(renewed ?? token, second) : second;
}
