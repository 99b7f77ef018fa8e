/*
 * Lists the entries that useHistory gathers and opens one in full when it is pressed. Pulling asks
 * for the first page again, and reaching the end asks for the next one if the list has moved
 * since. Neither this screen nor the hook requests anything on mounting: they show what the store
 * holds and follow its changes. A failure appears in place of the list when there are no entries,
 * and below them otherwise.
 */
import { useRef } from 'react';
import { FlatList, Pressable, View } from 'react-native';
import { adviceFor } from '#/core/backend/failure-reason';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { isBrowser } from '#/platform/device/device';
import { RefreshControl } from '#/platform/touch/pull-to-refresh';
import { PlaceRow, PropertyRow, Separator, SummaryRow } from '#/requests/detail/parts';
import { styles as cards } from '#/requests/history/RequestRows.styles';
import type { UserHistoryItem } from '#/requests/request-records';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { shownCost } from './history-entry';
import { styles } from './UserHistoryOrder.styles';
import { useHistory } from './use-history';

/**
 * The picture falls back from the property's icon to the brand's. The price comes from shownCost,
 * which is empty for a request.
 */
const EntryRow = ({ entry, onPress }: { entry: UserHistoryItem; onPress: () => void }) => {
  const { fIcon, fTitle = '', pColor = '', fAvatar, brandIcon, propertyName, roomNumber, fCreatedTime = '' } = entry;
  return (
    <Pressable role="button" style={({ pressed }) => [cards.card, pressed && cards.pressed]} onPress={onPress}>
      <SummaryRow icon={fIcon} title={fTitle} price={shownCost(entry)} tint={pColor} />
      <Separator />
      <PropertyRow label={translate('REQUESTED_AT')} picture={fAvatar ?? brandIcon} name={propertyName} />
      <PlaceRow place={roomNumber} time={fCreatedTime} tint={pColor} />
    </Pressable>
  );
};

/** Everything that the guest has asked for and ordered, in all hotels. */
export function UserHistoryOrder({ navigation }: ScreenProps<'UserOrderHistoryList'>) {
  const { entries, isFetching, isPulled, error, askNext, pull } = useHistory();
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const spinner = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_loading_icon_color', color.primary),
  );
  // An old failure is withheld while a fetch runs, so it disappears as soon as somebody retries.
  // The empty string means that there is nothing to tell.
  const reason = error && !isFetching ? adviceFor(new Error(error)) : '';

  // The end is in sight from the start where little has been ordered: only a fling asks for more.
  const hasMoved = useRef(false);
  // Kept in a ref because a browser calls this for each scroll event, and none of them should
  // cause a render.
  const move = () => {
    hasMoved.current = true;
  };
  // One movement allows one request at most. A short list that reports its end on layout asks for
  // nothing; after a fling the next report calls askNext, and another without movement does
  // nothing. The mark is cleared even if askNext declines because a fetch is running.
  function reachEnd() {
    if (hasMoved.current) askNext();
    hasMoved.current = false;
  }

  // An empty list stays mounted during a fetch, since the message needs both no entries and no
  // fetch. Index keys do here because entries are appended or replaced as a whole. A pull has its
  // own spinner, so the busy layer is left out for it.
  return (
    <View style={styles.page}>
      <StatusBarStyle screenName="user-profile" />
      <View style={styles.band}>
        <AppText role="heading" upperCase style={styles.bandText}>
          ACCOUNT_ACTIVITY
        </AppText>
      </View>
      {!entries.length && !isFetching ? (
        <View style={styles.nothing}>
          <AppText noTranslate preset="INSTRUCTION_X_LARGE" style={styles.nothingText}>
            {reason || translate('NO_ORDER_HISTORIES')}
          </AppText>
          {reason ? <AppButton preset="ROUNDED_BUTTON" label="RETRY" onPress={pull} /> : null}
        </View>
      ) : (
        <FlatList
          data={entries}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={[styles.list, isLandscape && styles.landscapeEnd]}
          refreshControl={<RefreshControl refreshing={isPulled} tintColor={spinner} onRefresh={pull} />}
          onMomentumScrollBegin={move}
          // A browser tells of no fling.
          onScroll={isBrowser ? move : undefined}
          onEndReachedThreshold={0.01}
          onEndReached={reachEnd}
          ListFooterComponent={
            reason ? (
              <AppText noTranslate style={styles.error}>
                {reason}
              </AppText>
            ) : null
          }
          renderItem={({ item }) => (
            <EntryRow
              entry={item}
              onPress={() => navigation.navigate('UserHistoryOrderDetail', { userHistoriesPayloadItem: item })}
            />
          )}
        />
      )}
      {isFetching && !isPulled && <BusyLayer isPassable color={spinner} />}
    </View>
  );
}
