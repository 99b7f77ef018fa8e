/*
 * Holds the state of a tablet's set-up, its actions and its reducer. A step with the backend
 * starts with a Request, which raises its Fetching flag, and ends with a Success or Failure, which
 * lowers it and stores a payload or an error. The action creators name their values after the
 * state's fields, so the reducer can spread them into the state as they are. Sign-in, sync and the
 * room's devices keep their earlier payload while a request runs; registering, replacing and
 * moving drop theirs.
 */
import type { DeviceType } from '#/core/meta-info-slice';
import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';

/** The token of whoever sets up the tablet: every further step carries it. */
export interface SetUpAccount {
  access_token?: string;
  property_id?: Id;
}

/** What the backend knows of this tablet and its hotel; the room only once the tablet has been registered there. */
export interface TabletRecord {
  /**
   * May be missing; without room_types the list of rooms consists of a single entry for no room.
   */
  property_information?: {
    property_name?: string;
    room_types?: { name?: string; rooms?: { id: Id; number: string }[] }[];
  };
  /**
   * A room_id here marks the tablet as registered: choosing a room then leads to a move, not an
   * addition.
   */
  room_information?: { room_id?: Id; room_number?: string; room_type?: string; device_name?: string } | null;
}

export interface ChosenRoom {
  id?: Id;
  number?: string;
  type?: string;
}

export interface RoomDevice {
  device_uid: string;
  device_name: string;
  /**
   * 'fixed_device' marks a tablet; the type stays open to strings that DeviceType doesn't list.
   */
  device_type: DeviceType | string;
}

export interface Registration {
  uid: string;
  room_id: Id;
}

export interface Replacement {
  old_uid: string;
  new_uid: string;
  device_type: DeviceType;
  room_id: Id;
}

export interface Relocation {
  uid: string;
  new_room_id: Id;
  old_room_id?: Id;
  device_type: DeviceType;
}

/** A text that can be shown, the answer itself where it had no words, or what went wrong on the way. */
export type SetUpFailure = unknown;

export interface SetUpState {
  mobileSignInFetching: boolean;
  mobileSignInPayload: SetUpAccount | null;
  mobileSignInError: SetUpFailure;
  mobileSyncFetching: boolean;
  mobileSyncPayload: TabletRecord | null;
  mobileSyncError: SetUpFailure;
  /**
   * Set as the room's devices are requested, so it names the new room before their list has come.
   */
  roomSelected: ChosenRoom | null;
  roomDevicesFetching: boolean;
  /**
   * Null before the first answer and after a reset; an empty list is an answer. nextLabel takes
   * both as no tablets and gives Device 1.
   */
  roomDevicesPayload: RoomDevice[] | null;
  roomDevicesError: SetUpFailure;
  mobileRegisterParameter: Registration | null;
  mobileRegisterFetching: boolean;
  mobileRegisterPayload: unknown;
  mobileRegisterError: SetUpFailure;
  mobileReplaceParameter: Replacement | null;
  mobileReplaceFetching: boolean;
  mobileReplacePayload: unknown;
  mobileReplaceError: SetUpFailure;
  mobileMoveParameter: Relocation | null;
  mobileMoveFetching: boolean;
  mobileMovePayload: unknown;
  mobileMoveError: SetUpFailure;
}

export const INITIAL_STATE: SetUpState = {
  mobileSignInFetching: false,
  mobileSignInPayload: null,
  mobileSignInError: null,
  mobileSyncFetching: false,
  mobileSyncPayload: null,
  mobileSyncError: null,
  roomSelected: null,
  roomDevicesFetching: false,
  roomDevicesPayload: null,
  roomDevicesError: null,
  mobileRegisterParameter: null,
  mobileRegisterFetching: false,
  mobileRegisterPayload: null,
  mobileRegisterError: null,
  mobileReplaceParameter: null,
  mobileReplaceFetching: false,
  mobileReplacePayload: null,
  mobileReplaceError: null,
  mobileMoveParameter: null,
  mobileMoveFetching: false,
  mobileMovePayload: null,
  mobileMoveError: null,
};

export const setUpActions = defineActions({
  // The password goes to the worker and is kept nowhere.
  mobileSignInRequest: (mobileSignInParameter: { email: string; password: string }) => ({ mobileSignInParameter }),
  mobileSignInSuccess: (mobileSignInPayload: SetUpAccount) => ({ mobileSignInPayload }),
  mobileSignInFailure: (mobileSignInError: SetUpFailure) => ({ mobileSignInError }),
  // Concerns the sign-in alone: other errors and the payloads stay.
  mobileResetStateError: () => ({}),
  mobileSyncRequest: () => ({}),
  mobileSyncSuccess: (mobileSyncPayload: TabletRecord) => ({ mobileSyncPayload }),
  mobileSyncFailure: (mobileSyncError: SetUpFailure) => ({ mobileSyncError }),
  roomDevicesRequest: (roomSelected: ChosenRoom) => ({ roomSelected }),
  roomDevicesSuccess: (roomDevicesPayload: RoomDevice[]) => ({ roomDevicesPayload }),
  roomDevicesFailure: (roomDevicesError: SetUpFailure) => ({ roomDevicesError }),
  mobileRegisterRequest: (mobileRegisterParameter: Registration) => ({ mobileRegisterParameter }),
  mobileRegisterSuccess: (mobileRegisterPayload: unknown) => ({ mobileRegisterPayload }),
  mobileRegisterFailure: (mobileRegisterError: SetUpFailure) => ({ mobileRegisterError }),
  mobileReplaceRequest: (mobileReplaceParameter: Replacement) => ({ mobileReplaceParameter }),
  mobileReplaceSuccess: (mobileReplacePayload: unknown) => ({ mobileReplacePayload }),
  mobileReplaceFailure: (mobileReplaceError: SetUpFailure) => ({ mobileReplaceError }),
  mobileMoveRequest: (mobileMoveParameter: Relocation) => ({ mobileMoveParameter }),
  mobileMoveSuccess: (mobileMovePayload: unknown) => ({ mobileMovePayload }),
  mobileMoveFailure: (mobileMoveError: SetUpFailure) => ({ mobileMoveError }),
  resetFixDeviceSetup: () => ({}),
  startup: () => ({}),
});

