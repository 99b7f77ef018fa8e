/*
 * Lays out a message beside the hotel's logo. LOGO gives the column and the picture the same
 * width, and half of it, 16, makes the picture round.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

const LOGO = 32;

export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  side: { width: LOGO, marginStart: metrics.baseMargin, paddingTop: metrics.baseMargin },
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2, borderWidth: 1, borderColor: color.lineOrDivider },
  message: { flex: 1, minWidth: 0 },
  link: { textDecorationLine: 'underline' },
});
