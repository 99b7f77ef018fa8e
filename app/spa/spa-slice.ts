import { defineActions, defineReducer } from '#/core/state/slice';

export interface SpaState {
  /** The hotel's private event bookings of this guest, a list a day. */
  spaIvvyPayload?: unknown[] | null;
  getSpaItinerariesPayload: unknown;
}

export const INITIAL_STATE: SpaState = { getSpaItinerariesPayload: null };

export const spaActions = defineActions({
  requestSpaIvvy: (requestSpaIvvyAction: { hasItinerary?: boolean }) => ({ requestSpaIvvyAction }),
  startup: () => ({}),
});

export const reducer = defineReducer<SpaState, typeof spaActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    getSpaItinerariesPayload: null,
  }),
});
