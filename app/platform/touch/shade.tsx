import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ShadeProps {
  colors: readonly [string, string, ...string[]];
  /** Where each colour stands, from 0 to 1; evenly without them. */
  locations?: readonly [number, number, ...number[]];
  style?: StyleProp<ViewStyle>;
}

/** Colours that pass into each other from top to bottom. */
export const Shade = (props: ShadeProps) => <LinearGradient {...props} />;
