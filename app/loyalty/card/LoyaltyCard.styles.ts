/*
 * Places a tall card in the middle of the screen above a foot, and splits it into two parts for
 * texts turned a quarter anticlockwise. The card's height comes from the space it gets and its
 * width from the ratio: 500 high is 300 wide, unless that passes 92% of the space. The parts share
 * the height 2 to 3, here 200 and 300.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics, normalize } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;

/**
 * The turned box must not shrink, since before its rotation it can be wider than the half of the
 * card that holds it.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, paddingTop: metrics.doubleBaseMargin },
  space: { flex: 1, alignItems: 'center' },
  card: { height: '100%', aspectRatio: 0.6, maxWidth: '92%', overflow: 'hidden', borderRadius: 20 },
  picture: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  foot: {
    flex: 0.3,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: metrics.bottomHeightSafeAreaView + metrics.doubleBaseMargin,
  },

  // The card's picture is the same in every language, and so is the place of the texts on it.
  part: { flexDirection: 'row' },
  mirrored: { flexDirection: 'row-reverse' },
  upper: { flex: 2 },
  lower: { flex: 3 },
  half: { flex: 1 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  turned: {
    flexShrink: 0,
    justifyContent: 'center',
    gap: metrics.smallMargin,
    paddingHorizontal: metrics.doubleBaseMargin,
    transform: [{ rotate: '-90deg' }],
  },
  atStart: { alignItems: 'flex-start' },
  atEnd: { alignItems: 'flex-end' },
  text: { fontFamily: type.regular, fontSize: normalize(20), color: color.white },
  name: { fontFamily: type.regular, fontSize: normalize(30), fontWeight: '600', color: color.white },
});
