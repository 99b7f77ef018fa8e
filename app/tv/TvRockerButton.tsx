/*
 * Draws one tall key out of two touch halves with a text between them. Both halves share a single
 * press pulse; the component remembers the name of the half pressed last and lets the pulse's disc
 * show in that one alone. The names therefore have to differ, and they serve as screen reader
 * labels too.
 */
import { useState } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { type KeyFace, KeyIcon, useKeyColor } from '#/widgets/icons/KeyIcon';
import { usePressPulse } from '#/widgets/press-pulse';
import { styles } from './TvRockerButton.styles';

interface Half {
  /** For a screen reader. */
  name: string;
  face: KeyFace;
  onPress: () => void;
}

interface Props {
  /** The other sizes follow it. */
  width: number;
  up: Half;
  down: Half;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** In per cent of `width`. */
  iconSize?: number;
  bgIconColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  /** Lights up after a press; without it nothing does. */
  animatedPressColor?: string;
  animatedWidth?: number;
}

/** The tall key of a TV remote: one half turns something up, the other one down. */
export function TvRockerButton({
  width,
  up,
  down,
  text = '',
  textStyle,
  iconSize = 100 / 3,
  bgIconColor = color.tvDarkGray,
  borderColor = color.tvButtonBorder,
  borderWidth = width * 0.04,
  borderRadius = width / 2,
  animatedPressColor,
  animatedWidth,
}: Props) {
  const textColor = useKeyColor();
  // A width of 0 counts as not given, as `||` passes over it: a key 60 wide then hands on 66.
  const pulse = usePressPulse(animatedPressColor, animatedWidth || width * 1.1);
  const [pressed, setPressed] = useState<Half['name']>();
  // A width of 60 with an iconSize of 50 gives an icon of 30.
  const icon = (width * iconSize) / 100;

  const half = ({ name, face, onPress }: Half) => (
    <TouchableOpacity
      role="button"
      aria-label={name}
      activeOpacity={0.8}
      onPress={() => {
        // Says where the disc goes before the pulse starts. It isn't reset afterwards, just
        // replaced by a press on the other half.
        setPressed(name);
        pulse.play();
        onPress();
      }}
      style={styles.half}
    >
      <KeyIcon {...face} size={icon} />
      {pressed === name && (
        <View pointerEvents="none" style={styles.pulse}>
          {pulse.disc}
        </View>
      )}
    </TouchableOpacity>
  );

  return (
    <View
      style={[
        styles.rocker,
        { width, height: width * 2.5, borderWidth, borderRadius, borderColor, backgroundColor: bgIconColor },
      ]}
    >
      {half(up)}
      <AppText
        noTranslate
        upperCase
        style={[styles.text, { color: textColor }, typography.style.tvButtonVertical.titleText, textStyle]}
      >
        {text}
      </AppText>
      {half(down)}
    </View>
  );
}
