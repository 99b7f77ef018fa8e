/*
 * Sets up a piece of state that starts empty, with no actions and no handlers declared for it.
 */
import { defineActions, defineReducer } from '#/core/state/slice';

export interface MobileKeyState {
  mobileKeyPayload?: unknown;
}

export const INITIAL_STATE: MobileKeyState = {};

export const mobileKeyActions = defineActions({});

export const reducer = defineReducer<MobileKeyState, typeof mobileKeyActions>(INITIAL_STATE, {});
