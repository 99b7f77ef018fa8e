/*
 * Styles for the spinner and the centred notice that end a hotel search.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

/**
 * onDark has to come after text in a style array, so that its white replaces the charcoal.
 */
export const styles = StyleSheet.create({
  spinner: { paddingVertical: 24 },
  notice: { alignItems: 'center', gap: 20, padding: 32 },
  text: {
    maxWidth: 420,
    fontFamily: typography.type.regular,
    fontSize: 16,
    lineHeight: 25,
    textAlign: 'center',
    color: color.charcoal,
  },
  label: { fontSize: 15 },
  onDark: { color: color.white },
});
