/*
 * Stacks a fan's speed buttons in a centred column and sets the weight of their labels.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

const { baseMargin, doubleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  speeds: { alignItems: 'center', gap: baseMargin, paddingVertical: doubleBaseMargin },
  label: { fontWeight: '600' },
});
