/*
 * Holds what the app knows of the paired room: the room itself, the pass to its hub, the progress
 * of pairing and leaving, and the guests, plates and codes that belong to it. Action creators wrap
 * their argument in a named field, and the reducer's cases take it out by the same name. Requests
 * raise a "Fetching" flag, and outcomes lower it and store a payload or an error. The sagas do the
 * work between the two, and the screens only read the state.
 */
import type { Id, Presets } from '#/core/records';
import type { GuestServicesReply } from '#/core/service-tree';
import { requestCases } from '#/core/state/request-cases';
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { getTimestamp } from '#/core/timestamps';
import type { SupportedLanguages } from '#/i18n/language-slice';
import type { PairedProperty } from '#/property/property-records';

/** One thing in the room that can be controlled, or ("text") the heading of those that follow. */
export interface RoomComponent {
  /** The device's name in hub commands: "light-5". */
  component_uid: string;
  /**
   * "text" marks a heading; see above.
   */
  component_type: string;
  name?: string;
  config?: Record<string, unknown>;
  /** "Graphic" shows the picture `icon`, anything else the icon font's `font_icon`. */
  icon_type?: string;
  icon?: { url?: string };
  font_icon?: string;
  [field: string]: unknown;
}

/**
 * A device as the backend groups it; what can be controlled are its components.
 */
export interface RoomDevice {
  components?: RoomComponent[];
  [field: string]: unknown;
}

/** The stay that is checked in to the room now. */
export interface CheckedInStay {
  id?: Id;
  /**
   * Like the other fields here it may be missing, so readers go through optional chaining.
   */
  checked_out_at?: string;
  pairing_code?: string;
  reservation_name_formatted?: { title?: string | null; first_name?: string | null; last_name?: string | null } | null;
}

/**
 * The fields that the app uses by name; the index signature lets whatever else the backend sends
 * pass through untyped.
 */
export interface PairedRoom {
  id?: Id;
  room_id?: Id;
  number?: string;
  room_type?: string;
  property_id?: Id;
  brand_id?: Id;
  company_id?: Id;
  /**
   * Null or missing when no stay is checked in, and then `getCheckedInId` gives no id.
   */
  checked_in?: CheckedInStay | null;
  devices?: RoomDevice[];
  /**
   * The room's own presets; `hub_debug` among them switches the hub's debug log when the room is
   * entered.
   */
  presets?: Presets;
  [field: string]: unknown;
}

/**
 * What is kept as `info` in the state. `enterRoom` refuses a reply without `room`, although the
 * type allows it.
 */
export interface PairingInfo {
  room?: PairedRoom;
  supported_languages?: SupportedLanguages;
  /** Only on its way from the backend: it is kept apart from the room. */
  iot?: IotPass | null;
  [field: string]: unknown;
}

/** The pass to the room's hub link. */
export interface IotPass {
  message?: {
    /** Seconds since the epoch. */
    expiry?: number;
    policyName?: string;
    cognitoIdentityId?: string;
    identityPoolId?: string;
    /** Proves the identity. */
    token?: string;
    [field: string]: unknown;
  };
  [field: string]: unknown;
}

/**
 * Kept apart from the room, in `flashParkingDetails`.
 */
export interface ParkingDetails {
  license_plate?: string;
  check_out_date?: string;
  flash_parking_id?: string;
  qr_code_base64?: string;
}

/** What is kept when a phone pairs with a room. */
export interface PairingReply extends PairedProperty {
  info?: PairingInfo;
  flash_parking_details?: ParkingDetails;
  user_type?: string;
}

/** The same as the backend sends it, the hotel's menu not yet separated. */
export interface RoomReply extends Omit<PairingReply, 'property_guest_services'> {
  property_guest_services?: GuestServicesReply;
}

/**
 * The answer to `requestRoomInfo`. It is stored as `roomInfoPayload` and doesn't touch the paired
 * room in `info`.
 */
export interface RoomInfo {
  number?: string;
  checked_in?: CheckedInStay | null;
}

/** Somebody in a residence, or invited to it. */
export interface RoomGuest {
  id?: Id;
  /** Names an entry that was added on this phone. */
  keyId?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  avatar?: { url?: string };
  start_date?: string;
  end_date?: string;
  /** "invited" while the invitation is open. */
  status?: string;
  user_type?: string;
  account_exist?: boolean;
}

