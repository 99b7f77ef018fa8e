/*
 * Sets a round button over the lower end corner of its parent. Half of SIZE, 22, makes the circle,
 * and news pushes the badge past its edge.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

const SIZE = 44;

export const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: metrics.baseMargin,
    end: metrics.baseMargin,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, .3)',
  },
  news: { top: -8, end: -4 },
});
