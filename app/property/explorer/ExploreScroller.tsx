/*
 * Draws the brand's hotels on wheels and opens the one that is pressed. The list comes from the
 * store, is asked for again when stale, and becomes rows for one wheel, or for two when it is
 * sorted by country. A wheel at rest or a pressed row sets the picture behind; a pressed hotel
 * goes through a short delay to the opening hook, which fades the foreground and waits for the
 * hotel's data. The screen itself holds just the country's index and the picture, and derives the
 * rest at each render.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Pressable, View } from 'react-native';
import { reasonOf } from '#/core/backend/failure-reason';
import { config } from '#/core/config';
import { currentAppState } from '#/core/launch/app-state-slice';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useReportMounted, useScreenFocused } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { checkTimeStamp } from '#/core/timestamps';
import { checkUpgradeApp } from '#/core/utils/upgrade';
import { existLanguage } from '#/i18n/exist-language';
import { translate } from '#/i18n/translate';
import { navigateToBottomTab, toggleLeftDrawer } from '#/navigation/navigation-service';
import type { Navigation, ScreenProps } from '#/navigation/screen-props';
import { countMessage } from '#/navigation/tabs/tab-icons';
import { showAlert } from '#/platform/touch/alert';
import { glide } from '#/platform/touch/motion';
import { brandActions } from '#/property/brand-slice';
import { ChatBubble } from '#/property/chat/ChatBubble';
import { loadHotel, openBookingPage } from '#/property/hotel-choice';
import { startAtLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { useSlides } from '#/widgets/slides/use-slides';
import { CrossFade } from './CrossFade';
import { styles } from './ExploreScroller.styles';
import { type ExplorerHotel, firstWheel, pictureOf, secondWheel, type WheelRow } from './explorer-rows';
import { useWheel } from './use-wheel';
import { Wheel } from './Wheel';

/**
 * The longer side is measured, so turning the device changes nothing: 768 by 1024 is large, 430 by
 * 932 is not.
 */
const isLarge = Math.max(metrics.screenWidth, metrics.screenHeight) >= 1024;
const COUNTRY_ROW = isLarge ? 70 : 40;
const HOTEL_ROW = isLarge ? 95 : 50;

/** In seconds. */
const LIST_LASTS = 300;
/** In milliseconds: lets the wheel come to rest, the app wake up, the foreground go. */
const OPENS_AFTER = 300;
const AGAIN_AFTER = 2000;
const FADE = 1600;

/**
 * Without a log the language is undefined and so differs from the guest's, which makes a first
 * visit load the list. The store is read at the moment of the call, not subscribed to.
 */
function isListStale() {
  const { language, timestamp } = currentState().brand.exploreScrollerLogs ?? {};
  return language !== existLanguage() || checkTimeStamp(timestamp, LIST_LASTS);
}

/** The brand's hotels, fresh and in the guest's language. */
function useExploreList(leave: () => void) {
  const dispatch = useAppDispatch();
  const { explorePayload, exploreScrollerFetching, exploreScrollerError } = useAppSelector((state) => state.brand);
  const isFocused = useScreenFocused();
  // Brings no result itself; the list, the busy flag and the error arrive through the selector
  // above.
  const load = () => dispatch(brandActions.exploreScrollerListRequest());

  // biome-ignore lint/correctness/useExhaustiveDependencies: at the opening
  useEffect(() => {
    if (isListStale()) load();
  }, []);
  useChanged(
    useAppSelector((state) => state.language.currentLanguage),
    load,
  );
  // Null while a request runs. A retry that fails with the very same error thus goes from null
  // back to it, and the effect below alerts again; otherwise React would see no change.
  const failure = exploreScrollerFetching ? null : exploreScrollerError;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each failure
  useEffect(() => {
    // A failure that comes while another screen is in front waits here; the focus is a dependency,
    // so the alert appears on return.
    if (!failure || !isFocused) return;
    showAlert(translate('ERROR'), reasonOf(failure), [
      { text: translate('RETRY'), onPress: load },
      { text: translate('CANCEL'), onPress: leave },
    ]);
  }, [failure, isFocused]);

  return { list: explorePayload, isLoading: Boolean(exploreScrollerFetching) };
}

