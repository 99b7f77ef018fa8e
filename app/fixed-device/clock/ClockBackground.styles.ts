/*
 * Stretches the night over the whole parent, and pins one band to its upper and one to its lower
 * edge.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  night: { ...StyleSheet.absoluteFill, backgroundColor: color.black },
  above: { position: 'absolute', top: 0, start: 0, end: 0, height: metrics.navBarHeight * 8 },
  below: { position: 'absolute', bottom: 0, start: 0, end: 0, height: '45%' },
});
