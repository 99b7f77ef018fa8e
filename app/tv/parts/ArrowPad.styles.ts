/*
 * Stacks the pad in a column and lays its middle row over the full area.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  pad: { alignItems: 'center', justifyContent: 'space-between' },
  middle: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
