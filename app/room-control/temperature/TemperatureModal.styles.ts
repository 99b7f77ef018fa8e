/*
 * Styles for the sheet's two lists. `list` may shrink but not grow, so a long list scrolls and
 * leaves room for the footer, while a short one takes no more height than it needs.
 */
import { StyleSheet } from 'react-native';
import { isIpad } from '#/core/utils/device-tests';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  option: {
    height: isIpad() ? 100 : 60,
    justifyContent: 'center',
    paddingHorizontal: metrics.doubleBaseMargin,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  text: { ...theme.normal.xLarge, textAlign: 'center' },
  chosen: { fontWeight: '600' },
  footer: { alignItems: 'center', paddingVertical: metrics.mediumMargin },
  units: { alignItems: 'center', gap: metrics.baseMargin, padding: metrics.doubleBaseMargin },
});