/**
 * Each name is the prefix of a Fetching, a Payload and an Error field in SetUpState; the helpers
 * below build those keys from it.
 */
type Step = 'mobileSignIn' | 'mobileSync' | 'roomDevices' | 'mobileRegister' | 'mobileReplace' | 'mobileMove';

/**
 * succeeded('mobileSync') gives { mobileSyncFetching: false, mobileSyncError: null }. The compiler
 * sees only string keys here, so it wouldn't report a field that has been renamed.
 */
const succeeded = (step: Step) => ({ [`${step}Fetching`]: false, [`${step}Error`]: null });
/**
 * The error isn't set here, since the action that is spread afterwards brings it along.
 */
const failed = (step: Step) => ({ [`${step}Fetching`]: false });
/** An earlier success must not be taken for this one's. */
const begun = (step: Step) => ({ [`${step}Fetching`]: true, [`${step}Error`]: null, [`${step}Payload`]: null });

export const reducer = defineReducer<SetUpState, typeof setUpActions>(INITIAL_STATE, {
  // Takes nothing from the action, which keeps the password out of the state. Spreading it, as the
  // request to register does, would store it.
  MOBILE_SIGN_IN_REQUEST: (state) => ({ ...state, mobileSignInFetching: true, mobileSignInError: null }),
  // The action's own type is split off, or it would land in the state with the payload.
  MOBILE_SIGN_IN_SUCCESS: (state, { type: _, ...answer }) => ({ ...state, ...succeeded('mobileSignIn'), ...answer }),
  MOBILE_SIGN_IN_FAILURE: (state, { type: _, ...answer }) => ({ ...state, ...failed('mobileSignIn'), ...answer }),
  MOBILE_RESET_STATE_ERROR: (state) => ({ ...state, mobileSignInFetching: false, mobileSignInError: null }),

  MOBILE_SYNC_REQUEST: (state) => ({ ...state, mobileSyncFetching: true }),
  MOBILE_SYNC_SUCCESS: (state, { type: _, ...answer }) => ({ ...state, ...succeeded('mobileSync'), ...answer }),
  // The last record stays in place when a sync fails.
  MOBILE_SYNC_FAILURE: (state, { type: _, ...answer }) => ({ ...state, ...failed('mobileSync'), ...answer }),

  ROOM_DEVICES_REQUEST: (state, { roomSelected }) => ({ ...state, roomDevicesFetching: true, roomSelected }),
  ROOM_DEVICES_SUCCESS: (state, { type: _, ...answer }) => ({ ...state, ...succeeded('roomDevices'), ...answer }),
  ROOM_DEVICES_FAILURE: (state, { type: _, ...answer }) => ({ ...state, ...failed('roomDevices'), ...answer }),

  // The parameter that was sent stays in the state beside the answer.
  MOBILE_REGISTER_REQUEST: (state, { type: _, ...sent }) => ({ ...state, ...begun('mobileRegister'), ...sent }),
  MOBILE_REGISTER_SUCCESS: (state, { type: _, ...answer }) => ({ ...state, ...succeeded('mobileRegister'), ...answer }),
  MOBILE_REGISTER_FAILURE: (state, { type: _, ...answer }) => ({ ...state, ...failed('mobileRegister'), ...answer }),

  MOBILE_REPLACE_REQUEST: (state, { type: _, ...sent }) => ({ ...state, ...begun('mobileReplace'), ...sent }),
  MOBILE_REPLACE_SUCCESS: (state, { type: _, ...answer }) => ({ ...state, ...succeeded('mobileReplace'), ...answer }),
  MOBILE_REPLACE_FAILURE: (state, { type: _, ...answer }) => ({ ...state, ...failed('mobileReplace'), ...answer }),

  MOBILE_MOVE_REQUEST: (state, { type: _, ...sent }) => ({ ...state, ...begun('mobileMove'), ...sent }),
  MOBILE_MOVE_SUCCESS: (state, { type: _, ...answer }) => ({ ...state, ...succeeded('mobileMove'), ...answer }),
  MOBILE_MOVE_FAILURE: (state, { type: _, ...answer }) => ({ ...state, ...failed('mobileMove'), ...answer }),

  // Afterwards there is no account, record or chosen room left to go on with. Flags and errors
  // aren't touched.
  RESET_FIX_DEVICE_SETUP: (state) => ({
    ...state,
    mobileSignInPayload: null,
    mobileSyncPayload: null,
    mobileRegisterParameter: null,
    mobileRegisterPayload: null,
    mobileReplaceParameter: null,
    mobileReplacePayload: null,
    roomSelected: null,
    roomDevicesPayload: null,
  }),
  // A sign-in or sync flag left standing would keep the busy layer over the sign-in card and make
  // the scanner ignore codes. Payloads stay.
  STARTUP: (state) => ({
    ...state,
    mobileSignInFetching: false,
    mobileSyncFetching: false,
    roomDevicesFetching: false,
    mobileSignInError: null,
    mobileSyncError: null,
    roomDevicesError: null,
  }),
});

/**
 * Without an argument it reads the store at the moment of the call; a caller that has a state at
 * hand can pass it in.
 */
export const GetMobileSignInPayload = ({ fixDevice } = currentState()) => fixDevice.mobileSignInPayload;
