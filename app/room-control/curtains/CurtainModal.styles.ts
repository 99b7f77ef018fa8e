/*
 * Lays out the curtain sheets: evenly spaced columns for one, and for the other the same keys
 * either stacked or side by side, with margins from the shared metrics.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

const { baseMargin, doubleBaseMargin, tripleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  columns: { flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: tripleBaseMargin },
  column: { justifyContent: 'space-between', gap: baseMargin },
  /** Of the keys that open, stop and close. */
  upright: { alignItems: 'center', gap: doubleBaseMargin, marginVertical: tripleBaseMargin },
  sideways: { flexDirection: 'row', justifyContent: 'center', gap: doubleBaseMargin, marginVertical: tripleBaseMargin },
});
