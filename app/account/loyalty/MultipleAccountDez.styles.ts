/*
 * Styles for the list of profiles; AlertSignUp borrows the text style too, so a change to it shows
 * on both screens.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

const { type } = typography;
/**
 * Stands outside the sheet so that the number's style can spread it. The const assertion keeps
 * 'center' a literal, as a text style's type demands.
 */
const text = {
  fontFamily: type.regular,
  fontSize: 14,
  lineHeight: 20,
  textAlign: 'center',
  color: color.white,
} as const;

export const styles = StyleSheet.create({
  text,
  row: { flexDirection: 'row', height: 80, overflow: 'hidden', borderRadius: 10 },
  tier: { width: '27%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  tierName: { fontFamily: type.regular, fontSize: 13, fontWeight: '700' },
  facts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, paddingHorizontal: 8 },
  number: { ...text, fontWeight: '600', letterSpacing: 1 },
});
