/*
 * Spacing and centred text for the notice that takes the place of the form.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

const { doubleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  gate: { alignItems: 'center', gap: doubleBaseMargin, padding: doubleBaseMargin },
  centred: { textAlign: 'center' },
});
