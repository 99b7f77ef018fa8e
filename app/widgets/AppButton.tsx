/*
 * Draws a touchable button from a look that `buttonLook` picks by preset. The look and the props
 * are merged into one container style and one shared set of text props, and these feed the label
 * and the optional texts at either side. The look also decides whether an icon or an image can
 * appear and how far the brand's typography reaches. `useActionColor` reads the store for the text
 * colour of looks that ask for the "action" colour.
 */
import { Image, type ImageSource } from 'expo-image';
import {
  type DimensionValue,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { setRgbaTransparent } from '#/core/utils/text';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { Icon, type IconType } from '#/widgets/icons/Icon';
import { styles } from './AppButton.styles';
import { AppText } from './AppText';
import { type ButtonPreset, buttonLook, type Paint, sideFlex } from './button-looks';

export type { ButtonPreset };

export interface IconRecord {
  type: IconType;
  name: string;
  color?: string;
}

/** A button without a label is named by its `accessibilityLabel`. */
type Named = { label: string; accessibilityLabel?: string } | { label?: string | null; accessibilityLabel: string };

type Props = Named &
  Paint &
  TouchableOpacityProps & {
    preset?: ButtonPreset;
    noTranslateText?: boolean;
    uppercase?: boolean;
    textStyle?: StyleProp<TextStyle>;
    fontWeightText?: TextStyle['fontWeight'];
    textButtonColor?: string;
    /** "Property": the texts take the hotel's colour, not the brand's. */
    resourceType?: string;
    /** A new opacity for a background in the rgba form. */
    bgOpacity?: string;
    size?: DimensionValue;
    icon?: IconRecord;
    iconStyle?: StyleProp<TextStyle>;
    image?: { source: ImageSource | number | string };
    leftText?: string | number;
    rightText?: string | number;
    leftTextStyle?: StyleProp<TextStyle>;
    rightTextStyle?: StyleProp<TextStyle>;
    maxFontSizeMultiplier?: number;
    onLayoutLabel?: (event: LayoutChangeEvent) => void;
    disableAppButtonStyle?: boolean;
  };

/**
 * The match is on the exact string "Property"; an undefined or other value reads the brand's
 * presets.
 */
function useActionColor(resourceType?: string) {
  return useAppSelector(({ brand, property }) =>
    resourceType === 'Property'
      ? getPresetByKey(property.presets, undefined, 'app_home_text_call_to_action', color.white)
      : getPresetByKey(brand.presets, undefined, 'app_brand_text_call_to_action', color.white),
  );
}

const { appButton: brandText } = typography.style;

export function AppButton({
  preset,
  label,
  noTranslateText,
  uppercase,
  textStyle,
  fontWeightText,
  textButtonColor,
  resourceType,
  bgColor,
  bgOpacity,
  outlineColor,
  borderColor,
  slim,
  style,
  size,
  icon,
  iconStyle,
  image,
  leftText,
  rightText,
  leftTextStyle,
  rightTextStyle,
  maxFontSizeMultiplier,
  onLayoutLabel,
  disableAppButtonStyle,
  ...touchable
}: Props) {
  const actionColor = useActionColor(resourceType);
  const look = buttonLook(preset);
  // Later entries win: the look's `fixed` part overrides the caller's `style`, and `size`
  // overrides both widths. Flattening an array gives a new object, so the change of the background
  // below leaves the caller's style as it was.
  const container = StyleSheet.flatten([
    look.container?.({ bgColor, outlineColor, borderColor, slim }),
    style,
    look.fixed,
    size !== undefined && { width: size },
  ]);
  // A background that isn't a string, or is missing, keeps its own opacity.
  if (bgOpacity && typeof container.backgroundColor === 'string') {
    container.backgroundColor = setRgbaTransparent(container.backgroundColor, bgOpacity);
  }

  // `AppText` lays `color` over its `style`, so a colour in `textStyle` loses to this one, while a
  // weight in `textStyle` beats `fontWeightText`.
  const text = {
    preset: look.labelPreset,
    color: textButtonColor || (look.labelColor === 'action' ? actionColor : color[look.labelColor]),
    fontWeight: fontWeightText,
    upperCase: uppercase,
    numberLines: 1,
    maxFontSizeMultiplier,
  };
  const isThreeText = look.brandText === 'always';
  // "always" keeps the brand's text style even with `disableAppButtonStyle`; "never" drops it in
  // any case; other values leave it to that prop.
  const hasBrandText = isThreeText || !(look.brandText === 'never' || disableAppButtonStyle);
  const flex = sideFlex(preset, String(rightText ?? ''));

  // The brand's style comes last and so beats the caller's where both set a property.
  const ownStyle = (own: StyleProp<TextStyle>, brand?: TextStyle) => [look.labelStyle, own, hasBrandText && brand];
  const labelText = label ? (
    <AppText
      {...text}
      noTranslate={noTranslateText}
      onLayout={onLayoutLabel}
      style={ownStyle(textStyle, brandText.textStyle)}
    >
      {label}
    </AppText>
  ) : null;
  // Side texts are shown untranslated, with numbers turned into strings. Outside the three-text
  // looks they take just their own style, without the look's label style or the brand's.
  const sideText = (content: string | number, own: StyleProp<TextStyle>, brand?: TextStyle) => (
    <AppText {...text} noTranslate style={isThreeText ? ownStyle(own, brand) : own}>
      {String(content)}
    </AppText>
  );

  // The spread lets a caller replace the role, test id and active opacity, but `style` follows it
  // so that the merged container stands.
  return (
    <TouchableOpacity role="button" testID="viewAppButton" activeOpacity={0.6} {...touchable} style={container}>
      {leftText ? (
        <View testID="viewLeft" style={[styles.left, { flex: flex.left }]}>
          {sideText(leftText, leftTextStyle, brandText.leftTextStyle)}
        </View>
      ) : null}
      {icon && look.glyphSize ? <Icon {...icon} size={look.glyphSize} style={look.hasIconStyle && iconStyle} /> : null}
      {image && look.hasImage ? <Image source={image.source} style={styles.image} /> : null}
      {isThreeText && labelText ? <View style={styles.middle}>{labelText}</View> : labelText}
      {rightText ? (
        <View testID="viewRight" style={[styles.right, { flex: flex.right }]}>
          {sideText(rightText, rightTextStyle, brandText.rightTextStyle)}
        </View>
      ) : null}
    </TouchableOpacity>
  );
}
