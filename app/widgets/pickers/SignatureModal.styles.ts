/*
 * Lays out the signature card: a 4:3 drawing area with a rule along its lower edge, a centred
 * hint, and two buttons of equal width, at most 220 each, faded while nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  /** Wide, as signatures are. */
  canvas: {
    flexShrink: 1,
    aspectRatio: 4 / 3,
    borderBottomWidth: 1,
    borderBottomColor: color.darkGrayColor,
    marginHorizontal: 20,
  },
  hint: { ...theme.normal.medium, paddingVertical: 10, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingHorizontal: 20, paddingBottom: 16 },
  button: { flex: 1, maxWidth: 220, height: 48 },
  label: { ...theme.regular.medium },
  empty: { opacity: 0.4 },
});
