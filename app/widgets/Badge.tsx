/*
 * Draws a count as a small pill over its parent's corner, or renders null for zero. `style` comes
 * last, so a caller can move the pill or replace its background.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppText } from '#/widgets/AppText';
import { styles } from './Badge.styles';

interface Props {
  number: number;
  backgroundColor?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** How much waits behind a node; nothing when nothing does. */
export const Badge = ({ number, backgroundColor, color, style }: Props) =>
  number ? (
    <View style={[styles.badge, { backgroundColor }, style]}>
      <AppText preset="INSTRUCTION_MEDIUM" noTranslate numberLines={1} color={color}>
        {String(number)}
      </AppText>
    </View>
  ) : null;
