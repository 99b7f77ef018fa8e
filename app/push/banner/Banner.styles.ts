/*
 * Lays a banner over the top of a screen, between the margins and at most 600 wide, with the words
 * filling what the close button leaves.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

/** Where a banner waits until it comes down. */
export const ABOVE = -220;

/**
 * Android stacks by elevation as well as zIndex, hence both; `start` and `end` follow the reading
 * direction.
 */
export const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: metrics.statusBarHeight + metrics.baseMargin,
    start: metrics.baseMargin,
    end: metrics.baseMargin,
    zIndex: 1000,
    elevation: 1000,
    maxWidth: 600,
    marginHorizontal: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: metrics.mediumMargin,
    boxShadow: '0 8px 30px rgba(0, 0, 0, .35)',
  },
  words: { flex: 1, paddingVertical: metrics.mediumMargin, paddingStart: metrics.doubleBaseMargin, gap: 2 },
  text: { color: color.white },
  close: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
});
