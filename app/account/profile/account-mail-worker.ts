/*
 * Has the backend send two kinds of account mail: the confirmation of an address and the way to a
 * new password. Each saga takes the address from its action, passes it to the shared request, and
 * puts a success with the reply or a failure with advice for the guest. Whatever is thrown on the
 * way ends in that failure, so the sagas themselves don't throw.
 */
import { call, put } from 'typed-redux-saga';
import type { MailReply } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { callRestApi, tokenForRequest } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { POST, toQuery } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { cendynAuthentication, dezAuthentication } from '#/core/presets';
import type { Action } from '#/core/state/slice';
import { existLanguage } from '#/i18n/exist-language';

/** Has the backend write to somebody. */
function* askForMail(path: string, email: string, more: object = {}) {
  const brand_id = config.brandId;
  // The brand is spread last, so no extra field can replace it. The address travels in the body
  // and not in the query.
  const query = toQuery({ access_token: yield* call(tokenForRequest), ...more, brand_id });
  const reply = yield* callRestApi(`${path}?${query}`, POST, { email, brand_id }, record<MailReply>());
  // A reply may arrive and still say no. Throwing turns it into the same failure as a broken
  // connection, with the backend's own message where there is one.
  if (!reply.status) throw new Error(reply.message || 'Error');
  return reply;
}

/** Sends the mail again with which a new user confirms their address. */
export function* requestResentConfirmation({
  requestResentConfirmationAction: { email },
}: Action<typeof accountActions.requestResentConfirmation>) {
  try {
    const reply = yield* askForMail('v4/users/resend_activation', email);
    yield* put(accountActions.resentConfirmationSuccess(reply));
  } catch (error) {
    yield* put(accountActions.resentConfirmationFailure(adviceFor(error)));
  }
}

/** Whose account it is decides who resets the password. */
const accountKeeper = () => (dezAuthentication() ? 'dez' : cendynAuthentication() ? 'cendyn' : undefined);

/** Sends a mail that leads to a new password. */
export function* requestForgotPassword({
  requestForgotPasswordAction: { email },
}: Action<typeof accountActions.requestForgotPassword>) {
  try {
    // Without a known keeper the authentication type is undefined, and the tests expect the query
    // then not to contain that key at all.
    const reply = yield* askForMail('v4/users/forgot_password', email, {
      language: existLanguage(),
      device_uid: yield* call(getDeviceUIDForCore),
      authentication_type: accountKeeper(),
    });
    yield* put(accountActions.forgotPasswordSuccess(reply));
  } catch (error) {
    yield* put(accountActions.forgotPasswordFailure(adviceFor(error)));
  }
}
