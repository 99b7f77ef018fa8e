/*
 * Sets the room temperature that a guest prefers and the scale to show it in. The temperature is
 * kept in Celsius throughout: preferredTemperature turns the record into it, the dial works on it,
 * and the scale affects the readout and what toRecord writes on saving. Untouched values come from
 * the record, altered ones from `changes`. A profile opened with guestMemberProfile gets no
 * onSave.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { ScaleChoice } from '#/room-control/temperature/ScaleChoice';
import { readout } from '#/room-control/temperature/setpoint';
import { TemperatureDial } from '#/room-control/temperature/TemperatureDial';
import { color } from '#/theme/color';
import { hotelColor } from '#/theme/preset-looks';
import { Editor, useEdited } from '../Editor';
import { useSaving } from '../use-saving';
import { LIMITS, preferredTemperature, toRecord, within } from './preferred-temperature';
import { styles } from './TemperaturePreference.styles';

/** How warm the guest likes a room. Nothing is sent to the present one. */
export function TemperaturePreference({ navigation, route }: ScreenProps<'TemperatureControlUserProfile'>) {
  const isFixed = Boolean(route.params?.guestMemberProfile);
  const held = preferredTemperature(useEdited(route.params)?.user_loyalty);
  // Holds just what the guest altered, so the other value still follows the record. With 22 °C on
  // record, choosing Fahrenheit leaves celsius at 22, and saving writes 72 with the code F (22 ×
  // 1.8 + 32 = 71.6, rounded).
  const [changes, setChanges] = useState<Partial<typeof held>>({});
  const { celsius, scale } = { ...held, ...changes };
  // Both a turn and a step end here, so neither leaves 19 to 30: a step up from 30 asks for 31 and
  // stays at 30. A record of 35 is shown as it is until the first turn; a step up then asks for 36
  // and gets 30.
  const turnTo = (degrees: number) => setChanges({ ...changes, celsius: within(Number(degrees)) });

  const presets = useAppSelector(switchLevelPresets);
  const tint = hotelColor(presets, 'app_brand_color_primary', color.darkGrayColor) ?? color.darkGrayColor;
  const text = hotelColor(presets, 'app_brand_list_item_title_color', color.black) ?? color.black;
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const { isBusy, save } = useSaving('ExpPreferences', { onSaved: () => navigation.goBack() });

  // The 'C' given to readout names the scale that the dial's value is on, not the one shown. A
  // step is a whole Celsius degree on either scale, which is 1.8 degrees in Fahrenheit.
  return (
    <Editor
      navigation={navigation}
      screenName="temperature-control-user-profile"
      title={translate('TEMPERATURE')}
      isBusy={isBusy}
      onSave={isFixed ? undefined : () => save({ user_loyalty_attributes: toRecord(celsius, scale) })}
    >
      <View style={styles.page}>
        <TemperatureDial
          limits={LIMITS}
          value={celsius}
          readout={(shown) => readout(shown, 'C', scale)}
          caption={translate('SET_TO')}
          hint="SLIDE_THE_DIAL_2"
          colors={{ knob: tint, text }}
          step={(direction) => turnTo(celsius + direction * LIMITS.step)}
          turnTo={turnTo}
        />
        <View style={styles.scales}>
          <ScaleChoice
            shownScale={scale}
            showScale={(next) => setChanges({ ...changes, scale: next })}
            width={isLandscape ? '20%' : '50%'}
            colors={{ panelText: text, border: tint, chosen: tint, chosenText: color.white }}
          />
        </View>
      </View>
    </Editor>
  );
}
