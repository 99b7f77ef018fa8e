import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/slice';

export interface MembershipState {
  membershipPaymentFirstTimeOpen: boolean;
  payPlusPaymentFetching?: boolean;
  membershipScannerFetching?: boolean;
  /** The member whose card staff have scanned. */
  membershipScannerPayload?: { id?: Id } | null;
}

export const INITIAL_STATE: MembershipState = { membershipPaymentFirstTimeOpen: true };

export const membershipActions = defineActions({
  startup: () => ({}),
});

export const reducer = defineReducer<MembershipState, typeof membershipActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    membershipPaymentFirstTimeOpen: true,
    payPlusPaymentFetching: false,
    membershipScannerFetching: false,
  }),
});
