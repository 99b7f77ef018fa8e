/*
 * Lays the cover over the row's content and clips whatever slides out.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  cover: { position: 'absolute', zIndex: 1, top: 0, start: 0, end: 0 },
});
