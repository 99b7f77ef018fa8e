/*
 * Lays out the card's buttons in a centred column and sets the bell apart from its label.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: metrics.smallMargin, paddingVertical: metrics.doubleBaseMargin },
  bell: { marginEnd: metrics.baseMargin },
});
