/*
 * Styles shared by both slide screens and their dots; the dots lie over the bottom of the slides,
 * as high as the room the slides keep free.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { DOTS_HEIGHT } from './PromotionSlide.styles';

/**
 * Half of it is the radius, which makes a circle; 10 shrinks to 8 while resting.
 */
const DOT = metrics.isTablet ? 12 : 10;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  slides: { flex: 1, overflow: 'hidden' },
  row: { flex: 1, flexDirection: 'row' },
  closing: { width: '100%', height: '100%' },
  dots: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    height: DOTS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  dotArea: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  restingDot: { transform: [{ scale: 0.8 }] },
});
