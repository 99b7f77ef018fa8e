/*
 * Puts the passcode card over the lost-tablet screen and, once the code is right, ends the alarm,
 * clears the lock and asks for a launch, in that order. Closing the card only goes back; the lock
 * stays.
 */
import { metaInfoActions } from '#/core/meta-info-slice';
import { useAppDispatch } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { UnlockCard } from './UnlockCard';

export interface UnlockParams {
  unlockComplete?: () => void;
}

/** Releases a tablet that was locked as lost; its lock screen then leads on. */
export function UnlockModal({ navigation, route }: ScreenProps<'UnlockModal'>) {
  const dispatch = useAppDispatch();
  function release() {
    route.params?.unlockComplete?.();
    // LocateDevice watches this flag and replaces the navigation itself, so nothing goes back from
    // here.
    dispatch(metaInfoActions.isLockDevice(false));
    dispatch(metaInfoActions.requestMobileLaunch());
  }
  return (
    <UnlockCard
      instruction="PLEASE_ENTER_PASSCODE"
      placeholder="Passcode"
      refusal="INVALID_PASSCODE"
      confirm={translate('CONFIRM').toUpperCase()}
      accent={color.charcoal}
      onClose={() => navigation.goBack()}
      onUnlock={release}
    />
  );
}
