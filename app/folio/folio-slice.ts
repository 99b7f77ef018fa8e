/*
 * Defines a slice without actions or cases of its own; its state starts with a null payload and
 * timeStamp 0.
 */
import { defineActions, defineReducer } from '#/core/state/slice';

export interface FolioState {
  guestFolioPayload: unknown;
  timeStamp: number;
}

export const INITIAL_STATE: FolioState = { guestFolioPayload: null, timeStamp: 0 };

export const folioActions = defineActions({});

export const reducer = defineReducer<FolioState, typeof folioActions>(INITIAL_STATE, {});
