/*
 * Keeps the state of three jobs around a membership: paying the fee, scanning a member's card and
 * noting a visit. Paying takes two requests: the first brings a job, then rounds of polling ask
 * for the page to pay on. The flag of the first request stays up across both, so a screen can
 * follow one flag from the tap to the page.
 */
import type { AccountInfo } from '#/account/account-records';
import type { Id } from '#/core/records';
import { requestCases } from '#/core/state/request-cases';
import { defineActions, defineReducer } from '#/core/state/slice';

/** The payment service takes a moment to prepare its page: the job tells how far it is. */
export interface PaymentJob {
  /**
   * Names the preparation that the polling waits for.
   */
  job_id: Id;
}

export interface PaymentPage {
  /**
   * Optional, so a reader has to check for it before opening the page.
   */
  payment_link?: string;
}

interface PollRound {
  /** Rounds done. */
  counter?: number;
}

interface ScannedCode {
  membershipId: string;
}

interface Visit {
  /** The member's id as a user. */
  membershipId?: Id;
  note?: string;
}

/**
 * Fields with the same beginning belong to one request. That beginning is the name handed to
 * requestCases below, so renaming a field means renaming it there and in the action creators too.
 */
export interface MembershipState {
  /** False once a new guest has been welcomed: then the fee that they owe comes first. */
  membershipPaymentFirstTimeOpen: boolean;
  /** From the tap until the page to pay on is known. */
  payPlusPaymentFetching?: boolean;
  payPlusPaymentPayload?: PaymentJob | null;
  payPlusPaymentError?: string | null;
  /**
   * What the latest round was asked with; the counter in it is carried by the caller, since no
   * case here adds to it.
   */
  payPlusPaymentStatusAction?: PollRound;
  payPlusPaymentStatusFetching?: boolean;
  payPlusPaymentStatusPayload?: PaymentPage | null;
  payPlusPaymentStatusError?: string | null;
  membershipScannerAction?: ScannedCode;
  membershipScannerFetching?: boolean;
  /** The member whose card staff have scanned. */
  membershipScannerPayload?: AccountInfo | null;
  membershipScannerError?: string | null;
  membershipTrackingAction?: Visit;
  membershipTrackingFetching?: boolean;
  membershipTrackingPayload?: unknown;
  membershipTrackingError?: string | null;
}

export const INITIAL_STATE: MembershipState = { membershipPaymentFirstTimeOpen: true };

/**
 * Each creator puts its argument under the name of the state field that it fills, which lets a
 * case copy it over by that name.
 */
export const membershipActions = defineActions({
  startup: () => ({}),
  requestPayPlusPayment: () => ({}),
  payPlusPaymentSuccess: (payPlusPaymentPayload: PaymentJob) => ({ payPlusPaymentPayload }),
  payPlusPaymentFailure: (payPlusPaymentError: string) => ({ payPlusPaymentError }),
  requestPayPlusPaymentStatus: (payPlusPaymentStatusAction?: PollRound) => ({ payPlusPaymentStatusAction }),
  payPlusPaymentStatusSuccess: (payPlusPaymentStatusPayload: PaymentPage) => ({ payPlusPaymentStatusPayload }),
  payPlusPaymentStatusFailure: (payPlusPaymentStatusError: string) => ({ payPlusPaymentStatusError }),
  isMembershipPaymentFirstTimeOpen: (membershipPaymentFirstTimeOpen: boolean) => ({ membershipPaymentFirstTimeOpen }),
  resetMembershipFetching: () => ({}),
  requestMembershipScanner: (membershipScannerAction: ScannedCode) => ({ membershipScannerAction }),
  membershipScannerSuccess: (membershipScannerPayload: AccountInfo) => ({ membershipScannerPayload }),
  membershipScannerFailure: (membershipScannerError: string) => ({ membershipScannerError }),
  requestMembershipTracking: (membershipTrackingAction: Visit) => ({ membershipTrackingAction }),
  membershipTrackingSuccess: (membershipTrackingPayload: unknown) => ({ membershipTrackingPayload }),
  membershipTrackingFailure: (membershipTrackingError: string) => ({ membershipTrackingError }),
});

const request = requestCases(membershipActions);
/**
 * Kept apart because two of its cases are called again below, to be extended rather than replaced.
 */
const pollCases = request('requestPayPlusPaymentStatus', 'payPlusPaymentStatus');

/**
 * Order matters: the cases written out for the payment come after the spread ones of the same
 * name, and would be lost if they stood before them.
 */
export const reducer = defineReducer<MembershipState, typeof membershipActions>(INITIAL_STATE, {
  // Lowers the flags of the payment and the scanner, so that neither shows as busy after a start.
  // Payloads and errors stay as they were.
  STARTUP: (state) => ({
    ...state,
    membershipPaymentFirstTimeOpen: true,
    payPlusPaymentFetching: false,
    membershipScannerFetching: false,
  }),
  ...request('requestPayPlusPayment', 'payPlusPayment'),
  // The page to pay on is still being prepared.
  PAY_PLUS_PAYMENT_SUCCESS: (state, { payPlusPaymentPayload }) => ({ ...state, payPlusPaymentPayload }),
  ...pollCases,
  // The page is known, so the wait that began with the tap ends here, together with the round's
  // own flag.
  PAY_PLUS_PAYMENT_STATUS_SUCCESS: (state, action) => ({
    ...pollCases.PAY_PLUS_PAYMENT_STATUS_SUCCESS(state, action),
    payPlusPaymentFetching: false,
  }),
  // A failed poll ends the whole wait as well; otherwise the payment would look busy with nothing
  // left to finish it.
  PAY_PLUS_PAYMENT_STATUS_FAILURE: (state, action) => ({
    ...pollCases.PAY_PLUS_PAYMENT_STATUS_FAILURE(state, action),
    payPlusPaymentFetching: false,
  }),
  IS_MEMBERSHIP_PAYMENT_FIRST_TIME_OPEN: (state, { membershipPaymentFirstTimeOpen }) => ({
    ...state,
    membershipPaymentFirstTimeOpen,
  }),
  ...request('requestMembershipScanner', 'membershipScanner'),
  ...request('requestMembershipTracking', 'membershipTracking'),
  // Forgets the scanned member along with the flag, so the next scan doesn't start with the
  // previous card. The payment and the visit are left alone.
  RESET_MEMBERSHIP_FETCHING: (state) => ({
    ...state,
    membershipScannerFetching: false,
    membershipScannerPayload: null,
  }),
});
