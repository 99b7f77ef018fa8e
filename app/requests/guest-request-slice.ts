import { defineActions, defineReducer } from '#/core/slice';

/** What a membership application offers to choose from. */
export interface MembershipOptions {
  /** The keys of `type_of_work` are the jobs. */
  options?: { type_of_work?: Record<string, unknown> };
}

export interface GuestRequestState {
  fulfillmentNodeExecuteFetching: boolean;
  /** The answer to the last request that was sent. */
  fulfillmentNodeExecutePayload?: unknown;
  addPhotosFetching?: boolean;
  addPhotosLoadingFetching?: boolean;
  addPhotosPayload?: unknown;
  addPhotosError?: unknown;
  membershipOptionsFetching?: boolean;
  membershipOptionsPayload?: MembershipOptions | null;
  membershipOptionsError?: string | null;
  /** The application as it is being filled in. */
  membershipObject?: Record<string, unknown> | null;
}

export const INITIAL_STATE: GuestRequestState = { fulfillmentNodeExecuteFetching: false };

export const guestRequestActions = defineActions({
  startup: () => ({}),
  requestMembershipOptions: () => ({}),
  membershipOptionsSuccess: (membershipOptionsPayload: MembershipOptions) => ({ membershipOptionsPayload }),
  membershipOptionsFailure: (membershipOptionsError: string) => ({ membershipOptionsError }),
});

export const reducer = defineReducer<GuestRequestState, typeof guestRequestActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    addPhotosPayload: null,
    addPhotosError: null,
    addPhotosFetching: false,
    addPhotosLoadingFetching: false,
    fulfillmentNodeExecuteFetching: false,
  }),
  REQUEST_MEMBERSHIP_OPTIONS: (state) => ({
    ...state,
    membershipOptionsFetching: true,
    membershipOptionsError: null,
    membershipObject: null,
  }),
  MEMBERSHIP_OPTIONS_SUCCESS: (state, { membershipOptionsPayload }) => ({
    ...state,
    membershipOptionsFetching: false,
    membershipOptionsPayload,
    membershipOptionsError: null,
  }),
  MEMBERSHIP_OPTIONS_FAILURE: (state, { membershipOptionsError }) => ({
    ...state,
    membershipOptionsFetching: false,
    membershipOptionsPayload: null,
    membershipOptionsError,
  }),
});
