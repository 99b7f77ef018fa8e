/*
 * Shows the brand's lobby: a top bar, a background and a list of rows, with the promotion and the
 * room pairing box as the list's header. Data comes from the store through one selector, and the
 * presets in it decide colours and the booking button, with the theme's colours as fallback.
 * Mounting asks for the guest's rooms; a pull asks for data again. Answers arrive through the
 * store, and a busy layer covers the body while the brand's services are being fetched.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { config } from '#/core/config';
import { switchLevelData } from '#/core/levels';
import { useReportMounted } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { translate } from '#/i18n/translate';
import { Promotion } from '#/lobby/promotions/Promotion';
import { Background } from '#/lobby/rows/Background';
import { lookOf } from '#/lobby/rows/lobby-look';
import { SwipeList } from '#/lobby/rows/SwipeList';
import type { ScreenProps } from '#/navigation/screen-props';
import { RefreshControl } from '#/platform/touch/pull-to-refresh';
import { brandActions } from '#/property/brand-slice';
import { companyActions } from '#/property/company-slice';
import { color } from '#/theme/color';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { styles } from './HomeBrandScreen.styles';
import { PairToRoom } from './PairToRoom';

/** Brands that write their names their own way. */
const OWN_WRITING = /BRAVIK|VESK/;

/**
 * Puts the header in capitals unless it names one of the brands above, in which case the
 * translated text keeps its own case. A header 'About us' becomes 'ABOUT US'. The short name is
 * put in capitals before it goes into the text, so it stays so either way.
 */
function headerText() {
  const brandShortName = translate('BRAND_SHORT_NAME').toUpperCase();
  const text = translate('LOBBY_HEADER', { brandShortName });
  const title = text.toUpperCase();
  return OWN_WRITING.test(title) ? text : title;
}

/** The home of guests without a hotel: what the brand offers in all its houses. */
export function HomeBrandScreen({ navigation }: ScreenProps<'BrandHome'>) {
  const dispatch = useAppDispatch();
  const { info, presets, guestServices } = useAppSelector(switchLevelData);
  const isBusy = useAppSelector(({ brand }) => brand.brandServicesFetching);
  // An empty preset counts as none here, since the fallback applies to every falsy value and not
  // just to a missing one.
  const barColor = String(presets?.app_top_nav_bg_color || color.primary);
  // An empty address also hides the booking button, which is shown only when this is not empty.
  const bookingUrl = String(presets?.app_feature_booking_url || '');

  useReportMounted();
  useEffect(() => {
    dispatch(pairingActions.getListOwnerRoom());
  }, [dispatch]);

  // Reads the flag at the time of the pull, so a change takes effect without a new render. With
  // the company app on, only the company's data is requested; otherwise both the room list and the
  // brand's data are. The pull control itself is always told that it is not refreshing, which
  // leaves the busy layer to show progress.
  function refresh() {
    if (config.enableCompanyApp) {
      dispatch(companyActions.companyGetAllDataRequest());
    } else {
      dispatch(pairingActions.getListOwnerRoom());
      dispatch(brandActions.brandGetAllDataRequest());
    }
  }

  // The order in the body matters: the background comes first to lie behind the list, the busy
  // layer last to lie over it. The bottom edge is left out of the safe area, so the list runs down
  // to the end of the screen.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="home-brand" backgroundColor={barColor} />
      <TopBar leftTitle={headerText()} icons={['left-menu']} resourceType="Brand" navigation={navigation} />
      <View style={styles.body}>
        <Background
          address={info?.lobby_background}
          veil={lookOf(true, presets)('app_home_row_bg_color', color.transparent)}
        />
        <SwipeList
          isBrandLobby
          nodes={guestServices?.lobby?.children}
          presets={presets}
          navigation={navigation}
          refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
          header={
            <>
              <Promotion
                isBrandLobby
                node={guestServices?.promotion}
                presets={presets}
                logo={info?.lobby_logo}
                navigation={navigation}
              />
              <PairToRoom isBrandLobby book_now_url={bookingUrl} showBookNowButton={Boolean(bookingUrl)} />
            </>
          }
        />
        {isBusy && (
          <BusyLayer
            isPassable
            veil={color.blackOpacity40Percent}
            color={String(presets?.app_loading_icon_color || color.primary)}
          />
        )}
      </View>
    </SafeAreaView>
  );
}
