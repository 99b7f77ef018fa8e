import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

const overlay = { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' } as const;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  paying: { ...overlay, zIndex: 9, backgroundColor: 'rgba(0,0,0,.4)' },
  openingChat: { ...overlay, zIndex: 900, backgroundColor: 'rgba(0,0,0,.2)' },
  noticeArea: {
    position: 'absolute',
    // Just above the tabs, and clear of the landing page's text.
    bottom: metrics.sixBaseMargin + 5 + metrics.bottomHeightSafeAreaView,
    start: 0,
    end: 0,
    alignItems: 'center',
    paddingHorizontal: metrics.doubleBaseMargin,
    pointerEvents: 'none',
  },
  // Below a chat's head and its way to what wasn't read.
  noticeAbove: { top: '18%', bottom: 'auto' },
  notice: {
    maxWidth: 560,
    paddingVertical: metrics.baseMargin,
    paddingHorizontal: metrics.doubleBaseMargin,
    borderRadius: metrics.doubleBaseMargin,
    backgroundColor: color.coal,
    boxShadow: '0 2px 12px rgba(0, 0, 0, .35)',
  },
  noticeText: { textAlign: 'center', color: color.white },
});
