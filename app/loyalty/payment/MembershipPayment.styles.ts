/*
 * Lays out the payment page, with the picture above the texts in portrait and beside them in
 * landscape. The screen picks one picture style and adds sideBySide to the page when it is turned.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenHeight, metrics, normalize } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;

/**
 * Picture sizes are worked out once, on loading: a height of 800 gives 320 above and 360 beside.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  sideBySide: { flexDirection: 'row' },
  pictureAbove: { width: '100%', height: getScreenHeight() * 0.4 },
  pictureBeside: { width: getScreenHeight() * 0.45, height: '100%' },
  texts: { flex: 1 },
  content: { gap: metrics.baseMargin, padding: metrics.doubleBaseMargin },
  lines: { gap: metrics.baseMargin, marginTop: metrics.doubleBaseMargin },
  // A name in other letters stands where the rest does.
  line: { alignSelf: 'flex-start', fontFamily: type.regular, fontSize: normalize(20), textTransform: 'capitalize' },
  price: { fontSize: normalize(28), fontWeight: '600' },
});
