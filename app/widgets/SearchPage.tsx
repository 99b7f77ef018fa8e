import { useState } from 'react';
import { FlatList, Pressable, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppText } from './AppText';
import { BusyLayer } from './BusyLayer';
import { Icon } from './Icon';
import { styles } from './SearchPage.styles';
import { StatusBarStyle } from './StatusBarStyle';

const { textSearchColor } = typography.style.searchHotel;

interface Props<Item> {
  screenName: string;
  placeholder: TranslationKey;
  items: readonly Item[];
  nameOf: (item: Item) => string;
  isLoading?: boolean;
  onChoose: (item: Item) => void;
  onClose: () => void;
}

/** A long list under a field that shortens it. */
export function SearchPage<Item>({
  screenName,
  placeholder,
  items,
  nameOf,
  isLoading,
  onChoose,
  onClose,
}: Props<Item>) {
  const [text, setText] = useState('');
  const barColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_top_nav_bg_color', color.primary),
  );
  const found = text.trim() ? items.filter((item) => nameOf(item).toLowerCase().includes(text.toLowerCase())) : items;

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName={screenName} backgroundColor={barColor} />
      <View style={styles.header}>
        <Pressable role="button" aria-label={translate('CLOSE')} style={styles.close} onPress={onClose}>
          <Icon type="ion-icon" name="ios-close" size={30} color={textSearchColor} />
        </Pressable>
        <TextInput
          value={text}
          onChangeText={setText}
          aria-label={translate(placeholder)}
          placeholder={translate(placeholder)}
          placeholderTextColor={textSearchColor}
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.input}
        />
      </View>
      <View style={styles.page}>
        <FlatList
          data={found}
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={
            isLoading ? null : (
              <AppText color={color.titleTextColor} style={styles.nothing}>
                NO_RESULTS_FOUND
              </AppText>
            )
          }
          renderItem={({ item }) => (
            <Pressable role="button" aria-label={nameOf(item)} style={styles.row} onPress={() => onChoose(item)}>
              <AppText noTranslate style={styles.rowText}>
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
