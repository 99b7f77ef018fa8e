/*
 * Styles for the e-mail form, its notice and the lines of links beneath it, built once when the
 * module is loaded.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
/**
 * Spread first in the styles below, so a key written after it wins, as fontWeight does in action.
 */
const text = { fontFamily: type.regular, fontSize: 13, lineHeight: 19 } as const;

/**
 * isTablet is read here a single time, so link keeps its direction afterwards.
 */
export const styles = StyleSheet.create({
  field: { height: 60 },
  eye: { position: 'absolute', end: -8, bottom: 0 },
  notice: { gap: 8, padding: 12, borderRadius: 10, backgroundColor: '#FBEDEC' },
  error: { ...text, color: '#9B1C1C' },
  good: { ...text, color: '#1F6B3A' },
  action: { ...text, fontWeight: '600', textDecorationLine: 'underline', color: color.darkGrayColor },
  links: { gap: 12, marginTop: 4 },
  link: {
    flexDirection: metrics.isTablet ? 'row' : 'column',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 5,
  },
  question: { ...text, color: color.charcoal },
});
