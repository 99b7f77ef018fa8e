/*
 * Sets the degrees and the other unit on one baseline, and keeps the row no wider than its
 * content, so that only this much reacts to a tap.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: metrics.baseMargin },
  degrees: { flexDirection: 'row', alignItems: 'baseline', gap: metrics.smallMargin },
  text: { fontFamily: theme.title.large.fontFamily, fontVariant: ['lining-nums'], fontWeight: '300' },
});
