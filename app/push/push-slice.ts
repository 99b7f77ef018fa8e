import { defineActions, defineReducer } from '#/core/slice';

export interface PushState {
  lastSubscribeUser?: string;
  timestampInitPush?: number;
}

export const INITIAL_STATE: PushState = {};

export const pushActions = defineActions({});

export const reducer = defineReducer<PushState, typeof pushActions>(INITIAL_STATE, {});
