/*
 * Gives two ways on to somebody whose address is registered already: the email login, or the
 * screen that mails a new password. It sends no request and keeps no state of its own. The presets
 * from the store only colour the two buttons, and the rest is left to the screens that the presses
 * navigate to.
 */
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { SignInFrame } from '../sign-in/SignInFrame';
import { WayIn } from '../sign-in/WayIn';
import { styles } from './MultipleAccountDez.styles';

/** Somebody signs up who has an account already. */
export function AlertSignUp({ navigation }: ScreenProps<'AlertSignUp'>) {
  const presets = useAppSelector(switchLevelPresets);
  // Spread into both buttons, so they look alike. The theme colour is what each preset lookup is
  // handed as its fallback; the border doesn't depend on the presets.
  const look = {
    face: getPresetByKey(null, presets, 'app_brand_color_primary', color.primary),
    border: color.white50Percent,
    color: getPresetByKey(null, presets, 'app_brand_text_call_to_action', color.white),
  };
  return (
    <SignInFrame screenName="login-options" title="ACCOUNT_ALREADY_EXIST" isBusy={false} isOnPicture>
      <AppText style={styles.text}>ACCOUNT_ALREADY_REGISTERED</AppText>
      <WayIn {...look} label="LOG_IN_NOW" onPress={() => navigation.navigate('EmailLogin')} />
      <WayIn
        {...look}
        label="RESET_PASSWORD"
        onPress={() => navigation.navigate('SendEmail', { title: 'FORGOT_PASSWORD' })}
      />
    </SignInFrame>
  );
}
