import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/store';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { isSigningIn } from './after-sign-in';
import { SignInFrame } from './SignInFrame';
import { StaffSessionExpiredText } from './StaffSessionExpiredText';
import { useWayBack } from './sign-in-hooks';
import { OrLine, WayIn } from './WayIn';

/** In an app for staff: their e-mail address or their PIN, and no way around. */
export function StaffLoginOptions({ navigation }: { navigation: Navigation }) {
  const presets = useAppSelector(switchLevelPresets);
  const isBusy = useAppSelector(isSigningIn);
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);

  return (
    <SignInFrame screenName="login-options" title="LOG_IN" onBack={useWayBack(navigation)} isBusy={isBusy}>
      <WayIn
        label="CONTINUE_WITH_EMAIL"
        icon={{ type: 'font-awesome', name: 'envelope' }}
        face={brandColor}
        color={getPresetByKey(null, presets, 'app_brand_text_call_to_action', color.white)}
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
