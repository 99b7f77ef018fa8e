/*
 * Lays the pairing and booking buttons side by side, evenly spaced.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', padding: metrics.baseMargin },
});
