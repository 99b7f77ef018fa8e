/*
 * Styles the pressable field with which a form asks for a country or a state. The field is a row
 * with a thin line beneath it. `wideField` is laid over it and adds a border on the other sides,
 * while the bottom line keeps its own width and colour.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  field: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: metrics.mediumMargin,
    borderTopStartRadius: metrics.baseMargin,
    borderTopEndRadius: metrics.baseMargin,
    borderBottomWidth: 0.5,
    borderBottomColor: color.tvButtonBorder,
    backgroundColor: color.white,
  },
  wideField: {
    minHeight: metrics.screenHeight * 0.09,
    borderWidth: 1,
    borderRadius: metrics.baseMargin,
    borderColor: color.borderGray,
  },
  text: { ...theme.regular.normal, flexShrink: 1, color: color.tvButtonBorder },
  sign: { marginStart: 'auto' },
  hint: { color: color.placeholder },
});
