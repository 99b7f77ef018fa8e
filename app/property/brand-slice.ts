/*
 * Holds the brand level of the app: its data and guest services, the hotels found by a search, and
 * the explore list. An action creator only shapes a payload, and the reducer entry of the same
 * name in capitals folds it into a new state object. Requests raise a fetching flag, and the
 * success or failure that the sagas in brand-worker.ts put afterwards lowers it.
 */
import type { GuestServices } from '#/core/service-tree';
import { defineActions, defineReducer } from '#/core/state/slice';
import type { ExploreList } from './explorer/explorer-rows';
import { type BrandInfo, type KeptLevel, keptLevel, type LevelRecord, type ListedProperty } from './property-records';

export interface BrandState extends KeptLevel<BrandInfo> {
  /**
   * Shared by the request for all data and the one for guest services, so it doesn't tell which of
   * them is running.
   */
  brandServicesFetching?: boolean;
  brandServicesError?: string;
  brandGetAllDataError?: string;
  /** The hotels that the search has found, page after page. */
  properties?: ListedProperty[] | null;
  exploreScrollerFetching?: boolean;
  exploreScrollerError?: string | null;
  explorePayload?: ExploreList;
  /** The language and the time of the explore list that is held. */
  exploreScrollerLogs?: { language: string; timestamp: number };
}

/**
 * Empty on purpose of the types: a field that is undefined hasn't been loaded or set yet, so
 * readers must allow for that.
 */
export const INITIAL_STATE: BrandState = {};

export const brandActions = defineActions({
  setBrandData: (brandPayload?: LevelRecord<BrandInfo>) => ({ brandPayload }),
  brandGetAllDataRequest: () => ({}),
  brandGetAllDataFailure: (error: string) => ({ error }),
  requestBrandGuestServices: () => ({}),
  brandGuestServicesSuccess: (brandServicePayload: GuestServices) => ({ brandServicePayload }),
  brandGuestServicesFailure: (brandServicesError: string) => ({ brandServicesError }),
  clearProperties: () => ({}),
  setProperties: (searchPropertiesPayload: ListedProperty[]) => ({ searchPropertiesPayload }),
  exploreScrollerListRequest: () => ({}),
  exploreScrollerListSuccess: (explorePayload: ExploreList) => ({ explorePayload }),
  exploreScrollerListFailure: (exploreError: string) => ({ exploreError }),
  setCheckExploreScrollerList: (data: { language: string; timestamp: number }) => ({ data }),
});

export const reducer = defineReducer<BrandState, typeof brandActions>(INITIAL_STATE, {
  // The kept fields are spread after the old state and so win over it.
  SET_BRAND_DATA: (state, { brandPayload }) => ({
    ...state,
    ...keptLevel(brandPayload),
    brandServicesFetching: false,
  }),
  BRAND_GET_ALL_DATA_REQUEST: (state) => ({ ...state, brandServicesFetching: true }),
  BRAND_GET_ALL_DATA_FAILURE: (state, { error }) => ({
    ...state,
    brandServicesFetching: false,
    brandGetAllDataError: error,
  }),
  REQUEST_BRAND_GUEST_SERVICES: (state) => ({ ...state, brandServicesFetching: true }),
  // Replaces the services alone; the brand data loaded earlier stays.
  BRAND_GUEST_SERVICES_SUCCESS: (state, { brandServicePayload }) => ({
    ...state,
    brandServicesFetching: false,
    guestServices: brandServicePayload,
  }),
  BRAND_GUEST_SERVICES_FAILURE: (state, { brandServicesError }) => ({
    ...state,
    brandServicesFetching: false,
    brandServicesError,
  }),
  // Null and undefined both count as an empty list when the next page is added.
  CLEAR_PROPERTIES: (state) => ({ ...state, properties: null }),
  // Adds to what is held: 20 hotels and a page of 10 make 30. Duplicates aren't filtered out, so a
  // new search has to clear the list first.
  SET_PROPERTIES: (state, { searchPropertiesPayload }) => ({
    ...state,
    properties: [...(state.properties ?? []), ...searchPropertiesPayload],
  }),
  EXPLORE_SCROLLER_LIST_REQUEST: (state) => ({ ...state, exploreScrollerFetching: true, exploreScrollerError: null }),
  EXPLORE_SCROLLER_LIST_SUCCESS: (state, { explorePayload }) => ({
    ...state,
    exploreScrollerFetching: false,
    explorePayload,
  }),
  // An explore list that was loaded before stays in place beside the error.
  EXPLORE_SCROLLER_LIST_FAILURE: (state, { exploreError }) => ({
    ...state,
    exploreScrollerFetching: false,
    exploreScrollerError: exploreError,
  }),
  SET_CHECK_EXPLORE_SCROLLER_LIST: (state, { data }) => ({ ...state, exploreScrollerLogs: data }),
});
