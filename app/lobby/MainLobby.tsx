/*
 * Draws the lobby screen: the hotel's own lobby once the store holds its info, and before that a
 * welcome page whose button leads to the hotel search. The outer component runs the arrival
 * effects, then chooses between the two bodies, and both of them lay the same loading veil over
 * their content. Data comes from the store through selectors, while navigation is the one prop
 * handed down. Pulling the hotel's list down starts several requests and waits for none of them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isFixedDevice } from '#/core/meta-info-slice';
import { getFromPreset, getPresetByKey } from '#/core/presets';
import { subscribeDevice } from '#/core/push/push-channels';
import type { RootState } from '#/core/state/root';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { isValidURL } from '#/core/utils/links';
import { registeredRoomNumber, roomText } from '#/fixed-device/room-text';
import { hubActions } from '#/hub/hub-slice';
import { translate } from '#/i18n/translate';
import { Promotion, PromotionVersion3 } from '#/lobby/promotions/Promotion';
import { Background } from '#/lobby/rows/Background';
import { SwipeList } from '#/lobby/rows/SwipeList';
import type { ScreenProps } from '#/navigation/screen-props';
import type { LongListHandle } from '#/platform/touch/long-list';
import { RefreshControl } from '#/platform/touch/pull-to-refresh';
import { locationActions } from '#/property/location-slice';
import { lobbyPresets, propertyActions } from '#/property/property-slice';
import { color } from '#/theme/color';
import { buttonStylePreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TaIconButton } from '#/widgets/TaIconButton';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { useArrival } from './lobby-arrival';
import { styles } from './MainLobby.styles';
import { PairToRoom } from './PairToRoom';

/**
 * The `||` lets an empty preset fall back to the primary colour as well as a missing one. The same
 * value paints the safe area, the status bar and the top bar, so the strip above the bar matches
 * it.
 */
const barColor = (state: RootState) => String(lobbyPresets(state)?.app_top_nav_bg_color || color.primary);

/**
 * One flag over five separate fetches, so the veil stays up until the last of them has ended. The
 * Boolean matters because Busy returns this value itself when it is falsy, and React draws nothing
 * for false.
 */
const isBusy = ({ account, metaInfo, pairingRoom, property }: RootState) =>
  Boolean(
    property.fetching ||
      property.nearestPropertiesFetching ||
      metaInfo.restartAppFetching ||
      pairingRoom.pairingFetching ||
      account.tokenSynXisFetching,
  );

/** "Room 101" on the tablet of that room. */
const roomLabel = (state: RootState) => `${roomText(false, state)} ${registeredRoomNumber(state)}`;

/**
 * For a hotel named "Hotel A" and room 101, a phone shows "Hotel A" and the room's tablet "Hotel A
 * | Room 101". If the presets hide the title, the phone shows nothing, and the tablet shows "Room
 * 101" only when the second preset allows it.
 */
function titleOf(state: RootState) {
  const presets = lobbyPresets(state);
  const isInRoom = isFixedDevice(state);
  // Tested before the name, so a hotel that hides its title gets an empty string even when it has
  // no name, and not the MY_STAY text.
  if (presets?.app_top_nav_title_hidden) {
    return presets.app_fixeddevice_display_top_nav_title && isInRoom ? roomLabel(state) : '';
  }
  const name = state.property.info?.name;
  // Covers a hotel that has not loaded and one whose name is empty.
  if (!name) return translate('MY_STAY').toUpperCase();
  return isInRoom ? `${name} | ${roomLabel(state)}` : name;
}

/** An address that can't be one counts as none. */
const pictureOf = (info: { lobby_background?: string } | null | undefined) =>
  isValidURL(info?.lobby_background) ? info?.lobby_background : undefined;

/**
 * Reads the loading flags itself, so both bodies can place it without passing anything in.
 */
function Busy() {
  const isShown = useAppSelector(isBusy);
  // The brand's presets are passed along with the hotel's because this layer is also drawn before
  // a hotel is chosen.
  const tint = useAppSelector(({ property, brand }) =>
    getPresetByKey(property.presets, brand.presets, 'app_loading_icon_color', color.primary),
  );
  return isShown && <BusyLayer isPassable veil={color.blackOpacity40Percent} color={tint} />;
}

/** The home of a guest's stay: what the hotel offers, and the way to everything in the room. */
export function MainLobby(props: ScreenProps<'Lobby'>) {
  // Called above the choice between the two bodies, so its mount effects run once for the screen
  // and do not run again when the first hotel arrives and the body is swapped.
  useArrival(props);
  const { navigation } = props;
  // Only the presence of a hotel counts here. Going straight from one hotel to another keeps
  // PropertyLobby mounted, which is why that component scrolls its list back to the top itself.
  const hasProperty = useAppSelector(({ property }) => Boolean(property.info));
  const background = useAppSelector(barColor);
  // The bottom edge is left out, so the content reaches down to the end of the screen.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: background }]}>
      <StatusBarStyle screenName="main-lobby" backgroundColor={background} />
      {hasProperty ? <PropertyLobby navigation={navigation} /> : <NoProperty navigation={navigation} />}
    </SafeAreaView>
  );
}

/**
 * The bodies need only navigation, since the route's parameters are used up by useArrival.
 */
type Props = Pick<ScreenProps<'Lobby'>, 'navigation'>;

