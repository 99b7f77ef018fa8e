/*
 * Lists the ways to sign in for brands whose accounts are the app's own, in one of two looks.
 * useLoginOffer says which ways are open and in which colours; the look then narrows that down and
 * picks the texts, icons and paint. A press either dispatches a sign-in action, calls the Apple
 * hook or opens another screen. Nothing here waits for the result: the screen around it finishes
 * the sign-in, and isSigningIn only keeps the frame busy meanwhile.
 */
import { View } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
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
import { useLoginOffer, useVisitorEntry, useWayBack } from './sign-in-hooks';
import { useSocialSignIn } from './use-social-sign-in';
import { OrLine, OutsideWayIn, WayIn } from './WayIn';

const { loginOption, tremonaPrivacyOptions } = typography.style;

/** What a brand promises to those who sign in; its last words need a wide screen. */
function Titles({ hasOptions }: { hasOptions: boolean }) {
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  // The tuple of literals lets the template be checked against the known translation keys; plain
  // numbers would make it any string.
  const [first, second, third] = ([1, 2, 3] as const).map((line) => translate(`LOGIN_SCREEN_TITLE_DEZ_${line}`));
  // With "Sign in", "And save" and "today", a wide screen gets the one line "SIGN IN AND SAVE
  // TODAY", and an upright one gets "Sign in" and "and save" without the third part.
  const titles = isLandscape ? [`${first} ${second} ${third}`.toUpperCase()] : [first, second?.toLowerCase()];
  // The last line stays even when there are no options and the titles fall away.
  return <TitleLines lines={[...(hasOptions ? titles : []), translate('ENJOY_SAVING')]} />;
}

function Terms({ navigation }: { navigation: Navigation }) {
  // The word between the two links is translated by hand because it needs a space on either side.
  // noTranslate then keeps AppText from taking the finished text for a key.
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
  // hasOptions governs the e-mail button, the sign-up button and the words that go with them;
  // offers answers for one outside account at a time.
  const { hasOptions, offers, brandColor, barTextColor, actionColor } = useLoginOffer();
  const isBusy = useAppSelector(isSigningIn);
  // Closing the frame and pressing the last button are the same way in, so both share this
  // handler.
  const enterAsVisitor = useVisitorEntry();
  const { signInWithApple } = useSocialSignIn();

  // Made a real boolean, because it is passed on as a property and used to switch whole parts of
  // the screen.
  const isOnPicture = Boolean(loginOption.enableLoginOptionDezStyle);
  // The picture look leaves out Facebook and LINE even where they are offered. Apple isn't tied to
  // the look and appears in both.
  const hasFacebook = !isOnPicture && offers('facebook');
  const hasLine = !isOnPicture && offers('line');

  // Both branches give the same two parts, visitor and or, which are spread into the last button
  // and the dividing line. On a card the button gets a border and text in the brand's colour, but
  // no face.
  const paint = isOnPicture
    ? paintOnPicture(brandColor, barTextColor, color.white)
    : { visitor: { color: brandColor, border: brandColor }, or: { color: brandColor } };
  const textStyle = isOnPicture ? styles.onPicture : styles.text;

  // useWayBack is a hook although it is called within the JSX, so no early return may be put
  // before this one.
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
        <OutsideWayIn
          account="facebook"
          onPress={() => dispatch(accountActions.requestLogin({ provider: 'facebook', email: '', password: '' }))}
        />
      )}
      {hasLine && (
        <OutsideWayIn
          account="line"
          onPress={() => dispatch(accountActions.userSocialLogin({ provider: 'line', email: '' }))}
        />
      )}
      {offers('apple') && <OutsideWayIn account="apple" onPress={signInWithApple} />}
      {hasOptions && (
        <>
          <WayIn
            label={isOnPicture ? 'LOGIN' : 'CONTINUE_WITH_EMAIL'}
            icon={isOnPicture ? undefined : { type: 'font-awesome', name: 'envelope' }}
            face={brandColor}
            color={actionColor}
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
