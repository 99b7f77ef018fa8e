/*
 * Shows the ways into an account that the current level's presets allow: Facebook, LINE, Apple,
 * e-mail, a new account, or a visit without one. The presets and the brand's style are boiled down
 * to a few booleans first, and the markup below reads little else. Each button then dispatches an
 * account action, calls a sign-in hook or moves to another screen. The busy state comes back from
 * the store through `isSigningIn` and goes to the frame, so nothing about a running sign-in is
 * held here.
 */
import { View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { isSigningIn } from '#/account/after-sign-in';
import { SignInFrame } from '#/account/SignInFrame';
import { StaffSessionExpiredText } from '#/account/StaffSessionExpiredText';
import { useVisitorEntry } from '#/account/sign-in-hooks';
import { useSocialSignIn } from '#/account/use-social-sign-in';
import { OrLine, WayIn } from '#/account/WayIn';
import { isSkipAuthenticationFlow, switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { translate } from '#/i18n/translate';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { styles } from './LoginOptionType.styles';

/**
 * Read once when the module loads, so a style that changes later does not reach this screen.
 */
const { loginOption, buttonUppercase, tremonaPrivacyOptions } = typography.style;

/**
 * Their order here is their order on the picture. A key whose translation comes out empty is left
 * out, so a brand may fill fewer than three; with the sign-in options off, only ENJOY_SAVING can
 * remain.
 */
const TITLES = ['LOGIN_SCREEN_TITLE_DEZ_1', 'LOGIN_SCREEN_TITLE_DEZ_2', 'ENJOY_SAVING'] as const;

/**
 * Shown on the picture only. The word between the links is translated by hand because it needs a
 * space on both sides, and `noTranslate` keeps the finished text from being looked up as a key.
 */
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
  // When this is set the frame gets no back handler at all, so the landing page cannot be reached
  // from here.
  const hasNoLanding = useAppSelector(isSkipAuthenticationFlow);
  const enterAsVisitor = useVisitorEntry();
  const { signInWithApple } = useSocialSignIn();

  // Chooses between the two looks. On the picture Facebook and LINE are dropped, icons go from the
  // e-mail and visitor buttons, and the outline turns white.
  const isOnPicture = Boolean(loginOption.enableLoginOptionDezStyle);
  // A missing preset counts as on: with no presets loaded this is true, and only a value such as
  // false turns it off. Turned off, it takes every provider, e-mail and the new account away and
  // leaves the visitor's entry.
  const hasOptions = Boolean(presets?.app_brand_log_in_options ?? true);
  // Here a missing preset counts as off, the other way round from `hasOptions`. For 'apple' it
  // reads `app_feature_enable_login_apple`, so the argument must match the end of a preset's name.
  // Before the presets arrive, e-mail is thus offered and the providers are not.
  const offers = (provider: string) => hasOptions && Boolean(presets?.[`app_feature_enable_login_${provider}`]);
  // Facebook and LINE depend on the look as well; Apple is asked for with `offers` alone and so
  // appears in both.
  const hasFacebook = !isOnPicture && offers('facebook');
  const hasLine = !isOnPicture && offers('line');

  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  // Colours the dividing line as well as the visitor button's text and border, which has no face
  // of its own.
  const outline = isOnPicture ? color.white : brandColor;
  const textStyle = isOnPicture ? styles.onPicture : styles.text;

  // The reset comes first so that the form does not open on the error or the completed state of an
  // earlier attempt. It also drops the user's record and token from the account state.
  function signUp() {
    dispatch(accountActions.resetSignUp());
    navigation.navigate('SignUp');
  }

  // The providers take different roads: Facebook goes through `requestLogin` with an empty e-mail
  // and password, LINE through `userSocialLogin`, and Apple through its hook.
  return (
    <SignInFrame
      screenName="login-options"
      title="LOG_IN"
      onBack={hasNoLanding ? undefined : () => navigation.navigate('LandingPage')}
      onClose={enterAsVisitor}
      isBusy={isBusy}
      isOnPicture={isOnPicture}
      action={
        hasOptions && (
          <AppButton
            preset="FULL_WIDTH_BUTTON"
            resourceType="Brand"
            label="CREATE_NEW_ACCOUNT"
            uppercase={buttonUppercase}
            bgColor={brandColor}
            textStyle={styles.signUp}
            onPress={signUp}
          />
        )
      }
    >
      {isOnPicture &&
        TITLES.filter((key) => (hasOptions || key === 'ENJOY_SAVING') && translate(key)).map((key) => (
          <AppText key={key} style={styles.titleOnPicture}>
            {key}
          </AppText>
        ))}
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
          <OrLine color={outline} />
        </>
      )}
      <WayIn
        label="EXPLORE_VISITOR"
        icon={isOnPicture ? undefined : { type: 'font-awesome', name: 'compass' }}
        color={outline}
        border={outline}
        onPress={enterAsVisitor}
      />
      {isOnPicture && <Terms navigation={navigation} />}
      <StaffSessionExpiredText />
      {hasOptions && <AppText style={[textStyle, styles.newHere]}>DONT_HAVE</AppText>}
    </SignInFrame>
  );
}
