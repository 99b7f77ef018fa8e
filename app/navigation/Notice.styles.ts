/*
 * Centres a notice in all the space it gets; text wraps at a width of 400, and the buttons' column
 * is at least 220 wide, whatever the labels.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: color.white,
  },
  title: { ...theme.regular.xLarge, textAlign: 'center', color: color.darkGrayColor },
  text: { ...theme.regular.medium, maxWidth: 400, textAlign: 'center', color: color.charcoal },
  label: theme.regular.medium,
  buttons: { gap: 8, marginTop: 12, minWidth: 220 },
});
