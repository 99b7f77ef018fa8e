import { View, type ViewStyle } from 'react-native';
import type { ShadeProps } from './shade';

/** The package would measure each one, whenever it comes into sight. */
export function Shade({ colors, locations, style }: ShadeProps) {
  const stops = colors.map((color, index) => (locations ? `${color} ${(locations[index] ?? 1) * 100}%` : color));
  return <View style={[style, { backgroundImage: `linear-gradient(${stops.join(', ')})` } as ViewStyle]} />;
}
