/*
 * Lays out a product's row: its texts start at a width of 120 and grow, and the stepper wraps
 * below them when both don't fit.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, smallMargin } = metrics;

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: baseMargin, paddingVertical: baseMargin },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 120, alignItems: 'flex-start', gap: smallMargin / 2 },
  name: { ...theme.regular.large, color: color.darkGrayColor },
  fact: { ...theme.regular.normal, color: color.textSmall },
});
