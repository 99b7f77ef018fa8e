/*
 * Lays out a page below a bar. The bar's two sides are equal squares, so a title between them
 * stays centred on the screen.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { navBarHeight } = metrics;

/**
 * title and search both take flex: 1, so either one fills the same room between the sides.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    minHeight: navBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.seeAllColor,
  },
  side: { width: navBarHeight, height: navBarHeight, alignItems: 'center', justifyContent: 'center' },
  title: { ...theme.title.large, flex: 1, textAlign: 'center' },
  // The field's name rises above it.
  search: { flex: 1, paddingTop: metrics.mediumMargin, paddingBottom: metrics.smallMargin },
  input: theme.regular.medium,
  page: { flex: 1, backgroundColor: color.white },
});
