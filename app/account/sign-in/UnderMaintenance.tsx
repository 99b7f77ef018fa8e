import { isSkipAuthenticationFlow, switchLevelPresets } from '#/core/levels';
import { fieldOf, getPresetByKey } from '#/core/presets';
import { useReportMounted } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/store';
import { writtenInUtc } from '#/core/utils/dates';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { styles } from './LoginOptionType.styles';
import { SignInFrame } from './SignInFrame';
import { useVisitorEntry } from './sign-in-hooks';
import { WayIn } from './WayIn';

/** In place of the ways to sign in, while the hotel company has switched them off. Visitors still come in. */
export function UnderMaintenance({ navigation }: ScreenProps<'UnderMaintenance'>) {
  const presets = useAppSelector(switchLevelPresets);
  const hasNoLanding = useAppSelector(isSkipAuthenticationFlow);
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  const end = writtenInUtc(fieldOf(presets?.app_feature_enable_hide_signup_signin_option, 'until_date'));
  const enterAsVisitor = useVisitorEntry();
  useReportMounted();

  return (
    <SignInFrame
      screenName="login-options"
      title="LOGIN_SCREEN_MAINTENANCE_1"
      onBack={hasNoLanding ? undefined : () => navigation.navigate('LandingPage')}
      onClose={enterAsVisitor}
      isBusy={false}
    >
      {end && (
        <AppText noTranslate style={styles.text}>
          {`${translate('LOGIN_SCREEN_MAINTENANCE_2')}${end}.`}
        </AppText>
      )}
      <AppText style={styles.text}>LOGIN_SCREEN_MAINTENANCE_3</AppText>
      <WayIn
        label="EXPLORE_VISITOR"
        icon={{ type: 'font-awesome', name: 'compass' }}
        color={brandColor}
        border={brandColor}
        onPress={enterAsVisitor}
      />
    </SignInFrame>
  );
}
