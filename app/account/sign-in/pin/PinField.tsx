/*
 * Draws the PIN as a row of cells and lays an invisible text field over them that does the typing.
 * Whatever is entered is stripped to digits, cut to PIN_LENGTH and handed up through onChange; the
 * pin that comes back as a prop decides which cells carry a dot. Only the focus is kept here.
 */
import { type Ref, useState } from 'react';
import { Animated, TextInput, View } from 'react-native';
import { translate } from '#/i18n/translate';
import { RED, styles } from './PinCode.styles';
import { PIN_LENGTH } from './pin-length';

const RESTING = '#b3b3b3';
const CELLS = Array.from({ length: PIN_LENGTH }, (_, index) => index);

interface Props {
  inputRef: Ref<TextInput>;
  pin: string;
  ink: string;
  isWrong?: boolean;
  /** Moves the cells sideways. */
  shift: Animated.Value;
  onChange: (pin: string) => void;
}

/** Six cells, and over them one field that a screen reader and a keyboard find. */
export function PinField({ inputRef, pin, ink, isWrong, shift, onChange }: Props) {
  const [isFocused, setFocused] = useState(false);
  // Red goes before all else; otherwise the cell to be filled next turns grey while the field has
  // the focus. With three digits typed that is index 3, the fourth cell; with six, no index
  // matches.
  const lineOf = (cell: number) => (isWrong ? RED : isFocused && cell === pin.length ? RESTING : ink);
  return (
    <Animated.View style={{ transform: [{ translateX: shift }] }}>
      <View style={styles.cells}>
        {CELLS.map((cell) => (
          <View key={cell} style={[styles.cell, { borderBottomColor: lineOf(cell) }]}>
            {cell < pin.length && <View style={[styles.dot, { backgroundColor: ink }]} />}
          </View>
        ))}
      </View>
      <TextInput
        ref={inputRef}
        autoFocus
        value={pin}
        onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, PIN_LENGTH))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        aria-label={translate('ENTER_DIGIT_PIN', { digit: PIN_LENGTH })}
        inputMode="numeric"
        autoComplete="off"
        secureTextEntry
        caretHidden
        maxLength={PIN_LENGTH}
        style={styles.input}
      />
    </Animated.View>
  );
}
