import type { Id } from '#/core/records';
import { requestCases } from '#/core/state/request-cases';
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import type { PictureRecord } from '#/widgets/form/form-field';
import type { HandOff } from './asking/hand-off';
import { blankApplication, type MembershipApplication } from './asking/membership-application';

/** What a membership application offers to choose from. */
export interface MembershipOptions {
  /** The keys of `type_of_work` are the jobs. */
  options?: { type_of_work?: Record<string, unknown> };
}

/** What a guest asks of the hotel, once they have confirmed it. */
export interface GuestRequest extends Omit<HandOff, 'bodyText' | 'dataImage' | 'dataTitle'> {
  body: string;
  photos: PictureRecord[];
  /** For each picture, the title of the field that it answers. */
  title: string[];
}

export interface SentRequest {
  fulfillment_id?: Id;
}

/** A picture on its way to the hotel. */
export interface RequestPhoto {
  photos: PictureRecord;
  title: string;
  /** What it belongs to: another request may have been sent meanwhile. */
  request: GuestRequest;
  fulfillmentId?: Id;
}

export interface PhotoReply {
  status?: unknown;
  url?: string;
}

/** A request that the hotel has, until the guest has been shown so. */
export interface ArrivedRequest {
  request: GuestRequest;
  reply: SentRequest;
  /** The pictures that have arrived with it; the hotel has said of some that it keeps them. */
  pictures: readonly { path: string; isKept: boolean }[];
}

export interface GuestRequestState {
  fulfillmentNodeExecuteFetching: boolean;
  /** The last request; what becomes of an earlier one changes nothing here. */
  fulfillmentNodeExecuteAction?: GuestRequest;
  /** The answer to the last request that was sent. */
  fulfillmentNodeExecutePayload?: SentRequest | null;
  fulfillmentNodeExecuteError?: string | null;
  arrived?: ArrivedRequest;
  /** Nobody knows whether it arrived; and when it was sent, in milliseconds. */
  unanswered?: { request: GuestRequest; since: number };
  addPhotosFetching?: boolean;
  /** Until each photo of the request has arrived or failed. */
  addPhotosLoadingFetching?: boolean;
  addPhotosAction?: RequestPhoto | readonly RequestPhoto[];
  addPhotosPayload?: PhotoReply | null;
  addPhotosError?: RequestPhoto | null;
  /** They can be sent again. */
  failedPhotos?: readonly RequestPhoto[];
  membershipOptionsFetching?: boolean;
  membershipOptionsPayload?: MembershipOptions | null;
  membershipOptionsError?: string | null;
  membershipFetching?: boolean;
  membershipAction?: GuestRequest;
  membershipPayload?: unknown;
  membershipError?: string | null;
  /** The application as it is being filled in. */
  membershipObject?: MembershipApplication | null;
}

export const INITIAL_STATE: GuestRequestState = { fulfillmentNodeExecuteFetching: false };

export const guestRequestActions = defineActions({
  startup: () => ({}),
  requestFulfillmentNodeExecute: (fulfillmentNodeExecuteAction: GuestRequest) => ({ fulfillmentNodeExecuteAction }),
  fulfillmentNodeExecuteSuccessful: (fulfillmentNodeExecutePayload: SentRequest, request: GuestRequest) => ({
    fulfillmentNodeExecutePayload,
    request,
  }),
  fulfillmentNodeExecuteFailure: (
    fulfillmentNodeExecuteError: string,
    request: GuestRequest,
    unansweredSince?: number,
  ) => ({ fulfillmentNodeExecuteError, request, unansweredSince }),
  requestShown: () => ({}),
  requestAddPhotos: (addPhotosAction: RequestPhoto) => ({ addPhotosAction }),
  addPhotosSuccessful: (addPhotosPayload: PhotoReply, photo: RequestPhoto) => ({ addPhotosPayload, photo }),
  addPhotosFailure: (addPhotosError: RequestPhoto) => ({ addPhotosError }),
  addPhotosLoading: (request: GuestRequest) => ({ request }),
  addPhotosLoadingDone: (request: GuestRequest) => ({ request }),
  requestAddPhotosAsync: (addPhotosAction: readonly RequestPhoto[]) => ({ addPhotosAction }),
  resetFetching: () => ({}),
  requestMembershipOptions: () => ({}),
  membershipOptionsSuccess: (membershipOptionsPayload: MembershipOptions) => ({ membershipOptionsPayload }),
  membershipOptionsFailure: (membershipOptionsError: string) => ({ membershipOptionsError }),
  requestMembership: (membershipAction: GuestRequest) => ({ membershipAction }),
  membershipSuccess: (membershipPayload: unknown) => ({ membershipPayload }),
  membershipFailure: (membershipError: string, unansweredSince?: number) => ({ membershipError, unansweredSince }),
  keepMembershipObject: (membershipObject: Partial<MembershipApplication>) => ({ membershipObject }),
});

const IDLE = { addPhotosFetching: false, addPhotosLoadingFetching: false, fulfillmentNodeExecuteFetching: false };

const membership = requestCases(guestRequestActions);

/** The same words and pictures for the same service: a second press, not a second wish. */
export const isSameRequest = (one: GuestRequest | undefined, other: GuestRequest) =>
  one === other ||
  (one !== undefined &&
    JSON.stringify([one.sendNodeIdOptions, one.body, one.room_number, one.location_id, one.photos]) ===
      JSON.stringify([other.sendNodeIdOptions, other.body, other.room_number, other.location_id, other.photos]));

