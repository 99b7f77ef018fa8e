/*
 * Draws a label and a radio group of two buttons, °F and °C. It holds no state: `shownScale`
 * decides which button is marked, and a press only calls `showScale`. The mark therefore moves
 * when the owner passes another scale, not at the press itself.
 */
import { type DimensionValue, TouchableOpacity, View } from 'react-native';
import { leftToRight } from '#/platform/direction';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import type { Scale } from './setpoint';
import { styles } from './TemperatureControl.styles';

const brand = typography.style.temperatureControl;

interface Props {
  shownScale: Scale;
  /**
   * From `useAirConditioner` this sends a `DISPLAY` command for the current unit, and `shownScale`
   * comes back from the unit's state, or from the hotel's format while the state has none.
   */
  showScale: (scale: Scale) => void;
  width: DimensionValue;
  /**
   * `chosen` and `chosenText` trade places between the buttons: the marked one has `chosen` behind
   * `chosenText`, the other the reverse.
   */
  colors: { panelText: string; border: string; chosen: string; chosenText: string };
}

/** The scale that a temperature is read on. */
export const ScaleChoice = ({ shownScale, showScale, width, colors }: Props) => (
  <>
    <AppText color={colors.panelText} style={[styles.scaleLabel, brand.text]}>
      DISPLAY_TYPE
    </AppText>
    <View {...leftToRight} role="radiogroup" style={[styles.scales, { width, borderColor: colors.border }]}>
      {(['F', 'C'] as const).map((scale) => {
        const isChosen = scale === shownScale;
        // The marked button can be pressed too, and then calls `showScale` with the same scale
        // again.
        return (
          <TouchableOpacity
            key={scale}
            role="radio"
            aria-checked={isChosen}
            onPress={() => showScale(scale)}
            style={[
              styles.scale,
              { backgroundColor: isChosen ? colors.chosen : colors.chosenText },
              scale === 'F' ? brand.buttonSelectLeft : brand.buttonSelectRight,
            ]}
          >
            <AppText
              noTranslate
              color={isChosen ? colors.chosenText : colors.chosen}
              style={[styles.scaleName, brand.textButton]}
            >
              {`${scale}°`}
            </AppText>
          </TouchableOpacity>
        );
      })}
    </View>
  </>
);
