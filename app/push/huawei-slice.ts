/*
 * Keeps the push token and the availability of Huawei's services, each set by an action of its own
 * that leaves the other untouched.
 */
import { defineActions, defineReducer } from '#/core/state/slice';

export interface HuaweiState {
  huaweiPushToken: string | null;
  /** "SUCCESS" where Huawei's services can be used, else why not. */
  huaweiAvailability: string | null;
}

/**
 * Null means that nothing has been reported yet.
 */
export const INITIAL_STATE: HuaweiState = { huaweiPushToken: null, huaweiAvailability: null };

export const huaweiActions = defineActions({
  huaweiPushToken: (huaweiPushToken: string) => ({ huaweiPushToken }),
  huaweiAvailability: (huaweiAvailability: string) => ({ huaweiAvailability }),
});

/**
 * The keys are the creators' names in capitals: `huaweiPushToken` is answered by
 * `HUAWEI_PUSH_TOKEN`.
 */
export const reducer = defineReducer<HuaweiState, typeof huaweiActions>(INITIAL_STATE, {
  HUAWEI_PUSH_TOKEN: (state, { huaweiPushToken }) => ({ ...state, huaweiPushToken }),
  HUAWEI_AVAILABILITY: (state, { huaweiAvailability }) => ({ ...state, huaweiAvailability }),
});
