/*
 * Lays out the phone field as one row: a plus sign, a bordered box for the calling code and an
 * underlined input for the number.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

/**
 * Shared by the sign, the code and the number, so that the digits look alike along the row.
 */
const text: TextStyle = {
  fontFamily: typography.type.regular,
  fontSize: 14,
  fontWeight: '600',
  fontVariant: ['lining-nums'],
  color: color.titleTextColor,
};

/**
 * The code and the number divide the free width 1 to 4. `minWidth: 0` lets the input shrink in a
 * browser, while the code keeps at least 64.
 */
export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: metrics.doubleBaseMargin,
    paddingBottom: metrics.mediumMargin,
    paddingHorizontal: metrics.mediumMargin,
    borderRadius: metrics.baseMargin,
  },
  text,
  code: {
    flex: 1,
    minHeight: 40,
    minWidth: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 2,
    borderRadius: 3,
    borderColor: color.borderGray,
  },
  pressed: { opacity: 0.9 },
  number: {
    ...text,
    flex: 4,
    minWidth: 0,
    minHeight: 40,
    textAlign: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.backgroundGray,
  },
});
