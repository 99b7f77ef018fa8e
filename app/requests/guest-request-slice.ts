import { defineActions, defineReducer } from '#/core/slice';

export interface GuestRequestState {
  fulfillmentNodeExecuteFetching: boolean;
  /** The answer to the last request that was sent. */
  fulfillmentNodeExecutePayload?: unknown;
  addPhotosFetching?: boolean;
  addPhotosLoadingFetching?: boolean;
  addPhotosPayload?: unknown;
  addPhotosError?: unknown;
}

export const INITIAL_STATE: GuestRequestState = { fulfillmentNodeExecuteFetching: false };

export const guestRequestActions = defineActions({
  startup: () => ({}),
});

export const reducer = defineReducer<GuestRequestState, typeof guestRequestActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    addPhotosPayload: null,
    addPhotosError: null,
    addPhotosFetching: false,
    addPhotosLoadingFetching: false,
    fulfillmentNodeExecuteFetching: false,
  }),
});
