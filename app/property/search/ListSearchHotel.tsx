/*
 * Lets a guest find a hotel by name and then visit it or open a chat with it, depending on the
 * isHotelChat param. Typing goes through type, which updates the field and searches once the text
 * is long enough; useHotelSearch holds the result that HotelSearchPage displays. A press on a row
 * goes through useLastPress before openHotel acts on it. Meanwhile the screen asks for the
 * device's location and shows distances only when permission is granted.
 */
import { useEffect, useState } from 'react';
import { TextInput, View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useLastPress } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { RefreshControl } from '#/platform/touch/pull-to-refresh';
import { chatWithHotel, visitHotel } from '#/property/hotel-choice';
import { locationActions } from '#/property/location-slice';
import type { ListedProperty } from '#/property/property-records';
import { openLobby, useHotelLoaded } from '#/property/use-hotel-loaded';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { HotelRow } from './HotelRow';
import { HotelSearchPage } from './HotelSearchPage';
import { styles } from './HotelSearchPage.styles';
import { useHotelSearch } from './use-hotel-search';

/** Whoever taps along the rows is taken to the last one. */
const CHOICE_PAUSE = 2000;

/** Fewer letters find too much. */
const isSearchable = (text: string) => text.trim().length > 2;

/**
 * The text belongs to the screen, so that showing all hotels can clear it; only the focus is kept
 * here. The placeholder disappears on focus, but aria-label still names the field.
 */
function SearchField({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const [isFocused, setFocused] = useState(false);
  const ink = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_brand_text_top_nav', color.appBrandTextTopNav),
  );
  return (
    <View style={[styles.field, isFocused && styles.focused]}>
      <Icon name="search" size={20} color={ink} />
      <TextInput
        value={text}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        aria-label={translate('SEARCH_HOTEL')}
        placeholder={isFocused ? '' : translate('SEARCH_HOTEL')}
        placeholderTextColor={ink}
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="search"
        style={styles.input}
      />
    </View>
  );
}

/**
 * Takes the mode first and returns the handler for a chosen hotel, which is the shape useLastPress
 * is given.
 */
const openHotel = (isHotelChat: boolean) => (hotel: ListedProperty) => {
  // Chat needs actions.property_id, so in that mode a hotel without one opens nothing. Visiting
  // has no such condition here.
  if (!isHotelChat) visitHotel(hotel);
  else if (hotel.actions?.property_id) chatWithHotel(hotel, () => navigate('MessageList'));
};

/** The brand's hotels, to visit one or to chat with it. */
export function ListSearchHotel({ route }: ScreenProps<'ListSearchHotel'>) {
  const isHotelChat = Boolean(route.params?.isHotelChat);
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  // Covers the page with the busy layer while a hotel's data is loading, separately from the
  // spinner inside the pressed row.
  const isLoadingHotel = useAppSelector((state) => state.property.fetching);
  const gpsPermission = useAppSelector((state) => state.location.gpsPermission);
  // pressed is compared by id below, to mark the row that was chosen.
  const { pressed, press } = useLastPress(CHOICE_PAUSE, openHotel(isHotelChat));
  useHotelLoaded(openLobby);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a permission that has just been given may tell the place
  useEffect(() => {
    // Runs on opening and again whenever gpsPermission changes, so permission granted while the
    // screen is open leads to a new location request.
    dispatch(locationActions.requestGpsLocation());
  }, [gpsPermission, dispatch]);
  const { search, ...found } = useHotelSearch(isHotelChat);

  // The field follows each keystroke, but short text sends no search. Typing "Par" searches;
  // deleting back to "Pa" updates the field and leaves the earlier search standing. Spaces at the
  // ends do not count towards the length, yet they are passed on with the text.
  function type(next: string) {
    setText(next);
    if (isSearchable(next)) search(next);
  }
  // Pulling down repeats the search for the text in the field. With "Pa", too short to search, it
  // passes undefined, so the list is refreshed without those letters.
  const searchAnew = () => search(isSearchable(text) ? text : undefined);
  // Calls search directly, because type('') would only empty the field: an empty text is not
  // searchable.
  function showAll() {
    setText('');
    search();
  }

  return (
    <HotelSearchPage
      title="HOTEL_PARTNERS"
      field={<SearchField text={text} onChange={type} />}
      found={found}
      onShowAll={showAll}
      isOpening={isLoadingHotel}
      refreshControl={<RefreshControl refreshing={false} onRefresh={searchAnew} />}
      renderHotel={(hotel) => (
        <HotelRow
          name={hotel.hotel_name}
          icon={hotel.icon}
          detail={isHotelChat ? translate('TALVEN_CHAT_SELECT_TO_START') : hotel.desc}
          distance={gpsPermission === 'granted' ? hotel.distance_mi : undefined}
          isOpening={hotel.id === pressed?.id}
          onPress={() => press(hotel)}
        />
      )}
    />
  );
}
