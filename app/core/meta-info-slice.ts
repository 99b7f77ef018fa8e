/*
 * Holds the app's state about itself: its token, the launch, in-app messages, the weather, the
 * room a tablet belongs to, the dock clock and the audio zones. Sagas elsewhere do the work. A
 * request action sets a fetching flag or clears the last error, and the saga's success or failure
 * action brings the outcome back to the reducer. The slice is kept on the device between runs, so
 * `STARTUP` has to clear what would be untrue in a new one.
 */
import type { Id } from '#/core/records';
import { requestCases } from '#/core/state/request-cases';
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { removeDuplicateId } from '#/core/utils/lists';
import { getTimestamp } from './timestamps';

/** A tablet registered to one room, or anybody's phone or tablet. */
export type DeviceType = 'fixed_device' | 'guest_device';

/**
 * `created_at` and `expires_in` count seconds, unlike `Date.now()`.
 */
export interface AppTokenReply {
  access_token?: string;
  created_at?: number;
  expires_in?: number;
}

/**
 * The reply about what has changed. `iot_info` is removed before the rest is put into the state.
 */
export interface DeviceDataReply {
  all_updated?: boolean;
  brand_updated?: boolean;
  property_updated?: boolean;
  user_updated?: boolean;
  languages_updated?: boolean;
  pairing_status?: 'paired' | 'unpaired';
  iot_info?: unknown;
}

/**
 * One of the two ids is required: `popupMessageRequest` fails without either.
 */
export interface PopupMessageRequest {
  messageId?: string | number;
  promotionMessageId?: string | number;
}

/** What the hotel says of the room that a tablet stands in. */
export interface RoomInformation {
  room_number?: string;
  room_type?: string;
  device_name?: string;
  mdm_device_id?: string | null;
  room_checkin?: boolean;
  pairing_status?: boolean;
  paired_user_ids?: Id[];
  /** Who stays there. */
  user_id?: Id | null;
}

/** An in-app banner that waits until the night is over. */
export interface NightBanner {
  /**
   * Identifies the banner for removal and for dropping duplicates; a banner without it is lost
   * once another one joins the queue.
   */
  id?: string | number;
  title?: string;
  detail?: string;
}

/**
 * Both records are keyed by audio zone, and updates may name just the zones that change.
 */
type AudioZoneStatus = Record<string, 'mute' | 'unmute'>;
type AudioZoneVolume = Record<string, number>;

/**
 * Optional fields stay undefined until an action sets them, so readers must allow for that, above
 * all on a new device.
 */
export interface MetaInfoState {
  appToken?: string | null;
  appTokenData?: AppTokenReply;
  appTokenError?: unknown;

  mobileLaunchFetching?: boolean;
  requestMobileLaunchAction?: unknown;
  mobileLaunchError?: string | null;
  /**
   * Stays null: the success case takes only the device type from the reply, and the sagas store
   * the rest in other slices.
   */
  mobileLaunchPayload: null;
  deviceType?: DeviceType;
  checkDeviceActionName?: string;
  allUpdated?: boolean;
  /**
   * Null until the first answer; after that either the reply without its `iot_info`, or false.
   */
  dataUpdated: DeviceDataReply | false | null;

  popupMessageFetching?: boolean;
  popupMessageRequestAction?: PopupMessageRequest | null;
  popupMessagePayload?: Record<string, unknown> | null;
  popupMessageError?: string | null;

  weatherTemperatureFetching?: boolean;
  weatherTemperaturePayload?: unknown;
  weatherTemperatureError?: unknown;
  /**
   * When a temperature last arrived, in milliseconds. Failures leave it alone, so it tells the age
   * of the payload.
   */
  weatherTemperatureTimeStamp: number | null;

  fixedDeviceInfo?: RoomInformation | null;
  fixedDeviceRoomNumber?: string;
  /** Who stayed in the room when the hotel last told; a report that fails doesn't change that. */
  fixedDeviceGuest?: Id | null;
  fixedDeviceError?: unknown;
  /**
   * Cleared at every startup, which makes the tablet ask again at once.
   */
  requestFixedDeviceStatusTimestamp?: number;
  restartAppFetching: boolean;
  restartAppPayload?: string | null;
  restartAppError?: string | null;
  restartAppTimestamp?: number;

