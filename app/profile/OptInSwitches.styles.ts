/*
 * Lays out a switch row as a bordered card, whose title takes the width that the switch leaves.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * The title's flex and colour follow the spread theme text, so they win over it.
 */
export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.mediumMargin,
    minHeight: 52,
    paddingVertical: metrics.smallMargin,
    paddingHorizontal: metrics.mediumMargin,
    borderWidth: 1,
    borderRadius: metrics.baseMargin,
    borderColor: color.borderGray,
    backgroundColor: color.white,
  },
  title: { ...theme.regular.large, flex: 1, color: color.darkGrayColor },
});
