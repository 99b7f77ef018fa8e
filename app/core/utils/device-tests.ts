import { platformName } from '#/platform/device/device';
import { getAndroidStatusBarHeight, getWindowSize } from '#/platform/device/screen';
import { isRTL } from '#/platform/direction';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/** An iPhone whose screen has a notch. */
export function isIphoneX() {
  const { width, height } = getWindowSize();
  return platformName === 'ios' && !metrics.isTablet && [width, height].some((side) => side === 812 || side === 896);
}

/** What a keyboard-avoiding view has above it. */
export function getKeyboardVerticalOffset() {
  if (platformName === 'android') return getAndroidStatusBarHeight();
  return isIphoneX() ? 40 : 20;
}

/** True when the language is written the other way than the app is laid out now: that takes a restart. */
export const checkRtlLanguage = (code: string) => isRTL() !== ['ar', 'he'].includes(code);

/** A tablet as large as an iPad, whoever made it. */
export const isIpad = () =>
  theme.isIpadPortrait || theme.isIpadLandscape || theme.isIpadProPortrait || theme.isIpadProLandscape;
