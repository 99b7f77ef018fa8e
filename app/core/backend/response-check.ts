import { metaInfoActions } from '#/core/meta-info-slice';
import { isStaff } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, getStore } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { done, type Expected } from './expected';
import type { ApiResponse } from './rest-client';

/** Why a request came to nothing, in words that can be shown; with the answer, for a worker that reads more in it. */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly status?: number,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

export const errorIn = (data: unknown) =>
  data && typeof data === 'object' && 'error' in data ? data.error : undefined;

/** The backend has answered, and its answer is no: neither a bad network nor a bad day of its own. */
export function isRefusal(error: unknown) {
  if (!(error instanceof RequestFailure) || !error.status || error.status >= 500) return false;
  return error.status >= 400 || Boolean(errorIn(error.data));
}

/** Ends a staff user's session: the backend no longer knows the token. */
function endStaffSession() {
  if (!isStaff() || !currentState().account.info) return;
  getStore()?.dispatch(metaInfoActions.staffSessionExpired(true));
  getStore()?.dispatch(featureActions.requestLogout());
}

function messageFor({ status, data, problem }: ApiResponse) {
  const error = errorIn(data);
  if (!error || status === 401) return problem ?? '';
  return status === 500 ? translate('SOMETHING_WRONG') : String(error);
}

/**
 * The data of a good answer of the expected kind. Anything else is thrown as a `RequestFailure`: no worker may take a
 * page, or half an answer, for data.
 */
export function validateOrThrowApiResponse<Data = unknown>(
  response: ApiResponse | undefined,
  isExpected: Expected<Data> = done as Expected<Data>,
): Data {
  if (!response) throw new RequestFailure('response is undefined');
  const { ok, status, data } = response;
  const isBadStatus = Boolean(status) && ((status ?? 0) < 200 || (status ?? 0) > 299);
  const error = errorIn(data);
  if (ok && !isBadStatus && !error) {
    if (isExpected(data)) return data;
    throw new RequestFailure('', status, data);
  }
  if (error && status === 401) endStaffSession();
  throw new RequestFailure(messageFor(response), status, data);
}

/** What a failure has to say to people. That the code stumbled over an answer of another form tells them nothing. */
export const messageOf = (error: unknown) =>
  (error instanceof Error && !(error instanceof TypeError) && error.message) || 'Failed';
