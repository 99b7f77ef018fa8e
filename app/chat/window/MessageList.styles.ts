/*
 * Centres what stands in for an empty conversation, and sets the line that heads each day apart,
 * with more room above it than below.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', padding: metrics.tripleBaseMargin },
  day: {
    marginTop: metrics.doubleBaseMargin,
    marginBottom: metrics.baseMargin,
    fontFamily: typography.type.normal,
    fontSize: 12,
    textAlign: 'center',
    color: color.titleTextColor,
  },
});
