/*
 * One form that signs in guests, loyalty members and staff, and also starts the set-up of an
 * in-room tablet. What is typed stays in the component until signIn turns it into a request; the
 * outcome comes back through the store, where useSignInError picks the failure to show and two
 * hooks lead on after a success, one for accounts and one for tablets. Presets decide which person
 * the screen expects, and from that follow its colours, its links and whether visitors may enter.
 */
import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { neighbourActions } from '#/account/session/neighbour-actions';
import { setFireBaseAnalytics } from '#/core/analytics';
import { switchLevelPresets } from '#/core/levels';
import { dezAuthentication, getPresetByKey, isLoyaltySignIn, isPresetBrandScrollWheel } from '#/core/presets';
import { useReportMounted, useTenTaps } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { checkPropertyLogin, goToScreenWithLogin } from '#/core/utils/account-routes';
import { textOfFailure } from '#/fixed-device/set-up/set-up-failure';
import { useSetUpSignIn } from '#/fixed-device/set-up/set-up-state';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { locationActions } from '#/property/location-slice';
import { propertyActions } from '#/property/property-slice';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { SignupTextInput } from '#/widgets/fields/SignupTextInput';
import { firstScreen, isSigningIn, leaveSignIn } from './after-sign-in';
import { styles } from './EmailLogin.styles';
import { LinkLine } from './LinkLine';
import { SignInFrame } from './SignInFrame';
import { SignInNotice } from './SignInNotice';
import { useCompletedSignIn } from './sign-in-hooks';
import { signInRequest } from './sign-in-request';
import { TermsPopup } from './TermsPopup';
import { useMicrosoftSignIn } from './use-microsoft-sign-in';

import { WayIn } from './WayIn';

const { dezTextInputColor } = typography.style;

/** What the last attempt ended with. A failure without words gets the general ones. */
function useSignInError(isLoyalty: boolean) {
  // The first source that holds something wins, so the order is a ranking. A social failure counts
  // only if the last provider was Microsoft, since other providers share that field. Automatic and
  // background sign-ins matter to members alone, and a background failure is always shown in the
  // general words.
  const error = useAppSelector(({ account, fixDevice }) => {
    const isMicrosoft = account.loginProvider === 'microsoft_azure';
    return (
      account.loginError ||
      (fixDevice.mobileSignInError && textOfFailure(fixDevice.mobileSignInError)) ||
      (isMicrosoft && account.userSocialLoginError) ||
      (isLoyalty && (account.autoLoginError || (account.backgroundLoginError && translate('LOGIN_ERROR'))))
    );
  });
  if (!error) return '';
  return typeof error === 'string' ? error : translate('LOGIN_ERROR');
}

/**
 * SendEmail serves two of these, told apart by the title it is given. Both texts are translation
 * keys.
 */
const LINKS = {
  password: { question: 'DONT_REMEMBER', answer: 'CLICK_HERE', screen: 'SendEmail', title: 'FORGOT_PASSWORD' },
  signUp: { question: 'DONT_HAVE', answer: 'CREATE_NEW_ACCOUNT', screen: 'SignUp', title: undefined },
  verify: { question: 'VERIFY_EMAIL', answer: 'REQUEST_VERIFY', screen: 'SendEmail', title: 'EMAIL_VERIFICATION' },
} as const;

/** What the screen offers to whom. */
const OFFERS = {
  guest: { links: ['password', 'signUp', 'verify'], hasVisitors: true },
  member: { links: ['signUp', 'password'], hasVisitors: true },
  staff: { links: ['password'], hasVisitors: false },
} as const;

/**
 * The default lets it be called without arguments as well as used as a selector.
 */
function expectedPerson(state = currentState()): keyof typeof OFFERS {
  // Asked first: where staff sign-in is on, a loyalty preset no longer counts.
  if (switchLevelPresets(state)?.app_feature_enable_staff_login) return 'staff';
  return isLoyaltySignIn(state) ? 'member' : 'guest';
}

