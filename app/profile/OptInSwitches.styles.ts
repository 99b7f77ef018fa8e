import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.mediumMargin,
    minHeight: 52,
    backgroundColor: color.white,
  },
  title: { ...theme.regular.large, flex: 1, color: color.darkGrayColor },
});
