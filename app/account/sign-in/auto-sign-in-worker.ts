/*
 * Signs a user in with a registered token in place of a password. Both workers post to the same
 * endpoint and pass a record with an id on to welcome; they differ in what happens otherwise. The
 * first puts its failures into the account state and, while the backend is still at work, asks
 * again by dispatching its own action. The second asks once and stays silent.
 */
import { call, delay, put } from 'typed-redux-saga';
import type { AccountInfo } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { lastPosition, welcome } from '#/account/session/session';
import { getAppToken, huaweiPushFields } from '#/core/backend/app-token';
import { askBackend } from '#/core/backend/ask-backend';
import { callRestApi } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { validateOrThrowApiResponse } from '#/core/backend/response-check';
import { POST } from '#/core/backend/rest-client';
import { getProfileId } from '#/core/backend/user-token';
import { config } from '#/core/config';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { platformName } from '#/platform/device/device';

const POLL_EVERY = 5000;
/**
 * Compared with the retry number of the action. Starting at 0, the calls carry 0 to 11: twelve
 * calls with eleven pauses of 5 seconds, so about 55 seconds of waiting besides the calls
 * themselves.
 */
const LAST_RETRY = 11;
const AUTO_LOGIN = 'v5/users/auto_login';

/** The user's record once they are signed in; a status while the backend still works on it. */
type Answer = AccountInfo & { status?: string };

/** Without a password: after a loyalty sign-in, a sign-up or a confirmed e-mail address. */
export function* requestAutoLogin({ autoLoginAction = {} }: Action<typeof accountActions.requestAutoLogin>) {
  // Without a retry number there is no polling, and an answer that isn't finished counts as a
  // failure at once.
  const { jobId, profileId, retry } = autoLoginAction;
  // A token in the action goes before the stored one, so this also works while the state has no
  // user yet. With neither, it ends before any request, and null stands in place of an error text.
  const registered_token = autoLoginAction.registeredToken || currentState().account.info?.registered_token;
  if (!registered_token) {
    yield* put(accountActions.autoLoginFailure(null));
    return;
  }
  try {
    const response = yield* call(askBackend, AUTO_LOGIN, POST, {
      access_token: yield* call(getAppToken),
      registered_token,
      brand_id: config.brandId,
      job_id: jobId,
      platform: platformName,
      ...lastPosition(),
      profile_id: profileId || getProfileId(),
      ...(yield* call(huaweiPushFields)),
    });
    const { error_code } = (response.data ?? {}) as { error_code?: string };
    // Comes before the validation, which can throw and skip whatever follows. TermsPopup needs
    // this code besides the error text that the catch below stores.
    if (error_code === 'dez:terms_error') yield* put(accountActions.autoLoginFailureCode(error_code));

    const answer = validateOrThrowApiResponse(response, record<Answer>());
    if (answer.id) {
      yield* call(welcome, answer);
    } else if (!answer.status || answer.status === 'failed' || retry === undefined || retry >= LAST_RETRY) {
      // Caught just below, so a failed job, a missing status and used-up retries end in the same
      // failure action as a broken request.
      throw new Error('error');
    } else {
      yield* delay(POLL_EVERY);
      // Starts a fresh run instead of looping here. Token, job and profile travel along unchanged
      // and only the number grows; without the increase the polling would never end.
      yield* put(accountActions.requestAutoLogin({ ...autoLoginAction, retry: retry + 1 }));
    }
  } catch (error) {
    yield* put(accountActions.autoLoginFailure(adviceFor(error)));
  }
}

/** Looks once, quietly, whether a new user has confirmed their address already. */
export function* autoVerifiedEmailCheckRequest() {
  const { info } = currentState().account;
  // The token comes from the stored user, so without one there is nothing to ask for.
  if (!info) return;
  try {
    const fields = {
      access_token: yield* call(getAppToken),
      registered_token: info.registered_token,
      brand_id: config.brandId,
      ...(yield* call(huaweiPushFields)),
    };
    const answer = yield* callRestApi(AUTO_LOGIN, POST, fields, record<Answer>());
    // Without an id nothing happens: no retry, no message and no change to the account state from
    // here.
    if (answer.id) yield* call(welcome, answer);
  } catch {
    // The person can still sign in with the password.
  }
}
