/*
 * Draws a search field over a list and hands the chosen item to the caller. The typed text is the
 * page's own state: each change redraws the list from `find(text)` and is also reported through
 * `onSearch`, so a caller can load new `items` in answer. One colour from the store's presets
 * serves the safe area, the status bar and the busy layer. The page never closes itself; it only
 * calls `onClose` or `onChoose`.
 */
import { type ReactNode, useState } from 'react';
import { FlatList, Pressable, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { listEnd } from '#/theme/metrics';
import { typography } from '#/theme/typography';
import { Icon } from '#/widgets/icons/Icon';
import { AppText } from './AppText';
import { BusyLayer } from './BusyLayer';
import { styles } from './SearchPage.styles';
import { StatusBarStyle } from './StatusBarStyle';

const { textSearchColor } = typography.style.searchHotel;

interface Props<Item> {
  /**
   * StatusBarStyle reports this name to the store and sets the bar only while the store still
   * holds it, so two stacked screens should not share one.
   */
  screenName: string;
  /**
   * Translated twice: as the grey hint in the field, and trimmed as the field's name for screen
   * readers.
   */
  placeholder: TranslationKey;
  /**
   * Left out, it counts as an empty list, so the "nothing found" message shows unless `isLoading`
   * is set.
   */
  items?: readonly Item[];
  /** What a text finds, where that isn't simply a part of the name. */
  find?: (text: string) => readonly Item[];
  /**
   * Gets the text as typed, on every change and without a delay. Items loaded in answer still pass
   * through `find`: with the default one, "munich" would drop a loaded "München", so such a caller
   * needs its own `find`.
   */
  onSearch?: (text: string) => void;
  /**
   * Used for the default filter, the row's text and its accessible name. The filter ignores case:
   * "BER" finds "Nuremberg".
   */
  nameOf: (item: Item) => string;
  /** Stands in front of the name. */
  renderSign?: (item: Item) => ReactNode;
  /** Stands where a text finds nothing. */
  messageOf?: (text: string) => string;
  /**
   * Holds back the message for an empty list, so that nothing is declared missing before the
   * answer is there. Rows already found stay under the busy layer.
   */
  isLoading?: boolean;
  /** Opens with the keyboard, and closes by a word instead of a cross. */
  isOnlySearch?: boolean;
  /**
   * Choosing leaves the page open: the caller has to close it.
   */
  onChoose: (item: Item) => void;
  onClose: () => void;
}

/** A long list under a field that shortens it. */
export function SearchPage<Item>({
  screenName,
  placeholder,
  items = [],
  nameOf,
  find = (text) =>
    text.trim() ? items.filter((item) => nameOf(item).toLowerCase().includes(text.toLowerCase())) : items,
  onSearch,
  renderSign,
  messageOf = () => translate('NO_RESULTS_FOUND'),
  isLoading,
  isOnlySearch,
  onChoose,
  onClose,
}: Props<Item>) {
  const [text, setText] = useState('');
  const barColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_top_nav_bg_color', color.primary),
  );

  // The single way in for a new text: it keeps the field and the list in step before the caller
  // hears of it.
  function search(next: string) {
    setText(next);
    onSearch?.(next);
  }

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName={screenName} backgroundColor={barColor} />
      <View style={styles.header}>
        {isOnlySearch ? (
          <View aria-hidden style={styles.close}>
            <Icon type="ion-icon" name="ios-search" size={24} color={textSearchColor} />
          </View>
        ) : (
          <Pressable role="button" aria-label={translate('CLOSE')} style={styles.close} onPress={onClose}>
            <Icon type="ion-icon" name="ios-close" size={30} color={textSearchColor} />
          </Pressable>
        )}
        <TextInput
          value={text}
          onChangeText={search}
          aria-label={translate(placeholder).trim()}
          placeholder={translate(placeholder)}
          placeholderTextColor={textSearchColor}
          autoFocus={isOnlySearch}
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.input}
        />
        {isOnlySearch && (
          <Pressable role="button" style={styles.cancel} onPress={onClose}>
            <AppText color={textSearchColor} style={styles.cancelText}>
              CANCEL
            </AppText>
          </Pressable>
        )}
      </View>
      <View style={styles.page}>
        <FlatList
          data={find(text)}
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={20}
          contentContainerStyle={listEnd}
          ListEmptyComponent={
            isLoading ? null : (
              <AppText noTranslate color={color.titleTextColor} style={styles.nothing}>
                {messageOf(text)}
              </AppText>
            )
          }
          renderItem={({ item }) => (
            <Pressable
              role="button"
              aria-label={nameOf(item)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => onChoose(item)}
            >
              {renderSign?.(item)}
              <AppText noTranslate maxFontSizeMultiplier={2} style={styles.rowText}>
                {nameOf(item)}
              </AppText>
            </Pressable>
          )}
        />
        {isLoading && <BusyLayer isPassable color={barColor} />}
      </View>
    </SafeAreaView>
  );
}
