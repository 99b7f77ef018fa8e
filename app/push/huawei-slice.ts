import { defineActions, defineReducer } from '#/core/state/slice';

export interface HuaweiState {
  huaweiPushToken: string | null;
  huaweiAvailability: string | null;
}

export const INITIAL_STATE: HuaweiState = { huaweiPushToken: null, huaweiAvailability: null };

export const huaweiActions = defineActions({});

export const reducer = defineReducer<HuaweiState, typeof huaweiActions>(INITIAL_STATE, {});
