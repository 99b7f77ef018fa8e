/*
 * Lays out the phone pages as a centred column, at most 560 wide, above a foot button.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * The foot adds the covered height and pads by the same amount, which keeps its label above the
 * covered strip. With a bar of 50 and 34 covered it is 50 × 1.4 + 34 = 104 high, of which 70 is
 * left for the label.
 */
const { bottomHeightSafeAreaView: covered, navBarHeight } = metrics;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    gap: metrics.doubleBaseMargin,
    paddingTop: metrics.fourBaseMargin,
    paddingBottom: metrics.doubleBaseMargin,
    paddingHorizontal: metrics.doubleBaseMargin,
  },
  text: { ...theme.regular.large, textAlign: 'center', color: color.darkGrayColor },
  button: { width: '80%', alignSelf: 'center' },
  foot: { height: navBarHeight * 1.4 + covered, paddingBottom: covered },
  code: {
    ...theme.title.xLarge,
    minHeight: 56,
    alignSelf: 'center',
    width: '80%',
    textAlign: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.borderGray,
    color: color.black,
  },
  success: { alignItems: 'center', gap: metrics.baseMargin },
});
