/*
 * Styles for a row to choose from and for the ring or box that marks it. The mark's size is
 * exported because the icons drawn in its place or inside it are measured from it.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin, smallMargin } = metrics;

/**
 * Half of it, 11, makes the square a full circle for a radio.
 */
export const markSize = 22;

/**
 * In a style list, round has to come after mark, whose borderRadius it replaces.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: mediumMargin, minHeight: 44, paddingVertical: smallMargin },
  mark: {
    width: markSize,
    height: markSize,
    borderWidth: 2,
    borderRadius: smallMargin,
    backgroundColor: color.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  round: { borderRadius: markSize / 2 },
  dot: { width: baseMargin, height: baseMargin, borderRadius: baseMargin / 2 },
  text: { ...theme.regular.large, flexShrink: 1, color: color.darkGrayColor },
});
