/*
 * Lays out the catalogue as a list alone or as an index and a list in one row, 30% and 70% wide.
 * The index must not grow, as a scroll view does by default, or it would take more than its share.
 * The padding under the list lets its last row be scrolled clear of the round button that floats
 * over the corner.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

const { baseMargin, mediumMargin, doubleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  body: { flex: 1, flexDirection: 'row', backgroundColor: color.white },
  list: { width: '100%' },
  besideIndex: { width: '70%' },
  aboveButton: { paddingBottom: 80 },
  index: { width: '30%', flexGrow: 0, boxShadow: '0 0 10px rgba(0,0,0,0.35)' },
  entry: { padding: doubleBaseMargin },
  heading: {
    textAlign: 'center',
    paddingVertical: doubleBaseMargin,
    borderTopWidth: 1,
    borderColor: color.borderGray,
  },
  parted: { borderTopWidth: 1, borderColor: color.borderGray },
  row: { flexDirection: 'row', alignItems: 'center', padding: mediumMargin, gap: mediumMargin },
  picture: { borderRadius: 6 },
  texts: { flex: 1, gap: metrics.smallMargin },
  button: {
    position: 'absolute',
    end: mediumMargin,
    bottom: mediumMargin,
    minWidth: 48,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 2px 8px rgba(0,0,0,0.35)',
    padding: baseMargin / 2,
  },
});
