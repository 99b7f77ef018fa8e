import { Dimensions, PixelRatio } from 'react-native';
import type { Size } from './screen';

export type { Size };

/** The app's window is its screen here, also when a desktop browser shows it in a phone's frame. */
export const getWindowSize = (): Size => ({ width: window.innerWidth, height: window.innerHeight });
export const getScreenSize = getWindowSize;
export const getPixelRatio = () => PixelRatio.get();
export const getAndroidStatusBarHeight = () => 0;
export const getCoveredEdges = () => ({ top: 0, bottom: 0 });

export function onWindowSizeChange(listener: (size: Size) => void) {
  const subscription = Dimensions.addEventListener('change', () => listener(getWindowSize()));
  return () => subscription.remove();
}
