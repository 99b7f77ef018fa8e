/*
 * Offers staff two ways in, by e-mail and by PIN, each button leading to its own screen. This
 * screen starts no sign-in itself; the busy flag from the shared state only covers it while one is
 * running. Without onClose the frame shows no close icon.
 */
import { useAppSelector } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';
import { imageRegistry } from '#/theme/image-registry';
import { isSigningIn } from './after-sign-in';
import { SignInFrame } from './SignInFrame';
import { StaffSessionExpiredText } from './StaffSessionExpiredText';
import { useLoginOffer, useWayBack } from './sign-in-hooks';
import { OrLine, WayIn } from './WayIn';

/** In an app for staff: their e-mail address or their PIN, and no way around. */
export function StaffLoginOptions({ navigation }: { navigation: Navigation }) {
  const { brandColor, actionColor } = useLoginOffer();
  const isBusy = useAppSelector(isSigningIn);

  // With isOnPicture left out, the content stands on the white card. The first button is filled
  // with the brand's colour; the second has no face, so the card shows through and only text, mark
  // and border carry that colour.
  return (
    <SignInFrame screenName="login-options" title="LOG_IN" onBack={useWayBack(navigation)} isBusy={isBusy}>
      <WayIn
        label="CONTINUE_WITH_EMAIL"
        icon={{ type: 'font-awesome', name: 'envelope' }}
        face={brandColor}
        color={actionColor}
        onPress={() => navigation.navigate('EmailLogin')}
      />
      <OrLine color={brandColor} />
      <WayIn
        label="STAFF_LOGIN"
        picture={imageRegistry.iconStaffLogin}
        color={brandColor}
        border={brandColor}
        onPress={() => navigation.navigate('PinCodeLogin', {})}
      />
      <StaffSessionExpiredText />
    </SignInFrame>
  );
}
