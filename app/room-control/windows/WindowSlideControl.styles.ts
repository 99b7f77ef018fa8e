/*
 * Styles for the page of the smart windows: a row of windows on top, the glass with its slider in
 * the middle, the choice of mode below and a notice floating over them. The glass takes the height
 * that the others leave, and its shade and dots lie behind its contents without taking room.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin, doubleBaseMargin, bottomHeightSafeAreaView, isTablet } = metrics;

/**
 * The component draws its icons at this size, and a window's column is 2.6 times as wide: 104 for
 * 40, 135.2 for 52.
 */
export const ICON = isTablet ? 52 : 40;

/**
 * A ScrollView grows by default, so `windows` needs `flexGrow: 0` to keep the row no taller than
 * its contents. Its content does grow, which centers a few windows and lets many scroll.
 */
export const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: bottomHeightSafeAreaView },

  windows: { flexGrow: 0 },
  windowsContent: { flexGrow: 1, justifyContent: 'center', padding: baseMargin },
  window: { width: ICON * 2.6, alignItems: 'center', gap: 5, padding: 5 },
  other: { opacity: 0.5 },
  windowName: { ...theme.normal.small, textAlign: 'center', color: color.white },

  glass: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: mediumMargin,
    paddingVertical: mediumMargin,
  },
  shade: { ...StyleSheet.absoluteFill },
  dots: { opacity: 0.05 },
  name: { ...theme.title.xLarge, fontWeight: '600', textAlign: 'center', color: color.white },
  resting: { opacity: 0.25 },

  lower: { alignItems: 'center', gap: mediumMargin, padding: doubleBaseMargin },
  text: { ...theme.normal.normal, maxWidth: 480, textAlign: 'center', color: color.white },
  modes: {
    flexDirection: 'row',
    width: '100%',
    maxWidth: 320,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: color.white,
    overflow: 'hidden',
  },
  mode: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  modeName: { ...theme.normal.large, fontWeight: '600' },

  // Further up it would hide what was just chosen.
  notice: {
    position: 'absolute',
    bottom: bottomHeightSafeAreaView + baseMargin,
    width: '100%',
    alignItems: 'center',
  },
  noticeBox: {
    maxWidth: '94%',
    paddingVertical: baseMargin,
    paddingHorizontal: doubleBaseMargin,
    borderRadius: 8,
    backgroundColor: color.white,
  },
  noticeText: { ...theme.normal.large, textAlign: 'center', color: color.black },
});
