import { type TranslationKey, translate } from '#/i18n/translate';
import { messageOf } from './response-check';

/** What the transport calls a failure when the backend had no words for it: nothing that a guest should read. */
const isOwnName = (error: string) => /^[A-Z_]+$/.test(error) || error === 'Failed';
const isUnreachable = (error: string) => error === 'NETWORK_ERROR' || error === 'TIMEOUT_ERROR';

/** Why something that a guest asked for failed, and what to do about it. */
export function adviceFor(error: unknown): string {
  const text = messageOf(error);
  if (!isOwnName(text)) return text;
  return translate(isUnreachable(text) ? 'PLEASE_CHECK_YOUR_INTERNET' : 'SOMETHING_WRONG');
}

/** Why the hotel's data couldn't be had, in a line: the app goes on asking by itself. */
export function reasonOf(error: string, internetOn?: boolean) {
  if (!isOwnName(error)) return error;
  const key: TranslationKey = !isUnreachable(error)
    ? 'SOMETHING_WRONG'
    : internetOn === false
      ? 'NO_INTERNET'
      : 'SOMETHING_WENT_WRONG';
  return translate(key);
}
