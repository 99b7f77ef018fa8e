/*
 * Draws round buttons in a row that is packed towards its end, with a badge laid over the corner
 * of a disc.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

/**
 * Never below 48, even with a smaller icon size in the theme, so that a finger can hit it.
 */
const SIZE = Math.max(48, metrics.icons.larger);

export const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'flex-end', gap: metrics.doubleBaseMargin },
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(54, 54, 54, 0.75)',
  },
  pressed: { backgroundColor: 'rgba(120, 120, 120, 0.75)' },
  badge: { position: 'absolute', top: 4, end: 4, minWidth: 14, height: 14 },
});
