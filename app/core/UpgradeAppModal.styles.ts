/*
 * Keeps the card's text area only as tall as its text, letting it shrink and scroll so that the
 * footer's button stays visible.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  scroll: { padding: metrics.fourBaseMargin },
  text: { textAlign: 'center', lineHeight: typography.size.$instruction * 1.5 },
  footer: { alignItems: 'center', paddingBottom: metrics.doubleBaseMargin },
});