const ICONS = ['left-menu', 'mobile-key', 'my-request', 'room-control', 'alert-mark', 'folio'] as const;

/**
 * The children are stacked in order: the background lies still behind the list, and the loading
 * layer covers both. Promotions and the pairing row sit in the list's header, so they scroll away
 * with the rows.
 */
function PropertyLobby({ navigation }: Props) {
  const dispatch = useAppDispatch();
  // Null until the list has mounted, hence the optional call in the effect that scrolls to the
  // top.
  const list = useRef<LongListHandle>(null);
  const { info, guestServices } = useAppSelector(({ property }) => property);
  const presets = useAppSelector(lobbyPresets);
  const title = useAppSelector(titleOf);
  const isInRoom = useAppSelector(isFixedDevice);
  const background = useAppSelector(barColor);
  // A missing promotion or any other tag gets the plain Promotion. The variable needs its capital
  // letter, because JSX takes a lowercase name for a built-in element.
  const Promotions = guestServices?.promotion?.tag === 'promotions_ver3' ? PromotionVersion3 : Promotion;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another hotel is read from the top
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: true }), [info?.id]);

  // The pull control below is fixed at not refreshing, so its spinner does not follow these
  // requests. Loading shows through Busy as soon as one of the flags in isBusy is set.
  function refresh() {
    dispatch(propertyActions.pullToRequest());
    dispatch(locationActions.requestGpsLocation());
    dispatch(hubActions.reConnectAws());
    subscribeDevice();
  }

  // The veil has three outcomes: transparent without presets, the preset's colour, or undefined
  // when that preset is empty, which leaves the prop unset. A fixed device gets no pairing row.
  return (
    <>
      <TopBar leftTitle={title} icons={ICONS} primaryColor={background} navigation={navigation} />
      <View style={styles.body}>
        <Background
          address={pictureOf(info)}
          veil={presets ? getFromPreset(false, presets, 'app_home_row_bg_color') || undefined : color.transparent}
        />
        <SwipeList
          ref={list}
          nodes={guestServices?.lobby?.children}
          presets={presets}
          navigation={navigation}
          refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
          header={
            <>
              <Promotions
                node={guestServices?.promotion}
                presets={presets}
                logo={info?.mystay_lobby_logo}
                navigation={navigation}
              />
              {!isInRoom && (
                <PairToRoom book_now_url={info?.booking_url} showBookNowButton={info?.enable_book_now_button} />
              )}
            </>
          }
        />
        <Busy />
      </View>
    </>
  );
}

/** Keeps the texts readable on any photograph, and the sky above them as it is. */
const DUSK = ['rgba(0,0,0,0)', 'rgba(0,0,0,0.85)', 'rgba(0,0,0,0.4)'] as const;

/** Before a hotel is chosen. */
function NoProperty({ navigation }: Props) {
  // With no hotel yet, the picture, the texts and the colours come from the brand.
  const { info, presets } = useAppSelector(({ brand }) => brand);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // Only this one style keeps the corners of the search button straight; the others get the round
  // style.
  const isAngular = useAppSelector(buttonStylePreset) === 'RECTANGLE_BUTTON';
  // String makes the later comparison with '' hold for a preset of another type too.
  const help = String(presets?.app_mystay_background_help_text ?? '');
  // For 'row_bg_color' this reads app_home_row_bg_color first and then app_brand_row_bg_color. The
  // fallback goes only to the second lookup, since a fallback in the first would keep the brand
  // key from ever being read.
  const look = (key: string, fallback: string) =>
    getPresetByKey(presets, null, `app_home_${key}`) || getPresetByKey(presets, null, `app_brand_${key}`, fallback);

  // The bar comes after the welcome text so that it is drawn over the picture, and Busy comes last
  // to cover everything. The transparent icon on the right balances the one on the left.
  return (
    <View style={styles.body}>
      <Background address={pictureOf(info)} veil={look('row_bg_color', color.clear)} />
      <LinearGradient colors={DUSK} locations={[0.1, 0.55, 1]} style={styles.dusk} />
      <View style={styles.welcome}>
        {help !== '' && (
          <AppText
            noTranslate
            preset="LOBBY_ROW_SUB_TITLE"
            color={look('row_subtitle_color', color.white)}
            style={[theme.regular.xLarge, styles.help]}
          >
            {help}
          </AppText>
        )}
        <TouchableOpacity
          role="button"
          onPress={() => navigation.navigate('ListSearchHotel')}
          style={isLandscape ? styles.searchLandscape : styles.search}
        >
          <TaIconButton
            label="SEARCH_HOTEL_PARTNERS"
            icon={{ name: 'ios-search', type: 'ion-icon', color: color.white }}
            iconRight={{ name: 'ios-search', type: 'ion-icon', color: 'transparent' }}
            bgColor={look('color_primary', color.darkGrayColor)}
            uppercase={typography.style.buttonUppercase}
            disableNumberLines
            textColor={color.white}
            textStyle={[theme.title.medium, styles.searchLabel]}
            layout={styles.searchLayout}
            contentStyle={[styles.searchFace, !isAngular && styles.round]}
          />
        </TouchableOpacity>
      </View>
      <TopBar
        title={translate('MY_STAY').toUpperCase()}
        icons={['left-menu']}
        primaryColor={color.transparent}
        style={styles.floatingBar}
        navigation={navigation}
      />
      <Busy />
    </View>
  );
}
