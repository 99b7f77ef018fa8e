/*
 * Draws the card around a row of the history, and dims it while it is pressed.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  card: {
    marginBottom: metrics.mediumMargin,
    padding: metrics.mediumMargin,
    borderWidth: 1,
    borderColor: color.lineOrDivider,
    borderRadius: 10,
    boxShadow: '0 2px 6px rgba(0, 0, 0, .12)',
  },
  pressed: { opacity: 0.6 },
});
