/*
 * Stands in for the login options during maintenance: it says when that ends, if a date is set,
 * and lets people in as visitors. The kind of sign-in decides the look, on a picture for a loyalty
 * sign-in and on the white card otherwise. The button and the close icon share one handler.
 */
import { isSkipAuthenticationFlow, switchLevelPresets } from '#/core/levels';
import { fieldOf, getPresetByKey, isLoyaltySignIn } from '#/core/presets';
import { useReportMounted } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { writtenInUtc } from '#/core/utils/dates';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { styles } from './LoginOptionType.styles';
import { paintOnPicture } from './on-picture';
import { SignInFrame } from './SignInFrame';
import { useVisitorEntry } from './sign-in-hooks';
import { WayIn } from './WayIn';

/** In place of the ways to sign in, while the hotel company has switched them off. Visitors still come in. */
export function UnderMaintenance({ navigation }: ScreenProps<'UnderMaintenance'>) {
  const presets = useAppSelector(switchLevelPresets);
  const hasNoLanding = useAppSelector(isSkipAuthenticationFlow);
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  // When this is falsy, only the sentence with the date drops out; the general text below it
  // stays.
  const end = writtenInUtc(fieldOf(presets?.app_feature_enable_hide_signup_signin_option, 'until_date'));
  const isMember = useAppSelector(isLoyaltySignIn);
  // Spread onto WayIn, so both branches must give its prop names. On the card the button has no
  // face, only text and border in the brand's colour.
  const paint = isMember
    ? paintOnPicture(brandColor, getPresetByKey(null, presets, 'app_brand_text_top_nav', color.primary)).visitor
    : { color: brandColor, border: brandColor };
  const textStyle = isMember ? styles.onPicture : styles.text;
  const enterAsVisitor = useVisitorEntry();
  useReportMounted();

  // The back icon needs a landing page to return to, so it is missing where the app skips that
  // step and also on the card. screenName changes along with the look because the frame hands it
  // to the status bar.
  return (
    <SignInFrame
      screenName={isMember ? 'under-maintenance' : 'login-options'}
      isOnPicture={isMember}
      title="LOGIN_SCREEN_MAINTENANCE_1"
      onBack={hasNoLanding || !isMember ? undefined : () => navigation.navigate('LandingPage')}
      onClose={enterAsVisitor}
      isBusy={false}
    >
      {end && (
        <AppText noTranslate style={textStyle}>
          {`${translate('LOGIN_SCREEN_MAINTENANCE_2')}${end}.`}
        </AppText>
      )}
      <AppText style={textStyle}>LOGIN_SCREEN_MAINTENANCE_3</AppText>
      <WayIn
        label="EXPLORE_VISITOR"
        icon={{ type: 'font-awesome', name: 'compass' }}
        {...paint}
        onPress={enterAsVisitor}
      />
    </SignInFrame>
  );
}
