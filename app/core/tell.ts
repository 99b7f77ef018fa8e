import { translate } from '#/i18n/translate';
import { showAlert } from '#/platform/touch/alert';

/** Says something that needs no answer: a tap, also beside it, takes it away. */
export const tell = (title: string, message: string) =>
  showAlert(title, message, [{ text: translate('OK').toUpperCase(), style: 'cancel' }], { cancelable: true });
