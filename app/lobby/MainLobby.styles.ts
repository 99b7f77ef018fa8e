import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1, backgroundColor: color.white },
  floatingBar: { position: 'absolute', top: 0, start: 0, end: 0, backgroundColor: 'transparent' },
  welcome: {
    flex: 1,
    width: '90%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.fourBaseMargin,
  },
  help: { textAlign: 'center' },
  search: { width: getScreenWidth() * 0.8 },
  searchLandscape: { width: getScreenWidth() * 0.5 },
  searchFace: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: metrics.mediumMargin,
  },
  round: { borderRadius: metrics.sixBaseMargin },
});
