/*
 * Static styles for a text field: a small label, and a large input at least 44 high with a line at
 * its bottom.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  label: theme.regular.small,
  input: {
    ...theme.regular.large,
    minHeight: 44,
    paddingHorizontal: metrics.smallMargin,
    borderBottomWidth: 2,
    backgroundColor: color.transparent,
    // The line shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