/**
 * The same shape serves twice in the state: as the backend's answer and as the copy that is edited
 * on the phone.
 */
export interface RoomGuestList {
  total_resident?: number;
  total_visitor?: number;
  total_invitation?: number;
  number_of_rooms?: number;
  check_in?: string;
  check_out?: string;
  guests?: { residents?: RoomGuest[]; visitors?: RoomGuest[]; invited_users?: RoomGuest[] };
}

/**
 * Taken from RoomGuest by name, so a field renamed or retyped there carries over to what is sent.
 */
export type GuestInvitation = Pick<
  RoomGuest,
  'email' | 'first_name' | 'last_name' | 'start_date' | 'end_date' | 'user_type'
>;

/**
 * The rooms to choose from; unlike elsewhere, `id` and `number` are certain to be there.
 */
export interface OwnerRooms {
  rooms?: { id: Id; number: string; room_image?: { url?: string } }[];
}

interface PlateRequest {
  plateNumber?: string;
  description?: string;
}

/**
 * The outcome of a plate's job, asked for after the backend has taken the request.
 */
interface PlateStatus {
  status?: string;
  error?: unknown;
}

/** A request's four fields in the state, named after its stem. */
type Operation<Stem extends string, Request, Reply> = { [Field in `${Stem}Fetching`]?: boolean } & {
  /**
   * Three mapped types are joined because each can give its keys just one kind of value. The stem
   * 'addGuestRoom' yields `addGuestRoomFetching`, `addGuestRoomAction`, `addGuestRoomPayload` and
   * `addGuestRoomError`.
   */
  [Field in `${Stem}Action`]?: Request;
} & { [Field in `${Stem}Payload`]?: Reply | null } & { [Field in `${Stem}Error`]?: string | null };

/**
 * The stems here must be the ones handed to `request` in the reducer, or the cases would write
 * fields that the type doesn't know.
 */
interface RoomUserOperations
  extends Operation<'allGuestInRoom', unknown, RoomGuestList>,
    Operation<'addGuestRoom', GuestInvitation, RoomGuest>,
    Operation<'removeGuestRoom', { userId?: Id }, unknown>,
    Operation<'invitationGuestRoom', { userId?: Id; respondStatus?: string }, unknown>,
    Operation<'listOwnerRoom', unknown, OwnerRooms>,
    Operation<'pairSpecificRoom', { roomId?: Id }, unknown> {}

export interface PairingState extends RoomUserOperations {
  /** The paired room. */
  info?: PairingInfo | null;
  /**
   * Set before `info` on entering a room and cleared together with it.
   */
  iot?: IotPass | null;
  /** A pairing by code or an automatic one is under way. */
  pairingFetching?: boolean;
  /**
   * Raised together with `pairingFetching` by the automatic search, and lowered last, by
   * `autoPairSuccess`.
   */
  autoPairingFetching?: boolean;
  /**
   * While this is true, the automatic search waits and the sheet for leaving stays open.
   */
  unpairingFetching?: boolean;
  /** A code is being checked. */
  codeFetching?: boolean;
  /** The backend hasn't heard yet that this guest has left the room. */
  owesGoodbye?: boolean;
  pairingErrorMessage?: string | null;
  /**
   * The one field that is always present, hence the only one in INITIAL_STATE.
   */
  unpairingErrorMessage: string | null;
  flashParkingDetails?: ParkingDetails | null;
  /** The user's part in the room; "owner", "partner" and "spouse" hold a residence. */
  currentUserType?: string | null;
  /** When the last automatic pairing was done, in seconds; 0 lets an in-room tablet pair again at once. */
  requestAutoPairTimestamp?: number;
  /** "roomGotUpdated" until a screen has dealt with a change of the stay. */
  roomUpdate?: string | null;

  /**
   * For the code that staff ask for, which has nothing to do with a pairing of this phone.
   */
  pairingRoomCodeFetching?: boolean;
  pairingRoomCode?: { pairing_code?: string };
  pairingRoomCodeError?: string | null;
  roomInfoFetching?: boolean;
  roomInfoPayload?: RoomInfo | null;
  roomInfoError?: string | null;

