/*
 * Styles for the typing box, on one line or several. The direction is asked once, when the module
 * loads, so a later change of direction does not reach the alignment.
 */
import { StyleSheet } from 'react-native';
import { isBrowser } from '#/platform/device/device';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin } = metrics;

/**
 * Placed after box, high raises the minimum height from 52 to 120 and starts the text at the top;
 * from 240 on the box stops growing.
 */
export const styles = StyleSheet.create({
  box: {
    ...theme.regular.large,
    minHeight: 52,
    paddingVertical: baseMargin,
    paddingHorizontal: mediumMargin,
    borderWidth: 1,
    borderRadius: baseMargin,
    borderColor: color.borderGray,
    backgroundColor: color.white,
    color: color.darkGrayColor,
    // A browser aligns by what is typed.
    textAlign: isBrowser && isRTL() ? 'right' : undefined,
  },
  high: { minHeight: 120, maxHeight: 240, paddingTop: mediumMargin, textAlignVertical: 'top' },
});