/** Opens a hotel: what lies over its picture goes, until its lobby is there or it couldn't be had. */
function useOpening(navigation: Navigation) {
  // Set from the choice of a hotel until the waiting ends. Meanwhile the busy layer stays up and
  // the hook below listens for the loaded hotel.
  const [opened, setOpened] = useState<ExplorerHotel>();
  const [isAsleep, setAsleep] = useState(false);
  // Made once by the state's initialiser, so a running fade survives new renders. 1 shows the
  // foreground, 0 hides it.
  const [foreground] = useState(() => new Animated.Value(1));
  const appState = useAppSelector(currentAppState);

  // A booking address goes before the id: a hotel with both opens its page at once, with no fade
  // and no waiting. With neither, nothing happens.
  function open(hotel: ExplorerHotel) {
    if (hotel.booking_url) return openBookingPage(hotel.booking_url);
    if (!hotel.id) return;
    setOpened(hotel);
    glide(foreground, 0, FADE);
    loadHotel(hotel.id);
  }
  // Listens only while a hotel is opened and the app is awake. The foreground is put back with no
  // duration before the lobby is started, so the wheels are there again for a guest who stays or
  // comes back.
  useHotelLoaded(() => {
    setOpened(undefined);
    glide(foreground, 1, 0);
    startAtLobby(navigation);
  }, Boolean(opened) && !isAsleep);

  // A phone drops what an app waits for while it sleeps.
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the app comes back
  useEffect(() => {
    // Only the background counts as sleep; a passing "inactive" state leaves the waiting as it is.
    if (appState === 'background') setAsleep(true);
    if (appState !== 'active' || !isAsleep) return;
    const timer = setTimeout(() => {
      setAsleep(false);
      // Listening begins again and the same hotel is asked for anew, as the first answer may be
      // lost. It is left alone if another screen has come in front.
      if (opened && navigation.isFocused()) open(opened);
    }, AGAIN_AFTER);
    // Leaving the active state within the two seconds cancels the repeat. The app still counts as
    // asleep then, so the next return starts the delay afresh.
    return () => clearTimeout(timer);
  }, [appState]);

  return { opened, open, foreground };
}

function Welcome() {
  // Without a first name the translated word for a guest is used, and an empty text if that is
  // missing as well, so there is always a string to put in capitals.
  const name = useAppSelector((state) => state.account.info?.first_name);
  return (
    <LinearGradient colors={['rgba(0, 0, 0, .6)', 'rgba(0, 0, 0, 0)']} style={styles.top}>
      <Pressable role="button" aria-label={translate('MENU')} onPress={toggleLeftDrawer} style={styles.menu}>
        <Icon name="bars" size={metrics.fonts.xl} color={color.white} />
      </Pressable>
      <View style={styles.welcome}>
        <AppText
          noTranslate
          numberLines={2}
          style={[styles.welcomeText, typography.style.exploreScroller.topBarTextStyle]}
        >
          {`${translate('WELCOME')} ${(name || translate('GUEST') || '').toUpperCase()}`}
        </AppText>
      </View>
    </LinearGradient>
  );
}

