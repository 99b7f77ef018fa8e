/*
 * Wraps the platform's text input with the form's look, a spoken label and a border that takes the
 * accent colour while focused. The text itself belongs to the caller, through value and
 * onChangeText; only the focus is kept here.
 */
import { useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { color } from '#/theme/color';
import { styles } from './FieldInput.styles';
import { DIGITS, MAX_TEXT_GROWTH } from './FieldText';

interface Props extends TextInputProps {
  label: string;
  focusColor?: string;
}

/** The box that a guest types into. */
export function FieldInput({ label, focusColor = color.primary, multiline, ...input }: Props) {
  const [isFocused, setFocused] = useState(false);
  // The caller's props are spread first, so a style, onFocus or onBlur passed in is replaced by
  // the ones below.
  return (
    <TextInput
      {...input}
      aria-label={label}
      multiline={multiline}
      maxFontSizeMultiplier={MAX_TEXT_GROWTH}
      placeholderTextColor={color.titleTextColor}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[styles.box, DIGITS, multiline && styles.high, isFocused && { borderColor: focusColor }]}
    />
  );
}
