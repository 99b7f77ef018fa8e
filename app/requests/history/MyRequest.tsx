/*
 * Shows one page of the guest's history from the account state, with the baskets above the active
 * and completed requests. Scrolling to the end brings older requests through usePages, and pulling
 * down turns back to newer ones. A press on a request hands its record over in the navigation
 * params and opens its page, while a press on a basket goes through openCart. The baskets show on
 * page 1 only, since they don't belong to any page of the history.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { accountActions } from '#/account/account-slice';
import { adviceFor } from '#/core/backend/failure-reason';
import { useChanged, useLastPress } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { demoModeIgnoreRoomNumber } from '#/core/utils/demo-mode';
import { dummyPreCheckInHistoryOrder } from '#/core/utils/demo-records';
import { type TranslationKey, translate } from '#/i18n/translate';
import { openMyRequestDetail } from '#/navigation/navigation-service';
import type { DrawerProps } from '#/navigation/screen-props';
import { RefreshControl } from '#/platform/touch/pull-to-refresh';
import { color } from '#/theme/color';
import { hotelColor, setBackgroundColorPreset } from '#/theme/preset-looks';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { DrawerHeader } from '#/widgets/DrawerHeader';
import { Icon } from '#/widgets/icons/Icon';
import { ChatInvitation } from '../ChatInvitation';
import { Separator } from '../detail/parts';
import type { PendingCart, RequestRecord } from '../request-records';
import { styles } from './MyRequest.styles';
import { openCart } from './open-cart';
import { CartRow, RequestRow } from './RequestRows';
import { sectionsOf } from './sections';
import { usePages } from './use-pages';

/**
 * In milliseconds, and used twice: for the drawer to slide away, and for a pressed basket, where
 * it equals the delay after which openCart navigates.
 */
const PAUSE = 1000;

const SectionTitle = ({ text }: { text: TranslationKey }) => (
  <>
    <AppText role="heading" style={styles.section}>
      {text}
    </AppText>
    <AppText style={styles.hint}>TAP_TO_VIEW_DETAILS</AppText>
    <Separator />
  </>
);

/** True once the drawer has slid away. */
function useHidden(isDrawerOpen: boolean) {
  // A drawer that is closed at the first render counts as away at once, without the pause.
  const [isAway, setAway] = useState(!isDrawerOpen);
  useEffect(() => {
    // Closing takes effect after 1000 ms, so the list stays visible while it slides. Opening again
    // within that time clears the timer, and the list isn't hidden halfway.
    const timer = setTimeout(() => setAway(!isDrawerOpen), isDrawerOpen ? 0 : PAUSE);
    return () => clearTimeout(timer);
  }, [isDrawerOpen]);
  // On opening, isAway is still true until the timer has fired. The second condition shows the
  // list in that very render.
  return isAway && !isDrawerOpen;
}

interface Props extends Pick<DrawerProps, 'navigation'> {
  /**
   * Left out, it counts as open, so the screen also works outside a drawer.
   */
  isDrawerOpen?: boolean;
}

