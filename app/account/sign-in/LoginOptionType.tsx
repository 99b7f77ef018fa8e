import { View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { translate } from '#/i18n/translate';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { isSigningIn } from './after-sign-in';
import { styles } from './LoginOptionType.styles';
import { paintOnPicture, SignUpButton, TitleLines } from './on-picture';
import { SignInFrame } from './SignInFrame';
import { StaffSessionExpiredText } from './StaffSessionExpiredText';
import { useVisitorEntry, useWayBack } from './sign-in-hooks';
import { useSocialSignIn } from './use-social-sign-in';
import { OrLine, WayIn } from './WayIn';

const { loginOption, tremonaPrivacyOptions } = typography.style;

/** What a brand promises to those who sign in; its last words need a wide screen. */
function Titles({ hasOptions }: { hasOptions: boolean }) {
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const [first, second, third] = ([1, 2, 3] as const).map((line) => translate(`LOGIN_SCREEN_TITLE_DEZ_${line}`));
  const titles = isLandscape ? [`${first} ${second} ${third}`.toUpperCase()] : [first, second?.toLowerCase()];
  return <TitleLines lines={[...(hasOptions ? titles : []), translate('ENJOY_SAVING')]} />;
}

function Terms({ navigation }: { navigation: Navigation }) {
  return (
    <View>
      <AppText style={styles.onPicture}>LOGIN_SCREEN_TERMS_TEXT_1</AppText>
      <View style={styles.terms}>
        <AppText style={styles.link} onPress={() => navigation.navigate('TermsOfServiceSignUp')}>
          TOS
        </AppText>
        <AppText noTranslate style={styles.onPicture}>{` ${translate('SYMBOL_AND')} `}</AppText>
        <AppText style={styles.link} onPress={() => navigation.navigate('PrivacyPolicySignup')}>
          {tremonaPrivacyOptions ? 'PRIVACY_STATEMENT' : 'PRIVACY_POLICY'}
        </AppText>
      </View>
    </View>
  );
}

/** For guests whose accounts are the app's own: on a card, or on the picture itself where a brand prefers that. */
export function LoginOptionType({ navigation }: { navigation: Navigation }) {
  const dispatch = useAppDispatch();
  const presets = useAppSelector(switchLevelPresets);
  const isBusy = useAppSelector(isSigningIn);
  const enterAsVisitor = useVisitorEntry();
  const { signInWithApple } = useSocialSignIn();

  const isOnPicture = Boolean(loginOption.enableLoginOptionDezStyle);
  const hasOptions = Boolean(presets?.app_brand_log_in_options ?? true);
  const offers = (provider: string) => hasOptions && Boolean(presets?.[`app_feature_enable_login_${provider}`]);
  const hasFacebook = !isOnPicture && offers('facebook');
  const hasLine = !isOnPicture && offers('line');

  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  const paint = isOnPicture
    ? paintOnPicture(brandColor, getPresetByKey(null, presets, 'app_brand_text_top_nav', color.primary), color.white)
    : { visitor: { color: brandColor, border: brandColor }, or: { color: brandColor } };
  const textStyle = isOnPicture ? styles.onPicture : styles.text;

  return (
    <SignInFrame
      screenName="login-options"
      title="LOG_IN"
      onBack={useWayBack(navigation)}
      onClose={enterAsVisitor}
      isBusy={isBusy}
      isOnPicture={isOnPicture}
      action={hasOptions && <SignUpButton navigation={navigation} isUppercase={!isOnPicture} />}
    >
      {isOnPicture && <Titles hasOptions={hasOptions} />}
      {(hasFacebook || hasLine) && (
        <View>
          <AppText style={textStyle}>LOGIN_SCREEN_TITLE_TEXT_1</AppText>
          <AppText style={textStyle}>LOGIN_SCREEN_TITLE_TEXT_2</AppText>
        </View>
      )}
      {hasFacebook && (
        <WayIn
          label="CONTINUE_WITH_FACEBOOK"
          icon={{ type: 'font-awesome', name: 'facebook' }}
          face={color.facebookBlue}
          color={color.white}
          onPress={() => dispatch(accountActions.requestLogin({ provider: 'facebook', email: '', password: '' }))}
        />
      )}
      {hasLine && (
        <WayIn
          label="CONTINUE_WITH_LINE"
          icon={{ type: 'fontisto', name: 'line' }}
          face={color.lineGreen}
          color={color.white}
          onPress={() => dispatch(accountActions.userSocialLogin({ provider: 'line', email: '' }))}
        />
      )}
      {offers('apple') && (
        <WayIn
          label="CONTINUE_WITH_APPLE"
          icon={{ type: 'font-awesome', name: 'apple' }}
          face={color.black}
          color={color.white}
          onPress={signInWithApple}
        />
      )}
      {hasOptions && (
        <>
          <WayIn
            label={isOnPicture ? 'LOGIN' : 'CONTINUE_WITH_EMAIL'}
            icon={isOnPicture ? undefined : { type: 'font-awesome', name: 'envelope' }}
            face={brandColor}
            color={getPresetByKey(null, presets, 'app_brand_text_call_to_action', color.white)}
            onPress={() => navigation.navigate('EmailLogin')}
          />
          <OrLine {...paint.or} />
        </>
      )}
      <WayIn
        label="EXPLORE_VISITOR"
        icon={isOnPicture ? undefined : { type: 'font-awesome', name: 'compass' }}
        {...paint.visitor}
        onPress={enterAsVisitor}
      />
      {isOnPicture && <Terms navigation={navigation} />}
      <StaffSessionExpiredText />
      {hasOptions && <AppText style={[textStyle, styles.newHere]}>DONT_HAVE</AppText>}
    </SignInFrame>
  );
}