/** The brand's hotels on two wheels, countries and what they hold, over the picture of the one in front. */
export function ExploreScroller({ navigation }: ScreenProps<'ExploreScroller'>) {
  const presets = useAppSelector(switchLevelPresets);
  const isLandscape = useAppSelector((state) => Boolean(state.metaInfo.isLandscape));
  const isLoadingHotel = useAppSelector((state) => state.property.fetching);
  const unread = useAppSelector(countMessage);
  const isFocused = useScreenFocused();
  const { list = {}, isLoading } = useExploreList(() => navigation.goBack());
  const { opened, open, foreground } = useOpening(navigation);
  // An index into the first wheel's rows, not into the countries: 0 is the way home and the first
  // country is 1. At 0 the second wheel is empty.
  const [country, setCountry] = useState(0);
  // Undefined shows the explorer's own background.
  const [picture, setPicture] = useState<string>();

  const first = firstWheel(list);
  const second = secondWheel(first[country]);
  const width = getScreenWidth(isLandscape);
  const height = isLandscape ? 0.6 * getScreenHeight(true) : 0.5 * getScreenHeight();
  const pages = useSlides({
    last: list.countries ? 1 : 0,
    width,
    // Beside the brand's own row lies nothing.
    onTurn: () => second.length || pages.show(0),
  });

  // Rows without an image, such as the way home, clear the picture and bring the background back.
  const showPicture = (row?: WheelRow) => setPicture(pictureOf(row));
  // The hook and the drawn wheel must get this same height, as the row in front is the offset
  // divided by it: 120 is row 3 at a height of 40.
  const firstRowHeight = list.countries ? COUNTRY_ROW : HOTEL_ROW;
  // Called when the wheel rests at another row than before. The country changes with it, so the
  // second wheel is already filled when the guest swipes to it.
  const countryWheel = useWheel(firstRowHeight, first.length, (row) => {
    setCountry(row);
    showPicture(first[row]);
  });
  const hotelWheel = useWheel(HOTEL_ROW, second.length, (row) => showPicture(second[row] ?? first[country]));

  useReportMounted();
  // biome-ignore lint/correctness/useExhaustiveDependencies: new presets may ask for a newer app
  useEffect(() => {
    // Leaving the screen within the delay cancels the check, and coming back starts it again.
    if (!isFocused) return;
    const timer = setTimeout(checkUpgradeApp, OPENS_AFTER);
    return () => clearTimeout(timer);
  }, [presets, isFocused]);

  // The focus is looked at after the delay, not before, so a guest who has left in the meantime
  // isn't taken to a hotel.
  const openSoon = (hotel: ExplorerHotel) => setTimeout(() => navigation.isFocused() && open(hotel), OPENS_AFTER);

  // Handles a press on either wheel. The ways home and back return early, so their wheel isn't
  // turned; other rows first move to the front, then open a hotel or show a country's hotels.
  function choose(rows: readonly WheelRow[], index: number, wheel: typeof countryWheel) {
    const row = rows[index];
    if (row?.kind === 'home') {
      return navigation.reset({ index: 0, routes: [{ name: 'MainScreen', state: { routes: [{ name: 'Home' }] } }] });
    }
    // The picture goes back to that of the country in front of the first wheel, since that wheel
    // hasn't moved and won't report a row.
    if (row?.kind === 'back') {
      showPicture(first[country]);
      return pages.show(0);
    }
    // Turning notes the row as the one in front, so the wheel finds no change when it rests and
    // doesn't call back. Picture and country must therefore be set here.
    wheel.turnTo(index);
    showPicture(row);
    if (row?.kind === 'hotel') return openSoon(row.hotel);
    if (row?.kind !== 'country') return;
    // A country with a single hotel opens it directly, with no second page. With none, nothing is
    // taken out and the page holds just the way back.
    const [only, ...others] = row.hotels;
    if (only && !others.length) return openSoon(only);
    // Another country gives the second wheel a new key, so it mounts afresh and begins at row 1,
    // the first hotel, past the way back.
    setCountry(index);
    pages.show(1);
  }

  const busyColor = getPresetByKey(null, presets, 'app_loading_icon_color', color.primary);
  // Moves both wheels together: at place 0 they aren't shifted, at 0.5 they are halfway to the
  // second page.
  const shift = pages.place.interpolate({ inputRange: [0, 1], outputRange: [0, pages.forwards * width] });
  return (
    <View style={styles.screen}>
      <StatusBarStyle screenName="explore-scroller" barStyle={config.systemToolbarExploreScrollwheel} />
      <CrossFade picture={picture ? { uri: picture } : imageRegistry.explorerBackground} />
      <Animated.View style={[styles.foreground, { opacity: foreground }]}>
        <Welcome />
        <LinearGradient
          colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, .5)', 'rgba(0, 0, 0, .9)']}
          locations={[0, 0.25, 1]}
          style={[styles.wheels, { height }]}
        >
          <Animated.View
            {...pages.swipe}
            style={[styles.pages, pages.swipe.style, { transform: [{ translateX: shift }] }]}
          >
            <Wheel
              wheel={countryWheel}
              rows={first}
              rowHeight={firstRowHeight}
              width={width}
              isInFront={pages.active === 0}
              onPress={(row) => choose(first, row, countryWheel)}
            />
            {list.countries && (
              <Wheel
                key={country}
                start={1}
                wheel={hotelWheel}
                rows={second}
                rowHeight={HOTEL_ROW}
                width={width}
                isInFront={pages.active === 1}
                onPress={(row) => choose(second, row, hotelWheel)}
              />
            )}
          </Animated.View>
        </LinearGradient>
        <ChatBubble unread={unread} open={() => navigateToBottomTab('MessageList')} />
      </Animated.View>
      {(isLoading || isLoadingHotel || opened) && <BusyLayer color={busyColor} />}
    </View>
  );
}
