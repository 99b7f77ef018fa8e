import { View } from 'react-native';
import { styles } from './BusyLayer.styles';
import { TaActivityIndicator } from './TaActivityIndicator';

interface Props {
  /** Of the busy mark. */
  color: string;
  /** Drawn over what lies beneath. */
  veil?: string;
  /** On a bad network it takes long: what is there already can be used meanwhile. */
  isPassable?: boolean;
}

/** Lies over the screen or card that waits for something. */
export const BusyLayer = ({ color, veil, isPassable }: Props) => (
  <View pointerEvents={isPassable ? 'none' : undefined} style={[styles.layer, { backgroundColor: veil }]}>
    <TaActivityIndicator show color={color} />
  </View>
);
