/*
 * Measures for a quantity control, most of them shares of the screen's size. `frameOf` picks the
 * outline that depends on props and device; the other styles are fixed.
 */
import { type ColorValue, StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * Read once, when the module loads. Sizes made from these stay the same afterwards, while those
 * from getScreenWidth and getScreenHeight are worked out at each call.
 */
const { screenWidth, screenHeight, smallMargin } = metrics;

export const glyphSize = 0.04 * screenHeight;
export const tabletGlyphSize = 35;

/**
 * Half the height as radius makes round ends: 20 for a height of 40.
 */
const pill = (width: number, height: number) => ({ width, minHeight: height, borderRadius: height / 2 });

interface Frame {
  borderColor?: ColorValue;
  isLandscape: boolean;
  hasChevrons: boolean;
}

export function frameOf({ borderColor, isLandscape, hasChevrons }: Frame) {
  // The radius comes after the spread, so that it replaces the pill's round one.
  if (hasChevrons) return { ...pill(0.3 * getScreenWidth(), 0.04 * getScreenHeight()), borderRadius: smallMargin };
  if (!borderColor) return pill(0.5 * screenWidth, 0.06 * screenHeight);
  // On a screen 1000 wide this is 450, or 350 in landscape.
  return pill((isLandscape ? 0.35 : 0.45) * getScreenWidth(), 0.06 * getScreenHeight());
}

export const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 2,
    backgroundColor: color.white,
  },
  evenly: { justifyContent: 'space-around' },
  button: { width: 0.07 * screenHeight, alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
  tabletButton: { width: tabletGlyphSize },
  value: { alignItems: 'center' },
  text: { ...theme.regular.xLarge, textAlign: 'center', color: color.tvGray },
});
