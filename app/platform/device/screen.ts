import { Dimensions, PixelRatio, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export interface Size {
  width: number;
  height: number;
}

/** In a browser the window is the device's screen. */
export const getScreenSize = (): Size => Dimensions.get('screen');
export const getWindowSize = (): Size => Dimensions.get('window');
export const getPixelRatio = () => PixelRatio.get();
export const getAndroidStatusBarHeight = () => StatusBar.currentHeight ?? 0;
/** What the phone's notch, its clock and its own buttons cover at the edges. */
export const getCoveredEdges = () => initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };

export function onWindowSizeChange(listener: (size: Size) => void) {
  const subscription = Dimensions.addEventListener('change', ({ window }) => listener(window));
  return () => subscription.remove();
}
