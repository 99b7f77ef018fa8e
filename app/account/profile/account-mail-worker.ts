import { call, put } from 'typed-redux-saga';
import type { MailReply } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { callRestApi, tokenForRequest } from '#/core/backend';
import { config } from '#/core/config';
import { record } from '#/core/expected';
import { adviceFor } from '#/core/failure-reason';
import { POST, toQuery } from '#/core/rest-client';
import type { Action } from '#/core/slice';

/** Sends the mail again with which a new user confirms their address. */
export function* requestResentConfirmation({
  requestResentConfirmationAction: { email },
}: Action<typeof accountActions.requestResentConfirmation>) {
  try {
    const brand_id = config.brandId;
    const query = toQuery({ access_token: yield* call(tokenForRequest), brand_id });
    const path = `v4/users/resend_activation?${query}`;
    const reply = yield* callRestApi(path, POST, { email, brand_id }, record<MailReply>());
    if (!reply.status) throw new Error(reply.message || 'Error');
    yield* put(accountActions.resentConfirmationSuccess(reply));
  } catch (error) {
    yield* put(accountActions.resentConfirmationFailure(adviceFor(error)));
  }
}
