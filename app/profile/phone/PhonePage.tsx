/*
 * Holds what the steps of proving a phone number share: the page frame, the tint, the error
 * dialog, the gate against double taps and the record of where the guest came from. Each step
 * renders its own fields inside the frame and passes the opener on through its route params, so
 * that the last one knows the way back. Colours follow either the brand's presets or the hotel's,
 * depending on one flag in that opener.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import type { Presets } from '#/core/records';
import { useKeyboardShown, useScreenFocused } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { firstOfBurst } from '#/core/utils/press-gates';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { styles } from './PhonePage.styles';

/** Where somebody who proves their phone number came from, and goes back to. */
export interface PhoneOpener {
  fromSpaBooker?: boolean;
  /**
   * Only a true `mobileKey` leads back to the key. Its `presets`, when given, are used there
   * instead of the current ones.
   */
  fromMobileKey?: { mobileKey?: boolean; presets?: Presets | null };
  /** Else the hotel's. */
  useBrandPresets?: boolean;
}

/**
 * Picks the fields by name, so that a step's other params, such as the phone number, do not travel
 * on to the next one.
 */
export const openerOf = ({ fromSpaBooker, fromMobileKey, useBrandPresets }: PhoneOpener = {}) => ({
  fromSpaBooker,
  fromMobileKey,
  useBrandPresets,
});

/**
 * Not just the source but also the key differs between brand and hotel, so both have to be set for
 * the two looks to match their own colours.
 */
export const usePhoneTint = (isBrand?: boolean) =>
  useAppSelector((state) =>
    isBrand
      ? getPresetByKey(null, switchLevelPresets(state), 'app_brand_color_primary', color.primary)
      : getPresetByKey(state.property.presets, null, 'app_home_color_primary', color.primary),
  );

export const showFailure = (reason: unknown) =>
  navigate('ErrorModal', {
    title: translate('ERROR'),
    errorDetail: String(reason),
    buttonName: translate('TYR_AGAIN_TXT'),
    buttonOnBottom: true,
    closeButtonOnRight: true,
  });

/**
 * A gate remembers the last burst by itself, so replacing it is the way to let the next press
 * through early. The action is handed in with each call, which lets one gate run the closure of
 * the latest render.
 */
const newGate = () => firstOfBurst(2000, (send: () => void) => send());

/** The second tap of a double tap sends nothing; what has been typed anew may go at once, and so may whoever comes back. */
export function useSendOnce() {
  // `newGate` is passed without calling it, here and to the setter. A gate is itself a function,
  // and React would take one handed over directly for an initialiser or updater and call it.
  const [once, setGate] = useState(newGate);
  const isInFront = useScreenFocused();
  useEffect(() => {
    // Runs on coming to the front, not on leaving, so a guest who returns within the two seconds
    // is not held back.
    if (isInFront) setGate(newGate);
  }, [isInFront]);
  return { once, renew: () => setGate(newGate) };
}

interface Props {
  navigation: Navigation;
  isBrand?: boolean;
  isBusy?: boolean;
  /**
   * Spread into the button as it is, so these names have to match the button's props.
   */
  foot?: { label: TranslationKey; onPress: () => void };
  onBack?: () => void;
  children: ReactNode;
}

/** A step on the way to a phone number that the hotel can trust. */
export function PhonePage({ navigation, isBrand, isBusy, foot, onBack, children }: Props) {
  const tint = usePhoneTint(isBrand);
  const barColor = useAppSelector((state) =>
    getPresetByKey(isBrand ? switchLevelPresets(state) : state.property.presets, null, 'app_top_nav_bg_color'),
  );
  // Taken from the level presets on a hotel's page too, unlike the tint and the bar.
  const spinner = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_loading_icon_color', color.primary),
  );
  // The foot gives up its space while the keyboard is up. The submit button sits in the scroll
  // view and stays within reach, and "handled" there lets a tap on it count without closing the
  // keyboard first.
  const isTyping = useKeyboardShown();

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="otp" backgroundColor={barColor} />
      <TopBar
        title={translate('REQUEST_VERIFY')}
        resourceType={isBrand ? 'Brand' : 'Property'}
        primaryColor={barColor}
        checkFunctionBeforeBack={onBack}
        navigation={navigation}
      />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {foot && !isTyping && (
        <AppButton {...foot} preset="FULL_WIDTH_BUTTON" uppercase bgColor={tint} style={styles.foot} />
      )}
      {isBusy && <BusyLayer color={spinner} veil={color.blackOpacity20Percent} />}
    </SafeAreaView>
  );
}
