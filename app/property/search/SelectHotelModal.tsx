/*
 * Offers the hotels detected near the guest, followed by an entry that leads to the full hotel
 * search. Opening the modal requests the nearest hotels, and the list is drawn from what the
 * property state holds. Choosing a hotel requests its data and closes the modal straight away,
 * without waiting for the reply.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { propertyActions } from '#/property/property-slice';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { getScreenWidth } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './SelectHotelModal.styles';

/**
 * Follows each named hotel, the last one included, because the search entry comes after them as
 * one more alternative.
 */
const Or = () => (
  <View style={styles.or}>
    <View style={styles.line} />
    <AppText upperCase style={styles.orText}>
      OR
    </AppText>
    <View style={styles.line} />
  </View>
);

/** Asks a guest near one of the hotels whether that is theirs. */
export function SelectHotelModal({ navigation }: ScreenProps<'SelectHotelModal'>) {
  const dispatch = useAppDispatch();
  // The payload may already hold hotels from an earlier request, in which case they are shown at
  // once while the new request runs.
  const { nearestPropertiesPayload, nearestPropertiesFetching, presets } = useAppSelector((state) => state.property);
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  // The card's height limit follows from this width. A portrait screen 400 wide gives a card of
  // 360 and a limit of 612; a landscape width of 1000 gives 400 and 680.
  const width = isLandscape ? getScreenWidth(true) / 2.5 : getScreenWidth() * 0.9;
  // Until a payload arrives this is an empty list, so the heading invites the guest to search and
  // the fade is left out.
  const nearby = nearestPropertiesPayload ?? [];
  const close = () => navigation.goBack();

  // dispatch keeps its identity, so this runs once per opening.
  useEffect(() => {
    dispatch(propertyActions.requestNearestProperties());
  }, [dispatch]);

  // Hotels without a name are skipped, since the guest could not recognise them. The search entry
  // is outside the loop and so stays available when no hotel is near or the request fails. The
  // busy layer is marked isPassable, unlike the one on the search page.
  return (
    <ModalCard title={translate('WELCOME')} width={width} maxHeight={width * 1.7} onClose={close}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppText preset="SELECT_HOTEL_TITLE" style={styles.text}>
          {nearby.length ? 'WE_HAVE_DETECTED' : 'SEARCH_PARTNER_HOTEL_POPUP'}
        </AppText>
        {nearby.map(
          ({ id, hotel_name, icon }) =>
            hotel_name && (
              <View key={id}>
                <Pressable
                  role="button"
                  style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
                  onPress={() => {
                    // Only the id goes along; the hotel's full data is requested separately from
                    // the short record listed here.
                    dispatch(propertyActions.propertyGetAllDataRequest({ id }));
                    close();
                  }}
                >
                  <ImagesComponent
                    source={icon ? { uri: icon } : imageRegistry.hotel_search}
                    resizeMode="contain"
                    style={styles.picture}
                  />
                  <AppText noTranslate preset="SELECT_HOTEL_TITLE" style={styles.text}>
                    {hotel_name}
                  </AppText>
                </Pressable>
                <Or />
              </View>
            ),
        )}
        <Pressable
          role="button"
          style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
          onPress={() => navigation.navigate('ListSearchHotel')}
        >
          <Icon type="ion-icon" name="ios-search" size={100} color={color.darkGrayColor} />
          <AppText preset="INSTRUCTION" style={styles.text}>
            SEARCH_HOTEL_PARTNERS
          </AppText>
        </Pressable>
      </ScrollView>
      {nearby.length > 0 && <LinearGradient colors={['rgba(255, 255, 255, .05)', '#ffffff']} style={styles.fade} />}
      {nearestPropertiesFetching && (
        <BusyLayer color={getPresetByKey(presets, null, 'app_loading_icon_color', color.primary)} isPassable />
      )}
    </ModalCard>
  );
}
