/*
 * Lays out the battery panel as a centred column with rounded corners; its width comes from the
 * component that uses it.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: metrics.smallMargin, padding: metrics.doubleBaseMargin, borderRadius: 20 },
  text: { ...theme.transform.title.medium, color: color.white, textAlign: 'center' },
});
