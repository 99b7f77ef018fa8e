/*
 * Carries an installer's requests about this tablet to the backend: signing in, looking the tablet
 * up, listing a room's devices, and registering, replacing or moving it. A saga takes its request
 * action and ends by putting a success or failure action for the store. Signing in comes first, as
 * the other requests take their token from the store. The three that change where the tablet
 * belongs go through settle and change, which compare its place in the store with the room asked
 * for.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';
import { huaweiPushFields } from '#/core/backend/app-token';
import { type Expected, list, record } from '#/core/backend/expected';
import { errorIn, messageOf } from '#/core/backend/response-check';
import { execute, GET, type Method, POST, toQuery } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import type { Id } from '#/core/records';
import { signedInStatus } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { defineWorker, onLatest } from '#/core/state/worker';
import { getDeviceKey, platformName } from '#/platform/device/device';
import { getGpsLocation } from '#/property/location-worker';
import { deviceManagementActions, GetMdmDeviceId } from '../about/device-management-slice';
import {
  GetMobileSignInPayload,
  type RoomDevice,
  type SetUpAccount,
  setUpActions,
  type TabletRecord,
} from './set-up-slice';

/**
 * In milliseconds. When no id has come by then, managementId goes on without one.
 */
const AGENT_WAIT = 10_000;

/** Somebody has answered, in whatever form, and it is no page of somebody else's. */
const accepted: Expected<object> = (data): data is object => Boolean(data) && typeof data !== 'string';

/** Only the installer's token counts here: it is neither the app's nor a guest's, and nothing renews it. */
function* ask<Data>(path: string, method: Method, body: object | undefined, isExpected: Expected<Data>) {
  const { ok, status = 0, data, problem } = yield* call(execute, path, method, body);
  const error = errorIn(data);
  // Below 500 the backend's own words become the message; from 500 on they give way to the
  // client's problem.
  if (error && status < 500) throw new Error(String(error));
  // An answer can be ok and still carry an error or lack the expected shape; neither counts as
  // success.
  if (ok && !error && isExpected(data)) return data;
  throw new Error(problem ?? '');
}

/**
 * Throws before anything is sent when no token is stored. The sagas call it inside their try, so
 * that this becomes their failure action.
 */
function tokenQuery(fields: object = {}) {
  const { access_token } = GetMobileSignInPayload() ?? {};
  if (!access_token) throw new Error('No Token');
  return toQuery({ access_token, ...fields });
}

function* signIn({ mobileSignInParameter }: Action<typeof setUpActions.mobileSignInRequest>) {
  try {
    const position = yield* getGpsLocation();
    const body = {
      client_id: config.propertyClientUid,
      client_secret: config.propertyClientSecret,
      grant_type: 'password',
      email: mobileSignInParameter.email,
      password: mobileSignInParameter.password,
      brand_id: config.brand,
      lat: position?.latitude ?? null,
      lng: position?.longitude ?? null,
      ...(yield* huaweiPushFields()),
    };
    const account = yield* ask('oauth/token', POST, body, record<SetUpAccount>('access_token'));
    yield* put(setUpActions.mobileSignInSuccess(account));
  } catch (error) {
    yield* put(setUpActions.mobileSignInFailure(messageOf(error)));
  }
}

function* findTablet() {
  const query = tokenQuery({ uid: yield* call(getDeviceUIDForCore) });
  return yield* ask(`v4/mobile/sync?${query}`, GET, undefined, record<TabletRecord>());
}

function* sync() {
  try {
    yield* put(setUpActions.mobileSyncSuccess(yield* findTablet()));
  } catch (error) {
    yield* put(setUpActions.mobileSyncFailure(messageOf(error)));
  }
}

function* findRoomDevices({ roomSelected }: Action<typeof setUpActions.roomDevicesRequest>) {
  try {
    const query = tokenQuery({ room_id: roomSelected.id, uid: yield* call(getDeviceUIDForCore) });
    const devices = yield* ask(`v4/mobile/room_devices?${query}`, GET, undefined, list<RoomDevice>());
    yield* put(setUpActions.roomDevicesSuccess(devices));
  } catch (error) {
    yield* put(setUpActions.roomDevicesFailure(messageOf(error)));
  }
}

/** Its room, and as which of the devices there. */
function placeOfTablet() {
  // A tablet without a room gives ''. The id becomes a string so that 345 and '345' match.
  const { room_id = '', device_name } = currentState().fixDevice.mobileSyncPayload?.room_information ?? {};
  return { room: String(room_id), name: device_name };
}

/**
 * Changes where the tablet belongs. An answer that got lost, or a second try after one, looks like a failure: the backend is
 * asked where the tablet is now. What it says also shows the installer how to go on.
 */
