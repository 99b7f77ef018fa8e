/*
 * Looks of a searchable list's rows, with a sign, a name and a note side by side.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

/**
 * The name shrinks when it is long, and the automatic margin pushes the note to the row's end.
 */
export const styles = StyleSheet.create({
  card: { maxWidth: '100%' },
  list: { flex: 1 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.lineOrDivider,
  },
  centred: { justifyContent: 'center' },
  rowText: { ...theme.normal.large, flexShrink: 1, color: color.charcoal },
  note: { marginStart: 'auto' },
});
