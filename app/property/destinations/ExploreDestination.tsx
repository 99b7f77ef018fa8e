/*
 * Draws the entry screen in two views that local state switches between: booking choices first,
 * then the regions with a search nearby. The lists come from the company state in the store. A
 * region opens its own screen with its countries, while the search field opens GroupSearchModal,
 * whose choice comes back through choose. That hands the hotel to visitCompanyHotel, and the
 * callback of useHotelLoaded then moves on to the lobby.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useReportMounted } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate, navigateToAuth, toggleLeftDrawer } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { memberAddress } from '#/property/booking/booking-address';
import type { CompanyHotel } from '#/property/company-slice';
import { visitCompanyHotel } from '#/property/hotel-choice';
import { SearchOutcome } from '#/property/search/SearchOutcome';
import { startAtLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { citiesOf, regionsOf } from './company-lists';
import { BackArrow, PlaceField } from './DestinationPage';
import { styles } from './ExploreDestination.styles';
import { askForHotels, useFreshHotels } from './use-fresh-hotels';

interface ChoiceProps {
  label: string;
  /**
   * Colours the label; the sign brings its own colour.
   */
  ink: string;
  /**
   * The button's background; without it the button is translucent white.
   */
  fill?: string;
  sign?: ReactNode;
  onPress: () => void;
}

/**
 * The order of the styles matters: the fill is laid over the shared shape, and the pressed opacity
 * comes last. Labels arrive already translated, or as a region's name straight from the data,
 * hence noTranslate.
 */
const Choice = ({ label, ink, fill = color.white75Percent, sign, onPress }: ChoiceProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.choice, { backgroundColor: fill }, pressed && styles.pressed]}
  >
    {sign}
    <AppText noTranslate upperCase numberLines={2} color={ink} style={styles.label}>
      {label}
    </AppText>
  </Pressable>
);

const Or = () => (
  <View style={styles.or}>
    <View style={styles.rule} />
    <AppText upperCase style={styles.label} color={color.white}>
      OR
    </AppText>
    <View style={styles.rule} />
  </View>
);

/** Back to the first view; there to the menu, or to the sign-in. */
function WayBack({ toStart }: { toStart?: () => void }) {
  // A given toStart wins over the sign-in state, so the second view shows the arrow to everybody.
  // On the first view a signed-in guest gets the menu button, and one without account info gets an
  // arrow that leads to LoginOptions.
  const isSignedIn = useAppSelector((state) => Boolean(state.account.info));
  if (toStart || !isSignedIn) return <BackArrow onPress={toStart ?? (() => navigateToAuth('LoginOptions'))} />;
  return (
    <Pressable role="button" aria-label={translate('MENU')} onPress={toggleLeftDrawer} style={styles.menu}>
      <Icon name="bars" size={metrics.fonts.xl} color={color.white} />
    </Pressable>
  );
}

