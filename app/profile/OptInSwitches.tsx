import { useState } from 'react';
import { Switch, View } from 'react-native';
import type { AccountInfo } from '#/account/account-records';
import type { Presets } from '#/core/records';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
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

/** A browser has a colour of its own for a thumb that is on. */
const THUMB_IN_BROWSER = { activeThumbColor: color.white };

/** Starts as the account says, and reports every change. */
function OptInSwitch({ flag, testID, data, accountInfo, callBackToggle, brandPresets }: SwitchProps) {
  const [isOn, setOn] = useState(accountInfo?.[flag] === true);

  function toggle() {
    setOn(!isOn);
    callBackToggle?.(!isOn);
  }

  return (
    <View testID={testID} style={styles.row}>
      <AppText noTranslate maxFontSizeMultiplier={2} style={styles.title}>
        {data.title}
      </AppText>
      <Switch
        {...THUMB_IN_BROWSER}
        aria-label={data.title}
        value={isOn}
        onValueChange={toggle}
        thumbColor={color.white}
        trackColor={{ false: color.tabGrayColor, true: String(brandPresets?.app_brand_color_primary || color.primary) }}
      />
    </View>
  );
}

export const ToggleSwitchSubscribeOffer = (props: Props) => <OptInSwitch {...props} flag="subscribe_offers" />;
export const ToggleSwitchPartnerOffer = (props: Props) => <OptInSwitch {...props} flag="partner_offers" />;
export const ToggleSwitchNewsletterSubscribe = (props: Props) => (
  <OptInSwitch {...props} flag="subscribe_newsletter" testID="optionNewsLetter" />
);
