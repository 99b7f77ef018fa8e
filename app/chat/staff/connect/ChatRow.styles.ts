/*
 * Lays out one row of the rooms and people: a pressable part that fills the row, with picture and
 * texts, and a menu button laid over its upper end corner.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/** The texts of lists are small; these are read while walking. */
export const small = { fontSize: theme.normal.normal.fontSize, color: color.titleTextColor };

/**
 * Sizes the menu button and also keeps the name from running beneath it: besideMenu pads by this
 * width less mediumMargin, because press has already padded that much. Both uses must follow the
 * same number.
 */
const TOUCH = metrics.doubleSection;

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  press: { flex: 1, flexDirection: 'row', gap: metrics.mediumMargin, padding: metrics.mediumMargin },
  pressed: { backgroundColor: color.lightGrayPicker },
  // Names of another script than the language's stay beside the picture, too.
  texts: { flex: 1, alignItems: 'flex-start', gap: 3 },
  line: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: metrics.baseMargin,
  },
  besideMenu: { paddingEnd: TOUCH - metrics.mediumMargin },
  fill: { flexShrink: 1 },
  small,
  default: {
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: color.lineGreen,
    color: color.lineGreen,
  },
  time: { alignSelf: 'flex-end', fontSize: theme.normal.xnormal.fontSize },
  menu: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: TOUCH,
    height: TOUCH,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