  /** From the request for a new plate until the outcome is known. */
  updateLicensePlateRoomUserFetching?: boolean;
  /**
   * `job_id` names the work that was started; it says nothing yet of how it ends.
   */
  updateLicensePlateRoomUserPayload?: { job_id?: Id } | null;
  updateLicensePlateRoomUserError?: string | null;
  updateLicensePlateRoomUserStatusPayload?: PlateStatus | null;
  updateLicensePlateRoomUserStatusError?: string | null;

  /** The guest list as it is edited on this phone. */
  listGuestInRoom?: RoomGuestList;
}

/**
 * Everything left out reads as `undefined`. So `info` is `undefined` before the first pairing but
 * `null` after a room is left: test it for being falsy, not for `null`.
 */
export const INITIAL_STATE: PairingState = { unpairingErrorMessage: null };

/**
 * The reducer's keys are these names in capitals with underscores: `pairToRoomFailureNotClearInfo`
 * is handled by PAIR_TO_ROOM_FAILURE_NOT_CLEAR_INFO. A creator and its case have to be renamed
 * together.
 */
export const pairingActions = defineActions({
  // Ends the waiting without an outcome, as when an in-room tablet skips a search.
  resetFetching: () => ({}),
  autoPairRequest: (data?: unknown) => ({ data }),
  autoPairSuccess: () => ({}),
  pairToRoomRequest: (pairingAction: { pairingCode: string }) => ({ pairingAction }),
  pairToRoomSuccess: (pairingPayload: PairingReply) => ({ pairingPayload }),
  /** The device is no longer paired. */
  pairToRoomFailure: (pairingError: string) => ({ pairingError }),
  // For a search that couldn't be answered: the message is stored and the room stays.
  pairToRoomFailureNotClearInfo: (pairingError: string) => ({ pairingError }),
  unpairRoomRequest: () => ({}),
  unpairRoomSuccess: () => ({}),
  unpairRoomFailure: (unpairError: string) => ({ unpairError }),
  // Raised when the backend didn't accept the goodbye, lowered when it has been repeated.
  setOwesGoodbye: (owesGoodbye: boolean) => ({ owesGoodbye }),
  resetErrorMessage: () => ({}),
  // Replaces the room's info as a whole. An empty argument changes nothing, so this can't clear a
  // room.
  setPairingRoomInfo: (pairingInfo?: PairingInfo | null) => ({ pairingInfo }),
  setIotData: (iotData: IotPass) => ({ iotData }),
  setRequestAutoPairTimestamp: () => ({}),
  clearRequestAutoPairTimestamp: () => ({}),
  checkinUpdate: (roomUpdate: string | null) => ({ roomUpdate }),

  /** For staff: the room's id. */
  pairingRoomCodeRequest: (pairingAction: Id) => ({ pairingAction }),
  // The field is called `pairingPayload` as in `pairToRoomSuccess`, but it goes to
  // `pairingRoomCode` and not to `info`.
  pairingRoomCodeSuccess: (pairingPayload: { pairing_code?: string }) => ({ pairingPayload }),
  pairingRoomCodeFailure: (pairingError: string) => ({ pairingError }),
  requestRoomInfo: () => ({}),
  roomInfoSuccess: (roomInfoPayload: RoomInfo) => ({ roomInfoPayload }),
  roomInfoFailure: (roomInfoError: string) => ({ roomInfoError }),

  requestUpdateLicensePlateRoomUser: (updateLicensePlateRoomUserAction: PlateRequest) => ({
    updateLicensePlateRoomUserAction,
  }),
  // Accepted, not finished: the flag stays up until a status or a failure comes.
  updateLicensePlateRoomUserSuccess: (updateLicensePlateRoomUserPayload: { job_id?: Id }) => ({
    updateLicensePlateRoomUserPayload,
  }),
  updateLicensePlateRoomUserFailure: (updateLicensePlateRoomUserError: string) => ({ updateLicensePlateRoomUserError }),
  getUpdateLicensePlateRoomUserStatus: (updateLicensePlateRoomUserStatusAction?: { counter?: number }) => ({
    updateLicensePlateRoomUserStatusAction,
  }),
  updateLicensePlateRoomUserStatusSuccess: (updateLicensePlateRoomUserStatusPayload: PlateStatus) => ({
    updateLicensePlateRoomUserStatusPayload,
  }),
  updateLicensePlateRoomUserStatusFailure: (updateLicensePlateRoomUserStatusError: string) => ({
    updateLicensePlateRoomUserStatusError,
  }),
  resetUpdateLicensePlateRoomUser: () => ({}),

  getAllGuestInRoom: (allGuestInRoomAction?: unknown) => ({ allGuestInRoomAction }),
  allGuestInRoomSuccess: (allGuestInRoomPayload: RoomGuestList) => ({ allGuestInRoomPayload }),
  allGuestInRoomFailure: (allGuestInRoomError: string) => ({ allGuestInRoomError }),
  // Changes the phone's copy of the list and leaves the backend's answer as it was.
  editGuestInRoom: (listGuestInRoom: RoomGuestList) => ({ listGuestInRoom }),
  requestAddGuestRoom: (addGuestRoomAction: GuestInvitation) => ({ addGuestRoomAction }),
  addGuestRoomSuccess: (addGuestRoomPayload: RoomGuest) => ({ addGuestRoomPayload }),
  addGuestRoomFailure: (addGuestRoomError: string) => ({ addGuestRoomError }),
  requestRemoveGuestRoom: (removeGuestRoomAction: { userId?: Id }) => ({ removeGuestRoomAction }),
  removeGuestRoomSuccess: (removeGuestRoomPayload: unknown) => ({ removeGuestRoomPayload }),
  removeGuestRoomFailure: (removeGuestRoomError: string) => ({ removeGuestRoomError }),
  respondInvitationGuestRoom: (invitationGuestRoomAction: { userId?: Id; respondStatus?: string }) => ({
    invitationGuestRoomAction,
  }),
  respondInvitationGuestRoomSuccess: (invitationGuestRoomPayload: unknown) => ({ invitationGuestRoomPayload }),
  respondInvitationGuestRoomFailure: (invitationGuestRoomError: string) => ({ invitationGuestRoomError }),
  getListOwnerRoom: (listOwnerRoomAction?: unknown) => ({ listOwnerRoomAction }),
  listOwnerRoomSuccess: (listOwnerRoomPayload: OwnerRooms) => ({ listOwnerRoomPayload }),
  listOwnerRoomFailure: (listOwnerRoomError: string) => ({ listOwnerRoomError }),
  requestPairSpecificRoom: (pairSpecificRoomAction: { roomId?: Id }) => ({ pairSpecificRoomAction }),
  pairSpecificRoomSuccess: (pairSpecificRoomPayload: unknown) => ({ pairSpecificRoomPayload }),
  pairSpecificRoomFailure: (pairSpecificRoomError: string) => ({ pairSpecificRoomError }),

  startup: () => ({}),
  logoutSuccess: () => ({}),
});

