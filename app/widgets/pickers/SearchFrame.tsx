import { type ReactNode, useRef } from 'react';
import {
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './SearchFrame.styles';

interface SearchFrameProps extends Pick<TextInputProps, 'autoFocus' | 'keyboardType' | 'placeholder'> {
  label?: string;
  /** How far from the screen's upper end it stands, in hundredths of the height; without it, in the middle. */
  top?: number;
  /** Stands in front of the field. */
  sign?: ReactNode;
  query: string;
  onType: (query: string) => void;
  onClose: () => void;
  /** How wide and high the card is. */
  style: StyleProp<ViewStyle>;
  /** What the query finds. */
  children?: ReactNode;
}

/** A card over the screen that it was opened from: a field, and what it finds below. */
export function SearchFrame({ label, top, sign, query, onType, onClose, style, children, ...input }: SearchFrameProps) {
  const field = useRef<TextInput>(null);
  return (
    <KeyboardAvoidingView style={[styles.screen, top === undefined && styles.centred]} behavior="padding">
      <Pressable aria-hidden tabIndex={-1} style={styles.veil} onPress={onClose} />
      {top !== undefined && <View style={{ height: `${top}%` }} pointerEvents="none" />}
      <View role="dialog" aria-modal aria-label={label} style={[styles.card, style]}>
        <View style={[styles.header, Boolean(children) && styles.divided]}>
          <Pressable aria-hidden tabIndex={-1} style={styles.button} onPress={() => field.current?.focus()}>
            {sign ?? <Icon type="ion-icon" name="ios-search" size={22} color={color.darkGrayColor} />}
          </Pressable>
          <TextInput
            {...input}
            ref={field}
            value={query}
            onChangeText={onType}
            aria-label={label}
            placeholderTextColor={color.grayBackgroundShadow}
            autoCapitalize="none"
            autoCorrect={false}
            maxFontSizeMultiplier={1.5}
            style={styles.input}
          />
          <Pressable role="button" aria-label={translate('CLOSE')} style={styles.button} onPress={onClose}>
            <Icon type="ion-icon" name="ios-close" size={28} color={color.darkGrayColor} />
          </Pressable>
        </View>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}
