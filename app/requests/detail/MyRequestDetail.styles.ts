/*
 * Lays out a screen that fills its parent, with padded content that grows.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, padding: metrics.doubleBaseMargin, paddingBottom: metrics.sevenBaseMargin },
});
