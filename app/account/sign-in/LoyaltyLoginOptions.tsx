/*
 * Builds the login screen whose content stands on a picture: title lines, the buttons into the app
 * and a few small texts, all inside SignInFrame. The login offer decides what appears: hasOptions
 * switches the e-mail button, the sign-up action, the OR line and the closing hint together, while
 * offers() is asked separately for Facebook and Apple. The visitor button and the frame's close
 * icon share one handler, and the button is drawn whatever the offer holds. Several texts are
 * optional translations and drop out when absent.
 */
import { switchLevelPresets } from '#/core/levels';
import { authenticationType, dezAuthentication } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { optionalText, translate } from '#/i18n/translate';
import { deepNavigate } from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { isSigningIn } from './after-sign-in';
import { styles } from './LoginOptionType.styles';
import { paintOnPicture, SignUpButton, TitleLines } from './on-picture';
import { SignInFrame } from './SignInFrame';
import { StaffSessionExpiredText } from './StaffSessionExpiredText';
import { useLoginOffer, useVisitorEntry, useWayBack } from './sign-in-hooks';
import { useSocialSignIn } from './use-social-sign-in';
import { OrLine, OutsideWayIn, WayIn } from './WayIn';

/** The programme's promises; its last line only where a brand has written one. */
function Titles({ hasOptions }: { hasOptions: boolean }) {
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  // The const tuple keeps line typed as 1, 2 or 3 instead of number, so the built key is one of
  // three known strings.
  const titles = ([1, 2, 3] as const).map((line) => translate(`LOGIN_SCREEN_TITLE_DEZ_${line}`));
  // In landscape the three lines become one entry, so ['A', 'B', 'C'] turns into ['A B C'];
  // portrait keeps three. The closing line is added below in either case, even when the others are
  // left out.
  const shown = isLandscape ? [titles.join(' ')] : titles;
  return <TitleLines lines={[...(hasOptions ? shown : []), translate('ENJOY_SAVING')]} />;
}

/** A line that may lead to the programme's own page. */
function ProgrammeLink() {
  const presets = useAppSelector(switchLevelPresets);
  const text = optionalText('LOGIN_SCREEN_TITLE_DEZ_4');
  const url = optionalText('LOGIN_SCREEN_TITLE_DEZ_4_URL');
  // Without a text the line disappears, even if an address for it exists.
  if (!text) return null;
  // Runs only when there is an address: both the link style and onPress below depend on url, and
  // otherwise the text is plain and can't be pressed.
  const open = () => deepNavigate('OpenWebView', { url, title: translate('BRAND_SHORT_NAME') ?? '', presets });
  return (
    <AppText noTranslate style={url ? styles.link : styles.onPicture} onPress={url ? open : undefined}>
      {text}
    </AppText>
  );
}

/** For guests whose accounts an outside programme keeps: for loyalty, or for bookings. */
export function LoyaltyLoginOptions({ navigation }: { navigation: Navigation }) {
  const { hasOptions, offers, brandColor, barTextColor, actionColor } = useLoginOffer();
  const isBusy = useAppSelector(isSigningIn);
  const isDez = useAppSelector(dezAuthentication);
  // Takes the icons off the e-mail and visitor buttons and gives them nearly square corners in
  // WayIn.
  const isFlat = useAppSelector(authenticationType) === 'SynXis';
  const enterAsVisitor = useVisitorEntry();
  const { signInWithApple, signInWithFacebook } = useSocialSignIn();

  // Its parts are spread straight onto components below, or onto OrLine and visitor onto WayIn, so
  // their keys must stay the prop names of those two.
  const paint = paintOnPicture(brandColor, barTextColor);
  const lastLine = optionalText('LOGIN_SCREEN_TITLE_DEZ_5');

  return (
    <SignInFrame
      screenName="login-options"
      title="LOG_IN"
      onBack={useWayBack(navigation)}
      onClose={enterAsVisitor}
      isBusy={isBusy}
      isOnPicture
      action={hasOptions && <SignUpButton navigation={navigation} />}
    >
      <Titles hasOptions={hasOptions} />
      {hasOptions && (
        <WayIn
          label={isDez ? 'CONTINUE_WITH_DISCOVERY' : 'CONTINUE_WITH_EMAIL'}
          picture={isDez ? imageRegistry.discoverySymbolIcon : undefined}
          icon={isDez || isFlat ? undefined : { type: 'font-awesome', name: 'envelope' }}
          face={brandColor}
          border={color.white50Percent}
          color={isDez ? color.white : actionColor}
          isFlat={isFlat}
          onPress={() => navigation.navigate('EmailLogin')}
        />
      )}
      {offers('facebook') && <OutsideWayIn account="facebook" onPress={signInWithFacebook} />}
      {offers('apple') && <OutsideWayIn account="apple" onPress={signInWithApple} />}
      <ProgrammeLink />
      {hasOptions && <OrLine {...paint.or} />}
      <WayIn
        label="EXPLORE_VISITOR"
        icon={isFlat ? undefined : { type: 'font-awesome', name: 'compass' }}
        {...paint.visitor}
        isFlat={isFlat}
        onPress={enterAsVisitor}
      />
      {lastLine && (
        <AppText noTranslate style={styles.onPicture}>
          {lastLine}
        </AppText>
      )}
      <StaffSessionExpiredText />
      {hasOptions && <AppText style={[styles.onPicture, styles.newHere]}>DONT_HAVE</AppText>}
    </SignInFrame>
  );
}
