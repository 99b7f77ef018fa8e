import { type TranslationKey, translate } from '#/i18n/translate';

const isOwnName = (error: string) => /^[A-Z_]+$/.test(error) || error === 'Failed';

/** Says in words why the hotel's data couldn't be had: what the backend said, or what kept it from answering. */
export function reasonOf(error: string, internetOn?: boolean) {
  if (!isOwnName(error)) return error;
  const isUnreachable = error === 'NETWORK_ERROR' || error === 'TIMEOUT_ERROR';
  const key: TranslationKey = !isUnreachable
    ? 'SOMETHING_WRONG'
    : internetOn === false
      ? 'NO_INTERNET'
      : 'SOMETHING_WENT_WRONG';
  return translate(key);
}
