/*
 * Styles a row whose parts stand on one lower edge. A picture of 26 with margins of 15 above and
 * below takes 56, the height of the moon's button, so the moon and the sun are level.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: metrics.smallMargin },
  moon: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 26, height: 26, marginVertical: 15 },
  slider: { alignItems: 'center' },
  label: {
    ...theme.transform.title.medium,
    color: color.white,
    ...typography.style.dockClock.brightnessText,
  },
});
