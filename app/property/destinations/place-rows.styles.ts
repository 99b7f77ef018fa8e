/*
 * Styles for a card with rows of places under country headings, used by GroupSearchModal.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

/**
 * The list may shrink, so a long one scrolls within its card. Rows have a minimum height and not a
 * fixed one, which leaves room for names of two lines.
 */
export const styles = StyleSheet.create({
  card: { maxWidth: 620 },
  list: { flexShrink: 1 },
  rows: { paddingBottom: 12 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  pressed: { backgroundColor: color.lightGrayPicker },
  mark: { width: 32, height: 32, borderRadius: 16 },
  name: { ...theme.normal.large, flexShrink: 1, color: color.charcoal },
  country: { ...theme.title.large, flexShrink: 1, color: color.charcoal },
  heading: { paddingTop: 14 },
  none: { ...theme.normal.large, padding: 28, textAlign: 'center', color: color.titleTextColor },
});
