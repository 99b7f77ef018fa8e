/*
 * Holds the progress flags and errors of the set-up requests, with the sign-in payload and the
 * chosen room. Its one action, startup, returns the flags and errors to their initial values.
 */
import { defineActions, defineReducer } from '#/core/state/slice';

export interface SetUpState {
  mobileSignInFetching: boolean;
  mobileSyncFetching: boolean;
  roomDevicesFetching: boolean;
  mobileSignInError: unknown;
  mobileSyncError: unknown;
  roomDeviceFailure: unknown;
  /** Held while a tablet is being set up. */
  mobileSignInPayload?: unknown;
  roomSelected?: { number?: string };
}

export const INITIAL_STATE: SetUpState = {
  mobileSignInFetching: false,
  mobileSyncFetching: false,
  roomDevicesFetching: false,
  mobileSignInError: null,
  mobileSyncError: null,
  roomDeviceFailure: null,
};

export const setUpActions = defineActions({
  startup: () => ({}),
});

/**
 * The spread keeps mobileSignInPayload and roomSelected through a startup; only what belongs to a
 * running or failed request is cleared.
 */
export const reducer = defineReducer<SetUpState, typeof setUpActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    mobileSignInFetching: false,
    mobileSyncFetching: false,
    roomDevicesFetching: false,
    mobileSignInError: null,
    mobileSyncError: null,
    roomDeviceFailure: null,
  }),
});
