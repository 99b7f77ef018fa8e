/*
 * Centres the line that tells what a device does, above its buttons.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  status: { ...theme.normal.large, textAlign: 'center', marginTop: metrics.doubleBaseMargin },
});
