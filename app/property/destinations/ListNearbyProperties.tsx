import { useEffect } from 'react';
import { FlatList, Pressable, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/alert';
import { isRTL } from '#/platform/direction';
import { openAppSettings } from '#/platform/links';
import type { CompanyHotel } from '#/property/company-slice';
import { locationActions } from '#/property/location-slice';
import { propertyActions } from '#/property/property-slice';
import { SearchOutcome } from '#/property/search/SearchOutcome';
import { useHotelSearch } from '#/property/search/use-hotel-search';
import { startAtLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/Icon';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { ChatBubble } from './ChatBubble';
import { styles } from './ListNearbyProperties.styles';

/** Lets the picker close before a page opens over it. */
const PICKER_CLOSES = 250;

/** Without the device's position there is nothing near. */
function useBlockedAlert(leave: () => void) {
  const { gpsPermission, gpsPermissionFetching } = useAppSelector((state) => state.location);
  useChanged(Boolean(gpsPermissionFetching), (isAsking) => {
    if (isAsking || gpsPermission !== 'blocked') return;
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
  const presets = useAppSelector(switchLevelPresets);
  const destinations = useAppSelector((state) => state.company.companyPropertyListPayload);
  const isLoading = useAppSelector(({ property, company }) =>
    Boolean(property.fetching || company.companyPropertyListFetching),
  );
  const spinnerColor = getPresetByKey(null, presets, 'app_loading_icon_color', color.primary);
  const { hotels, hasFoundNone, ...outcome } = useHotelSearch();

  useReportMounted();
  useHotelLoaded(() => startAtLobby(navigation));
  useBlockedAlert(() => navigation.goBack());
  useEffect(() => {
    dispatch(locationActions.requestGpsPermission());
  }, [dispatch]);

  const visit = (id?: string | number) => id && dispatch(propertyActions.propertyGetAllDataRequest({ id }));

  function goTo({ property_booking_url: url, property_id }: CompanyHotel) {
    if (!url) return visit(property_id);
    const page = { url, presets, title: translate('BOOK_NOW').toUpperCase(), isBrandLobby: true };
    setTimeout(() => navigation.navigate('OpenWebView', page), PICKER_CLOSES);
  }
  const chooseDestination = () =>
    navigation.navigate('GroupSearchModal', {
      onPress: goTo,
      currentScreen: 'exploreDestination',
      dataSection: destinations,
    });

  return (
    <SafeAreaView edges={['left', 'right']} style={styles.screen}>
      <StatusBarStyle screenName="explore-scroller" barStyle={config.systemToolbarExploreScrollwheel} />
      <View style={styles.top}>
        <Pressable role="button" aria-label={translate('BACK')} onPress={() => navigation.goBack()} style={styles.back}>
          <Icon
            type="ion-icon"
            name={isRTL() ? 'arrow-forward' : 'arrow-back'}
            size={metrics.fonts.xl}
            color={color.white}
          />
        </Pressable>
        <Pressable role="button" onPress={chooseDestination} style={styles.search}>
          <Icon type="ion-icon" name="ios-search" size={metrics.icons.medium} color={color.tremonaSearchIconColor} />
          <AppText numberLines={2} style={styles.searchText}>
            SEARCH_FOR_DESTINATION
          </AppText>
        </Pressable>
      </View>
      <View style={styles.nearby}>
        {(hotels.length > 0 || hasFoundNone) && (
          <AppText role="heading" style={styles.heading}>
            HOTELS_NEARBY_LOCATION
          </AppText>
        )}
        <FlatList
          data={hotels}
          keyExtractor={({ id }) => String(id)}
          showsVerticalScrollIndicator={false}
          renderItem={({ item: { favicon, hotel_name, actions } }) => (
            <Pressable role="button" onPress={() => visit(actions?.property_id)} style={styles.row}>
              {favicon && <ImagesComponent source={{ uri: favicon }} resizeMode="contain" style={styles.mark} />}
              <AppText noTranslate style={styles.name}>
                {hotel_name}
              </AppText>
            </Pressable>
          )}
          ListFooterComponent={<SearchOutcome {...outcome} spinnerColor={spinnerColor} isOnDark />}
        />
      </View>
      <View style={styles.foot}>
        <ImagesComponent
          useAnimated
          source={imageRegistry.tremonaExploreLogo}
          resizeMode="contain"
          style={styles.logo}
        />
      </View>
      <ChatBubble />
      {isLoading && <BusyLayer color={spinnerColor} />}
    </SafeAreaView>
  );
}
