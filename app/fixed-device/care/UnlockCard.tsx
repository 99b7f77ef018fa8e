/*
 * Asks for the hotel's passcode in a modal card and calls onUnlock once the entry matches. The
 * keyboard's go key and the button share one path, tryEntry, which compares the entry with the
 * presets in the store. What unlocking means, and whether the card then closes, is left to the
 * caller.
 */
import { useState } from 'react';
import { KeyboardAvoidingView, TextInput, View } from 'react-native';
import { currentState } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './UnlockCard.styles';

/** The hotel's code for its tablets; without one nothing opens. It may arrive while somebody types. */
function isPasscode(entry: string) {
  // Read from the store at each attempt and not when the card opens, so a code that arrives in
  // between counts.
  const passcode = currentState().property.presets?.app_fixeddevice_passcode;
  // The code may be held as a number: 1234 becomes '1234' and must match exactly. A missing code
  // becomes an empty text, which the first test keeps an empty entry from matching.
  return entry !== '' && entry === String(passcode ?? '');
}

interface Props {
  instruction: TranslationKey;
  placeholder: string;
  /**
   * Translated here, like the instruction, whereas placeholder and confirm come as finished text.
   */
  refusal: TranslationKey;
  /** Shown as it is. */
  confirm: string;
  accent: string;
  /** A tap beside the card doesn't close it. */
  isFirm?: boolean;
  onClose: () => void;
  onUnlock: () => void;
}

/** Asks for the code that only the hotel's staff know. */
export function UnlockCard({ instruction, placeholder, refusal, confirm, accent, isFirm, onClose, onUnlock }: Props) {
  const [entry, setEntry] = useState('');
  const [isRefused, setRefused] = useState(false);

  function tryEntry() {
    if (isPasscode(entry)) return onUnlock();
    // A wrong entry is emptied for a new try, and the refusal stays until the field changes again.
    setEntry('');
    setRefused(true);
  }

  return (
    <KeyboardAvoidingView style={styles.screen} behavior="padding">
      <ModalCard title={translate('UNLOCK')} isFirm={isFirm} onClose={onClose}>
        <View style={styles.content}>
          <AppText preset="INSTRUCTION" style={styles.text}>
            {instruction}
          </AppText>
          <TextInput
            autoFocus
            secureTextEntry
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
            aria-label={placeholder}
            placeholder={placeholder}
            placeholderTextColor={accent}
            returnKeyType="go"
            blurOnSubmit={false}
            value={entry}
            onChangeText={(text) => {
              setEntry(text);
              setRefused(false);
            }}
            onSubmitEditing={tryEntry}
            style={styles.field}
          />
          <AppText noTranslate preset="ERROR" style={[styles.text, styles.refusal]}>
            {isRefused ? translate(refusal) : ' '}
          </AppText>
        </View>
        <AppButton noTranslateText label={confirm} preset="FULL_WIDTH_BUTTON" bgColor={accent} onPress={tryEntry} />
      </ModalCard>
    </KeyboardAvoidingView>
  );
}
