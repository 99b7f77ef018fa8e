/*
 * Draws picker wheels side by side over one grey band, with an optional calendar or clock in
 * front. It keeps no state of its own: `place` and `onTurn` go straight through to each wheel, so
 * whoever renders the row owns the positions.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { platformName } from '#/platform/device/device';
import { leftToRight } from '#/platform/direction';
import { Wheel } from '#/platform/touch/wheel';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { getScreenHeight } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './WheelRow.styles';

const signs = {
  date: { glyph: 'calendar', picture: imageRegistry.calendarIconRuvel },
  time: { glyph: 'clock-o', picture: imageRegistry.timeIconRuvel },
};

/** An iOS wheel has a height of its own. */
const height = platformName === 'ios' ? 200 : Math.max(getScreenHeight() * 0.2, 150);

/**
 * Worked out once, when the module loads. `pickerItemStyle` stands last, so it wins wherever both
 * set the same property.
 */
const textStyle = StyleSheet.flatten([
  { color: '#333', fontSize: theme.pickerDateTimeText, fontFamily: typography.type.normal },
  typography.style.pickerItemStyle,
]);

/**
 * `name` is also the React key within the row, so two wheels of one row need different names.
 */
export interface RowWheel {
  /** For a screen reader. */
  name: string;
  labels: readonly string[];
  /**
   * An index into `labels`, from 0.
   */
  place: number;
  /** Its share of the row's width. */
  flex?: number;
  onTurn: (place: number) => void;
}

/** Wheels that belong together, with what they stand for in front. */
export function WheelRow({ sign, wheels }: { sign?: keyof typeof signs; wheels: readonly RowWheel[] }) {
  // Without a `sign` the date entry is read just to have something to take apart; the check on
  // `sign` below keeps it from being drawn.
  const { glyph, picture } = signs[sign ?? 'date'];
  return (
    <View {...(sign === 'time' && leftToRight)}>
      <View style={styles.row}>
        <View style={styles.band} />
        {sign && (
          <View style={styles.sign}>
            {brandIsRuvel() ? (
              <Image source={picture} contentFit="contain" style={styles.picture} />
            ) : (
              <Icon name={glyph} size={theme.iconPicker} color={color.black} />
            )}
          </View>
        )}
        {wheels.map(({ flex = 1, ...wheel }) => (
          <View key={wheel.name} style={{ flex }}>
            <Wheel {...wheel} height={height} textStyle={textStyle} />
          </View>
        ))}
      </View>
    </View>
  );
}
