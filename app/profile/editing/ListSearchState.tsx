import { useState } from 'react';
import { FlatList, Pressable, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import type { CountryState } from '#/property/location-slice';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './ListSearchState.styles';

const { textSearchColor } = typography.style.searchHotel;

/** The states or provinces of the country that was asked about last; without a network, those known before. */
export function ListSearchState({ navigation, route }: Pick<ScreenProps<'ListSearchState'>, 'navigation' | 'route'>) {
  const [text, setText] = useState('');
  const states = useAppSelector(({ location }) => location.requestStateByCountryPayload) ?? [];
  const isLoading = useAppSelector(({ location }) => location.requestStateByCountryFetching);
  const barColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_top_nav_bg_color', color.primary),
  );
  const wanted = text.toUpperCase();
  const found = states.filter(({ name }) => !wanted || name?.toUpperCase().includes(wanted));
  const close = () => navigation.goBack();

  function choose(state: CountryState) {
    route.params?.callBack?.(state);
    close();
  }

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="list-search-state" backgroundColor={barColor} />
      <View style={styles.header}>
        <Pressable role="button" aria-label={translate('CLOSE')} style={styles.close} onPress={close}>
          <Icon type="ion-icon" name="ios-close" size={30} color={textSearchColor} />
        </Pressable>
        <TextInput
          value={text}
          onChangeText={setText}
          aria-label={translate('ENTER_STATE_NAME')}
          placeholder={translate('ENTER_STATE_NAME')}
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
            <Pressable role="button" aria-label={item.name} style={styles.row} onPress={() => choose(item)}>
              <AppText noTranslate style={styles.rowText}>
                {item.name}
              </AppText>
            </Pressable>
          )}
        />
        {isLoading && <BusyLayer isPassable color={barColor} />}
      </View>
    </SafeAreaView>
  );
}
