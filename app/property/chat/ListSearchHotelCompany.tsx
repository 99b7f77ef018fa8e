import { useEffect } from 'react';
import { FlatList, Pressable, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { guestChatActions } from '#/chat/guest-chat-slice';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useLastPress } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import type { CompanyHotel } from '#/property/company-slice';
import { type ChatHotel, chatWithHotel } from '#/property/hotel-choice';
import { locationActions } from '#/property/location-slice';
import { HotelRow } from '#/property/search/HotelRow';
import { styles } from '#/property/search/ListSearchHotel.styles';
import { SearchOutcome } from '#/property/search/SearchOutcome';
import { useHotelSearch } from '#/property/search/use-hotel-search';
import { openLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';

/** Whoever taps along the hotels writes to the last one. */
const CHOICE_PAUSE = 2000;

/** What is on offer: everything, or in chat mode only who answers. */
function useHotelsToChoose(isHotelChat: boolean) {
  const { hotels, ...search } = useHotelSearch(isHotelChat);
  const company = useAppSelector((state) => state.company);
  const answering = isHotelChat && search.hasAnswer ? company.companyPropertyListFilterChatPayload : undefined;
  return {
    ...search,
    hotels: answering ? hotels.filter(({ smooch_enabled }) => smooch_enabled === true) : hotels,
    countries: answering ?? company.companyPropertyListPayload,
  };
}

/** A company's hotels, to write to one of them. */
export function ListSearchHotelCompany({ route }: ScreenProps<'ListSearchHotelCompany'>) {
  const dispatch = useAppDispatch();
  const presets = useAppSelector(switchLevelPresets);
  const isLoadingHotel = useAppSelector((state) => state.property.fetching);
  const barColor = getPresetByKey(null, presets, 'app_top_nav_bg_color', color.primary);
  const spinnerColor = getPresetByKey(null, presets, 'app_loading_icon_color', color.primary);
  const { pressed, press } = useLastPress<ChatHotel>(CHOICE_PAUSE, (hotel) => chatWithHotel(hotel));
  const {
    hotels,
    countries,
    search,
    loadMore,
    hasAnswer: _,
    ...outcome
  } = useHotelsToChoose(Boolean(route.params?.isHotelChat));
  useHotelLoaded(openLobby);

  useEffect(() => {
    dispatch(locationActions.requestGpsPermission());
  }, [dispatch]);
  useChanged(
    useAppSelector((state) => state.location.gpsPermission),
    () => dispatch(locationActions.requestGpsLocation()),
  );

  function chooseInCountry(hotel?: CompanyHotel) {
    if (!hotel) return;
    press({ ...hotel, property_system_icon: hotel.icon, hotel_name: hotel.property_name });
    dispatch(guestChatActions.setRefreshChatList(true));
  }
  const openCountries = () =>
    navigate('GroupSearchModal', {
      onPress: chooseInCountry,
      currentScreen: 'listSearchHotelCompany',
      dataSection: countries,
    });

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="list-search-hotel" backgroundColor={barColor} />
      <TopBar resourceType="Brand" title={translate('FIND_HOTEL')} />
      <View style={styles.page}>
        <View style={[styles.search, { backgroundColor: barColor }]}>
          <Pressable role="button" onPress={openCountries} style={styles.field}>
            <Icon name="search" size={20} color={color.white} />
            <AppText numberLines={2} style={styles.fieldText}>
              SEARCH_BY_COUNTRY
            </AppText>
          </Pressable>
        </View>
        <FlatList
          data={hotels}
          keyExtractor={(_, index) => String(index)}
          style={styles.list}
          contentContainerStyle={styles.rows}
          onEndReached={loadMore}
          onEndReachedThreshold={0.2}
          renderItem={({ item: hotel }) => (
            <HotelRow
              name={hotel.hotel_name}
              icon={hotel.brand_system_icon}
              detail={hotel.desc}
              isOpening={hotel === pressed}
              onPress={() => press(hotel)}
            />
          )}
          ListFooterComponent={<SearchOutcome {...outcome} spinnerColor={spinnerColor} onShowAll={search} />}
          ListFooterComponentStyle={styles.footer}
        />
        {(isLoadingHotel || (pressed && !hotels.some((hotel) => hotel === pressed))) && (
          <BusyLayer color={spinnerColor} veil={color.blackOpacity40Percent} />
        )}
      </View>
    </SafeAreaView>
  );
}