  lockDevice: boolean;
  appLocked: boolean;
  disableDockClock: boolean;
  chargingDockClock: boolean;
  dockClockShowed: boolean;
  insideNightTime?: boolean;
  pushDataNightTime?: NightBanner[];

  isLandscape?: boolean;
  onScreenName?: string;
  errorMessage?: string;
  internetOn?: boolean;
  isAlreadyMounted: boolean;
  staffSessionExpired?: boolean;
  ip?: string;
  audioZonesStatus: AudioZoneStatus;
  audioZonesVolumeLevel?: AudioZoneVolume;
}

/**
 * Just the fields that must have a value from the start; the others begin as undefined.
 */
export const INITIAL_STATE: MetaInfoState = {
  mobileLaunchPayload: null,
  dataUpdated: null,
  weatherTemperatureTimeStamp: null,
  restartAppFetching: false,
  lockDevice: false,
  appLocked: false,
  disableDockClock: false,
  chargingDockClock: false,
  dockClockShowed: false,
  isAlreadyMounted: false,
  audioZonesStatus: {},
};

/**
 * Each name is tied to a reducer case in capitals: `getAppToken` to `GET_APP_TOKEN`, `AppIsLock`
 * to `APP_IS_LOCK`. Renaming one means renaming the other, and the parameter names are the keys
 * that the cases read.
 */
export const metaInfoActions = defineActions({
  // `refused` is for whoever handles the action; the reducer doesn't store it.
  getAppToken: (refused?: string) => ({ refused }),
  getAppTokenSuccess: (appToken?: AppTokenReply) => ({ appToken }),
  getAppTokenFailure: (appTokenError: unknown) => ({ appTokenError }),
  requestMobileLaunch: (requestMobileLaunchAction?: unknown) => ({ requestMobileLaunchAction }),
  mobileLaunchSuccess: (mobileLaunchPayload: { device_type?: DeviceType }) => ({ mobileLaunchPayload }),
  mobileLaunchFailure: (mobileLaunchError: string) => ({ mobileLaunchError }),
  checkDeviceStatusRequest: (checkDeviceActionName: string) => ({ checkDeviceActionName }),
  // The startup waits for this action, for ten seconds at most, and skips the launch request only
  // if `allUpdated` is truthy.
  setDeviceUpdatedStatus: (allUpdated?: boolean) => ({ allUpdated }),
  // Has no case in the reducer, so it changes nothing in this state by itself.
  checkDeviceDataRequest: () => ({}),
  setDeviceUpdatedData: (dataUpdated: DeviceDataReply | false) => ({ dataUpdated }),

  popupMessageRequest: (popupMessageRequestAction: PopupMessageRequest) => ({ popupMessageRequestAction }),
  popupMessageSuccess: (popupMessagePayload: Record<string, unknown>) => ({ popupMessagePayload }),
  popupMessageFailure: (popupMessageError: string) => ({ popupMessageError }),
  popupMessageReset: () => ({}),
  requestWeatherTemperature: () => ({}),
  weatherTemperatureSuccess: (weatherTemperaturePayload: unknown) => ({ weatherTemperaturePayload }),
  weatherTemperatureFailure: (weatherTemperatureError: unknown) => ({ weatherTemperatureError }),
  resetFetching: (appFetch?: unknown) => ({ appFetch }),

  fixedDeviceStatusRequest: (data?: { forceSend?: boolean } | '') => ({ data }),
  fixedDeviceStatusSuccess: (fixedDevicePayload: { room_information?: RoomInformation }) => ({ fixedDevicePayload }),
  fixedDeviceStatusFailure: (fixedDeviceError: unknown) => ({ fixedDeviceError }),
  setFixedDeviceStatusRequestTimestamp: () => ({}),
  requestRestartApp: (requestRestartAppAction?: { status?: 'check_in' | 'check_out' }) => ({ requestRestartAppAction }),
  restartAppSuccess: (restartAppPayload: string) => ({ restartAppPayload }),
  restartAppFailure: (restartAppError: string) => ({ restartAppError }),
  restartAppReset: () => ({}),
  setRestartAppTimestamp: () => ({}),

  isLockDevice: (lockDevice: boolean) => ({ lockDevice }),
  AppIsLock: (appLocked: boolean) => ({ appLocked }),
  isDisableDockClock: (disableDockClock: boolean) => ({ disableDockClock }),
  isChargingDockClock: (chargingDockClock: boolean) => ({ chargingDockClock }),
  isDockClockShowing: (dockClockShowed: boolean) => ({ dockClockShowed }),
  statusNightTime: (insideNightTime: boolean) => ({ insideNightTime }),
  // Takes a whole banner, while `removePushDataNightTime` takes only an id under the same key.
  keepPushDataNightTime: (pushDataNightTime?: NightBanner) => ({ pushDataNightTime }),
  removePushDataNightTime: (pushDataNightTime: NightBanner['id']) => ({ pushDataNightTime }),

  setIsTabletLandscape: (isLandscape: { isLandscape: boolean }) => ({ isLandscape }),
  setScreenName: (screenName: string) => ({ screenName }),
  errorMessageOpenChat: (errorMessage: string) => ({ errorMessage }),
  isInternetAvailable: (internetOn: boolean) => ({ internetOn }),
  initialScreenMounted: (isAlreadyMounted: boolean) => ({ isAlreadyMounted }),
  staffSessionExpired: (staffSessionExpired: boolean) => ({ staffSessionExpired }),
  setIp: (ip: string) => ({ ip }),
  setMuteAudioZones: (audioZonesStatus: AudioZoneStatus) => ({ audioZonesStatus }),
  setVolumeLevelAudioZones: (audioZonesVolumeLevel: AudioZoneVolume) => ({ audioZonesVolumeLevel }),
  // The reducer's `STARTUP` case is typed by this entry; the startup worker dispatches the action
  // of the same name from `startupActions`.
  startup: () => ({}),
});

