import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { neighbourActions } from '#/account/session/neighbour-actions';
import { setFireBaseAnalytics } from '#/core/analytics';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey, isPresetBrandScrollWheel } from '#/core/presets';
import { useReportMounted } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { checkPropertyLogin, goToScreenWithLogin } from '#/core/utils/account-routes';
import { type TranslationKey, translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { locationActions } from '#/property/location-slice';
import { propertyActions } from '#/property/property-slice';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { SignupTextInput } from '#/widgets/SignupTextInput';
import { firstScreen, isSigningIn, leaveSignIn } from './after-sign-in';
import { styles } from './EmailLogin.styles';
import { SignInFrame } from './SignInFrame';
import { useCompletedSignIn } from './sign-in-hooks';
import { signInRequest } from './sign-in-request';
import { useMicrosoftSignIn } from './use-microsoft-sign-in';
import { useSetUpAccount, useTenTaps } from './use-set-up-account';
import { WayIn } from './WayIn';

/** What the last attempt ended with. A failure without words gets the general ones. */
function useSignInError() {
  const error = useAppSelector(({ account, fixDevice }) => {
    const isMicrosoft = account.loginProvider === 'microsoft_azure';
    return account.loginError || fixDevice.mobileSignInError || (isMicrosoft && account.userSocialLoginError);
  });
  if (!error) return '';
  return typeof error === 'string' ? error : translate('LOGIN_ERROR');
}

/** Says what went wrong; somebody who hasn't confirmed their address gets the mail again from here. */
function SignInNotice({ error, email }: { error: string; email: string }) {
  const dispatch = useAppDispatch();
  const { resentConfirmationFetching, resentConfirmationPayload, resentConfirmationError } = useAppSelector(
    (state) => state.account,
  );
  const [askedFor, setAskedFor] = useState('');
  if (!error) return null;

  const isUnconfirmed = error === translate('NON_VERIFIED_USER_LOGIN_ERROR');
  const isAnswered = askedFor === email && !resentConfirmationFetching;
  const isSent = isAnswered && !resentConfirmationError && resentConfirmationPayload?.status;

  function sendAgain() {
    setAskedFor(email);
    dispatch(accountActions.requestResentConfirmation({ email }));
  }

  return (
    <View role="alert" style={styles.notice}>
      <AppText noTranslate style={styles.error}>
        {error}
      </AppText>
      {isUnconfirmed && isSent && <AppText style={styles.good}>RESENT_EMAIL</AppText>}
      {isUnconfirmed && isAnswered && resentConfirmationError && (
        <AppText noTranslate style={styles.error}>
          {resentConfirmationError}
        </AppText>
      )}
      {isUnconfirmed && !isSent && (
        <AppText role="button" style={styles.action} onPress={sendAgain}>
          RESEND_EMAIL
        </AppText>
      )}
    </View>
  );
}

interface LinkLineProps {
  question: TranslationKey;
  answer: TranslationKey;
  onPress: () => void;
}

const LinkLine = ({ question, answer, onPress }: LinkLineProps) => (
  <View style={styles.link}>
    <AppText style={styles.question}>{question}</AppText>
    <AppText style={styles.action} onPress={onPress}>
      {answer}
    </AppText>
  </View>
);

/** For guests and staff with an e-mail address, and for whoever sets up an in-room tablet. */
export function EmailLogin({ navigation }: ScreenProps<'EmailLogin'>) {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [hint, setHint] = useState('');
  const passwordField = useRef<TextInput>(null);

  const presets = useAppSelector(switchLevelPresets);
  const isSettingUp = useAppSelector((state) => state.fixDevice.mobileSignInFetching);
  const isBusy = useAppSelector(isSigningIn) || isSettingUp;
  const error = useSignInError() || hint;
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);

  useReportMounted();
  useSetUpAccount();
  useMicrosoftSignIn();
  useCompletedSignIn(navigation, ['email', 'microsoft_azure'], () => leaveSignIn({ email, password }));
  const countTap = useTenTaps(() => navigation.navigate('QrcodeLogin'));

  useEffect(() => {
    setFireBaseAnalytics('EMAIL_LOGIN_SCREEN');
    dispatch(locationActions.getGpsLocation());
  }, [dispatch]);

  function clearErrors() {
    dispatch(neighbourActions.mobileResetStateError());
    dispatch(accountActions.resetLoginFailure());
    dispatch(accountActions.backgroundResetLoginFailure());
  }

  function signIn() {
    const request = signInRequest({ email, password });
    // A guest who forgets the at sign is taken for an installer, and learns here what to mend.
    const isMistaken = request?.type === neighbourActions.mobileSignInRequest.type && !checkPropertyLogin(email).status;
    const missing = email && !password ? 'PASSWORD_CAN_NOT_BLANK' : 'INVALID_EMAIL';
    setHint(!request || isMistaken ? translate(missing) : '');
    if (!request) return;
    clearErrors();
    dispatch(neighbourActions.resetFixDeviceSetup());
    dispatch(request);
  }

  function goBack() {
    if (error) clearErrors();
    navigation.navigate('LoginOptions');
  }

  function enterAsVisitor() {
    dispatch(neighbourActions.resetFixDeviceSetup());
    if (isPresetBrandScrollWheel()) {
      goToScreenWithLogin('ExploreScroller');
      return;
    }
    dispatch(propertyActions.nearestPropertiesSuccess());
    dispatch(propertyActions.requestNearestProperties());
    goToScreenWithLogin(firstScreen());
  }

  const sendEmail = (title: 'EMAIL_VERIFICATION' | 'FORGOT_PASSWORD') => () =>
    navigation.navigate('SendEmail', { title });

  return (
    <SignInFrame
      screenName="email-login"
      title="EMAIL_LOG_IN"
      onBack={goBack}
      onClose={enterAsVisitor}
      isBusy={isBusy}
      onHiddenPress={countTap}
    >
      <View style={styles.field}>
        <SignupTextInput
          value={email}
          onChangeText={setEmail}
          placeholderText={translate('EMAIL')}
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="next"
          onSubmitEditing={() => (password ? signIn() : passwordField.current?.focus())}
          highlightColor={brandColor}
          textDefaultColor={color.charcoal}
        />
      </View>
      <View style={styles.field}>
        <SignupTextInput
          inputRef={passwordField}
          value={password}
          onChangeText={setPassword}
          placeholderText={translate('PASSWORD')}
          password
          enableEyeIcon
          eyeIconStyle={styles.eye}
          eyeIconColor={color.charcoal}
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={signIn}
          highlightColor={brandColor}
          textDefaultColor={color.charcoal}
        />
      </View>
      <SignInNotice error={error} email={email.trim()} />
      <WayIn
        label="LOGIN"
        face={brandColor}
        color={getPresetByKey(null, presets, 'app_brand_text_call_to_action', color.white)}
        onPress={signIn}
      />
      <View style={styles.links}>
        <LinkLine question="DONT_REMEMBER" answer="CLICK_HERE" onPress={sendEmail('FORGOT_PASSWORD')} />
        <LinkLine question="DONT_HAVE" answer="CREATE_NEW_ACCOUNT" onPress={() => navigation.navigate('SignUp')} />
        <LinkLine question="VERIFY_EMAIL" answer="REQUEST_VERIFY" onPress={sendEmail('EMAIL_VERIFICATION')} />
      </View>
    </SignInFrame>
  );
}
