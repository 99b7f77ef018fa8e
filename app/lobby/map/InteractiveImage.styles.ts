import { StyleSheet, type ViewStyle } from 'react-native';
import { clipped } from '#/platform/touch/clipped';
import { getScreenWidth, metrics } from '#/theme/metrics';

const short = getScreenWidth();

/** A card, the way from one to the next, and its picture, in shares of the screen's width and of its short side. */
const SHARES = {
  landscape: { card: 0.29, step: 0.34, picture: 0.2 },
  tablet: { card: 0.49, step: 0.55, picture: 0.25 },
  phone: { card: 0.65, step: 0.75, picture: 0.34 },
};

export function cardSizes(isLandscape?: boolean) {
  const { card, step, picture } = SHARES[isLandscape ? 'landscape' : metrics.isTablet ? 'tablet' : 'phone'];
  const whole = getScreenWidth(isLandscape);
  const width = Math.round(whole * card);
  return { whole, width, height: width + 25, step: Math.round(whole * step), picture: short * picture };
}

export const styles = StyleSheet.create({
  screen: { flex: 1, ...clipped },
  // The browser leaves all touches to the map.
  map: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    touchAction: 'none',
    cursor: 'grab',
  } as unknown as ViewStyle,
  // A browser would drag the picture itself away.
  still: { pointerEvents: 'none' },
  ground: { alignItems: 'center', justifyContent: 'center' },
  cards: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: (metrics.platform === 'ios' ? 15 : 5) + metrics.bottomHeightSafeAreaView,
    pointerEvents: 'box-none',
  },
  card: { position: 'absolute', top: 0, start: 0 },
});
