import { translate } from '#/i18n/translate';
import { showAlert } from '#/platform/touch/alert';

/** How something in the app was set going. */
export interface Cause {
  /** By a link, a push or a web page, which any stranger can send; otherwise by a tap in the app. */
  isFromOutside?: boolean;
}

/**
 * What comes from outside opens things and does no more. Whatever acts (switches, orders, pays, unlocks) goes through
 * here, and asks first unless the guest's own tap began it.
 */
export function askFirst({ isFromOutside }: Cause, title: string, act: () => void) {
  if (!isFromOutside) return act();
  showAlert(title, translate('LINK_WANTS_TO_ACT'), [
    { text: translate('CANCEL'), style: 'cancel' },
    { text: translate('CONTINUE'), onPress: act },
  ]);
}
