/*
 * Lets a guest pick one of a company's hotels, from the search results or through a country
 * picker, and opens a chat with it. Both ways hand the hotel to the same delayed press, so a later
 * choice replaces an earlier one wherever it was made. In chat mode the hotels on offer shrink to
 * those that can be written to.
 */
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { useChanged, useLastPress } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import type { CompanyHotel } from '#/property/company-slice';
import { type ChatHotel, chatWithHotel } from '#/property/hotel-choice';
import { locationActions } from '#/property/location-slice';
import { HotelRow } from '#/property/search/HotelRow';
import { HotelSearchPage } from '#/property/search/HotelSearchPage';
import { styles } from '#/property/search/HotelSearchPage.styles';
import { useHotelSearch } from '#/property/search/use-hotel-search';
import { openLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';

/** Whoever taps along the hotels writes to the last one. */
const CHOICE_PAUSE = 2000;

/** What is on offer: everything, or in chat mode only who answers. */
function useHotelsToChoose(isHotelChat: boolean) {
  // The hotels are taken out of the search result because they may be filtered below; the rest is
  // passed on as it is.
  const { hotels, ...search } = useHotelSearch(isHotelChat);
  const company = useAppSelector((state) => state.company);
  // Stays undefined outside chat mode, before the search has an answer and before the chat list is
  // loaded. Rows are then left unfiltered and the countries come from the full list.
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
  const isLoadingHotel = useAppSelector((state) => state.property.fetching);
  // The pressed hotel is kept as the very object that was passed in, and the rows below are
  // compared with it by identity.
  const { pressed, press } = useLastPress<ChatHotel>(CHOICE_PAUSE, (hotel) => chatWithHotel(hotel));
  const { countries, search, ...found } = useHotelsToChoose(Boolean(route.params?.isHotelChat));
  useHotelLoaded(openLobby);

  // Asks once when the screen opens; the location itself is requested only after the permission in
  // the store changes.
  useEffect(() => {
    dispatch(locationActions.requestGpsPermission());
  }, [dispatch]);
  useChanged(
    useAppSelector((state) => state.location.gpsPermission),
    () => dispatch(locationActions.requestGpsLocation()),
  );

  // Reshapes a hotel of the country list into the form that the chat expects. The result is a new
  // object, so it equals none of the rows found by the search.
  function chooseInCountry(hotel?: CompanyHotel) {
    if (!hotel) return;
    press({
      ...hotel,
      property_system_icon: hotel.icon,
      hotel_name: hotel.property_name,
      actions: { property_id: hotel.property_id },
    });
    dispatch(guestChatActions.setRefreshChatList(true));
  }
  const openCountries = () =>
    navigate('GroupSearchModal', {
      onPress: chooseInCountry,
      currentScreen: 'listSearchHotelCompany',
      dataSection: countries,
    });

  // A hotel from the rows shows its progress in its own row. One from the country picker has no
  // row that is the same object, so the whole page shows as opening instead, as it does while a
  // hotel is loading.
  return (
    <HotelSearchPage
      title="FIND_HOTEL"
      field={
        <Pressable role="button" onPress={openCountries} style={styles.field}>
          <Icon name="search" size={20} color={color.white} />
          <AppText numberLines={2} style={styles.fieldText}>
            SEARCH_BY_COUNTRY
          </AppText>
        </Pressable>
      }
      found={found}
      onShowAll={() => search()}
      isOpening={isLoadingHotel || Boolean(pressed && !found.hotels.some((hotel) => hotel === pressed))}
      renderHotel={(hotel) => (
        <HotelRow
          name={hotel.hotel_name}
          icon={hotel.brand_system_icon}
          detail={hotel.desc}
          isOpening={hotel === pressed}
          onPress={() => press(hotel)}
        />
      )}
    />
  );
}
