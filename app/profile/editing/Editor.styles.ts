/*
 * Gives the profile editors their shared look: the page, the bottom button and the rows, with
 * larger measures on a tablet.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { bottomHeightSafeAreaView: covered, isTablet, navBarHeight } = metrics;
const EDGE = isTablet ? 32 : 20;

/**
 * The button grows by the covered height and pads by the same amount, so its content stays in the
 * free part: with a navBarHeight of 50 and 20 covered, it is 90 high with 70 to use.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  button: { height: navBarHeight * 1.4 + covered, paddingBottom: covered },

  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: isTablet ? 64 : 56,
    paddingVertical: 10,
    paddingHorizontal: EDGE,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  pressed: { backgroundColor: color.lightGrayPicker },
  title: { flexShrink: 1, fontFamily: typography.type.regular, fontSize: isTablet ? 18 : 16, color: color.coal },
  value: {
    flexShrink: 1,
    fontFamily: typography.type.regular,
    fontSize: isTablet ? 17 : 15,
    color: color.titleTextColor,
  },
  end: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
