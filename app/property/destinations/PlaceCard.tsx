/*
 * Draws a dialog card over a veil, with a focused text field and room for results below. An empty
 * spacer pushes the card down: a top of 10 on a screen 800 high leaves 80 above it. The spacer
 * ignores touches, so a tap there reaches the veil and closes the card. The caller holds the query
 * and shows its findings as children; without children the header has no dividing line.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, TextInput, type TextInputProps, View } from 'react-native';
import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './PlaceCard.styles';

interface PlaceCardProps {
  /**
   * Translated for the accessible names of both the dialog and its field.
   */
  label: TranslationKey;
  /** In hundredths of the screen's height. */
  top: number;
  /** In hundredths of its width. */
  width: number;
  sign: ReactNode;
  /**
   * The field shows exactly this text, so the caller has to store what onType reports or the
   * typing is undone.
   */
  query: string;
  keyboardType?: TextInputProps['keyboardType'];
  onType: (query: string) => void;
  /**
   * Called by the close button and by a tap outside the card.
   */
  onClose: () => void;
  /** What the query finds. */
  children?: ReactNode;
}

/** A field over the screen that it was opened from, with what it finds below. */
export const PlaceCard = ({
  label,
  top,
  width,
  sign,
  query,
  keyboardType,
  onType,
  onClose,
  children,
}: PlaceCardProps) => (
  <KeyboardAvoidingView style={styles.screen} behavior="padding">
    <Pressable aria-hidden tabIndex={-1} style={styles.veil} onPress={onClose} />
    <View style={{ height: `${top}%` }} pointerEvents="none" />
    <View role="dialog" aria-modal aria-label={translate(label)} style={[styles.card, { width: `${width}%` }]}>
      <View style={[styles.header, Boolean(children) && styles.divided]}>
        <View style={styles.sign}>{sign}</View>
        <TextInput
          autoFocus
          value={query}
          onChangeText={onType}
          aria-label={translate(label)}
          keyboardType={keyboardType}
          autoCapitalize="none"
          autoCorrect={false}
          maxFontSizeMultiplier={1.5}
          style={styles.input}
        />
        <Pressable role="button" aria-label={translate('CLOSE')} style={styles.close} onPress={onClose}>
          <Icon type="ion-icon" name="ios-close" size={28} color={color.darkGrayColor} />
        </Pressable>
      </View>
      {children}
    </View>
  </KeyboardAvoidingView>
);
