/*
 * Keeps the current hotel and the lists and lookups around it: hotels nearby, a search, rooms,
 * delivery places, staff and chat. An action creator names its payload, and the reducer case of
 * the same name folds it into the state; the workers do the loading between a request and its
 * outcome. Loading a hotel, loading its guest services and a pull to refresh share `fetching`, so
 * whichever ends first lowers it for the others too. Lists differ in what a new request does to
 * the old result: some keep it on screen, others empty it at once.
 */
import type { Id } from '#/core/records';
import { requestCases } from '#/core/state/request-cases';
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { getTimestamp } from '#/core/timestamps';
import {
  type KeptLevel,
  keptLevel,
  type LevelRecord,
  type NearestProperty,
  type PairedProperty,
  type PropertyInfo,
} from './property-records';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface PropertyRequest {
  id: Id;
  /** "unpairRooms" also ends the pairing once the hotel's data has been asked for. */
  events?: 'unpairRooms';
}

export interface PropertySearch {
  page?: number;
  isHotelChat?: boolean;
  searchString?: string;
}

export interface SearchPaging {
  current_page?: number;
  total_pages?: number;
}

/**
 * `counter` tells how many polls have gone before this one and counts as 0 when it is missing. It
 * matters only together with `enablePolling`.
 */
export interface ServicesRequest {
  counter?: number;
  enablePolling?: boolean;
}

export interface PropertyRoom {
  id: Id;
  number: string;
  reservation_name?: string;
  guest_names?: string;
}

export interface DeliveryLocation {
  id: Id;
  name: string;
}

export interface PropertyChat {
  property_id?: Id;
  property_name?: string;
  property_smooch_app_id?: string;
  property_smooch_user_jwt?: string;
}

/**
 * `openChat` opens the chat window as well, provided that the answer brings a token. `title` goes
 * before the hotel's own name as the heading of that window.
 */
export interface PropertyChatRequest {
  propertyId: Id;
  title?: string;
  openChat?: boolean;
}

export interface StaffMember {
  user_id?: Id;
  first_name?: string;
  last_name?: string;
  avatar?: string | null;
  /** "online", "none" or another text. */
  status?: string;
  /** The kind of request that a default user answers. */
  fulfillment_type?: string;
}

export interface PropertyStaff {
  staffs?: StaffMember[];
  default_users?: StaffMember[];
}

/**
 * The hotel's record lies flat beside the flags of the requests: `info` is the current hotel, and
 * without it there is none.
 */
export interface PropertyState extends KeptLevel<PropertyInfo> {
  /** When the hotel's record was last replaced, in milliseconds. */
  propertyTimestamp?: number;
  /** A load of the hotel or of its guest services is under way, or a pull to refresh. */
  fetching?: boolean;
  /** A hotel is being loaded: only its answer ends this. */
  infoFetching?: boolean;
  /**
   * The last request for a hotel. It stays after the answer, so it doesn't tell whether a load is
   * still under way.
   */
  action?: PropertyRequest;
  /**
   * Null from the start of a load; a message once that load has failed. The hotel that was there
   * before stays beside it.
   */
  error?: string | null;

  nearestPropertiesFetching: boolean;
  nearestPropertiesError: string | null;
  nearestPropertiesPayload: NearestProperty[] | null;
  /** Where the device was when the list was fetched. */
  nearestPropertiesPosition?: Position;

  searchPropertiesFetching?: boolean;
  searchPropertiesAction?: PropertySearch;
  /**
   * Only the page numbers of the search. The hotels it found are kept in the brand's slice.
   */
  searchPropertiesPayload?: SearchPaging | null;
  searchPropertiesError?: string | null;
  /**
   * Null while a search runs and after one that failed; set only when a search succeeds.
   */
  searchPropertiesTimeStamp?: number | null;
  /** Where the search on screen began; nothing when nobody knew where the device was. */
  searchedFrom?: Position;

  propertyServicesAction?: ServicesRequest;
  propertyServicesError?: string;

