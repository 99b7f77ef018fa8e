import { defineActions, defineReducer } from '#/core/state/slice';
import { getTimestamp } from '#/core/timestamps';

export interface PushState {
  lastSubscribeUser?: string;
  /** When the listeners were last set up. */
  timestampInitPush?: number;
}

export const INITIAL_STATE: PushState = {};

export const pushActions = defineActions({
  initPushNotification: () => ({}),
  setTimestampInitPush: () => ({}),
});

export const reducer = defineReducer<PushState, typeof pushActions>(INITIAL_STATE, {
  SET_TIMESTAMP_INIT_PUSH: (state) => ({ ...state, timestampInitPush: getTimestamp() }),
});
