import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type NativeSyntheticEvent, Pressable, TextInput, type TextInputKeyPressEventData, View } from 'react-native';
import { spokenName } from '#/i18n/spoken-names';
import { isBrowser } from '#/platform/device/device';
import { isRTL } from '#/platform/direction';
import { hasKeyboard } from '#/platform/touch/desk-input';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './Composer.styles';

interface Props {
  onSend: (text: string) => void;
  /** What was being written when the field was last there. */
  draft?: string;
  /** Gets what is being written when the field goes. */
  onLeave?: (draft: string) => void;
  /** Of the button that sends. */
  tint?: string;
  /** Further buttons, before the text. */
  children?: ReactNode;
}

/** A text field that grows with what is written. Enter sends at a desk, and begins a new line on a phone. */
export function Composer({ onSend, draft: held = '', onLeave, tint = color.primary, children }: Props) {
  const [text, setText] = useState(held);
  /** The second of two quick presses finds it sent, also before the field is drawn empty. */
  const draft = useRef(held);
  const leave = useEffectEvent(() => onLeave?.(draft.current));
  useEffect(() => () => leave(), []);

  function write(next: string) {
    draft.current = next;
    setText(next);
  }
  function send() {
    const written = draft.current.trim();
    if (!written) return;
    write('');
    onSend(written);
  }
  function onKeyPress(event: NativeSyntheticEvent<TextInputKeyPressEventData>) {
    const { key, shiftKey, isComposing } = event.nativeEvent as TextInputKeyPressEventData & Partial<KeyboardEvent>;
    // While a word is still being chosen, Enter chooses it.
    if (key !== 'Enter' || shiftKey || isComposing || !hasKeyboard()) return;
    event.preventDefault();
    send();
  }

  return (
    <View style={styles.row}>
      {children}
      <TextInput
        aria-label={spokenName('message')}
        placeholder={spokenName('message')}
        placeholderTextColor={color.titleTextColor}
        multiline
        {...(isBrowser && { rows: 1 })}
        maxFontSizeMultiplier={1.3}
        value={text}
        onChangeText={write}
        onKeyPress={onKeyPress}
        style={styles.input}
      />
      <Pressable
        role="button"
        aria-label={spokenName('send')}
        disabled={!text.trim()}
        onPress={send}
        style={[styles.send, { backgroundColor: text.trim() ? tint : color.ruvelGray }]}
      >
        <Icon name="paper-plane" size={18} color={color.white} style={isRTL() && styles.turned} />
      </Pressable>
    </View>
  );
}