  roomNumbersFetching?: boolean;
  roomNumbersPayload?: PropertyRoom[] | null;
  roomNumbersError?: string | null;
  locationsFetching?: boolean;
  locationsPayload?: DeliveryLocation[];
  locationsError?: string | null;
  propertySmoochFetching?: boolean;
  propertySmoochPayload?: PropertyChat;
  propertySmoochError?: string | null;
  requestStaffsFetching?: boolean;
  /**
   * Null from the moment of asking, and still null when the request has failed.
   */
  requestStaffsPayload?: PropertyStaff | null;
  /** Whether the room that was last asked about is paired. */
  room_status_paired?: boolean | null;
}

/**
 * Only the fields that must have a value are listed. The others begin as undefined, which reads as
 * "not asked yet".
 */
export const INITIAL_STATE: PropertyState = {
  nearestPropertiesFetching: false,
  nearestPropertiesError: null,
  nearestPropertiesPayload: null,
};

/**
 * A creator returns nothing but its payload. Its name in capitals is the reducer's case, so
 * setPropertyData belongs to SET_PROPERTY_DATA, and renaming one means renaming the other.
 */
export const propertyActions = defineActions({
  setPropertyData: (propertyPayload?: LevelRecord<PropertyInfo> | null) => ({ propertyPayload }),
  setPropertyFromPairingData: (pairingPayload?: PairedProperty | null) => ({ pairingPayload }),
  updatePropertyTimeStamp: () => ({}),
  propertyGetAllDataRequest: (requestAction: PropertyRequest) => ({ requestAction }),
  propertyGetAllDataFailure: (error: string) => ({ error }),

  requestNearestProperties: (nearestPropertiesAction?: unknown) => ({ nearestPropertiesAction }),
  nearestPropertiesSuccess: (
    nearestPropertiesPayload?: NearestProperty[] | null,
    nearestPropertiesPosition?: Position,
  ) => ({ nearestPropertiesPayload, nearestPropertiesPosition }),
  nearestPropertiesFailure: (nearestPropertiesError: string) => ({ nearestPropertiesError }),

  requestSearchProperties: (searchPropertiesAction?: PropertySearch) => ({ searchPropertiesAction }),
  searchPropertiesSuccess: (searchPropertiesPayload: SearchPaging | null, searchedFrom?: Position) => ({
    searchPropertiesPayload,
    searchedFrom,
  }),
  searchPropertiesFailure: (searchPropertiesError: string) => ({ searchPropertiesError }),

  requestPropertyGuestServices: (propertyServicesAction?: ServicesRequest) => ({ propertyServicesAction }),
  propertyGuestServicesSuccess: (propertyServicesPayload: Pick<LevelRecord<PropertyInfo>, 'guest_services'>) => ({
    propertyServicesPayload,
  }),
  propertyGuestServicesFailure: (propertyServicesError: string) => ({ propertyServicesError }),

  pullToRequest: (pullToRequestAction?: unknown) => ({ pullToRequestAction }),
  pullToRequestSuccess: () => ({}),
  pullToRequestFailure: (pullToRequestError: string) => ({ pullToRequestError }),
  pullToRequestReset: () => ({}),

  requestRoomNumbers: () => ({}),
  roomNumbersSuccess: (roomNumbersPayload: PropertyRoom[]) => ({ roomNumbersPayload }),
  roomNumbersFailure: (roomNumbersError: string) => ({ roomNumbersError }),
  clearRoomNumbers: () => ({}),
  requestLocations: () => ({}),
  locationsSuccess: (locationsPayload: DeliveryLocation[]) => ({ locationsPayload }),
  locationsFailure: (locationsError: string) => ({ locationsError }),
  resetLocationAndRoomFetching: () => ({}),

  requestPropertySmooch: (propertyIdAction: PropertyChatRequest) => ({ propertyIdAction }),
  propertySmoochSuccess: (propertySmoochPayload: PropertyChat) => ({ propertySmoochPayload }),
  propertySmoochFailure: (propertySmoochError: string) => ({ propertySmoochError }),

  requestRoomStatus: (room_id: Id) => ({ room_id }),
  requestRoomStatusSuccess: (roomStatusPayload: { paired?: boolean }) => ({ roomStatusPayload }),
  requestRoomStatusFailure: () => ({}),
  requestStaffs: (requestStaffsAction?: unknown) => ({ requestStaffsAction }),
  requestStaffsSuccess: (requestStaffsPayload: PropertyStaff) => ({ requestStaffsPayload }),
  requestStaffsFailure: (requestStaffsError: string) => ({ requestStaffsError }),

  startup: () => ({}),
});

