/*
 * Lays out the sign-in card; the error line keeps its height of 24 before there is a message.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: metrics.baseMargin, padding: metrics.doubleBaseMargin },
  error: { ...theme.normal.normal, minHeight: 24, textAlign: 'center', color: color.error },
});
