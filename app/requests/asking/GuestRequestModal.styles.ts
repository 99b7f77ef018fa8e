/*
 * Looks of the card that asks for confirmation. `flexShrink` lets the scrolling part give way on a
 * low screen, so the buttons below it keep their room. In `text` and `title` the typography is
 * spread last and wins over what stands before it.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  page: { flexShrink: 1 },
  content: { gap: metrics.doubleBaseMargin, padding: metrics.doubleBaseMargin },
  text: { textAlign: 'center', color: '#363636', ...typography.style.guestRequestModal.textDetail },
  title: { ...theme.regular.large, color: color.black, ...typography.style.guestRequestModal.textTitle },
  notice: { ...theme.regular.normal, textAlign: 'center', color: 'red' },
  buttons: { alignItems: 'center', gap: metrics.baseMargin, paddingBottom: metrics.doubleBaseMargin },
});
