/*
 * Asks for the location permission on opening and lists the hotels that useHotelSearch finds.
 * SearchOutcome, in the list's footer, tells how the search stands. The field on top opens
 * GroupSearchModal with the company's full list instead. Both ways end in visitCompanyHotel, after
 * which the callback of useHotelLoaded starts the lobby; a blocked permission leads back out of
 * the screen and on to the app's settings.
 */
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { openAppSettings } from '#/platform/pages/links';
import { showAlert } from '#/platform/touch/alert';
import type { CompanyHotel } from '#/property/company-slice';
import { visitCompanyHotel } from '#/property/hotel-choice';
import { locationActions } from '#/property/location-slice';
import { SearchOutcome } from '#/property/search/SearchOutcome';
import { useHotelSearch } from '#/property/search/use-hotel-search';
import { startAtLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { BackArrow, DestinationPage, HotelLine, PlaceField } from './DestinationPage';
import { styles } from './DestinationPage.styles';

/** Without the device's position there is nothing near. */
function useBlockedAlert(leave: () => void) {
  const { gpsPermission, gpsPermissionFetching } = useAppSelector((state) => state.location);
  // Acts on a change of the fetching flag and not on the permission itself, so the alert waits
  // until the request has ended. Any answer other than "blocked" passes without an alert.
  useChanged(Boolean(gpsPermissionFetching), (isAsking) => {
    if (isAsking || gpsPermission !== 'blocked') return;
    // Leaves the screen before the settings open. A guest who comes back from them is then on the
    // previous screen, and opening this one again repeats the request for permission.
    const onPress = () => {
      leave();
      openAppSettings();
    };
    showAlert(translate('ERROR'), translate('TURN_ON_LOCATION_SETTING'), [{ text: 'OK', onPress }]);
  });
}

/** The company's hotels around the guest, and the way to all its other ones. */
export function ListNearbyProperties({ navigation }: ScreenProps<'ListNearbyProperties'>) {
  const dispatch = useAppDispatch();
  // May still be missing when the picker opens, which then starts with an empty list.
  const destinations = useAppSelector((state) => state.company.companyPropertyListPayload);
  const isLoading = useAppSelector(({ property, company }) =>
    Boolean(property.fetching || company.companyPropertyListFetching),
  );
  // Shared by the page's busy state and the search outcome in the footer.
  const spinnerColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_loading_icon_color', color.primary),
  );
  // The names pulled out here are the ones that must not reach SearchOutcome through the spread
  // below. The list and the heading use the first two; loadMore and search are dropped, as this
  // page offers neither.
  const { hotels, hasFoundNone, loadMore: _, search: __, ...outcome } = useHotelSearch();

  useReportMounted();
  useHotelLoaded(() => startAtLobby(navigation));
  useBlockedAlert(() => navigation.goBack());
  // Runs once on mount, since dispatch keeps its identity between renders.
  useEffect(() => {
    dispatch(locationActions.requestGpsPermission());
  }, [dispatch]);

  const chooseDestination = () =>
    navigation.navigate('GroupSearchModal', {
      // The wrapper matters: the picker also passes an index, and visitCompanyHotel takes a
      // function as its second argument, as in ExploreDestination.
      onPress: (hotel: CompanyHotel) => visitCompanyHotel(hotel),
      currentScreen: 'exploreDestination',
      dataSection: destinations,
    });

  // The heading waits for hotels or for a finished search without any, so it does not stand over a
  // list that is still undecided. Search results have another shape than the company's hotels, so
  // a press passes on just their property_id.
  return (
    <DestinationPage
      busyColor={isLoading ? spinnerColor : undefined}
      top={
        <View style={styles.line}>
          <BackArrow onPress={() => navigation.goBack()} />
          <PlaceField sign="search" hint="SEARCH_FOR_DESTINATION" onPress={chooseDestination} />
        </View>
      }
    >
      {(hotels.length > 0 || hasFoundNone) && (
        <AppText role="heading" style={styles.heading}>
          HOTELS_NEARBY_LOCATION
        </AppText>
      )}
      <FlatList
        data={hotels}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item: { favicon, hotel_name, actions } }) => (
          <HotelLine
            name={hotel_name}
            icon={favicon}
            onPress={() => visitCompanyHotel({ property_id: actions?.property_id })}
          />
        )}
        ListFooterComponent={<SearchOutcome {...outcome} spinnerColor={spinnerColor} isOnDark />}
      />
    </DestinationPage>
  );
}
