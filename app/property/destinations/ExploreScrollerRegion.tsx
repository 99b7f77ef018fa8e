/*
 * Lists hotels from the countries handed over in the route, narrowed by a country and a city that
 * are picked in CountriesSearchModal. Both picks are kept as plain names, and hotelsIn works out
 * the hotels and the heading's place from them on each render. The countries stay fixed while the
 * cities on offer follow the chosen country. Pressing a hotel calls visitCompanyHotel, and the
 * callback of useHotelLoaded starts the lobby.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useReportMounted } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import type { CompanyCity, CompanyCountry } from '#/property/company-slice';
import { visitCompanyHotel } from '#/property/hotel-choice';
import { startAtLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { citiesOf, hotelsIn } from './company-lists';
import { BackArrow, DestinationPage, HotelLine, PlaceField } from './DestinationPage';
import { styles } from './DestinationPage.styles';

/**
 * Both lists may be left out; the screen then has empty pickers and shows no hotels.
 */
export interface RegionParams {
  listCountry?: readonly CompanyCountry[];
  listCity?: readonly CompanyCity[];
}

/** The hotels of one part of the world, by country and city. */
export function ExploreScrollerRegion({ navigation, route }: ScreenProps<'ExploreScrollerRegion'>) {
  // Only the first value counts: later changes to the route's parameters do not alter the list.
  const [listCountry] = useState(route.params?.listCountry ?? []);
  const [listCity, setListCity] = useState(route.params?.listCity ?? []);
  // An empty string means that nothing is picked. With both names empty hotelsIn returns no
  // hotels, so the page shows just its two fields until the guest chooses.
  const [country, setCountry] = useState('');
  const [city, setCity] = useState('');
  const { place, hotels } = hotelsIn(listCountry, country, city);
  // Gives a colour while something is being fetched and undefined otherwise, so one value tells
  // the page both whether to look busy and in which colour.
  const busyColor = useAppSelector((state) =>
    state.property.fetching || state.company.companyPropertyListFetching
      ? getPresetByKey(null, switchLevelPresets(state), 'app_loading_icon_color', color.primary)
      : undefined,
  );

  useReportMounted();
  useHotelLoaded(() => startAtLobby(navigation));

  // The city is cleared because it may not exist in the new country. If "Kyoto" stayed after a
  // change to Thailand, hotelsIn would fall back to the whole country while the field still said
  // Kyoto.
  function selectCountry({ country_name }: CompanyCountry) {
    setListCity(citiesOf(listCountry.filter((other) => other.country_name === country_name)));
    setCountry(country_name);
    setCity('');
  }
  const chooseCountry = () =>
    navigation.navigate('CountriesSearchModal', {
      onPress: selectCountry,
      pickerType: 'country',
      dataSection: listCountry,
    });
  const chooseCity = () =>
    navigation.navigate('CountriesSearchModal', {
      // Keeps the name alone. Without a country, hotelsIn therefore gathers the hotels of every
      // city with that name, whichever country it is in.
      onPress: ({ state_name }: CompanyCity) => setCity(state_name),
      countrySelected: country,
      pickerType: 'city',
      dataSection: listCity,
    });

  return (
    <DestinationPage
      busyColor={busyColor}
      top={
        <>
          <View style={styles.line}>
            <BackArrow onPress={() => navigation.goBack()} />
            <PlaceField sign="pin" hint="SELECT_COUNTRY" place={country} onPress={chooseCountry} />
          </View>
          <View style={styles.line}>
            <View style={styles.side} />
            <PlaceField sign="pin" hint="SEARCH_CITY" place={city} onPress={chooseCity} />
          </View>
        </>
      }
    >
      {hotels.length > 0 && (
        <>
          <AppText noTranslate role="heading" style={styles.heading}>
            {`${translate('HOTELS_IN')} ${place}`}
          </AppText>
          <FlatList
            data={hotels}
            keyExtractor={({ id }, index) => String(id ?? index)}
            bounces={false}
            contentContainerStyle={styles.rows}
            renderItem={({ item: hotel }) => (
              <HotelLine name={hotel.property_name} icon={hotel.icon} onPress={() => visitCompanyHotel(hotel)} />
            )}
          />
        </>
      )}
    </DestinationPage>
  );
}
