import { type ReactNode, useRef, useState } from 'react';
import { FlatList, KeyboardAvoidingView, Pressable, TextInput, type TextInputProps, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './SearchCard.styles';

interface SearchCardProps<Item> {
  placeholder?: TranslationKey;
  keyboardType?: TextInputProps['keyboardType'];
  /** What a query finds; an empty one finds everything. */
  find: (query: string) => readonly Item[];
  nameOf: (item: Item) => string;
  /** Stands in front of the name. */
  renderSign?: (item: Item) => ReactNode;
  /** Stands at the end of the row. */
  noteOf?: (item: Item) => string;
  isCentred?: boolean;
  onChoose: (item: Item) => void;
  onClose: () => void;
}

/** A long list on a card over the screen, with a field to shorten it. */
export function SearchCard<Item>({
  placeholder,
  keyboardType,
  find,
  nameOf,
  renderSign,
  noteOf,
  isCentred,
  onChoose,
  onClose,
}: SearchCardProps<Item>) {
  const [query, setQuery] = useState('');
  const field = useRef<TextInput>(null);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const width = isLandscape ? getScreenWidth(true) / 2 : getScreenWidth() * 0.9;
  const hint = placeholder && translate(placeholder);

  return (
    <KeyboardAvoidingView style={styles.screen} behavior="padding">
      <Pressable aria-hidden tabIndex={-1} style={styles.veil} onPress={onClose} />
      <View role="dialog" aria-modal aria-label={hint} style={[styles.card, { width, height: width * 1.5 }]}>
        <View style={styles.header}>
          <Pressable aria-hidden tabIndex={-1} style={styles.button} onPress={() => field.current?.focus()}>
            <Icon type="ion-icon" name="ios-search" size={22} color={color.darkGrayColor} />
          </Pressable>
          <TextInput
            ref={field}
            value={query}
            onChangeText={setQuery}
            aria-label={hint}
            placeholder={hint}
            placeholderTextColor={color.grayBackgroundShadow}
            keyboardType={keyboardType}
            autoCapitalize="none"
            autoCorrect={false}
            maxFontSizeMultiplier={1.5}
            style={styles.input}
          />
          <Pressable role="button" aria-label={translate('CLOSE')} style={styles.button} onPress={onClose}>
            <Icon type="ion-icon" name="ios-close" size={28} color={color.darkGrayColor} />
          </Pressable>
        </View>
        <FlatList
          data={find(query)}
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="always"
          bounces={false}
          showsVerticalScrollIndicator={false}
          initialNumToRender={20}
          style={styles.list}
          renderItem={({ item }) => (
            <Pressable
              role="button"
              aria-label={[nameOf(item), noteOf?.(item)].filter(Boolean).join(', ')}
              style={[styles.row, isCentred && styles.centred]}
              onPress={() => onChoose(item)}
            >
              {renderSign?.(item)}
              <AppText noTranslate style={styles.rowText}>
                {nameOf(item)}
              </AppText>
              {noteOf && (
                <AppText noTranslate color={color.placeholder} style={styles.note}>
                  {noteOf(item)}
                </AppText>
              )}
            </Pressable>
          )}
        />
      </View>
    </KeyboardAvoidingView>
  );
}