/** What was found stays until something newer is. */
const lookUp = requestCases(propertyActions, { keepsPayload: true });

/**
 * The cases build a new object from `...state` and then name what changes. The spread has to come
 * first, or the old values would overwrite the new ones.
 */
export const reducer = defineReducer<PropertyState, typeof propertyActions>(INITIAL_STATE, {
  // Replaces the record rather than merging it: a part that the payload lacks becomes undefined.
  // An empty payload thus takes the hotel, its services, its presets and its time away, but leaves
  // the time stamp of the presets. Null is turned into undefined because the default value in
  // keptLevel steps in only for undefined.
  SET_PROPERTY_DATA: (state, { propertyPayload }) => ({
    ...state,
    ...keptLevel(propertyPayload ?? undefined),
    presetsTimestamp: propertyPayload ? propertyPayload.presets_timestamp : state.presetsTimestamp,
    propertyTimestamp: propertyPayload ? Date.now() : undefined,
    fetching: false,
    infoFetching: false,
  }),
  // Unlike SET_PROPERTY_DATA, an empty payload changes nothing here. The flags are left alone too,
  // so a load of a hotel that is under way stays marked as such.
  SET_PROPERTY_FROM_PAIRING_DATA: (state, { pairingPayload }) =>
    pairingPayload
      ? {
          ...state,
          info: pairingPayload.property,
          guestServices: pairingPayload.property_guest_services,
          presets: pairingPayload.property_presets,
          presetsTimestamp: pairingPayload.property_presets_timestamp,
          propertyTimestamp: Date.now(),
        }
      : state,
  // Makes the record count as new without touching its contents.
  UPDATE_PROPERTY_TIME_STAMP: (state) => ({ ...state, propertyTimestamp: Date.now() }),
  // The former hotel stays in place during the load, so pages that read `info` don't go blank.
  PROPERTY_GET_ALL_DATA_REQUEST: (state, { requestAction }) => ({
    ...state,
    fetching: true,
    infoFetching: true,
    action: requestAction,
    error: null,
  }),
  PROPERTY_GET_ALL_DATA_FAILURE: (state, { error }) => ({ ...state, fetching: false, infoFetching: false, error }),

  // The former list and its position stay while a new one is fetched, and also if that fails.
  REQUEST_NEAREST_PROPERTIES: (state) => ({
    ...state,
    nearestPropertiesFetching: true,
    nearestPropertiesError: null,
  }),
  // List and position are replaced together, so that the position always tells where this very
  // list was true. A missing position overwrites the former one as well.
  NEAREST_PROPERTIES_SUCCESS: (state, { nearestPropertiesPayload, nearestPropertiesPosition }) => ({
    ...state,
    nearestPropertiesFetching: false,
    nearestPropertiesPayload: nearestPropertiesPayload ?? null,
    nearestPropertiesPosition,
  }),
  NEAREST_PROPERTIES_FAILURE: (state, { nearestPropertiesError }) => ({
    ...state,
    nearestPropertiesFetching: false,
    nearestPropertiesError,
  }),

  // Here the old page numbers go at once. `searchedFrom` stays, because a further page has to be
  // counted from the place where the first one began.
  REQUEST_SEARCH_PROPERTIES: (state, { searchPropertiesAction }) => ({
    ...state,
    searchPropertiesFetching: true,
    searchPropertiesAction,
    searchPropertiesError: null,
    searchPropertiesPayload: null,
    searchPropertiesTimeStamp: null,
  }),
  // The origin is stored with its page. A search without a known position sets it to undefined, so
  // no origin of an earlier search lingers.
  SEARCH_PROPERTIES_SUCCESS: (state, { searchPropertiesPayload, searchedFrom }) => ({
    ...state,
    searchPropertiesFetching: false,
    searchPropertiesPayload,
    searchedFrom,
    searchPropertiesTimeStamp: getTimestamp(),
  }),
  SEARCH_PROPERTIES_FAILURE: (state, { searchPropertiesError }) => ({
    ...state,
    searchPropertiesFetching: false,
    searchPropertiesError,
  }),

  // `infoFetching` isn't raised: a menu on its way must not pass for a hotel on its way.
  REQUEST_PROPERTY_GUEST_SERVICES: (state, { propertyServicesAction }) => ({
    ...state,
    fetching: true,
    propertyServicesAction,
  }),
  // Replaces the menu alone; the hotel's info and presets stay as they are.
  PROPERTY_GUEST_SERVICES_SUCCESS: (state, { propertyServicesPayload }) => ({
    ...state,
    fetching: false,
    guestServices: propertyServicesPayload.guest_services,
  }),
  PROPERTY_GUEST_SERVICES_FAILURE: (state, { propertyServicesError }) => ({
    ...state,
    fetching: false,
    propertyServicesError,
  }),

  // Raises the shared flag. A hotel that is loaded during the pull lowers it already with its own
  // answer, before the pull reports its end.
  PULL_TO_REQUEST: (state) => ({ ...state, fetching: true }),
  PULL_TO_REQUEST_SUCCESS: (state) => ({ ...state, fetching: false }),
  PULL_TO_REQUEST_FAILURE: (state) => ({ ...state, fetching: false }),
  // Lowers the flag without any outcome. If a hotel is still being loaded, `infoFetching` goes on
  // saying so.
  PULL_TO_REQUEST_RESET: (state) => ({ ...state, fetching: false }),

  ...lookUp('requestRoomNumbers', 'roomNumbers'),
  // A new request keeps the rooms that were found before, so this is what really empties them.
  CLEAR_ROOM_NUMBERS: (state) => ({
    ...state,
    roomNumbersFetching: false,
    roomNumbersPayload: null,
    roomNumbersError: null,
  }),
  ...lookUp('requestLocations', 'locations'),
  // Ends only the waiting; lists and error texts remain.
  RESET_LOCATION_AND_ROOM_FETCHING: (state) => ({ ...state, locationsFetching: false, roomNumbersFetching: false }),

  ...lookUp('requestPropertySmooch', 'propertySmooch'),

  // Null means "not known". The answer about the former room is dropped at once, so that it can't
  // be taken for the answer about this one.
  REQUEST_ROOM_STATUS: (state) => ({ ...state, room_status_paired: null }),
  REQUEST_ROOM_STATUS_SUCCESS: (state, { roomStatusPayload }) => ({
    ...state,
    room_status_paired: roomStatusPayload.paired,
  }),
  // A failure leaves the status unknown instead of claiming that the room isn't paired.
  REQUEST_ROOM_STATUS_FAILURE: (state) => ({ ...state, room_status_paired: null }),
  // The staff of the last request go at once, unlike rooms and delivery places, which stay until
  // newer ones arrive.
  REQUEST_STAFFS: (state) => ({ ...state, requestStaffsFetching: true, requestStaffsPayload: null }),
  REQUEST_STAFFS_SUCCESS: (state, { requestStaffsPayload }) => ({
    ...state,
    requestStaffsFetching: false,
    requestStaffsPayload,
  }),
  REQUEST_STAFFS_FAILURE: (state) => ({ ...state, requestStaffsFetching: false }),

  // Forgets the hotels nearby but keeps the current hotel and the last search.
  STARTUP: (state) => ({
    ...state,
    nearestPropertiesFetching: false,
    nearestPropertiesError: null,
    nearestPropertiesPayload: null,
  }),
});

/** The presets that a hotel's own pages read: the hotel's, or its brand's while no hotel has any. */
export const lobbyPresets = ({ property, brand } = currentState()) => property.presets ?? brand.presets;
