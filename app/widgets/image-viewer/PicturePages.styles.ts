/*
 * Lays the pages in one row without shrinking them, each followed by a gap. The pager adds the
 * same gap to the screen's width to know how far one turn moves the row.
 */
import { StyleSheet } from 'react-native';
import { clipped } from '#/platform/touch/clipped';
import { metrics } from '#/theme/metrics';

/** Between two pictures. */
export const GAP = metrics.doubleBaseMargin;

export const styles = StyleSheet.create({
  screen: { flex: 1, ...clipped },
  strip: { flex: 1, flexDirection: 'row' },
  page: { flexShrink: 0, marginEnd: GAP },
  tool: { position: 'absolute', end: 0 },
  close: {
    position: 'absolute',
    end: 0,
    minWidth: metrics.doubleSection,
    minHeight: metrics.doubleSection,
    paddingHorizontal: metrics.baseMargin,
    alignItems: 'flex-end',
  },
});
