import { type ColorValue, type StyleProp, Text, type TextStyle } from 'react-native';
import { glyphOf, type IconType, iconFonts } from './glyphs';
import { styles } from './Icon.styles';
import './icon-faces';

export type { IconType };

interface IconProps {
  type?: IconType;
  name?: string | null;
  size: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  /** Only for a glyph that speaks for itself: inside a named button it stays silent. */
  accessibilityLabel?: string;
}

/** One glyph of an icon font; draws nothing for a name that the font lacks. */
export function Icon({ type = 'font-awesome', name, size, color, style, accessibilityLabel }: IconProps) {
  const glyph = glyphOf(type, name);
  if (!glyph) return null;
  return (
    <Text
      allowFontScaling={false}
      selectable={false}
      aria-hidden={!accessibilityLabel}
      aria-label={accessibilityLabel}
      role={accessibilityLabel ? 'img' : undefined}
      style={[
        styles.glyph,
        { fontFamily: iconFonts[type].family, fontSize: size, lineHeight: size, minWidth: size, color },
        style,
      ]}
    >
      {glyph}
    </Text>
  );
}
