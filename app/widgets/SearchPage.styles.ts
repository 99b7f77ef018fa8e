/*
 * Lays out the search page: a header row for the cross, the field and the cancel word, above a
 * white page of divided rows. The field takes its ink from the hotel search typography, the rows
 * from the palette.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const INK = typography.style.searchHotel.textSearchColor;

/**
 * In `input` and `rowText` the theme's text style is spread before `color`, so the colour named
 * here wins over one from the theme.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { minHeight: 60, flexDirection: 'row', alignItems: 'center', paddingEnd: 20 },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  input: {
    ...theme.regular.large,
    flex: 1,
    minWidth: 0,
    height: 46,
    borderBottomWidth: 1,
    borderColor: INK,
    color: INK,
  },
  page: { flex: 1, backgroundColor: color.white },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  pressed: { backgroundColor: color.lightGrayPicker },
  cancel: { minHeight: 46, justifyContent: 'center', paddingStart: 20 },
  cancelText: theme.regular.large,
  nothing: { padding: 40, textAlign: 'center' },
  rowText: { flexShrink: 1, ...theme.title.medium, color: color.talvenBlack },
});
