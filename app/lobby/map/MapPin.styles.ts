/*
 * Holds a pin in a box twice as high as the largest pin, so that the row's foot, 60 from the
 * bottom of 120, lies at the box's middle.
 */
import { StyleSheet } from 'react-native';

/**
 * Shared with the pin's check for the picture's edge.
 */
export const LABEL = 100;
const LARGEST = 60;

export const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    width: LARGEST + 2 * LABEL,
    height: LARGEST * 2,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  inFront: { zIndex: 1 },
  row: {
    flexDirection: 'row',
    position: 'absolute',
    bottom: LARGEST,
    pointerEvents: 'box-none',
  },
  space: { width: LABEL, pointerEvents: 'none' },
  pin: { flexDirection: 'row', alignItems: 'center' },
  still: { pointerEvents: 'none' },
  label: { width: LABEL, alignItems: 'flex-start' },
  text: {
    padding: 5,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    textAlign: 'center',
  },
});
