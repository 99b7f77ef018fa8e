/*
 * Settles where one press of the back button leads. The alert is tried first, then the caller's
 * own function, then a move picked by the name in `backTo`; the first that applies ends the call.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { translate } from '#/i18n/translate';
import { deepNavigate, navigate, pop, replace } from '#/navigation/navigation-service';
import { showAlert } from '#/platform/touch/alert';

export interface BackRules {
  /** Asks first: leaving would lose the pictures of a request. */
  backAlert?: boolean;
  /** Takes the place of any navigation. */
  checkFunctionBeforeBack?: () => void;
  /**
   * Missing and empty both mean one step back.
   */
  backTo?: string;
  /** For the way back to "BasicInfoScreen". */
  node?: GuestServiceNode;
}

export function goBackFrom({ backAlert, checkFunctionBeforeBack, backTo, node }: BackRules) {
  // Here `backTo` and the caller's function go unused, and OK just pops.
  if (backAlert) {
    return showAlert(translate('ALERT').toUpperCase(), translate('EXIT_ALERT_WITH_IMAGES'), [
      { text: translate('CANCEL'), style: 'cancel' },
      { text: translate('OK'), onPress: () => pop() },
    ]);
  }
  if (checkFunctionBeforeBack) return checkFunctionBeforeBack();
  switch (backTo) {
    case undefined:
    case '':
      return pop();
    case 'BasicInfoScreen':
      return navigate(backTo, { node });
    case 'UserProfile':
      return deepNavigate('MainScreen', { screen: backTo });
    case 'MembershipQrScanner':
      return replace(backTo);
    default:
      return navigate(backTo);
  }
}
