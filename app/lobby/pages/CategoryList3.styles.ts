/*
 * Styles for the three-column tile: a box that clips its picture to rounded corners, and a centred
 * title with space above and below.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingTop: metrics.mediumMargin },
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 6 },
  fill: { width: '100%', height: '100%' },
  title: { ...theme.regular.normal, textAlign: 'center', paddingVertical: metrics.smallMargin },
});
