import { useEffect, useState } from 'react';
import { FlatList, KeyboardAvoidingView, TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import type { RootState } from '#/core/root';
import { useLastPress } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { RefreshControl } from '#/platform/pull-to-refresh';
import { chatWithHotel, visitHotel } from '#/property/hotel-choice';
import { locationActions } from '#/property/location-slice';
import type { ListedProperty } from '#/property/property-records';
import { openLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { HotelRow } from './HotelRow';
import { styles } from './ListSearchHotel.styles';
import { SearchOutcome } from './SearchOutcome';
import { useHotelSearch } from './use-hotel-search';

/** Whoever taps along the rows is taken to the last one. */
const CHOICE_PAUSE = 2000;

/** Fewer letters find too much. */
const isSearchable = (text: string) => text.trim().length > 2;

const preset = (key: string, fallback: string) => (state: RootState) =>
  getPresetByKey(null, switchLevelPresets(state), key, fallback);

function SearchField({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const [isFocused, setFocused] = useState(false);
  const ink = useAppSelector(preset('app_brand_text_top_nav', color.appBrandTextTopNav));
  return (
    <View style={[styles.field, isFocused && styles.focused]}>
      <Icon name="search" size={20} color={ink} />
      <TextInput
        value={text}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        aria-label={translate('SEARCH_HOTEL')}
        placeholder={isFocused ? '' : translate('SEARCH_HOTEL')}
        placeholderTextColor={ink}
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="search"
        style={styles.input}
      />
    </View>
  );
}

const openHotel = (isHotelChat: boolean) => (hotel: ListedProperty) => {
  if (!isHotelChat) visitHotel(hotel);
  else if (hotel.actions?.property_id) chatWithHotel(hotel, () => navigate('MessageList'));
};

/** The brand's hotels, to visit one or to chat with it. */
export function ListSearchHotel({ route }: ScreenProps<'ListSearchHotel'>) {
  const isHotelChat = Boolean(route.params?.isHotelChat);
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const isLoadingHotel = useAppSelector((state) => state.property.fetching);
  const gpsPermission = useAppSelector((state) => state.location.gpsPermission);
  const barColor = useAppSelector(preset('app_top_nav_bg_color', color.primary));
  const spinnerColor = useAppSelector(preset('app_loading_icon_color', color.primary));
  const { pressed, press } = useLastPress(CHOICE_PAUSE, openHotel(isHotelChat));
  useHotelLoaded(openLobby);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a permission that has just been given may tell the place
  useEffect(() => {
    dispatch(locationActions.requestGpsLocation());
  }, [gpsPermission, dispatch]);
  const { hotels, search, loadMore, ...outcome } = useHotelSearch(isHotelChat);

  function type(next: string) {
    setText(next);
    if (isSearchable(next)) search(next);
  }
  const searchAnew = () => search(isSearchable(text) ? text : undefined);
  function showAll() {
    setText('');
    search();
  }

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="list-search-hotel" backgroundColor={barColor} />
      <TopBar resourceType="Brand" title={translate('HOTEL_PARTNERS')} />
      <KeyboardAvoidingView style={styles.page} behavior="padding">
        <View style={[styles.search, { backgroundColor: barColor }]}>
          <SearchField text={text} onChange={type} />
        </View>
        <FlatList
          data={hotels}
          keyExtractor={(_, index) => String(index)}
          style={styles.list}
          contentContainerStyle={styles.rows}
          keyboardShouldPersistTaps="handled"
          refreshControl={<RefreshControl refreshing={false} onRefresh={searchAnew} />}
          onEndReached={loadMore}
          onEndReachedThreshold={0.2}
          renderItem={({ item: hotel }) => (
            <HotelRow
              name={hotel.hotel_name}
              icon={hotel.icon}
              detail={isHotelChat ? translate('TALVEN_CHAT_SELECT_TO_START') : hotel.desc}
              distance={gpsPermission === 'granted' ? hotel.distance_mi : undefined}
              isOpening={hotel.id === pressed?.id}
              onPress={() => press(hotel)}
            />
          )}
          ListFooterComponent={<SearchOutcome {...outcome} spinnerColor={spinnerColor} onShowAll={showAll} />}
          ListFooterComponentStyle={styles.footer}
        />
        {isLoadingHotel && <BusyLayer color={spinnerColor} veil={color.blackOpacity40Percent} />}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}