/** The hotel has it already, and the guest doesn't know. */
export const hasArrived = ({ arrived }: GuestRequestState, request: GuestRequest) =>
  isSameRequest(arrived?.request, request);

/** Changes the state for the request that was sent last, and for no other. */
const ofLast = (state: GuestRequestState, request: GuestRequest, changes: Partial<GuestRequestState>) =>
  isSameRequest(state.fulfillmentNodeExecuteAction, request) ? { ...state, ...changes } : state;

const without = ({ failedPhotos = [] }: GuestRequestState, sent: readonly RequestPhoto[]) =>
  failedPhotos.filter((photo) => !sent.includes(photo));

export const reducer = defineReducer<GuestRequestState, typeof guestRequestActions>(INITIAL_STATE, {
  STARTUP: (state) => ({ ...state, ...IDLE, addPhotosPayload: null, addPhotosError: null }),
  REQUEST_FULFILLMENT_NODE_EXECUTE: (state, { fulfillmentNodeExecuteAction }) => ({
    ...state,
    fulfillmentNodeExecuteFetching: true,
    fulfillmentNodeExecuteAction,
    fulfillmentNodeExecuteError: null,
    addPhotosLoadingFetching: fulfillmentNodeExecuteAction.photos.length > 0,
    failedPhotos: hasArrived(state, fulfillmentNodeExecuteAction) ? state.failedPhotos : [],
  }),
  FULFILLMENT_NODE_EXECUTE_SUCCESSFUL: (state, { fulfillmentNodeExecutePayload, request }) =>
    ofLast(state, request, {
      fulfillmentNodeExecuteFetching: false,
      fulfillmentNodeExecutePayload,
      fulfillmentNodeExecuteError: null,
      arrived: hasArrived(state, request)
        ? state.arrived
        : { request, reply: fulfillmentNodeExecutePayload, pictures: [] },
      unanswered: undefined,
    }),
  FULFILLMENT_NODE_EXECUTE_FAILURE: (state, { fulfillmentNodeExecuteError, request, unansweredSince: since }) =>
    ofLast(state, request, {
      fulfillmentNodeExecuteFetching: false,
      fulfillmentNodeExecuteError,
      fulfillmentNodeExecutePayload: null,
      unanswered: since ? { request, since } : undefined,
    }),
  REQUEST_SHOWN: (state) => ({ ...state, arrived: undefined, failedPhotos: [] }),
  REQUEST_ADD_PHOTOS: (state, { addPhotosAction }) =>
    ofLast(state, addPhotosAction.request, {
      addPhotosFetching: true,
      addPhotosAction,
      addPhotosError: null,
      failedPhotos: without(state, [addPhotosAction]),
    }),
  ADD_PHOTOS_SUCCESSFUL: (state, { addPhotosPayload, photo }) =>
    ofLast(state, photo.request, {
      addPhotosFetching: false,
      addPhotosPayload,
      addPhotosError: null,
      arrived: state.arrived && {
        ...state.arrived,
        pictures: [
          ...state.arrived.pictures,
          { path: photo.photos.path, isKept: Boolean(addPhotosPayload.status && addPhotosPayload.url) },
        ],
      },
    }),
  ADD_PHOTOS_FAILURE: (state, { addPhotosError }) =>
    ofLast(state, addPhotosError.request, {
      addPhotosFetching: false,
      addPhotosError,
      addPhotosPayload: null,
      failedPhotos: [...without(state, [addPhotosError]), addPhotosError],
    }),
  ADD_PHOTOS_LOADING: (state, { request }) => ofLast(state, request, { addPhotosLoadingFetching: true }),
  ADD_PHOTOS_LOADING_DONE: (state, { request }) => ofLast(state, request, { addPhotosLoadingFetching: false }),
  REQUEST_ADD_PHOTOS_ASYNC: (state, { addPhotosAction }) => ({
    ...state,
    addPhotosFetching: true,
    addPhotosAction,
    addPhotosError: null,
    failedPhotos: without(state, addPhotosAction),
  }),
  RESET_FETCHING: (state) => ({ ...state, ...IDLE }),

  REQUEST_MEMBERSHIP_OPTIONS: (state) => ({
    ...state,
    membershipOptionsFetching: true,
    membershipOptionsError: null,
    membershipObject: null,
    // A form that opens asks for something new, also in the same words.
    arrived: undefined,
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
  ...membership('requestMembership', 'membership'),
  MEMBERSHIP_FAILURE: (state, { membershipError, unansweredSince: since }) => ({
    ...state,
    membershipFetching: false,
    membershipError,
    unanswered: since && state.membershipAction ? { request: state.membershipAction, since } : undefined,
  }),
  KEEP_MEMBERSHIP_OBJECT: (state, { membershipObject }) => ({
    ...state,
    membershipObject: { ...(state.membershipObject ?? blankApplication()), ...membershipObject },
  }),
});

/** The request that was sent last, as the hotel knows it. */
export const FulfillmentNodeId = ({ guestRequest } = currentState()) =>
  guestRequest.fulfillmentNodeExecutePayload?.fulfillment_id;
