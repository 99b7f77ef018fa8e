/*
 * Draws the opt-in switches for offers, partner offers and the newsletter. Thin components fix the
 * account's flag and pass their other props to one shared switch, which starts from the account
 * and reports each new value to its caller.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { AccountInfo } from '#/account/account-records';
import type { Presets } from '#/core/records';
import { AppText } from '#/widgets/AppText';
import { OnOffSwitch } from '#/widgets/fields/OnOffSwitch';
import { styles } from './OptInSwitches.styles';

interface Props {
  /** The form's field. */
  data: { title?: string };
  accountInfo?: AccountInfo | null;
  callBackToggle?: (value: boolean) => void;
  brandPresets?: Presets | null;
}

interface SwitchProps extends Props {
  flag: 'subscribe_offers' | 'subscribe_newsletter' | 'partner_offers';
  testID?: string;
}

/** Stands as the account says until it is moved, and reports every change. */
function OptInSwitch({ flag, testID, data, accountInfo, callBackToggle, brandPresets }: SwitchProps) {
  // Undefined until the first press, which is not the same as false: a switch moved to off stays
  // off although the account says true.
  const [moved, setMoved] = useState<boolean>();
  // Only an exact true counts as on, so a missing account or flag shows off. Once moved, the
  // switch no longer follows the account.
  const isOn = moved ?? accountInfo?.[flag] === true;

  function toggle() {
    setMoved(!isOn);
    callBackToggle?.(!isOn);
  }

  return (
    <View testID={testID} style={styles.row}>
      <AppText noTranslate maxFontSizeMultiplier={2} style={styles.title}>
        {data.title}
      </AppText>
      <OnOffSwitch
        label={data.title}
        value={isOn}
        tint={brandPresets?.app_brand_color_primary ? String(brandPresets.app_brand_color_primary) : undefined}
        onChange={toggle}
      />
    </View>
  );
}

/**
 * The flag comes after the spread, so props can't replace it.
 */
export const ToggleSwitchSubscribeOffer = (props: Props) => <OptInSwitch {...props} flag="subscribe_offers" />;
export const ToggleSwitchPartnerOffer = (props: Props) => <OptInSwitch {...props} flag="partner_offers" />;
export const ToggleSwitchNewsletterSubscribe = (props: Props) => (
  <OptInSwitch {...props} flag="subscribe_newsletter" testID="optionNewsLetter" />
);
