/*
 * Shows a list that narrows as the person types, for any kind of item. The typed text is the only
 * state: each change renders again and asks the caller's find for the rows. What a row says and
 * shows also comes from the caller's functions, and the frame around it supplies the field and the
 * way out.
 */
import { type ReactNode, useState } from 'react';
import { FlatList, Pressable, type TextInputProps } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { styles } from './SearchCard.styles';
import { SearchFrame } from './SearchFrame';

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
  /**
   * The card doesn't close itself after a choice; the caller does that here if it wants to.
   */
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
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // Upright, a screen 400 wide gives a card 360 wide and, at one and a half times that, 540 high.
  const width = isLandscape ? getScreenWidth(true) / 2 : getScreenWidth() * 0.9;
  const hint = placeholder && translate(placeholder);

  // find runs during the render, so it has to answer at once. Rows are keyed by position, which
  // allows equal names. Taps persist so that the first touch on a row chooses it even while the
  // keyboard is up. A row's label joins name and note with a comma and leaves out an empty note.
  return (
    <SearchFrame
      label={hint}
      placeholder={hint}
      keyboardType={keyboardType}
      query={query}
      onType={setQuery}
      onClose={onClose}
      style={[styles.card, { width, height: width * 1.5 }]}
    >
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
    </SearchFrame>
  );
}
