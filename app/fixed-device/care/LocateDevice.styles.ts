/*
 * Lays out the screen of a lost tablet as a centred column of white text on black, spaced by the
 * theme's metrics, with a button area stretched across the padded width.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.doubleBaseMargin,
    padding: metrics.fourBaseMargin,
    backgroundColor: color.black,
  },
  text: { fontFamily: theme.normal.normal.fontFamily, color: color.white, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: metrics.doubleBaseMargin },
});