/** A company's app begins here: book a stay, look round its part of the world, or search. */
export function ExploreDestination({ navigation }: ScreenProps<'ExploreScroller'>) {
  // True means the first view, with the emblem. EXPLORE_DESTINATIONS sets it to false, which
  // brings up the regions, and the back arrow sets it to true again.
  const [isExploring, setExploring] = useState(true);
  // Holds what visitCompanyHotel returned for the latest choice and is passed on to
  // useHotelLoaded. The callback there resets it before it starts the lobby, so a finished choice
  // does not stay marked as awaited.
  const [isAwaited, setAwaited] = useState(false);
  const presets = useAppSelector(switchLevelPresets);
  // Two lists with separate uses: the payload feeds the picker and the countries of a region, the
  // other one gives the names on the region buttons. What remains in company is read for its error
  // alone.
  const { companyPropertyListPayload, comanyPropertyListExplore, companyPropertyListFetching, ...company } =
    useAppSelector((state) => state.company);
  const isLoadingHotel = useAppSelector((state) => state.property.fetching);
  // Has to be a colour of six hex digits, because BOOK_NOW appends E6 to it as the alpha: #0e4259
  // becomes #0e4259E6, which is 230 of 255 or about 90% opaque.
  const ink = getPresetByKey(null, presets, 'app_home_color_primary', color.primary);
  const spinnerColor = getPresetByKey(null, presets, 'app_loading_icon_color', color.primary);

  useReportMounted();
  useFreshHotels();
  useHotelLoaded(() => {
    setAwaited(false);
    startAtLobby(navigation);
  }, isAwaited);

  // The second argument builds a page's address with the brand of the chosen hotel, so it has to
  // be made anew for each choice.
  const choose = (hotel: CompanyHotel) =>
    setAwaited(visitCompanyHotel(hotel, (page) => memberAddress(page, hotel.brand_id)));
  // The picker calls choose with the hotel and then closes itself. It keeps the list that it was
  // opened with, so a payload that arrives later shows up the next time it opens.
  const openPicker = () =>
    navigate('GroupSearchModal', {
      onPress: choose,
      currentScreen: 'exploreDestination',
      dataSection: companyPropertyListPayload,
    });

  function openBookings() {
    const title = translate('MANAGE_MY_BOOKING');
    // Without the preset this is an empty string, not the text "undefined".
    const url = String(presets?.app_feature_my_booking_url ?? '');
    navigate('OpenWebView', { url, presets, title, nodeTitle: title, isBrandLobby: true, hideIconTopBar: true });
  }
  // Compares the region's name exactly, against the full payload and not the list that the buttons
  // came from. A payload that is still missing counts as empty. Both parameters come from the same
  // filtered countries, so the cities offered at first belong to the countries offered.
  function openRegion(name: string) {
    const listCountry = (companyPropertyListPayload ?? []).filter(({ region }) => region === name);
    navigate('ExploreScrollerRegion', { listCountry, listCity: citiesOf(listCountry) });
  }

  // The order here is the order on the screen, and the translation key doubles as the React key.
  // BOOK_NOW stands apart from these because it has its own fill.
  const start: [TranslationKey, () => void][] = [
    ['EXPLORE_DESTINATIONS', () => setExploring(false)],
    ['MANAGE_MY_BOOKING', openBookings],
  ];

  // While there is no list of regions, SearchOutcome takes their place with the error and a way to
  // ask again; the nearby search stays available below it. The busy layer comes last so that it is
  // drawn over the page, and it shows while either the company's list or a single hotel is being
  // fetched.
  return (
    <View style={styles.screen}>
      <StatusBarStyle screenName="explore-scroller" barStyle={config.systemToolbarExploreScrollwheel} />
      <ImagesComponent source={imageRegistry.destinationExploreBackground} style={styles.background} />
      <SafeAreaView edges={['left', 'right']} style={styles.page}>
        <LinearGradient colors={['rgba(0, 0, 0, .6)', 'rgba(0, 0, 0, 0)']} style={styles.top}>
          <WayBack toStart={isExploring ? undefined : () => setExploring(true)} />
          <PlaceField sign="search" hint="SEARCH_FOR_DESTINATION" onPress={openPicker} />
        </LinearGradient>
        <ScrollView contentContainerStyle={styles.content}>
          {isExploring ? (
            <>
              <ImagesComponent
                source={imageRegistry.destinationExploreLogo}
                resizeMode="contain"
                style={styles.emblem}
              />
              <Choice
                label={translate('BOOK_NOW')}
                ink={color.white}
                fill={`${ink}E6`}
                onPress={() => navigate('BookYourHotel')}
              />
              {start.map(([key, onPress]) => (
                <Choice key={key} label={translate(key)} ink={ink} onPress={onPress} />
              ))}
            </>
          ) : (
            <>
              {regionsOf(comanyPropertyListExplore).map((region) => (
                <Choice key={region} label={region} ink={ink} onPress={() => openRegion(region)} />
              ))}
              {!comanyPropertyListExplore && (
                <SearchOutcome
                  isOnDark
                  isSearching={false}
                  error={company.companyPropertyListError}
                  spinnerColor={spinnerColor}
                  retry={askForHotels}
                />
              )}
              <Or />
              <Choice
                label={translate('SEARCH_NEAR_ME')}
                ink={ink}
                sign={<Icon name="map-marker" size={20} color="#13213C" />}
                onPress={() => navigate('ListNearbyProperties')}
              />
            </>
          )}
        </ScrollView>
        <ImagesComponent source={imageRegistry.tremonaExploreLogo} resizeMode="contain" style={styles.logo} />
      </SafeAreaView>
      {(companyPropertyListFetching || isLoadingHotel) && <BusyLayer color={spinnerColor} />}
    </View>
  );
}