/**
 * Adds a banner to the end of the queue. A lone banner is kept as it is; from the second on, those
 * without an id or a detail are dropped and repeated ids removed. A queue of `{ id: 1, detail: 'a'
 * }` joined by `{ id: 2 }` therefore still holds just the first.
 */
function queueNightBanner(queue: NightBanner[] = [], banner: NightBanner = {}) {
  const queued = [...queue, banner];
  return queued.length > 1
    ? removeDuplicateId(
        queued.filter(({ id, detail }) => id && detail),
        'id',
      )
    : queued;
}

/**
 * Makes the fetching, success and failure cases of a request from its action names; used below for
 * `restartApp`.
 */
const request = requestCases(metaInfoActions);

export const reducer = defineReducer<MetaInfoState, typeof metaInfoActions>(INITIAL_STATE, {
  // The old token stays readable while a new one is being fetched; only the error is cleared.
  GET_APP_TOKEN: (state) => ({ ...state, appTokenError: null }),
  // Keeps the whole reply for its times, and the bare token beside it. A reply without a token
  // gives null.
  GET_APP_TOKEN_SUCCESS: (state, { appToken }) => ({
    ...state,
    appTokenData: appToken,
    appToken: appToken?.access_token ?? null,
  }),
  // Clears the bare token but not `appTokenData`, which still holds the last reply.
  GET_APP_TOKEN_FAILURE: (state, { appTokenError }) => ({ ...state, appToken: null, appTokenError }),
  REQUEST_MOBILE_LAUNCH: (state, { requestMobileLaunchAction }) => ({
    ...state,
    mobileLaunchFetching: true,
    requestMobileLaunchAction,
    mobileLaunchError: null,
  }),
  // A reply without `device_type` leaves it undefined, which `GetDeviceType` reads as a guest's
  // device. The error needs no clearing, as the request did that.
  MOBILE_LAUNCH_SUCCESS: (state, { mobileLaunchPayload }) => ({
    ...state,
    mobileLaunchFetching: false,
    deviceType: mobileLaunchPayload.device_type,
  }),
  // The device type is untouched, so a room's tablet that starts without a network still knows
  // what it is.
  MOBILE_LAUNCH_FAILURE: (state, { mobileLaunchError }) => ({
    ...state,
    mobileLaunchFetching: false,
    mobileLaunchError,
  }),
  CHECK_DEVICE_STATUS_REQUEST: (state, { checkDeviceActionName }) => ({ ...state, checkDeviceActionName }),
  SET_DEVICE_UPDATED_STATUS: (state, { allUpdated }) => ({ ...state, allUpdated }),
  // The pass to the room's hub is kept with the room alone.
  SET_DEVICE_UPDATED_DATA: (state, { dataUpdated }) => ({
    ...state,
    dataUpdated: dataUpdated && { ...dataUpdated, iot_info: undefined },
  }),

  // An earlier payload stays until a new message arrives or `POPUP_MESSAGE_RESET` clears it.
  POPUP_MESSAGE_REQUEST: (state, { popupMessageRequestAction }) => ({
    ...state,
    popupMessageFetching: true,
    popupMessageError: null,
    popupMessageRequestAction,
  }),
  POPUP_MESSAGE_SUCCESS: (state, { popupMessagePayload }) => ({
    ...state,
    popupMessageFetching: false,
    popupMessagePayload,
  }),
  POPUP_MESSAGE_FAILURE: (state, { popupMessageError }) => ({
    ...state,
    popupMessageFetching: false,
    popupMessageError,
  }),
  // Returns all four message fields to rest, the request included, so nothing of the old message
  // is left to show.
  POPUP_MESSAGE_RESET: (state) => ({
    ...state,
    popupMessageFetching: false,
    popupMessagePayload: null,
    popupMessageError: null,
    popupMessageRequestAction: null,
  }),
  // The last temperature stays in place during the request and after a failure.
  REQUEST_WEATHER_TEMPERATURE: (state) => ({
    ...state,
    weatherTemperatureFetching: true,
    weatherTemperatureError: null,
  }),
  WEATHER_TEMPERATURE_SUCCESS: (state, { weatherTemperaturePayload }) => ({
    ...state,
    weatherTemperatureFetching: false,
    weatherTemperatureError: null,
    weatherTemperaturePayload,
    weatherTemperatureTimeStamp: Date.now(),
  }),
  WEATHER_TEMPERATURE_FAILURE: (state, { weatherTemperatureError }) => ({
    ...state,
    weatherTemperatureFetching: false,
    weatherTemperatureError,
  }),
  // Ends the weather's flag alone, whatever `appFetch` says; the other fetching flags stay as they
  // are.
  RESET_FETCHING: (state) => ({ ...state, weatherTemperatureFetching: false }),

  FIXED_DEVICE_STATUS_REQUEST: (state) => ({ ...state, fixedDeviceError: null }),
  // Without a room in the reply the same state object is returned, so the last known room stays.
  // With one, its number and guest are also copied out, because they must outlive a later failure.
  FIXED_DEVICE_STATUS_SUCCESS: (state, { fixedDevicePayload: { room_information: room } }) =>
    room
      ? {
          ...state,
          fixedDeviceInfo: room,
          fixedDeviceRoomNumber: room.room_number,
          fixedDeviceGuest: room.user_id,
        }
      : state,
  // Only the room's full record is dropped; `fixedDeviceRoomNumber` and `fixedDeviceGuest` keep
  // their last values.
  FIXED_DEVICE_STATUS_FAILURE: (state, { fixedDeviceError }) => ({ ...state, fixedDeviceInfo: null, fixedDeviceError }),
  SET_FIXED_DEVICE_STATUS_REQUEST_TIMESTAMP: (state) => ({
    ...state,
    requestFixedDeviceStatusTimestamp: getTimestamp(),
  }),
  ...request('requestRestartApp', 'restartApp'),
  // Puts the restart back to rest but leaves `restartAppTimestamp`, which has its own action.
  RESTART_APP_RESET: (state) => ({
    ...state,
    restartAppFetching: false,
    restartAppPayload: null,
    restartAppError: null,
  }),
  SET_RESTART_APP_TIMESTAMP: (state) => ({ ...state, restartAppTimestamp: getTimestamp() }),

  IS_LOCK_DEVICE: (state, { lockDevice }) => ({ ...state, lockDevice }),
  APP_IS_LOCK: (state, { appLocked }) => ({ ...state, appLocked }),
  IS_DISABLE_DOCK_CLOCK: (state, { disableDockClock }) => ({ ...state, disableDockClock }),
  IS_CHARGING_DOCK_CLOCK: (state, { chargingDockClock }) => ({ ...state, chargingDockClock }),
  IS_DOCK_CLOCK_SHOWING: (state, { dockClockShowed }) => ({ ...state, dockClockShowed }),
  STATUS_NIGHT_TIME: (state, { insideNightTime }) => ({ ...state, insideNightTime }),
  KEEP_PUSH_DATA_NIGHT_TIME: (state, { pushDataNightTime }) => ({
    ...state,
    pushDataNightTime: queueNightBanner(state.pushDataNightTime, pushDataNightTime),
  }),
  // Removes every banner with this id. A queue that was never started stays undefined.
  REMOVE_PUSH_DATA_NIGHT_TIME: (state, { pushDataNightTime }) => ({
    ...state,
    pushDataNightTime: state.pushDataNightTime?.filter(({ id }) => id !== pushDataNightTime),
  }),

  // The payload is an object with a field of the same name, so the boolean is taken out here.
  SET_IS_TABLET_LANDSCAPE: (state, { isLandscape }) => ({ ...state, isLandscape: isLandscape.isLandscape }),
  SET_SCREEN_NAME: (state, { screenName }) => ({ ...state, onScreenName: screenName }),
  ERROR_MESSAGE_OPEN_CHAT: (state, { errorMessage }) => ({ ...state, errorMessage }),
  IS_INTERNET_AVAILABLE: (state, { internetOn }) => ({ ...state, internetOn }),
  INITIAL_SCREEN_MOUNTED: (state, { isAlreadyMounted }) => ({ ...state, isAlreadyMounted }),
  STAFF_SESSION_EXPIRED: (state, { staffSessionExpired }) => ({ ...state, staffSessionExpired }),
  SET_IP: (state, { ip }) => ({ ...state, ip }),
  // Merged, not replaced: `{ a: 'mute', b: 'mute' }` updated with `{ b: 'unmute' }` leaves `a`
  // muted.
  SET_MUTE_AUDIO_ZONES: (state, { audioZonesStatus }) => ({
    ...state,
    audioZonesStatus: { ...state.audioZonesStatus, ...audioZonesStatus },
  }),
  // Merged like the mute states; spreading the undefined levels of a first call adds nothing.
  SET_VOLUME_LEVEL_AUDIO_ZONES: (state, { audioZonesVolumeLevel }) => ({
    ...state,
    audioZonesVolumeLevel: { ...state.audioZonesVolumeLevel, ...audioZonesVolumeLevel },
  }),
  // The store may bring these back from a run that was cut short, for instance between a launch
  // request and its reply, when no saga is left to end the flag. What is still true, such as the
  // device type and the room, is kept.
  STARTUP: (state) => ({
    ...state,
    disableDockClock: false,
    mobileLaunchFetching: false,
    isAlreadyMounted: false,
    staffSessionExpired: false,
    // Nobody knows what a room's tablet has missed meanwhile: it asks at once whose the room is.
    requestFixedDeviceStatusTimestamp: undefined,
  }),
});

/**
 * Until a launch reply has named the type, the device counts as a guest's.
 */
export const GetDeviceType = (state = currentState()) => state.metaInfo.deviceType ?? 'guest_device';
/**
 * False on a device's very first launch, even for a tablet about to be told that it is fixed, so
 * `requestMobileLaunch` skips `settleFixedDevice` that time.
 */
export const isFixedDevice = (state = currentState()) => GetDeviceType(state) === 'fixed_device';
