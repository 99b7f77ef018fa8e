/*
 * Sets the wheels in a row and marks its middle fifth, from 40% to 60% of the height, in grey.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  band: {
    position: 'absolute',
    start: 8,
    end: 8,
    top: '40%',
    height: '20%',
    borderRadius: 8,
    backgroundColor: '#f0f0f0',
  },
  sign: { width: 24, alignItems: 'center' },
  picture: { width: 20, height: 20 },
});
