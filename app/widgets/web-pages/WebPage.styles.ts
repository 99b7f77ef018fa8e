/*
 * Styles a web page, the waiting layer over it and the two bars that may stand below it. The
 * waiting layer covers the whole page but takes no touches itself: box-none lets them through to
 * the page, while the button inside the layer can still be pressed.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, doubleBaseMargin, navBarHeight } = metrics;

/**
 * Shared by both bars, which spread it first and then add their own gaps. Without "as const" the
 * flex values would widen to string, and StyleSheet.create wouldn't accept them.
 */
const bar = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: navBarHeight,
  borderTopWidth: 1,
  borderTopColor: color.backgroundGray,
  backgroundColor: color.white,
} as const;

export const styles = StyleSheet.create({
  page: { flex: 1 },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: doubleBaseMargin,
    padding: doubleBaseMargin,
    pointerEvents: 'box-none',
  },
  patience: { ...theme.regular.medium, maxWidth: 400, textAlign: 'center', color: color.charcoal },
  leave: theme.regular.medium,
  historyBar: { ...bar, gap: doubleBaseMargin },
  step: { width: navBarHeight, height: navBarHeight, alignItems: 'center', justifyContent: 'center' },
  tabBar: {
    ...bar,
    flexWrap: 'wrap',
    gap: baseMargin,
    paddingVertical: baseMargin,
    paddingHorizontal: doubleBaseMargin,
  },
  hint: { ...theme.regular.medium, color: color.darkGrayColor },
  newTab: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: doubleBaseMargin,
    borderRadius: 22,
    backgroundColor: color.darkGrayColor,
  },
  newTabText: { ...theme.regular.medium, color: color.white },
});
