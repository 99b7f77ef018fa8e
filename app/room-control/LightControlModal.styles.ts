/*
 * Stacks the controls on a lamp's sheet in a centred column, and spreads the dimmer's row evenly
 * across its width.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

const { doubleBaseMargin, tripleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: doubleBaseMargin,
    marginVertical: tripleBaseMargin,
  },
  dimmer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
