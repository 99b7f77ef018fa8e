/*
 * Reads the measures of screen and window from React Native and tells when the window's size
 * changes.
 */
import { Dimensions, PixelRatio, StatusBar } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** In a browser the window is the device's screen. */
export const getScreenSize = (): Size => Dimensions.get('screen');
export const getWindowSize = (): Size => Dimensions.get('window');
export const getPixelRatio = () => PixelRatio.get();
/**
 * Only Android has this height; elsewhere the answer is 0.
 */
export const getAndroidStatusBarHeight = () => StatusBar.currentHeight ?? 0;

/**
 * The function it returns ends the listening; until then the listener stays registered.
 */
export function onWindowSizeChange(listener: (size: Size) => void) {
  const subscription = Dimensions.addEventListener('change', ({ window }) => listener(window));
  return () => subscription.remove();
}
