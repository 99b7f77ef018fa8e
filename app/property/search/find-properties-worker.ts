/*
 * Sagas that fetch hotels from the backend: those around the device, and the pages of the hotel
 * search. Both start from the GPS position, but findNearest fails without one while search falls
 * back to Bangkok. Results and failures leave as actions, so callers read the outcome from the
 * state. Both also read the state directly, to reuse an earlier result or position.
 */
import { call, put } from 'typed-redux-saga';
import { callBackend } from '#/core/backend/backend';
import { list, record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { brandActions } from '#/property/brand-slice';
import { getGpsLocation } from '#/property/location-worker';
import type { FoundProperty, NearestProperty } from '#/property/property-records';
import { type Position, propertyActions, type SearchPaging } from '#/property/property-slice';
import { toListed, withinRadius } from './find-properties';

/** The centre of a search while nobody knows where the device is. */
const BANGKOK: Position = { latitude: 13.7563, longitude: 100.5018 };

/**
 * Two missing positions do not count as the same place, which is what the Boolean check ensures.
 * The comparison is exact, so the slightest change in a coordinate leads to a new request.
 */
const isSamePlace = (one?: Position, other?: Position) =>
  Boolean(one) && one?.latitude === other?.latitude && one?.longitude === other?.longitude;

function* fetchNearest({ latitude, longitude }: Position) {
  const query = {
    device_uid: yield* call(getDeviceUIDForCore),
    lat: latitude,
    lng: longitude,
    brand_id: config.brandId,
  };
  return withinRadius(yield* callBackend('v4/nearest_properties', GET, query, list<NearestProperty>()));
}

/** The hotels around the device. The nearest becomes the current one when none is, and none is on its way. */
export function* findNearest() {
  try {
    const position = yield* getGpsLocation();
    if (!position?.latitude || !position.longitude) throw new Error('Invalid location');
    // Held hotels are reused only if they were fetched for this very position, which saves a
    // request when the modal is opened again on the spot.
    const { nearestPropertiesPayload: held, nearestPropertiesPosition: heldFor } = currentState().property;
    const properties = held && isSamePlace(position, heldFor) ? held : yield* fetchNearest(position);
    const nearestId = properties[0]?.actions?.property_id;
    // Read anew because fetching takes time, during which a hotel may have become current or
    // started loading.
    const { info, infoFetching } = currentState().property;
    if (!info && !infoFetching && nearestId) {
      yield* put(propertyActions.propertyGetAllDataRequest({ id: nearestId }));
    }
    // The position goes along with the hotels so that the next run can tell whether they still
    // apply.
    yield* put(propertyActions.nearestPropertiesSuccess(properties, position));
  } catch (error) {
    yield* put(propertyActions.nearestPropertiesFailure(messageOf(error)));
  }
}

interface SearchReply {
  meta?: SearchPaging;
  properties: FoundProperty[];
}

/** One page of the hotel search. */
export function* search({ searchPropertiesAction }: Action<typeof propertyActions.requestSearchProperties>) {
  // Without a payload this is the first page of a search for any hotel, outside chat.
  const { page = 1, isHotelChat = false, searchString = '' } = searchPropertiesAction ?? {};
  try {
    // Seen from another place, the further pages would bring the same hotels again.
    const position = page === 1 ? yield* getGpsLocation() : currentState().property.searchedFrom;
    // Only the request uses the fallback; position itself stays undefined. A further page without
    // a stored position therefore falls back to Bangkok too, and the pages keep the same centre.
    const { latitude, longitude } = position ?? BANGKOK;
    // The search covers one company or one brand, never both, depending on enableCompanyApp. An
    // empty searchString is left out of the query instead of being sent blank.
    const query = {
      ...(config.enableCompanyApp ? { company_id: currentState().company.info?.id } : { brand_id: config.brandId }),
      lat: latitude,
      lng: longitude,
      country: '',
      state: '',
      is_hotel_chat: isHotelChat,
      page,
      ...(searchString && { search_string: searchString }),
    };
    const reply = yield* callBackend('v4/search_properties', GET, query, record<SearchReply>('properties'));
    yield* put(propertyActions.searchPropertiesSuccess(reply.meta ?? null, position));
    // The flag tells toListed whether the search started from a known position or from the
    // fallback.
    yield* put(brandActions.setProperties(toListed(reply.properties, Boolean(position))));
  } catch (error) {
    // When the request fails, setProperties is not reached, so this saga leaves the hotels already
    // listed as they were.
    yield* put(propertyActions.searchPropertiesFailure(messageOf(error)));
  }
}