/** For guests and staff with an e-mail address, and for whoever sets up an in-room tablet. */
export function EmailLogin({ navigation }: ScreenProps<'EmailLogin'>) {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  // What the screen itself finds wrong, kept apart from the refusals in the store, and shown
  // before them.
  const [hint, setHint] = useState('');
  const passwordField = useRef<TextInput>(null);

  const presets = useAppSelector(switchLevelPresets);
  const isSettingUp = useAppSelector(({ fixDevice }) => fixDevice.mobileSignInFetching || fixDevice.mobileSyncFetching);
  // The same form starts both kinds of sign-in, so either one keeps the frame busy.
  const isBusy = useAppSelector(isSigningIn) || isSettingUp;
  const person = useAppSelector(expectedPerson);
  const isMember = person === 'member';
  const isDez = useAppSelector(dezAuthentication);
  const refusal = useSignInError(isMember);
  const error = hint || refusal;
  // Only members need both fields before the button lights up. Guests and staff can always press
  // it and are told what is missing.
  const isIncomplete = isMember && !(email && password);
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);

  useReportMounted();
  // Reached after a tablet's set-up sign-in, not a guest's. A device that already has a room goes
  // on to be managed; one without a room_id must be given a room first.
  useSetUpSignIn(navigation, ({ room_information }) => {
    if (room_information?.room_id) {
      navigation.navigate('FixDeviceManageDevice', { fromAboutScreen: true });
    } else {
      navigation.navigate('SetupDeviceRoom');
    }
  });
  useMicrosoftSignIn();
  // Limited to the providers this screen can start; LoginOptions listens for the others too.
  useCompletedSignIn(navigation, ['email', 'microsoft_azure'], () => leaveSignIn({ email, password }));
  const countTap = useTenTaps(() => navigation.navigate('QrcodeLogin'));

  // The identity of dispatch doesn't change, so this runs once for each mount.
  useEffect(() => {
    setFireBaseAnalytics('EMAIL_LOGIN_SCREEN');
    dispatch(locationActions.getGpsLocation());
  }, [dispatch]);

  // Set-up, sign-in and background sign-in each keep their own failure, and useSignInError shows
  // whichever is left. Clearing just one would let an older one show through.
  function clearErrors() {
    dispatch(neighbourActions.mobileResetStateError());
    dispatch(accountActions.resetLoginFailure());
    dispatch(accountActions.backgroundResetLoginFailure());
  }

  // Called by the button, by Enter in the password field, and by Enter in the e-mail field once a
  // password is there.
  function signIn() {
    // The keyboard gets here even while the button is dimmed, so the check can't be left to the
    // button.
    if (isIncomplete) return;
    // What is typed decides the kind of request: an account's or a tablet's. Nothing comes back
    // when neither can be made of it.
    const request = signInRequest({ email, password });
    // A guest who forgets the at sign is taken for an installer, and learns here what to mend.
    const isMistaken = request?.type === neighbourActions.mobileSignInRequest.type && !checkPropertyLogin(email).status;
    // An address without a password gives PASSWORD_CAN_NOT_BLANK. Both fields empty give
    // INVALID_EMAIL, because an empty email already fails the first test.
    const missing = email && !password ? 'PASSWORD_CAN_NOT_BLANK' : 'INVALID_EMAIL';
    // The empty text matters too: an old hint left standing would hide the refusal of the next
    // attempt.
    setHint(!request || isMistaken ? translate(missing) : '');
    // A mistaken request still goes out, and its hint stays in front of whatever refusal it
    // brings.
    if (!request) return;
    clearErrors();
    // The resets come before the request, so that they can't wipe what the new attempt writes.
    dispatch(neighbourActions.resetFixDeviceSetup());
    dispatch(request);
  }

  function goBack() {
    // Failures live in the store and would outlast this screen; the hint goes with the component.
    if (error) clearErrors();
    navigation.navigate('LoginOptions');
  }

  function enterAsVisitor() {
    dispatch(neighbourActions.resetFixDeviceSetup());
    // Such a brand has its own first screen, so this way ends here without asking for the nearest
    // properties.
    if (isPresetBrandScrollWheel()) {
      goToScreenWithLogin('ExploreScroller');
      return;
    }
    dispatch(propertyActions.nearestPropertiesSuccess());
    dispatch(propertyActions.requestNearestProperties());
    goToScreenWithLogin(firstScreen());
  }

  // Spread into both fields to keep them alike. For anyone but a member the last spread adds
  // nothing, and the input keeps its own text and placeholder colours.
  const field = {
    highlightColor: isMember ? color.white : brandColor,
    textDefaultColor: isMember ? dezTextInputColor : color.charcoal,
    ...(isMember && { textInputColor: dezTextInputColor, placeholderColor: color.white50Percent }),
  };
  // Staff read these two as the hotel's other tools write them.
  const nameOf = (key: 'EMAIL' | 'EMAIL_USERNAME' | 'PASSWORD') => (person === 'staff' ? key : (translate(key) ?? ''));

  return (
    <>
      <SignInFrame
        screenName="email-login"
        title={isMember ? (isDez ? 'DISCOVERY_LOG_IN' : 'LOG_IN') : 'EMAIL_LOG_IN'}
        onBack={goBack}
        onClose={OFFERS[person].hasVisitors ? enterAsVisitor : undefined}
        isBusy={isBusy}
        isOnPicture={isMember}
        onHiddenPress={countTap}
      >
        <View style={styles.field}>
          <SignupTextInput
            value={email}
            onChangeText={setEmail}
            placeholderText={isMember ? nameOf('EMAIL_USERNAME').toUpperCase() : nameOf('EMAIL')}
            keyboardType="email-address"
            autoComplete="email"
            returnKeyType="next"
            onSubmitEditing={() => (password ? signIn() : passwordField.current?.focus())}
            {...field}
          />
        </View>
        <View style={styles.field}>
          <SignupTextInput
            inputRef={passwordField}
            value={password}
            onChangeText={setPassword}
            placeholderText={isMember ? nameOf('PASSWORD').toUpperCase() : nameOf('PASSWORD')}
            password
            enableEyeIcon
            eyeIconStyle={styles.eye}
            eyeIconColor={field.textDefaultColor}
            autoComplete="current-password"
            returnKeyType="go"
            onSubmitEditing={signIn}
            {...field}
          />
        </View>
        <SignInNotice error={error} email={email.trim()} />
        <WayIn
          label={isMember ? 'LOG_IN' : 'LOGIN'}
          face={brandColor}
          border={isMember ? color.white50Percent : undefined}
          isDimmed={isIncomplete}
          color={getPresetByKey(null, presets, 'app_brand_text_call_to_action', color.white)}
          onPress={signIn}
        />
        <View style={styles.links}>
          {OFFERS[person].links.map((name) => {
            // The title is taken out here, so that only question and answer are passed on to
            // LinkLine.
            const { screen, title, ...texts } = LINKS[name];
            // Without a title the parameters are undefined, as for SignUp, and not an object with
            // an empty title.
            const open = () => navigation.navigate(screen, title && { title });
            return <LinkLine key={name} {...texts} isOnPicture={isMember} onPress={open} />;
          })}
        </View>
      </SignInFrame>
      {isMember && <TermsPopup />}
    </>
  );
}
