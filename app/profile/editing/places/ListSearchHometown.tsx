/*
 * Looks up a hometown on the server side of the location slice and hands the chosen place to the
 * screen that opened this one. Typing dispatches a request; the places, the loading flag and the
 * error come back through the store. The text isn't matched against the places here: `find` shows
 * what the store holds, less those that placeName has no name for.
 */
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { locationActions, type Place } from '#/property/location-slice';
import { SearchPage } from '#/widgets/SearchPage';
import { placeName } from './place-name';

const SHORTEST = 3;

/**
 * Spaces around the text don't count: "ab " has two letters, so it neither asks nor lists.
 */
const isLongEnough = (text: string) => text.trim().length >= SHORTEST;

/** Finds a city, a state or a country by its name. */
export function ListSearchHometown({ navigation, route }: ScreenProps<'ListSearchHometown'>) {
  const { onHometownSelected } = route.params ?? {};
  const dispatch = useAppDispatch();
  const {
    hometownLocationPayload: places = [],
    hometownLocationFetching: isLoading,
    hometownLocationError: error,
  } = useAppSelector(({ location }) => location);

  // The length comes first, so a text that is too short asks for more letters even after a failed
  // search.
  function messageOf(text: string) {
    if (!isLongEnough(text)) return translate('PLEASE_ENTER_THREE');
    if (!error) return translate('NO_RESULTS_FOUND');
    return `${translate('SOMETHING_WENT_WRONG_ONE')} ${translate('SOMETHING_WENT_WRONG_TWO')}`;
  }

  return (
    <SearchPage<Place>
      screenName="list-search-hometown"
      placeholder="SEARCH"
      isOnlySearch
      find={(text) => (isLongEnough(text) && !error ? places.filter(placeName) : [])}
      onSearch={(text) => isLongEnough(text) && dispatch(locationActions.requestHometownLocation(text))}
      nameOf={placeName}
      messageOf={messageOf}
      isLoading={isLoading}
      onChoose={(place) => {
        // Without a handler a choice has nowhere to go, and the page stays open.
        if (!onHometownSelected) return;
        onHometownSelected(place);
        navigation.goBack();
      }}
      onClose={() => navigation.goBack()}
    />
  );
}
