/*
 * Styles for an underlined line with a wide button and, beside it, an optional square for
 * clearing.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin } = metrics;

/**
 * The button's flex of 1 takes the width that the 48 wide clear square leaves. The automatic start
 * margin pushes the search sign to the end, in either writing direction.
 */
export const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopStartRadius: baseMargin,
    borderTopEndRadius: baseMargin,
    borderBottomWidth: 1,
    borderColor: color.buttonGray,
    backgroundColor: color.white,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: baseMargin,
    minHeight: 52,
    paddingVertical: baseMargin,
    paddingHorizontal: mediumMargin,
  },
  text: { ...theme.regular.large, flexShrink: 1, color: color.darkGrayColor },
  sign: { marginStart: 'auto' },
  clear: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
