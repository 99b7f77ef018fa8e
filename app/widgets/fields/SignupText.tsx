/*
 * Shows a caption of at most two lines, as a section's title or between fields. Later styles win:
 * `textColor` replaces the default colour, `textStyle` can override that, and `bold` has the last
 * word on the weight.
 */
import { type ColorValue, type StyleProp, Text, type TextStyle, View } from 'react-native';
import { styles } from './SignupText.styles';

interface Props {
  text?: string;
  /** Opens a section. */
  title?: boolean;
  textColor?: ColorValue;
  bold?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /**
   * At 1, the default, the text does not grow with the system's font size.
   */
  maxFontSizeMultiplier?: number;
}

/** A caption between the fields of a form. */
export const SignupText = ({ text, title, textColor, bold, textStyle, maxFontSizeMultiplier = 1 }: Props) => (
  <View style={title ? styles.title : styles.between}>
    <Text
      numberOfLines={2}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={[styles.text, textColor && { color: textColor }, textStyle, bold && styles.bold]}
    >
      {text}
    </Text>
  </View>
);
