/*
 * Styles for the lobby of a hotel, its floating bar, and the welcome block with the hotel search.
 * The block starts at 27.5% and is 45% high, so its middle lies at half the height.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1, backgroundColor: color.white },
  floatingBar: { position: 'absolute', top: 0, start: 0, end: 0, backgroundColor: 'transparent' },
  dusk: { ...StyleSheet.absoluteFill },
  welcome: {
    position: 'absolute',
    top: '27.5%',
    width: '90%',
    height: '45%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: metrics.tripleBaseMargin,
  },
  help: { textAlign: 'center', lineHeight: theme.regular.xLarge.fontSize * 1.45 },
  search: { width: getScreenWidth() * 0.8 },
  searchLandscape: { width: getScreenWidth() * 0.5 },
  searchFace: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingVertical: metrics.baseMargin,
    paddingHorizontal: metrics.doubleBaseMargin,
  },
  searchLayout: { flexShrink: 1 },
  searchLabel: { textAlign: 'center' },
  round: { borderRadius: metrics.sixBaseMargin },
});
