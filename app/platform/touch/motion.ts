import { AccessibilityInfo, Animated } from 'react-native';
import { isBrowser } from '#/platform/device/device';

let isReduced = false;

const keep = (value: boolean) => {
  isReduced = value;
};

AccessibilityInfo.isReduceMotionEnabled().then(keep, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

/** A phone moves things beside the app's own work. */
export const useNativeDriver = !isBrowser;

/** Moves at once for people who asked their device for less motion. */
export const glide = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration: isReduced ? 0 : duration, useNativeDriver }).start();
