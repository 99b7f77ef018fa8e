/*
 * Runs `styleVariables` for a series of window sizes and compares only the variables that a row
 * names.
 */
import type { PlatformName } from '#/platform/device/device';
import { styleVariables } from './style-variables';

/**
 * Lets rows state icon sizes as multiples: 3.2 * 16 is 51.2.
 */
const REM = 16;

// `$isIpadPortrait` goes by the window and not by the platform: the Android row of 768x1024
// expects it too, and a square window counts as portrait.
test.each<[window: string, PlatformName, expected: Partial<ReturnType<typeof styleVariables>>]>([
  ['320x568', 'android', { $loginButtonWidth: 240, $lobbyRowHeight: 230, $lobbyRowHeightRatio: 0.35 }],
  ['360x640', 'android', { $lobbyRowHeight: 230, $lobbyRowHeightRatio: 0.26, $lobbyRowHeightPoster: 0.32 }],
  ['375x667', 'ios', { $lobbyRowHeight: 250, $lobbyRowIconSize: 3.2 * REM, $lobbyPromoV3ButtonWidth: 160 }],
  ['414x896', 'ios', { $loginButtonWidth: 270, $lobbyRowIconSize: 3 * REM, $lobbyPromoV3ButtonWidth: 150 }],
  ['540x860', 'android', { $lobbyRowHeightRatio: 0.26, $lobbyRowHeightPoster: 0.27 }],
  ['768x1024', 'ios', { $isIpadPortrait: true, $isIpadProPortrait: false, $loginButtonWidth: 330 }],
  ['768x1024', 'android', { $isIpadPortrait: true, $loginButtonWidth: 280, $lobbyRowLineHeight: 2 }],
  ['800x800', 'ios', { $isIpadPortrait: true, $isIpadLandscape: false }],
  ['854x480', 'android', { $isAndroidTablet: true, $paddingControlButton: 0.04, $loginButtonWidth: 320 }],
  [
    '1024x768',
    'ios',
    { $isIpadLandscape: true, $isIpadProLandscape: true, $lobbyRowHeight: 390, $iconSizeRoundedWidthButton: 140 },
  ],
  [
    '1024x1366',
    'ios',
    { $isIpadPortrait: true, $isIpadProPortrait: true, $loginButtonWidth: 500, $lobbyRowHeight: 360 },
  ],
])('a window of %s on %s', (window, platform, expected) => {
  // '320x568' becomes 320 and 568; the zeros only satisfy the type, since an array element may be
  // missing.
  const [width = 0, height = 0] = window.split('x').map(Number);
  expect(styleVariables({ width, height }, platform)).toMatchObject(expected);
});
