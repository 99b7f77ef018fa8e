/*
 * Styles a dropdown: its field, and the list that opens beneath it with the same border and
 * corners. `fixed`, `placeholder` and `chosen` are laid over other styles for a disabled field, a
 * missing value and the selected option.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

const text = { fontFamily: typography.type.regular, fontSize: 15 } as const;

/**
 * `overflow: 'hidden'` in `list` cuts the options off at its round corners.
 */
export const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: color.borderGray,
    borderRadius: 8,
    backgroundColor: color.white,
  },
  fixed: { backgroundColor: '#eaeaea' },
  value: { ...text, flex: 1, color: color.coal },
  placeholder: { color: color.charcoal },
  list: {
    marginTop: 4,
    borderWidth: 1,
    borderColor: color.borderGray,
    borderRadius: 8,
    backgroundColor: color.white,
    overflow: 'hidden',
  },
  option: { minHeight: 44, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center' },
  optionText: { ...text, flex: 1, color: color.coal },
  chosen: { fontWeight: '600' },
});
