/*
 * Sizes and looks for a small panel in the bottom corner at the reading direction's end, above the
 * navigation bar and over a darkened screen. The measures taken from the device are worked out
 * once, when the module loads.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin, navBarHeight, icons } = metrics;
const { isIpadPortrait, isIpadLandscape, isIpadProPortrait, isIpadProLandscape } = theme;
const isIpad = isIpadPortrait || isIpadLandscape || isIpadProPortrait || isIpadProLandscape;
/**
 * A share of the width, so the closing square is 60 by 60 on a screen 400 wide.
 */
const side = getScreenWidth() * 0.15;

export const bookSize = isIpad ? { width: 41, height: 53 } : { width: icons.large, height: icons.large };

/**
 * The list takes at most a third of the screen's height and scrolls beyond that.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: color.blackOpacity40Percent },
  panel: {
    position: 'absolute',
    end: mediumMargin,
    bottom: navBarHeight + mediumMargin,
    width: '50%',
    borderRadius: baseMargin,
    overflow: 'hidden',
  },
  sections: { maxHeight: metrics.screenHeight / 3 },
  heading: { padding: mediumMargin, borderBottomWidth: 1, borderColor: color.borderGray },
  section: { minHeight: 44, justifyContent: 'center', paddingHorizontal: mediumMargin },
  close: { width: side, height: side, alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center' },
});
