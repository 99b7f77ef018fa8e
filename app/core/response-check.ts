import { translate } from '#/i18n/translate';
import { featureActions } from './feature-actions';
import { metaInfoActions } from './meta-info-slice';
import type { ApiResponse } from './rest-client';
import { isStaff } from './roles';
import { currentState, getStore } from './store';

const errorIn = (data: unknown) => (data && typeof data === 'object' && 'error' in data ? data.error : undefined);

/** Ends a staff user's session: the backend no longer knows the token. */
function endStaffSession() {
  if (!isStaff() || !currentState().account.info) return;
  getStore()?.dispatch(metaInfoActions.staffSessionExpired(true));
  getStore()?.dispatch(featureActions.requestLogout());
}

/** The data of a good answer. Anything else is thrown as an error whose message can be shown. */
export function validateOrThrowApiResponse(response?: ApiResponse): unknown {
  if (!response) throw new Error('response is undefined');
  const { ok, status, data, problem } = response;
  const error = errorIn(data);
  const isBadStatus = Boolean(status) && ((status ?? 0) < 200 || (status ?? 0) > 299);
  if (ok && !isBadStatus && !error) return data;

  if (error && status === 401) endStaffSession();
  else if (error && status === 500) throw new Error(translate('SOMETHING_WRONG') ?? '');
  else if (error) throw new Error(String(error));
  throw new Error(problem ?? '');
}

/** What a failure has to say to people. That the code stumbled over an answer of another form tells them nothing. */
export const messageOf = (error: unknown) =>
  (error instanceof Error && !(error instanceof TypeError) && error.message) || 'Failed';
