/*
 * Arranges the sheets of a lamp: a centred column for plain buttons, and a row for the dimmer,
 * whose buttons spread along the height of the slider.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

const { doubleBaseMargin, tripleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: doubleBaseMargin, marginVertical: tripleBaseMargin },
  besideSlider: { alignItems: 'center', justifyContent: 'space-between' },
  dimmer: {
    marginVertical: tripleBaseMargin,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
});
