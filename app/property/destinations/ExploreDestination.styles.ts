/*
 * Lays out a full-height page with a padded top bar, a centred column of wide rounded buttons that
 * can grow and scroll, and a logo at the foot. The screen metrics are read once, when the module
 * loads, so these sizes do not follow a later change of the window.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { isTablet, screenHeight, statusBarHeight, bottomHeightSafeAreaView } = metrics;
/**
 * Caps both the buttons and the divider between them. The buttons, at 75% of the width, stop
 * growing once their parent is about 613 wide (460 / 0.75).
 */
const WIDTH = 460;

/**
 * A screen 600 high gives the emblem 600 × 0.2 = 120 with 8 below it; one 800 high gives 800 ×
 * 0.28 = 224 with 24 below.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#0e4259' },
  background: StyleSheet.absoluteFill,
  page: { flex: 1 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: statusBarHeight + 12,
    paddingEnd: 28,
    paddingBottom: 28,
  },
  menu: { width: 64, height: 52, alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 16 },
  emblem: {
    width: '65%',
    height: screenHeight * (screenHeight < 640 ? 0.2 : 0.28),
    marginBottom: screenHeight < 640 ? 8 : 24,
  },
  choice: {
    width: '75%',
    maxWidth: WIDTH,
    minHeight: isTablet ? 64 : 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 24,
    borderRadius: 32,
    boxShadow: '0 6px 24px rgba(0, 30, 50, .22)',
  },
  pressed: { opacity: 0.7 },
  label: {
    fontFamily: typography.type.title,
    fontSize: isTablet ? 18 : 15,
    letterSpacing: 1,
    textAlign: 'center',
    flexShrink: 1,
  },
  or: { width: '70%', maxWidth: WIDTH, flexDirection: 'row', alignItems: 'center', gap: 16, marginVertical: 4 },
  rule: { flex: 1, height: 1, backgroundColor: color.white },
  logo: {
    alignSelf: 'center',
    width: '30%',
    height: screenHeight * 0.09,
    marginTop: 8,
    marginBottom: bottomHeightSafeAreaView + 16,
  },
});
