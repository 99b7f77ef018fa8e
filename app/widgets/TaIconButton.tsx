/*
 * Draws the inside of a button: a box for a glyph, then a box with a picture and the label, then
 * an optional glyph on the right. It handles no touches itself. Whether `icon` is a glyph or a
 * picture decides which of the two left boxes is filled.
 */
import { Image } from 'expo-image';
import {
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { Picture } from '#/theme/image-registry';
import { theme } from '#/theme/theme';
import { Icon } from '#/widgets/icons/Icon';
import type { IconRecord } from './AppButton';
import { AppText } from './AppText';

/**
 * An image in place of a font glyph; `type` tells the two apart, and the type refuses a colour for
 * it.
 */
interface PictureRecord {
  type: 'image';
  name: Picture;
  color?: undefined;
}

interface Props {
  label?: string;
  icon?: IconRecord | PictureRecord;
  iconRight?: IconRecord;
  contentStyle?: StyleProp<ViewStyle>;
  /**
   * Laid over `contentStyle` and never without a value, so a background set in `contentStyle`
   * doesn't show.
   */
  bgColor?: ColorValue;
  /**
   * The width of the whole button, not the size of an icon.
   */
  size?: DimensionValue;
  borderColor?: ColorValue;
  /**
   * Goes to both left boxes. They are drawn even when empty, so a width or padding given here
   * counts twice.
   */
  iconStyle?: StyleProp<ViewStyle>;
  iconRightStyle?: StyleProp<ViewStyle>;
  layout?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textColor?: ColorValue;
  uppercase?: boolean;
  /**
   * Lifts the limit of one line, so a long label can wrap.
   */
  disableNumberLines?: boolean;
  maxFontSizeMultiplier?: number;
}

const { iconSizeRoundedButton, iconSizeRoundedWidthButton } = theme;

/** The face of a wide button with an icon before its label: the caller's touchable area lies around it. */
export function TaIconButton({
  label,
  icon,
  iconRight,
  contentStyle,
  bgColor = '#C7242A',
  size,
  borderColor,
  iconStyle,
  iconRightStyle,
  layout,
  textStyle,
  textColor,
  uppercase,
  disableNumberLines,
  maxFontSizeMultiplier,
}: Props) {
  // An envelope on the left is drawn at 85 per cent: a size of 20 becomes 17. The result also sets
  // the right glyph's size and the picture's height.
  const glyphSize = iconSizeRoundedButton * (icon?.name === 'envelope' ? 0.85 : 1);
  return (
    <View style={[contentStyle, { backgroundColor: bgColor, width: size, borderColor }]}>
      <View style={iconStyle}>{icon && icon.type !== 'image' && <Icon {...icon} size={glyphSize} />}</View>
      <View style={layout}>
        <View style={iconStyle}>
          {icon?.type === 'image' && (
            <Image
              source={icon.name}
              contentFit="contain"
              style={{ width: iconSizeRoundedWidthButton, height: glyphSize }}
            />
          )}
        </View>
        <AppText
          preset="BUTTON_LABEL"
          style={textStyle}
          color={textColor}
          upperCase={uppercase}
          numberLines={disableNumberLines ? undefined : 1}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        >
          {label}
        </AppText>
      </View>
      {iconRight && (
        <View style={iconRightStyle}>
          <Icon {...iconRight} size={glyphSize} />
        </View>
      )}
    </View>
  );
}
