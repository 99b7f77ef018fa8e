/*
 * Lays out the body, the centred text and the footer of the language notice.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

/**
 * The line height follows the font size: a size of 16 would give 24.
 */
export const styles = StyleSheet.create({
  body: { padding: metrics.fourBaseMargin },
  text: { textAlign: 'center', lineHeight: typography.size.$instruction * 1.5 },
  footer: { alignItems: 'center', paddingBottom: metrics.doubleBaseMargin },
});