function* change(path: string, body: object, roomId: Id) {
  // Read before the request, because the lookup after a failure overwrites mobileSyncPayload.
  const before = placeOfTablet();
  // Stays outside the try: a missing token is no lost answer and needs no lookup.
  const query = tokenQuery();
  try {
    return yield* ask(`v4/mobile/${path}?${query}`, POST, body, accepted);
  } catch (error) {
    // A failed lookup yields undefined instead of throwing, so the installer hears of the first
    // error and not of this one.
    const tablet = yield* call(function* look() {
      try {
        return yield* findTablet();
      } catch {}
    });
    if (!tablet) throw error;
    yield* put(setUpActions.mobileSyncSuccess(tablet));
    const now = placeOfTablet();
    // The right room alone proves nothing if the tablet stood there already. From room 346 to 345
    // counts as done; staying in 346 counts only if the device name has changed, as after a
    // replace. Found in 346 when 345 was asked for, the tablet is stored but the error still goes
    // out.
    if (now.room !== String(roomId) || (now.room === before.room && now.name === before.name)) throw error;
    return tablet;
  }
}

/** A tablet takes nothing of its last room along, least of all the guest who stays there. */
function* settle(path: string, body: object, roomId: Id) {
  // Taken first, since change may store the new room.
  const { room } = placeOfTablet();
  const answer = yield* change(path, body, roomId);
  // For a tablet already in use, going from 346 to 345 signs the guest out; a replace within 346
  // doesn't.
  if (isFixedDevice() && room !== String(roomId)) {
    if (signedInStatus()) yield* put(featureActions.requestLogout());
    const room_number = currentState().fixDevice.roomSelected?.number;
    yield* put(metaInfoActions.fixedDeviceStatusSuccess({ room_information: { room_number } }));
  }
  return answer;
}

/** Under which the device-management service knows the tablet. */
function* managementId(uid: string) {
  // Android needs no question to the agent; elsewhere an id already in the store is used at once.
  if (platformName === 'android') return uid;
  if (!GetMdmDeviceId()) {
    yield* put(deviceManagementActions.requestSotiDeviceId());
    yield* race([
      take([deviceManagementActions.sotiDeviceIdSuccess.type, deviceManagementActions.sotiDeviceIdFailure.type]),
      delay(AGENT_WAIT),
    ]);
  }
  // Whatever ended the race, the store decides; without an id there, registration goes on with an
  // empty one.
  return GetMdmDeviceId() ?? '';
}

function* register({ mobileRegisterParameter }: Action<typeof setUpActions.mobileRegisterRequest>) {
  const { uid, room_id } = mobileRegisterParameter;
  try {
    // Called for its throw alone: without a token the request fails here, before the wait of up to
    // ten seconds for an id.
    tokenQuery();
    const body = {
      uid,
      username: '',
      password: '',
      device_type: 'fixed_device',
      device_id: yield* managementId(uid),
      device_key: yield* call(getDeviceKey),
      room_id,
    };
    yield* put(setUpActions.mobileRegisterSuccess(yield* settle('register', body, room_id)));
  } catch (error) {
    yield* put(setUpActions.mobileRegisterFailure(messageOf(error)));
  }
}

function* replace({ mobileReplaceParameter }: Action<typeof setUpActions.mobileReplaceRequest>) {
  try {
    const body = { ...mobileReplaceParameter, device_key: yield* call(getDeviceKey) };
    yield* put(setUpActions.mobileReplaceSuccess(yield* settle('replace', body, mobileReplaceParameter.room_id)));
  } catch (error) {
    yield* put(setUpActions.mobileReplaceFailure(messageOf(error)));
  }
}

function* move({ mobileMoveParameter }: Action<typeof setUpActions.mobileMoveRequest>) {
  try {
    // The target is new_room_id here; settle needs it to tell a move from a stay and to recognise
    // a success whose answer got lost.
    const answer = yield* settle('move', mobileMoveParameter, mobileMoveParameter.new_room_id);
    yield* put(setUpActions.mobileMoveSuccess(answer));
  } catch (error) {
    yield* put(setUpActions.mobileMoveFailure(messageOf(error)));
  }
}

export const setUpWorker = defineWorker(
  onLatest(setUpActions.mobileSignInRequest, signIn),
  onLatest(setUpActions.mobileSyncRequest, sync),
  onLatest(setUpActions.roomDevicesRequest, findRoomDevices),
  onLatest(setUpActions.mobileRegisterRequest, register),
  onLatest(setUpActions.mobileReplaceRequest, replace),
  onLatest(setUpActions.mobileMoveRequest, move),
);
