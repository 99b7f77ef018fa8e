/*
 * Styles for layers that fill their parent from edge to edge, with variants for a half-transparent
 * picture and for centred content on a dark veil.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';

export const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  faint: { opacity: 0.5 },
  busy: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.blackOpacity40Percent },
});
