import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';

const SIZE = 40;

export const styles = StyleSheet.create({
  /** Takes no room: the disc hangs over the top of the list that follows. */
  anchor: { height: 0, zIndex: 1, alignItems: 'center' },
  disc: {
    position: 'absolute',
    top: -SIZE,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, .25)',
  },
  away: { pointerEvents: 'none' },
});
