import type { ReactNode } from 'react';
import {
  type ColorValue,
  type GestureResponderEvent,
  type StyleProp,
  Text,
  type TextProps,
  type TextStyle,
  View,
} from 'react-native';
import { translate } from '#/i18n/translate';
import { typography } from '#/theme/typography';
import { styles } from './AppText.styles';

/** The typography's texts whose names are all lower case, asked for in capitals: "INSTRUCTION". */
export type TextPreset = Uppercase<Extract<keyof typeof typography.style, Lowercase<string>>>;

export interface AppTextProps extends Omit<TextProps, 'children' | 'numberOfLines' | 'onPress'> {
  /** A text is a translation key unless `noTranslate` is set. */
  children?: ReactNode;
  preset?: TextPreset;
  color?: ColorValue;
  /** A weight inside `style` goes before it. */
  fontWeight?: TextStyle['fontWeight'];
  noTranslate?: boolean;
  upperCase?: boolean;
  numberLines?: number;
  /** A small grey note after the text. */
  helperText?: string | null;
  helperTextSize?: number;
  /** Anything here draws the text as a link. */
  textUrl?: unknown;
  onPress?: (event?: GestureResponderEvent) => void;
}

function shownText(children: ReactNode, noTranslate?: boolean, upperCase?: boolean) {
  if (typeof children !== 'string') return children;
  const text = noTranslate ? children : translate(children);
  return upperCase ? text?.toUpperCase() : text;
}

const presetStyle = (preset: TextPreset) => {
  const presets: Record<string, unknown> = typography.style;
  return presets[preset.toLowerCase()] as TextStyle | undefined;
};

/** A pressable text answers the Enter key as a link does. */
const linkProps = (onPress: () => void) => ({
  role: 'link' as const,
  onKeyDown(event: { key: string; preventDefault(): void }) {
    if (event.key !== 'Enter') return;
    // Or the key would also press what the focus moves to.
    event.preventDefault();
    onPress();
  },
});

/** Read out as soon as it appears. */
const spokenAtOnce = { role: 'alert', 'aria-live': 'assertive' } as const;

export function AppText({
  children,
  preset,
  style,
  color,
  fontWeight,
  noTranslate,
  upperCase,
  numberLines,
  maxFontSizeMultiplier = 1,
  helperText,
  helperTextSize,
  textUrl,
  onPress,
  ...rest
}: AppTextProps) {
  const layers: StyleProp<TextStyle> = [
    preset && presetStyle(preset),
    fontWeight && { fontWeight },
    style,
    color && { color },
    Boolean(textUrl) && styles.link,
  ];
  const text = (
    <Text
      {...(preset === 'ERROR' && spokenAtOnce)}
      {...(onPress && (rest.role ?? 'link') === 'link' && linkProps(onPress))}
      {...rest}
      onPress={onPress}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      numberOfLines={numberLines}
      style={layers}
    >
      {shownText(children, noTranslate, upperCase)}
    </Text>
  );
  if (!helperText) return text;
  return (
    <View style={styles.row}>
      {text}
      <Text
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={[styles.note, { fontSize: helperTextSize ? helperTextSize / 1.75 : 8 }]}
      >
        {` ${helperText}`}
      </Text>
    </View>
  );
}
