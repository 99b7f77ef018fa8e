import { type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { type KeyFace, KeyIcon, useKeyColor } from '#/widgets/icons/KeyIcon';
import { AppText } from './AppText';
import { usePressPulse } from './press-pulse';
import { styles } from './TvButton.styles';

/** A key without a text needs a name. */
type Named = { text: string; 'aria-label'?: string } | { text?: string; 'aria-label': string };

type Props = Named &
  KeyFace & {
    /** The disc's diameter; the other sizes follow it. */
    width: number;
    onPress?: () => void;
    /** In per cent of `width`, as also for a text on the disc. */
    iconSize?: number;
    iconColor?: string;
    bgIconColor?: string;
    /** The ring's colour and width. */
    borderColor?: string;
    borderWidth?: number;
    /** A small second line on the disc, such as a digit's letters. */
    textSub?: string;
    /** For a text on the disc. */
    textIconStyle?: StyleProp<TextStyle>;
    /** For the label under an icon. */
    textStyle?: StyleProp<TextStyle>;
    titleUpperCase?: boolean;
    numberOfLines?: number;
    plusTextSize?: number;
    plusTouchableWidth?: number;
    /** Lights up after a press; without it nothing does. */
    animatedPressColor?: string;
    animatedWidth?: number;
  };

const { tvButton: brandText } = typography.style;

/** The round key of room controls and TV remotes: an icon with its label below, or a text on the disc. */
export function TvButton({
  width,
  onPress,
  text,
  'aria-label': name = text,
  iconSize,
  iconColor,
  bgIconColor = 'transparent',
  borderColor = color.tvButtonBorder,
  borderWidth = width * 0.08,
  textSub,
  textIconStyle,
  textStyle,
  titleUpperCase = true,
  numberOfLines = 2,
  plusTextSize = 0,
  plusTouchableWidth = 0,
  animatedPressColor,
  animatedWidth,
  ...face
}: Props) {
  const presetColor = useKeyColor();
  const pulse = usePressPulse(animatedPressColor, animatedWidth || width * 1.1);
  const disc = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });
  const share = iconSize ? (width * iconSize) / 100 : undefined;

  const press = () => {
    onPress?.();
    pulse.play();
  };

  return (
    <TouchableOpacity
      role="button"
      aria-label={name}
      activeOpacity={0.6}
      onPress={press}
      style={[styles.key, { width: width + plusTouchableWidth }]}
    >
      <View style={[styles.disc, disc(width), { backgroundColor: borderColor || color.tvGray }]}>
        <View style={[styles.disc, disc(width - borderWidth), { backgroundColor: bgIconColor }]}>
          {face.icon ? (
            <KeyIcon {...face} iconColor={iconColor} size={share ?? width / 2.5} />
          ) : (
            <>
              <AppText
                noTranslate
                upperCase
                style={[
                  styles.face,
                  brandText?.textUp,
                  { fontSize: share ?? width / 3, color: presetColor },
                  textIconStyle,
                ]}
              >
                {text}
              </AppText>
              {textSub && (
                <AppText noTranslate upperCase style={[styles.faceSub, brandText?.textSub, { color: presetColor }]}>
                  {textSub}
                </AppText>
              )}
            </>
          )}
        </View>
      </View>
      {face.icon && text ? (
        <AppText
          noTranslate
          upperCase={titleUpperCase}
          numberLines={numberOfLines}
          style={[styles.label, brandText?.titleText, { fontSize: width * 0.16 + plusTextSize }, textStyle]}
        >
          {text}
        </AppText>
      ) : null}
      {pulse.disc && (
        <View pointerEvents="none" style={[styles.pulse, { height: width + 20 }]}>
          {pulse.disc}
        </View>
      )}
    </TouchableOpacity>
  );
}
