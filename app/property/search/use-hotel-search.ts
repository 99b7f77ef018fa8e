import { useEffect, useRef } from 'react';
import { useScreenFocused } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { brandActions } from '#/property/brand-slice';
import { type PropertySearch, propertyActions } from '#/property/property-slice';

/** The hotels that a search finds, page after page: the nearest first, or those that fit a text. */
export function useHotelSearch(isHotelChat = false) {
  const dispatch = useAppDispatch();
  const hotels = useAppSelector((state) => state.brand.properties);
  const { searchPropertiesFetching, searchPropertiesAction, searchPropertiesPayload, searchPropertiesError } =
    useAppSelector((state) => state.property);

  const isFocused = useScreenFocused();
  const asked = useRef<PropertySearch>(undefined);

  function ask(question: PropertySearch) {
    asked.current = question;
    dispatch(propertyActions.requestSearchProperties(question));
  }

  function search(searchString?: string) {
    dispatch(brandActions.clearProperties());
    ask({ isHotelChat, page: 1, ...(searchString && { searchString }) });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: at the opening, and when another list has searched meanwhile
  useEffect(() => {
    if (isFocused && (!asked.current || asked.current !== searchPropertiesAction)) search(asked.current?.searchString);
  }, [isFocused]);

  function loadMore() {
    const { current_page = 1, total_pages = 1 } = searchPropertiesPayload ?? {};
    if (current_page === total_pages) return;
    ask({ ...searchPropertiesAction, page: (searchPropertiesAction?.page ?? 1) + 1 });
  }

  return {
    hotels: hotels ?? [],
    isSearching: Boolean(searchPropertiesFetching),
    error: searchPropertiesFetching ? undefined : searchPropertiesError,
    hasAnswer: Boolean(hotels),
    hasFoundNone: hotels?.length === 0,
    search,
    loadMore,
    /** Asks once more for the page that didn't come. */
    retry: () => ask({ ...searchPropertiesAction }),
  };
}
