/*
 * Lays out the scrolling list; without items, the content grows to full height so that its text
 * stands in the middle.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { listEnd, metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.white },
  content: listEnd,
  nothing: { flexGrow: 1, justifyContent: 'center' },
  empty: { padding: metrics.tripleBaseMargin, textAlign: 'center' },
});
