/*
 * Keeps what is known of places: the device's permission and position, towns found for a search,
 * and the states of a country. Each lookup goes from a request, which raises its fetching flag, to
 * a success or failure, which lowers it. The reducer only records these steps; the position and
 * the answers reach it as payloads of actions.
 */
import type { Id } from '#/core/records';
import { requestCases } from '#/core/state/request-cases';
import { defineActions, defineReducer } from '#/core/state/slice';
import { getTimestamp } from '#/core/timestamps';
import type { DevicePosition } from '#/platform/position';

/** A place that somebody may call their home town. */
export interface Place {
  id: Id;
  label_country?: string;
  label_states?: string;
  label_cities?: string;
}

export interface CountryState {
  id: number;
  name: string;
  code: string;
}

export interface LocationState {
  gpsPermissionFetching?: boolean;
  /** "granted", "denied" while it may be asked for, "blocked", or why it couldn't be read. */
  gpsPermission?: string;
  gpsLocationFetching?: boolean;
  gpsLocationPayload?: DevicePosition;
  gpsLocationError?: string | null;
  /**
   * Set with a position and not touched by a failure, so it tells the age of the position that is
   * kept.
   */
  gpsLocationTimeStamp?: number;

  hometownLocationFetching?: boolean;
  hometownLocationAction?: string;
  hometownLocationPayload?: Place[];
  hometownLocationError?: string | null;

  requestStateByCountryFetching?: boolean;
  requestStateByCountryAction?: string;
  /**
   * Null once it has been cleared, by a reset or by asking for another country; undefined before
   * the first request.
   */
  requestStateByCountryPayload?: CountryState[] | null;
  requestStateByCountryError?: string | null;
}

export const INITIAL_STATE: LocationState = {};

export const locationActions = defineActions({
  requestGpsPermission: () => ({}),
  gpsPermissionComplete: (gpsPermission: string) => ({ gpsPermission }),
  requestGpsLocation: () => ({}),
  getGpsLocation: () => ({}),
  gpsLocationSuccess: (gpsLocationPayload: DevicePosition) => ({ gpsLocationPayload }),
  gpsLocationFailure: (gpsLocationError: string) => ({ gpsLocationError }),
  requestHometownLocation: (hometownLocationAction: string) => ({ hometownLocationAction }),
  hometownLocationSuccess: (hometownLocationPayload: Place[]) => ({ hometownLocationPayload }),
  hometownLocationFailure: (hometownLocationError: string) => ({ hometownLocationError }),
  requestStateByCountry: (requestStateByCountryAction: string) => ({ requestStateByCountryAction }),
  requestStateByCountrySuccess: (requestStateByCountryPayload: CountryState[]) => ({ requestStateByCountryPayload }),
  requestStateByCountryFailure: (requestStateByCountryError: string) => ({ requestStateByCountryError }),
  resetLocation: () => ({}),
});

/** What was found stays until something newer is. */
const lookUp = requestCases(locationActions, { keepsPayload: true });

export const reducer = defineReducer<LocationState, typeof locationActions>(INITIAL_STATE, {
  REQUEST_GPS_PERMISSION: (state) => ({ ...state, gpsPermissionFetching: true }),
  GPS_PERMISSION_COMPLETE: (state, { gpsPermission }) => ({ ...state, gpsPermissionFetching: false, gpsPermission }),
  // The last position stays while a new one is sought; only the old error goes.
  REQUEST_GPS_LOCATION: (state) => ({ ...state, gpsLocationFetching: true, gpsLocationError: null }),
  GPS_LOCATION_SUCCESS: (state, { gpsLocationPayload }) => ({
    ...state,
    gpsLocationFetching: false,
    gpsLocationPayload,
    gpsLocationTimeStamp: getTimestamp(),
  }),
  // Position and timestamp stay, so an earlier position can still be used after a failed attempt.
  GPS_LOCATION_FAILURE: (state, { gpsLocationError }) => ({ ...state, gpsLocationFetching: false, gpsLocationError }),
  ...lookUp('requestHometownLocation', 'hometownLocation'),
  ...lookUp('requestStateByCountry', 'requestStateByCountry'),
  // Must stand after the spread lookups, as the later of two cases with the same name wins.
  REQUEST_STATE_BY_COUNTRY: (state, action) => {
    // Compared before the new country is stored. Asking for the same country again keeps its
    // states on show while they load; going from one country to another empties them at once.
    const isSameCountry = state.requestStateByCountryAction === action.requestStateByCountryAction;
    return {
      ...state,
      requestStateByCountryAction: action.requestStateByCountryAction,
      requestStateByCountryFetching: true,
      // A state of another country must not be chosen.
      requestStateByCountryPayload: isSameCountry ? state.requestStateByCountryPayload : null,
      requestStateByCountryError: null,
    };
  },
  // Clears just the list of states; the position, the permission and the towns remain.
  RESET_LOCATION: (state) => ({ ...state, requestStateByCountryPayload: null }),
});
