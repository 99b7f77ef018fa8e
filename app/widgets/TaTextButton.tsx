/*
 * Wraps one text in a touchable, filled box. The caller's `style` is laid over the box's own,
 * while the brand's letter case is laid over the caller's `textStyle`.
 */
import { memo } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { typography } from '#/theme/typography';
import { AppText, type TextPreset } from './AppText';
import { styles } from './TaTextButton.styles';

interface Props {
  children?: string;
  /**
   * The button is memoised by shallow comparison, so a function created anew at each drawing makes
   * it draw again.
   */
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textPreset?: TextPreset;
  /** Off: the text is a translation key. */
  textNoTranslate?: boolean;
  numberOfLines?: number;
  uppercase?: boolean;
}

/**
 * Read once on loading. It stands last in the text's styles, so a `textTransform` in `textStyle`
 * has no effect; `uppercase` goes to AppText separately.
 */
const textTransform = typography.style.buttonUppercase ? 'uppercase' : 'none';

/** A plain filled button. */
export const TaTextButton = memo(
  ({
    children,
    onPress,
    style,
    textStyle,
    textPreset = 'INSTRUCTION',
    textNoTranslate = true,
    numberOfLines = 1,
    uppercase,
  }: Props) => (
    <TouchableOpacity role="button" onPress={onPress} style={[styles.button, style]}>
      <AppText
        preset={textPreset}
        noTranslate={textNoTranslate}
        upperCase={uppercase}
        numberLines={numberOfLines}
        style={[textStyle, { textTransform }]}
      >
        {children}
      </AppText>
    </TouchableOpacity>
  ),
);
