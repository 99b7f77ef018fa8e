import { defineActions, defineReducer } from '#/core/slice';

export interface SpaState {
  getSpaItinerariesPayload: unknown;
}

export const INITIAL_STATE: SpaState = { getSpaItinerariesPayload: null };

export const spaActions = defineActions({
  startup: () => ({}),
});

export const reducer = defineReducer<SpaState, typeof spaActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    getSpaItinerariesPayload: null,
  }),
});
