/*
 * Keeps glyphs upright, unbolded, centred and out of text selection.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  glyph: { fontWeight: 'normal', fontStyle: 'normal', textAlign: 'center', userSelect: 'none' },
});
