/*
 * Styles for one picture's page: the picture lies centred, and a layer for the spinner or the
 * failure message covers the same area, letting touches through to the page except on its own
 * children.
 */
import { StyleSheet } from 'react-native';
import { clipped } from '#/platform/touch/clipped';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', ...clipped },
  // A browser would drag the picture itself away.
  picture: { pointerEvents: 'none' },
  state: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.doubleBaseMargin,
    padding: metrics.tripleBaseMargin,
    pointerEvents: 'box-none',
  },
  message: { ...theme.regular.medium, textAlign: 'center' },
  button: theme.regular.medium,
});
