/*
 * Gives picture and tiles half the width each, or the tiles all of it.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  halves: { flex: 1, flexDirection: 'row' },
  half: { width: '50%' },
  whole: { width: '100%' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  centred: { justifyContent: 'center' },
});