/**
 * Makes the cases that a plain request needs, so that those which differ can be written out below.
 */
const request = requestCases(pairingActions);

/**
 * Lowers the flags of pairing and leaving but keeps the room and its pass. A flag left up would
 * keep the busy layer on the sheets, and `codeFetching` or `unpairingFetching` would hold back the
 * automatic search for good.
 */
const idle = (state: PairingState): PairingState => ({
  ...state,
  pairingFetching: false,
  unpairingFetching: false,
  autoPairingFetching: false,
  codeFetching: false,
  pairingErrorMessage: null,
});

/** The pass opens the room that is left, and goes with it. */
const NO_ROOM = { info: null, iot: null } satisfies Partial<PairingState>;

export const reducer = defineReducer<PairingState, typeof pairingActions>(INITIAL_STATE, {
  RESET_FETCHING: idle,
  STARTUP: idle,

  // `codeFetching` stays as it is: that flag is how the worker tells a code that somebody typed
  // from its own search.
  AUTO_PAIR_REQUEST: (state) => ({ ...state, pairingFetching: true, autoPairingFetching: true }),
  // The room is already in the state by now, put there by `pairToRoomSuccess`; only the flags are
  // left to lower.
  AUTO_PAIR_SUCCESS: (state) => ({ ...state, pairingFetching: false, autoPairingFetching: false }),
  // The old pass goes at once, while `info` stays until the answer is known. `autoPairingFetching`
  // is lowered here because this same action makes the worker drop a running search, which then
  // can't lower it itself.
  PAIR_TO_ROOM_REQUEST: (state) => ({
    ...state,
    iot: null,
    pairingFetching: true,
    codeFetching: true,
    autoPairingFetching: false,
    pairingErrorMessage: null,
    flashParkingDetails: null,
    currentUserType: null,
  }),
  // `iot` isn't touched, as the new pass was stored just before. `autoPairingFetching` stays up
  // too: a search still has steps to do after this. An empty object and an empty string stand for
  // "paired, but nothing was sent", as against `null` without a room. A goodbye still owed is
  // void, or it would later end this new pairing.
  PAIR_TO_ROOM_SUCCESS: (state, { pairingPayload }) => ({
    ...state,
    pairingFetching: false,
    codeFetching: false,
    owesGoodbye: false,
    info: pairingPayload.info,
    flashParkingDetails: pairingPayload.flash_parking_details ?? {},
    currentUserType: pairingPayload.user_type ?? '',
  }),
  // Takes the room and the pass away, even if the phone was paired when the code was sent.
  PAIR_TO_ROOM_FAILURE: (state, { pairingError }) => ({
    ...state,
    ...NO_ROOM,
    pairingFetching: false,
    codeFetching: false,
    autoPairingFetching: false,
    pairingErrorMessage: pairingError,
    flashParkingDetails: null,
    currentUserType: null,
  }),
  // Keeps `info`, `iot`, the parking details and the user's part, so the app goes on with the room
  // it has.
  PAIR_TO_ROOM_FAILURE_NOT_CLEAR_INFO: (state, { pairingError }) => ({
    ...state,
    pairingFetching: false,
    autoPairingFetching: false,
    pairingErrorMessage: pairingError,
  }),
  // No room is looked for any more.
  UNPAIR_ROOM_REQUEST: (state) => ({
    ...state,
    unpairingFetching: true,
    pairingFetching: false,
    autoPairingFetching: false,
  }),
  // The room goes and the flag is lowered in one step, so the sheet sees a single change and
  // closes once. `owesGoodbye` is left alone, since the backend may still have to be told.
  UNPAIR_ROOM_SUCCESS: (state) => ({
    ...state,
    ...NO_ROOM,
    unpairingFetching: false,
    unpairingErrorMessage: null,
    autoPairingFetching: false,
  }),
  // The room stays. Flag and message change together, because the sheet reads the message at the
  // moment the flag falls.
  UNPAIR_ROOM_FAILURE: (state, { unpairError }) => ({
    ...state,
    unpairingFetching: false,
    unpairingErrorMessage: unpairError,
  }),
  SET_OWES_GOODBYE: (state, { owesGoodbye }) => ({ ...state, owesGoodbye }),
  // Clears the messages of both sheets.
  RESET_ERROR_MESSAGE: (state) => ({ ...state, pairingErrorMessage: null, unpairingErrorMessage: null }),
  // Without info the same state object is returned, so nothing that selects from it is drawn
  // again.
  SET_PAIRING_ROOM_INFO: (state, { pairingInfo }) => (pairingInfo ? { ...state, info: pairingInfo } : state),
  SET_IOT_DATA: (state, { iotData }) => ({ ...state, iot: iotData }),
  // The clock is read here, so the action carries no time.
  SET_REQUEST_AUTO_PAIR_TIMESTAMP: (state) => ({ ...state, requestAutoPairTimestamp: getTimestamp() }),
  // Zero is falsy, and `autoPair` compares times only if there is one.
  CLEAR_REQUEST_AUTO_PAIR_TIMESTAMP: (state) => ({ ...state, requestAutoPairTimestamp: 0 }),
  CHECKIN_UPDATE: (state, { roomUpdate }) => ({ ...state, roomUpdate }),

  // An earlier code stays in the state until a new one replaces it, also after a failure.
  PAIRING_ROOM_CODE_REQUEST: (state) => ({ ...state, pairingRoomCodeFetching: true, pairingRoomCodeError: null }),
  PAIRING_ROOM_CODE_SUCCESS: (state, { pairingPayload }) => ({
    ...state,
    pairingRoomCodeFetching: false,
    pairingRoomCode: pairingPayload,
    pairingRoomCodeError: null,
  }),
  PAIRING_ROOM_CODE_FAILURE: (state, { pairingError }) => ({
    ...state,
    pairingRoomCodeFetching: false,
    pairingRoomCodeError: pairingError,
  }),
  ...request('requestRoomInfo', 'roomInfo'),

  // Clears what both steps left behind, so an earlier plate's outcome can't be taken for this
  // one's.
  REQUEST_UPDATE_LICENSE_PLATE_ROOM_USER: (state) => ({
    ...state,
    updateLicensePlateRoomUserFetching: true,
    updateLicensePlateRoomUserError: null,
    updateLicensePlateRoomUserPayload: null,
    updateLicensePlateRoomUserStatusError: null,
    updateLicensePlateRoomUserStatusPayload: null,
  }),
  // The flag is deliberately not lowered: the request was taken, but the plate's outcome is still
  // open.
  UPDATE_LICENSE_PLATE_ROOM_USER_SUCCESS: (state, { updateLicensePlateRoomUserPayload }) => ({
    ...state,
    updateLicensePlateRoomUserPayload,
  }),
  // Without a job there is no status to wait for, so this ends the operation.
  UPDATE_LICENSE_PLATE_ROOM_USER_FAILURE: (state, { updateLicensePlateRoomUserError }) => ({
    ...state,
    updateLicensePlateRoomUserFetching: false,
    updateLicensePlateRoomUserError,
  }),
  // Clears the last status before each question; the flag and the job's id stay.
  GET_UPDATE_LICENSE_PLATE_ROOM_USER_STATUS: (state) => ({
    ...state,
    updateLicensePlateRoomUserStatusError: null,
    updateLicensePlateRoomUserStatusPayload: null,
  }),
  // The end of the operation as the flag sees it. What became of the plate is in the payload's
  // `status` and `error`.
  UPDATE_LICENSE_PLATE_ROOM_USER_STATUS_SUCCESS: (state, { updateLicensePlateRoomUserStatusPayload }) => ({
    ...state,
    updateLicensePlateRoomUserFetching: false,
    updateLicensePlateRoomUserStatusPayload,
  }),
  UPDATE_LICENSE_PLATE_ROOM_USER_STATUS_FAILURE: (state, { updateLicensePlateRoomUserStatusError }) => ({
    ...state,
    updateLicensePlateRoomUserFetching: false,
    updateLicensePlateRoomUserStatusError,
  }),
  // Only stops the waiting; payloads and errors remain until the next request clears them.
  RESET_UPDATE_LICENSE_PLATE_ROOM_USER: (state) => ({ ...state, updateLicensePlateRoomUserFetching: false }),

  ...request('getAllGuestInRoom', 'allGuestInRoom'),
  // Stands after the spread above, since the later of two equal keys wins. It also starts the
  // editable copy anew, so edits made before a reload are replaced.
  ALL_GUEST_IN_ROOM_SUCCESS: (state, { allGuestInRoomPayload }) => ({
    ...state,
    allGuestInRoomFetching: false,
    allGuestInRoomPayload,
    listGuestInRoom: allGuestInRoomPayload,
  }),
  // `allGuestInRoomPayload` keeps the backend's list beside the edited one.
  EDIT_GUEST_IN_ROOM: (state, { listGuestInRoom }) => ({ ...state, listGuestInRoom }),
  ...request('requestAddGuestRoom', 'addGuestRoom'),
  ...request('requestRemoveGuestRoom', 'removeGuestRoom'),
  ...request('respondInvitationGuestRoom', 'respondInvitationGuestRoom', 'invitationGuestRoom'),
  ...request('getListOwnerRoom', 'listOwnerRoom'),
  ...request('requestPairSpecificRoom', 'pairSpecificRoom'),
});

/**
 * The default is worked out at each call, so without an argument this reads the state of that
 * moment. It gives a falsy value when there is no room.
 */
export const checkPairingRoom = (state = currentState()) => state.pairingRoom.info;

/** The stay's id, which orders are charged to. */
export const getCheckedInId = (state = currentState()) => state.pairingRoom.info?.room?.checked_in?.id;
