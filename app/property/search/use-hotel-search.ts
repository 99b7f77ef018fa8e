import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { brandActions } from '#/property/brand-slice';
import { propertyActions } from '#/property/property-slice';

/** The hotels that a search finds, page after page: the nearest first, or those that fit a text. */
export function useHotelSearch(isHotelChat = false) {
  const dispatch = useAppDispatch();
  const hotels = useAppSelector((state) => state.brand.properties);
  const { searchPropertiesFetching, searchPropertiesAction, searchPropertiesPayload, searchPropertiesError } =
    useAppSelector((state) => state.property);

  function search(searchString?: string) {
    dispatch(brandActions.clearProperties());
    dispatch(propertyActions.requestSearchProperties({ isHotelChat, page: 1, ...(searchString && { searchString }) }));
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => search(), []);

  function loadMore() {
    const { current_page = 1, total_pages = 1 } = searchPropertiesPayload ?? {};
    if (current_page === total_pages) return;
    const page = (searchPropertiesAction?.page ?? 1) + 1;
    dispatch(propertyActions.requestSearchProperties({ ...searchPropertiesAction, page }));
  }

  return {
    hotels: hotels ?? [],
    isSearching: Boolean(searchPropertiesFetching),
    error: searchPropertiesFetching ? undefined : searchPropertiesError,
    hasFoundNone: hotels?.length === 0,
    search,
    loadMore,
    /** Asks once more for the page that didn't come. */
    retry: () => dispatch(propertyActions.requestSearchProperties(searchPropertiesAction)),
  };
}
