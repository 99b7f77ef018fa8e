import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  line: { height: 1, backgroundColor: color.lineOrDivider },
  footer: {
    alignItems: 'center',
    gap: metrics.baseMargin,
    paddingTop: metrics.tripleBaseMargin,
    paddingHorizontal: metrics.doubleBaseMargin,
    paddingBottom: 90,
  },
  hint: { fontFamily: typography.type.normal, fontSize: metrics.isTablet ? 18 : 14, textAlign: 'center' },
  button: { paddingHorizontal: metrics.baseMargin },
  buttonText: { fontSize: metrics.isTablet ? 17 : 14 },
  envelope: { marginEnd: metrics.baseMargin },
  band: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: metrics.baseMargin },
});
