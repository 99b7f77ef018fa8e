/*
 * Keeps the address form a centred column, and keeps touches off a choice's inner field so that
 * they reach the Pressable around it.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  form: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    paddingTop: metrics.doubleBaseMargin,
    paddingBottom: metrics.fourBaseMargin,
    paddingHorizontal: metrics.doubleBaseMargin,
  },
  field: { height: 68, paddingTop: 16 },
  choice: { flex: 1, pointerEvents: 'none' },
});
