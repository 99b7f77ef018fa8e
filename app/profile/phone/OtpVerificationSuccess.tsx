/*
 * Tells the guest that the number is verified and leads back to the feature that needed it. The
 * foot button and the top bar's back share one handler, which picks the destination from the
 * opener in the route params.
 */
import { View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { currentState } from '#/core/state/store';
import { navigateMobileKey } from '#/core/utils/account-routes';
import { navigate, navigateToBottomTab } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { type PhoneOpener, PhonePage, usePhoneTint } from './PhonePage';
import { styles } from './PhonePage.styles';

/** Back to what the number was needed for. */
function goOn({ fromSpaBooker, fromMobileKey, useBrandPresets }: PhoneOpener) {
  // The order counts: the treatment wins even if a mobile key is named as well. `{ mobileKey:
  // false }` is not enough for the key's route and ends at the profile tab.
  if (fromSpaBooker) return navigate('SpabookerDetail');
  // The room may be gone by now, and its key with it.
  if (!fromMobileKey?.mobileKey || !isCurrentlyPaired()) return navigateToBottomTab('UserProfile');
  // Read at the moment of the press, and used only if the opener brought no presets of its own.
  const presets = useBrandPresets ? switchLevelPresets() : currentState().property.presets;
  navigateMobileKey(fromMobileKey.presets ?? presets, useBrandPresets);
}

export function OtpVerificationSuccess({ navigation, route }: ScreenProps<'OtpVerificationSuccess'>) {
  const opener = route.params ?? {};
  const tint = usePhoneTint(opener.useBrandPresets);
  const done = () => goOn(opener);
  return (
    <PhonePage
      navigation={navigation}
      isBrand={opener.useBrandPresets}
      foot={{ label: 'DONE', onPress: done }}
      onBack={done}
    >
      <AppText maxFontSizeMultiplier={2} style={styles.text}>
        OTP_SUCCESS_PROFILE_UPDATED
      </AppText>
      <View style={styles.success}>
        <Icon type="ion-icon" name="ios-checkmark-circle-outline" size={140} color={tint} />
        <AppText style={styles.text}>SUCCESS</AppText>
      </View>
    </PhonePage>
  );
}
