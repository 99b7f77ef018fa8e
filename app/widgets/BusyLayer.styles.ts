/*
 * Fills the parent, above its siblings, and centres the mark.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'center', justifyContent: 'center' },
});
