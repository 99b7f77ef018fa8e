/*
 * Lays out the language picker: the list may shrink but not grow, so a long one scrolls within the
 * card and the footer below stays in view.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  row: {
    minHeight: 56,
    justifyContent: 'center',
    paddingVertical: metrics.baseMargin,
    paddingHorizontal: metrics.doubleBaseMargin,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  name: { textAlign: 'center', color: color.darkGrayColor },
  footer: { alignItems: 'center', paddingVertical: metrics.mediumMargin },
});
