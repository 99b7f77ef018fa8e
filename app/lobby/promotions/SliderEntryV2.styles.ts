/*
 * Lays picture, shade and texts of a slide on top of each other.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * The texts hang from the bottom edge, so a longer title or subtitle grows upwards over the
 * picture.
 */
export const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  texts: {
    position: 'absolute',
    start: '5%',
    end: '5%',
    bottom: metrics.mediumMargin + 8,
    alignItems: 'center',
  },
  button: { minHeight: 40, paddingVertical: theme.title.medium.fontSize / 2 },
  title: { textAlign: 'center', maxWidth: '80%' },
  line: { width: 64, height: 2, marginTop: 6 },
  subtitle: {
    textAlign: 'center',
    color: '#888888',
    paddingTop: metrics.smallMargin,
    paddingBottom: metrics.baseMargin,
  },
});
