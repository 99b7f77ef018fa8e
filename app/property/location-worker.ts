/*
 * Answers the location actions of the store: it asks the device for permission and position, and
 * the backend for hometowns and for the states of a country. A request that fails ends in a
 * failure action, except for the permission, where the error text takes the place of the status.
 * Other workers run getGpsLocation inside their own flow. It has locate started through an action
 * and waits for the outcome, so the coordinates it hands back are read from the store afterwards.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';
import { callBackend } from '#/core/backend/backend';
import { list, record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { defineWorker, onLatest } from '#/core/state/worker';
import { checkTimeStamp } from '#/core/timestamps';
import { checkPositionPermission, getPosition, requestPositionPermission } from '#/platform/position';
import { locationActions, type Place } from './location-slice';

const { gpsLocationSuccess, gpsLocationFailure } = locationActions;

function* readPermission() {
  try {
    const permission = yield* call(checkPositionPermission);
    // Only "denied" leads to a question on the device; another status is passed on as it is.
    const answer = permission === 'denied' ? yield* call(requestPositionPermission) : permission;
    yield* put(locationActions.gpsPermissionComplete(answer));
  } catch (error) {
    yield* put(locationActions.gpsPermissionComplete(messageOf(error)));
  }
}

/** Nothing when the device doesn't know, or takes too long. */
function* queryPosition(isPrecise: boolean) {
  try {
    // The first to finish wins. After the time-out `position` is undefined, and an answer that
    // comes later is ignored.
    const { position } = yield* race({
      position: call(getPosition, { isPrecise }),
      timeout: delay(config.locationRequestTimeout),
    });
    return position;
  } catch {
    return undefined;
  }
}

function* locate() {
  try {
    // This returns nothing: the status goes through the store, so it has to be finished before the
    // next line reads it.
    yield* call(readPermission);
    const { gpsPermission } = currentState().location;
    if (gpsPermission !== 'granted') throw new Error(`Gps permission status is : ${gpsPermission}`);
    // The less precise question is put only when the precise one gave nothing, so the two together
    // may take twice the time-out.
    const position = (yield* queryPosition(true)) ?? (yield* queryPosition(false));
    if (!position) throw new Error('Failed to obtain gpsLocation from navigator');
    yield* put(gpsLocationSuccess(position));
  } catch (error) {
    yield* put(gpsLocationFailure(messageOf(error)));
  }
}

function storedPosition() {
  const coords = currentState().location.gpsLocationPayload?.coords;
  return coords && { latitude: coords.latitude, longitude: coords.longitude };
}

/** Where the device is, for a step of another worker; nothing when that can't be known. Only a guest's device is asked. */
export function* getGpsLocation(force = false, waitSeconds = 30) {
  const { location, metaInfo } = currentState();
  const isDue = force || checkTimeStamp(location.gpsLocationTimeStamp, config.locationCheckTimeStamp, true);
  if (metaInfo.deviceType !== 'guest_device' || !isDue) return storedPosition();
  yield* put(locationActions.requestGpsLocation());
  const { found } = yield* race({
    found: take(gpsLocationSuccess.type),
    failed: take(gpsLocationFailure.type),
    timeout: delay(waitSeconds * 1000),
  });
  // After a failure or a time-out the result is undefined, even if the store still holds an older
  // position.
  return found && storedPosition();
}

function* findHometown({ hometownLocationAction }: Action<typeof locationActions.requestHometownLocation>) {
  try {
    const query = { search_term: hometownLocationAction };
    const places = yield* callBackend('v4/search_location', GET, query, list<Place>());
    yield* put(locationActions.hometownLocationSuccess(places));
  } catch (error) {
    yield* put(locationActions.hometownLocationFailure(messageOf(error)));
  }
}

function* loadStates({ requestStateByCountryAction }: Action<typeof locationActions.requestStateByCountry>) {
  try {
    const path = `v4/geolocations/states/${encodeURIComponent(requestStateByCountryAction)}`;
    const names = yield* callBackend(path, GET, {}, record<Record<string, string>>());
    // The id is just the place in the reply: { CA: 'California', NV: 'Nevada' } gives ids 0 and 1.
    // Keys that look like whole numbers would come first, in rising order.
    const states = Object.entries(names).map(([code, name], id) => ({ id, name, code }));
    yield* put(locationActions.requestStateByCountrySuccess(states));
  } catch (error) {
    yield* put(locationActions.requestStateByCountryFailure(messageOf(error)));
  }
}

export const locationWorker = defineWorker(
  onLatest(locationActions.requestGpsPermission, readPermission),
  onLatest(locationActions.requestGpsLocation, locate),
  onLatest(locationActions.getGpsLocation, function* locateAnew() {
    yield* getGpsLocation(true);
  }),
  onLatest(locationActions.requestHometownLocation, findHometown),
  onLatest(locationActions.requestStateByCountry, loadStates),
);
