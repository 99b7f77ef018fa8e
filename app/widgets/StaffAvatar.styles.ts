/*
 * Shapes a round picture with a small status dot at its lower start corner; `online` only changes
 * the dot's colour.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';

/**
 * Half of it is the radius, which makes the square a circle.
 */
const SIZE = 40;

export const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: color.backgroundUserStatus },
  status: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: color.white,
    backgroundColor: color.fire,
  },
  online: { backgroundColor: color.greenCheck },
});
