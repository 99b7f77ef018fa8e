/*
 * Styles the wide sign-in button and the OR line. The label fills the space between two sides of
 * equal width, which keeps it centred with or without a mark.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

const { type } = typography;

/**
 * minHeight instead of a fixed height lets the button grow for a label of two lines.
 */
export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: color.transparent,
  },
  side: { width: 24, alignItems: 'center' },
  label: {
    flex: 1,
    fontFamily: type.regular,
    fontSize: 14,
    fontWeight: '600',
    letterSpacing: 0.8,
    textAlign: 'center',
  },
  pressed: { opacity: 0.6 },
  dimmed: { opacity: 0.7 },

  or: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  line: { width: 48, height: 1, opacity: 0.35 },
  orText: { fontFamily: type.regular, fontSize: 13 },
});