/** What a guest has asked for and where it stands, with what still lies in their baskets. */
export function MyRequest({ navigation, isDrawerOpen = true }: Props) {
  const isHidden = useHidden(isDrawerOpen);
  const dispatch = useAppDispatch();
  const { myHistoryPayload, myHistoryFetching, myHistoryError } = useAppSelector(({ account }) => account);
  const presets = useAppSelector(({ property }) => property.presets);
  const background = useAppSelector((state) => setBackgroundColorPreset({ resource_type: 'Property' }, state));
  // Outside demo mode this is an empty object, and its missing id keeps it out of the list below.
  const sample = useAppSelector(demoModeIgnoreRoomNumber) ? (dummyPreCheckInHistoryOrder() as RequestRecord) : {};
  const { list, onScroll, turnBack, stay } = usePages();

  function close() {
    // A page turn that is still waiting would otherwise ask for older requests after the guest has
    // left.
    stay();
    navigation.goBack();
  }

  // Without a payload the page is 1 and both lists are empty, so the first render needs no case of
  // its own.
  const { currentPage = 1, orderHistoriesPayload = [], pendingHistoriesPayload } = myHistoryPayload ?? {};
  const carts = pendingHistoriesPayload?.pending_carts ?? [];
  const requests = sample.id ? [sample, ...orderHistoriesPayload] : orderHistoriesPayload;
  // A single request with the status failed gives no rows but hasActive true: the heading stands
  // alone, and the empty message stays away because requests isn't empty.
  const { active, hasActive, completed } = sectionsOf(requests);

  // A basket that was looked through may have become an order.
  const isChecking = useAppSelector(({ store }) => store.checkoutInventoryFetching);
  // Asks for the page on show, not the first one, so that the guest keeps their place.
  useChanged(isChecking, () => dispatch(accountActions.requestMyHistory({ page: currentPage })));

  // The basket in opening.pressed is compared by identity further down, so only the pressed row is
  // shown as busy.
  const opening = useLastPress<PendingCart>(PAUSE, openCart);
  function openDetail(request: RequestRecord) {
    // Stops the waiting page turn, so that the guest comes back to the page they left.
    stay();
    // Set before the page opens, so that the record is there for it to show.
    navigation.setParams({ orderHistoriesPayloadItem: request });
    openMyRequestDetail(navigation);
  }

  // An empty colour falls back too, not just a missing one, hence || and not ??.
  const tint = (key: string, fallback: string) => hotelColor(presets, key, fallback) || fallback;
  const look = { tint: tint('app_home_color_primary', color.darkGrayColor), background: background || color.white };
  // Takes look as it is, so the rows of both sections share one tint and background.
  const rowsOf = (section: readonly RequestRecord[]) =>
    section.map((request) => (
      <RequestRow key={request.id} {...look} request={request} onPress={() => openDetail(request)} />
    ));

  // A hidden screen only becomes transparent and stays mounted, so the list keeps its scroll
  // position. The error and the empty message exclude each other, and neither the empty message
  // nor a blank page is claimed while fetching: the busy layer lies over whatever rows are there.
  return (
    <SafeAreaView
      edges={['top', 'left', 'right']}
      style={[
        styles.screen,
        { backgroundColor: tint('app_top_nav_bg_color', color.primary), opacity: isHidden ? 0 : 1 },
      ]}
    >
      <DrawerHeader
        title={translate('MY_REQUEST').toUpperCase()}
        textColor={tint('app_home_text_top_nav', color.white)}
        onClose={close}
      />
      <View style={[styles.page, { backgroundColor: look.background }]}>
        <ScrollView
          ref={list}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={100}
          onScroll={onScroll}
          refreshControl={<RefreshControl refreshing={false} tintColor={look.tint} onRefresh={turnBack} />}
          contentContainerStyle={styles.content}
        >
          {currentPage > 1 && (
            <View style={styles.turned}>
              <Icon type="ion-icon" name="ios-arrow-up" size={24} color="#303030" />
              <AppText noTranslate style={styles.hint}>{`Page ${currentPage}`}</AppText>
            </View>
          )}
          {currentPage === 1 && carts.length > 0 && (
            <>
              <SectionTitle text="PENDING_REQUEST" />
              {carts.map((cart) => (
                <CartRow
                  key={`${cart.data?.store_name} ${cart.created_at}`}
                  {...look}
                  cart={cart}
                  isOpening={opening.pressed === cart}
                  onPress={() => opening.press(cart)}
                />
              ))}
            </>
          )}
          {hasActive && <SectionTitle text="ACTIVE_REQUEST" />}
          {rowsOf(active)}
          {completed.length > 0 && <SectionTitle text="COMPLETED_REQUEST" />}
          {rowsOf(completed)}
          {myHistoryError && (
            <AppText noTranslate role="alert" style={styles.empty}>
              {adviceFor(new Error(myHistoryError))}
            </AppText>
          )}
          {!(requests.length || myHistoryError || myHistoryFetching) && (
            <AppText style={styles.empty}>MY_REQUEST_YOU_CURRENTLY_DO_NOT</AppText>
          )}
          <ChatInvitation />
        </ScrollView>
        {myHistoryFetching && <BusyLayer isPassable color={tint('app_loading_icon_color', color.primary)} />}
      </View>
    </SafeAreaView>
  );
}
