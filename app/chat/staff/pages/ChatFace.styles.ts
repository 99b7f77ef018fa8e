/*
 * Lays out a round picture with a badge at its upper start corner and a dot at its lower one.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

/**
 * At 64 the picture's radius is 32, and the dot is 16 wide with a radius of 8.
 */
export const SIZE = metrics.isTablet ? 84 : 64;

export const styles = StyleSheet.create({
  face: { width: SIZE, height: SIZE },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: color.lineOrDivider,
    backgroundColor: color.white95Percent,
  },
  badge: { top: -4, end: 'auto', start: -4, minWidth: 24, paddingVertical: 2 },
  dot: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    width: SIZE / 4,
    height: SIZE / 4,
    borderRadius: SIZE / 8,
    borderWidth: 2,
    borderColor: color.white,
  },
});
