import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { UnlockCard } from './UnlockCard';

export interface AdminParams {
  /** Whoever knows the code is let in. */
  requestAdmin?: () => void;
}

/** Lets the hotel's staff see and change what a tablet is. */
export const UnlockAdminModal = ({ navigation, route }: ScreenProps<'UnlockAdminModal'>) => (
  <UnlockCard
    isFirm
    instruction="PLEASE_ENTER_ADMIN_PASSWORD"
    placeholder={translate('PASSWORD').toUpperCase()}
    refusal="PAIRING_EMPTY_ERROR"
    confirm="CONFIRM"
    accent={color.primary}
    onClose={() => navigation.goBack()}
    onUnlock={() => {
      route.params?.requestAdmin?.();
      navigation.goBack();
    }}
  />
);
