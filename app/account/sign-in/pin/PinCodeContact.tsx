/*
 * Tells people whom to ask about a PIN and lets the lock on the PIN page be lifted. The count of
 * refusals in the account state chooses between the two wordings. Enough taps on the text zero
 * that count, clear the error and go back; the OK button goes back as well but leaves the count
 * alone, so a locked PIN page leads here again.
 */
import { useEffect, useRef } from 'react';
import { Pressable } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { setFireBaseAnalytics } from '#/core/analytics';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { styles } from './PinCode.styles';
import { PinFrame } from './PinFrame';
import { MOST_REFUSALS } from './pin-length';

const TAPS = 10;

/** Who helps with a lost PIN. For a manager at hand, ten taps on the text let somebody try again. */
export function PinCodeContact({ navigation }: ScreenProps<'PinCodeContact'>) {
  const dispatch = useAppDispatch();
  const taps = useRef(0);
  const isLocked = useAppSelector((state) => (state.account.countPincode ?? 0) >= MOST_REFUSALS);
  const background = useAppSelector((state) =>
    getPresetByKey(null, state.brand.presets, 'app_brand_color_primary', color.primary),
  );

  useEffect(() => {
    setFireBaseAnalytics('PINCODE_CONTACT_SCREEN');
  }, []);

  function countTap() {
    // Runs from 1 to 9 and wraps to 0, so the tenth tap alone gets past the return below. No time
    // limit applies between taps.
    taps.current = (taps.current + 1) % TAPS;
    if (taps.current) return;
    // Zeroed before going back, because the PIN page checks this count as it opens and would give
    // way to this page again.
    dispatch(accountActions.setCountPincode(0));
    dispatch(accountActions.clearErrorPincode());
    navigation.goBack();
  }

  return (
    <PinFrame background={background} ink={color.white}>
      <Pressable tabIndex={-1} onPress={countTap}>
        <AppText upperCase style={styles.text} color={color.white}>
          {isLocked ? 'RESET_PIN_INCORRECTLY' : 'RESET_PIN_PLEASE_CONTACT'}
        </AppText>
      </Pressable>
      <Pressable
        role="button"
        style={[styles.button, { borderColor: color.white }]}
        onPress={() => navigation.goBack()}
      >
        <AppText upperCase style={styles.buttonText} color={color.white}>
          OK
        </AppText>
      </Pressable>
    </PinFrame>
  );
}
