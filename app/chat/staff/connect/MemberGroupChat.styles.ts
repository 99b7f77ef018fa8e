/*
 * Lays out the members of a group: a heading at least as high as the navigation bar, and rows of
 * picture, texts and time, whose small text style comes from ChatRow.styles and so changes with
 * it.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { small } from './ChatRow.styles';

export const styles = StyleSheet.create({
  header: {
    minHeight: metrics.navBarHeight,
    justifyContent: 'center',
    paddingHorizontal: metrics.mediumMargin,
    backgroundColor: color.white95Percent,
  },
  headerText: { textTransform: 'capitalize' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.mediumMargin,
    padding: metrics.mediumMargin,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 3 },
  small,
  time: { fontSize: theme.normal.xnormal.fontSize },
});
