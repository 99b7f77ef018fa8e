/*
 * Lays out a hotel search: top bar, search field, scrolling list and, below the last row, the
 * outcome of the search. It fetches nothing itself; the screen passes in the field, the search
 * result and a function that draws a hotel. Scrolling near the end calls loadMore, while the
 * remaining parts of the result go to SearchOutcome as the list's footer. Bar and spinner colours
 * come from the presets, with the primary colour handed over as the default.
 */
import type { ReactElement, ReactNode } from 'react';
import { FlatList, type FlatListProps, KeyboardAvoidingView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { styles } from './HotelSearchPage.styles';
import { SearchOutcome } from './SearchOutcome';
import type { useHotelSearch } from './use-hotel-search';

/**
 * Derived from the hook's return value, so the page follows changes to the hook. The import is
 * type-only, and the page never runs the hook.
 */
type Found = ReturnType<typeof useHotelSearch>;

interface HotelSearchPageProps extends Pick<FlatListProps<Found['hotels'][number]>, 'refreshControl'> {
  title: TranslationKey;
  /** Narrows the search. */
  field: ReactNode;
  /**
   * The hook's search function is not among these: starting a new search belongs to the screen
   * that owns the field.
   */
  found: Pick<Found, 'hotels' | 'isSearching' | 'error' | 'hasFoundNone' | 'retry' | 'loadMore'>;
  renderHotel: (hotel: Found['hotels'][number]) => ReactElement;
  onShowAll: () => void;
  /** A hotel that was chosen is on its way. */
  isOpening?: boolean;
}

/** Hotels to choose from, below the field that finds them. */
export function HotelSearchPage({
  title,
  field,
  found: { hotels, loadMore, ...outcome },
  renderHotel,
  onShowAll,
  isOpening,
  refreshControl,
}: HotelSearchPageProps) {
  const presets = useAppSelector(switchLevelPresets);
  const barColor = getPresetByKey(null, presets, 'app_top_nav_bg_color', color.primary);
  const spinnerColor = getPresetByKey(null, presets, 'app_loading_icon_color', color.primary);
  // Rows are keyed by position, so a hotel that occurs twice causes no key clash, but state kept
  // inside a row would stay with the position and not the hotel. With "handled", a tap on a row
  // works while the keyboard is open instead of only closing it. The threshold of 0.2 asks for
  // more once the end is within a fifth of the list's visible height.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="list-search-hotel" backgroundColor={barColor} />
      <TopBar resourceType="Brand" title={translate(title)} />
      <KeyboardAvoidingView style={styles.page} behavior="padding">
        <View style={[styles.search, { backgroundColor: barColor }]}>{field}</View>
        <FlatList
          data={hotels}
          keyExtractor={(_, index) => String(index)}
          style={styles.list}
          contentContainerStyle={styles.rows}
          keyboardShouldPersistTaps="handled"
          refreshControl={refreshControl}
          onEndReached={loadMore}
          onEndReachedThreshold={0.2}
          renderItem={({ item }) => renderHotel(item)}
          ListFooterComponent={<SearchOutcome {...outcome} spinnerColor={spinnerColor} onShowAll={onShowAll} />}
          ListFooterComponentStyle={styles.footer}
        />
        {isOpening && <BusyLayer color={spinnerColor} veil={color.blackOpacity40Percent} />}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}
