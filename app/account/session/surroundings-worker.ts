/*
 * Four sagas that each ask the backend one question and hand the answer to the account slice: a
 * success action with the reply, or a failure action with the message of whatever was thrown. Each
 * catches its own errors, so a failed request doesn't break off the saga that called it. They
 * share nothing but the slice and need no order among themselves.
 */
import { call, put } from 'typed-redux-saga';
import type { PairedGuest } from '#/account/account-records';
import { type AccountState, accountActions } from '#/account/account-slice';
import { callBackend } from '#/core/backend/backend';
import { list, record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { isFixedDevice } from '#/core/meta-info-slice';
import { getGpsLocation } from '#/property/location-worker';

type Town = NonNullable<AccountState['currentLocation']>;
/**
 * One entry of the list as the state holds it, so the type of the reply and that of the stored
 * keys can't drift apart.
 */
type RemoteKey = NonNullable<AccountState['remoteKeyPayload']>[number];

/** The town that the device is in. */
export function* currentLocationRequest() {
  try {
    const position = yield* getGpsLocation();
    // Thrown inside the try, so an unknown position ends in currentLocationFailure like a failed
    // request, and no query goes out without coordinates.
    if (!position) throw new Error('The position is unknown');
    const query = {
      lat: position.latitude,
      lng: position.longitude,
      device_uid: yield* call(getDeviceUIDForCore),
    };
    const place = yield* callBackend('v4/current_location', GET, query, record<Town>());
    yield* put(accountActions.currentLocationSuccess(place));
  } catch (error) {
    yield* put(accountActions.currentLocationFailure(messageOf(error)));
  }
}

/** Whose phones are paired with the room of this tablet. */
export function* requestPairedGuest() {
  // Elsewhere nothing is put at all, neither success nor failure.
  if (!isFixedDevice()) return;
  try {
    const guests = yield* callBackend('v4/mobile/paired_guest', GET, {}, list<PairedGuest>());
    yield* put(accountActions.pairedGuestSuccess(guests));
  } catch (error) {
    yield* put(accountActions.pairedGuestFailure(messageOf(error)));
  }
}

/** Where the guest's car may stand. */
export function* requestFlashParkingDetails() {
  try {
    const path = 'v5/reservations/get_flash_parking_details';
    const details = yield* callBackend(path, GET, {}, record<Record<string, string>>());
    yield* put(accountActions.flashParkingDetailsSuccess(details));
  } catch (error) {
    yield* put(accountActions.flashParkingDetailsFailure(messageOf(error)));
  }
}

/** Codes for the doors of the guest's stay. */
export function* requestRemoteKey() {
  try {
    const keys = yield* callBackend('v5/reservations/get_remote_keys', GET, {}, list<RemoteKey>());
    yield* put(accountActions.remoteKeySuccess(keys));
  } catch (error) {
    yield* put(accountActions.remoteKeyFailure(messageOf(error)));
  }
}
