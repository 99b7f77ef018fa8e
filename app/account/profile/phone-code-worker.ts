/*
 * Proves that a phone number is the user's in two steps: one saga has a code sent, the other has
 * the typed code compared. Both post through the same helper and judge the reply themselves before
 * the general check, so that the guest reads the backend's own words where there are some. What is
 * thrown inside either try block ends as that step's failure action. A verified number is also
 * written into the account record, if one is held.
 */
import { call, put } from 'typed-redux-saga';
import type { PhoneNumber } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { askBackend } from '#/core/backend/ask-backend';
import { tokenForRequest } from '#/core/backend/backend';
import { adviceFor } from '#/core/backend/failure-reason';
import { validateOrThrowApiResponse } from '#/core/backend/response-check';
import { POST, toQuery } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { fieldOf } from '#/core/presets';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';

/**
 * The token travels in the query, the phone in the body; `more` lands beside `user`, not inside
 * it.
 */
function* post(path: string, { phone, phone_country_code }: PhoneNumber, more: object = {}) {
  const query = toQuery({ access_token: yield* call(tokenForRequest) });
  const body = { user: { phone, phone_country_code }, brand_id: config.brandId, ...more };
  return yield* call(askBackend, `v4/my_twilio/${path}?${query}`, POST, body);
}

/** In the backend's words, where it has some for the guest. */
const refusal = (words: unknown, otherwise: TranslationKey = 'SOMETHING_WRONG') =>
  new Error(typeof words === 'string' && words ? words : (translate(otherwise) ?? ''));

/** Sends a code to a phone, to prove whose it is. */
export function* requestMobileOtp({ mobileOtpAction }: Action<typeof accountActions.requestMobileOtp>) {
  try {
    const response = yield* post('generate_code', mobileOtpAction);
    const { status, data } = response;
    const words = fieldOf(data, 'error_message');
    // Tested before the body's words, so the text about too many requests wins over whatever the
    // reply says.
    if (status === 429) throw refusal(undefined, 'TOO_MANY_REQUEST');
    // An `error_message` counts as a refusal even under a successful status. A 422 without words
    // gets the text about an invalid number.
    if (status === 422 || words) throw refusal(words, 'PHONE_NUMBER_INVALID_TXT');
    validateOrThrowApiResponse(response);
    yield* put(accountActions.mobileOtpSuccess(response));
  } catch (error) {
    yield* put(accountActions.mobileOtpFailure(adviceFor(error)));
  }
}

/** Compares the code that was typed. The number is the user's from then on. */
export function* requestMobileOtpVerify({
  mobileOtpVerifyAction,
}: Action<typeof accountActions.requestMobileOtpVerify>) {
  // Nothing is put in this case, neither success nor failure.
  if (!mobileOtpVerifyAction) return;
  const { phone, phone_country_code, phone_verification_code } = mobileOtpVerifyAction;
  try {
    const response = yield* post('verify_code', mobileOtpVerifyAction, { phone_verification_code });
    const { status, data } = response;
    // Comes before the general check, which would otherwise throw first and lose the reply's
    // `message`.
    if (status === 422) throw refusal(fieldOf(data, 'message'));
    validateOrThrowApiResponse(response);
    if (status !== 200) throw refusal(fieldOf(data, 'message'));
    // A 200 alone proves nothing: the body's `status` must be truthy too.
    if (!fieldOf(data, 'status')) throw refusal(undefined);

    const { info } = currentState().account;
    // The plus is added here, so a code of 65 is kept as +65.
    const verified = { phone, phone_verified: true, phone_country_code: `+${phone_country_code}` };
    // Put ahead of the success action, so whoever reacts to that one can already find the new
    // number in the record.
    if (info) yield* put(accountActions.updateProfileSuccess({ ...info, ...verified }));
    yield* put(accountActions.mobileOtpVerifySuccess(response));
  } catch (error) {
    yield* put(accountActions.mobileOtpVerifyFailure(adviceFor(error)));
  }
}
