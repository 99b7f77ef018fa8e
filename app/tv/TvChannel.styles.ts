/*
 * Holds the fixed styles of the channel page. Measures are taken from the screen and theme once,
 * at load.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenHeight, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * Three cells of 33.33% make 99.99%, so they fit in one wrapped row; at 34% the third would move
 * to the next.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: '#46749c' },
  ground: StyleSheet.absoluteFill,
  category: {
    height: metrics.navBarHeight * 0.8,
    marginVertical: metrics.baseMargin,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.white,
  },
  list: { alignSelf: 'stretch' },
  listEnd: { paddingBottom: getScreenHeight() / 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%' },
  tile: { alignItems: 'center', justifyContent: 'center', marginVertical: 2 },
  tileText: { ...theme.regular.normal, textAlign: 'center' },
});
