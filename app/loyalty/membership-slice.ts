import type { AccountInfo } from '#/account/account-records';
import { defineActions, defineReducer } from '#/core/slice';

export interface MembershipState {
  membershipPaymentFirstTimeOpen: boolean;
  payPlusPaymentFetching?: boolean;
  membershipScannerFetching?: boolean;
  /** The member whose card staff have scanned. */
  membershipScannerPayload?: AccountInfo | null;
}

export const INITIAL_STATE: MembershipState = { membershipPaymentFirstTimeOpen: true };

export const membershipActions = defineActions({
  startup: () => ({}),
  resetMembershipFetching: () => ({}),
});

export const reducer = defineReducer<MembershipState, typeof membershipActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    membershipPaymentFirstTimeOpen: true,
    payPlusPaymentFetching: false,
    membershipScannerFetching: false,
  }),
  RESET_MEMBERSHIP_FETCHING: (state) => ({
    ...state,
    membershipScannerFetching: false,
    membershipScannerPayload: null,
  }),
});
