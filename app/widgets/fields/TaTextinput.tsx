/*
 * Draws a text input with translated label and placeholder, and colours its label and line while
 * it has the focus. Focus is the only state kept here; value and change handlers pass through to
 * the input.
 */
import { useState } from 'react';
import { type StyleProp, Text, TextInput, type TextInputProps, type TextStyle, View } from 'react-native';
import { translate, useLanguage } from '#/i18n/translate';
import { color } from '#/theme/color';
import { styles } from './TaTextinput.styles';

interface Props extends Omit<TextInputProps, 'style'> {
  /** A translation key, as `placeholder` is. */
  label?: string;
  noTranslate?: boolean;
  labelUpperCase?: boolean;
  style?: StyleProp<TextStyle>;
  theme?: { colors?: { primary?: string; text?: string; placeholder?: string } };
}

/** A field with its label above and a line below, which shows the focus. */
export function TaTextinput({
  label,
  placeholder,
  noTranslate,
  labelUpperCase,
  style,
  theme,
  editable = true,
  secureTextEntry = false,
  onFocus,
  onBlur,
  ...input
}: Props) {
  useLanguage();
  const [isFocused, setFocused] = useState(false);
  const { primary = color.primary, text = color.black, placeholder: quiet = color.placeholder } = theme?.colors ?? {};

  // With noTranslate the key itself is shown. A null result becomes undefined, so the label and
  // the hint are either a text or absent.
  const textOf = (key?: string) => (noTranslate ? key : translate(key)) ?? undefined;
  const name = labelUpperCase ? textOf(label)?.toUpperCase() : textOf(label);
  const hint = textOf(placeholder);

  const field = (
    <TextInput
      {...input}
      aria-label={name || hint}
      placeholder={hint}
      placeholderTextColor={quiet}
      editable={editable}
      secureTextEntry={secureTextEntry}
      maxFontSizeMultiplier={1}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={[styles.input, { color: text, borderBottomColor: isFocused ? primary : quiet }, style]}
    />
  );
  // The input then stands without a View around it. A label that appears later changes the
  // outermost element, so React mounts the input anew, and it loses its focus and any text that
  // the caller doesn't hold.
  if (!name) return field;
  return (
    <View>
      <Text aria-hidden maxFontSizeMultiplier={1} style={[styles.label, { color: isFocused ? primary : quiet }]}>
        {name}
      </Text>
      {field}
    </View>
  );
}
