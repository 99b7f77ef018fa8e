/*
 * Centres the dial and the scales, whose box stretches so that a width in percent is taken of the
 * page.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: metrics.tripleBaseMargin,
    paddingTop: metrics.fourBaseMargin,
    paddingBottom: metrics.doubleBaseMargin,
  },
  scales: { alignSelf: 'stretch', alignItems: 'center', gap: metrics.baseMargin },
});
