import { defineActions, defineReducer } from '#/core/slice';

export interface PreCheckinState {
  newBookingPayload?: { booking?: Record<string, unknown> };
}

export const INITIAL_STATE: PreCheckinState = {};

export const preCheckinActions = defineActions({});

export const reducer = defineReducer<PreCheckinState, typeof preCheckinActions>(INITIAL_STATE, {});
