/*
 * Sends a guest's request to the hotel at most once per wish, then its pictures. Before posting,
 * it looks for the request among those under way, the one known to have arrived, and one whose
 * answer never came. The outcome goes to the store as an action, and a failure in doubt carries
 * the time it began, for a later attempt to search by.
 */
import { call, put } from 'typed-redux-saga';
import { loadRequests } from '#/account/profile/histories-worker';
import { callRestApi } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { isRefusal, messageOf } from '#/core/backend/response-check';
import { POST } from '#/core/backend/rest-client';
import { callRefreshToken, getUserToken } from '#/core/backend/user-token';
import { GetDeviceType } from '#/core/meta-info-slice';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { appVersion, platformName } from '#/platform/device/device';
import { hotelPath } from '#/property/hotel-path';
import {
  type GuestRequest,
  guestRequestActions,
  hasArrived,
  isSameRequest,
  type SentRequest,
} from '../guest-request-slice';
import { arrivalOf } from './arrivals';
import { fulfillmentOf } from './fulfillment';
import { sendPhotos } from './send-photos';

/**
 * Holds a request until its pictures are done too. Twins are found by comparing contents, not
 * objects.
 */
const underWay = new Set<GuestRequest>();

/** Where a guest asks from: the room that their phone is paired with, or the hotel. */
function pathFor(token: string) {
  const hotel = hotelPath();
  const room = currentState().pairingRoom.info?.room?.room_id;
  const place = room ? `${hotel}/rooms/${encodeURIComponent(room)}` : hotel;
  // Without a hotel the result is empty, and deliver throws instead of calling a broken path.
  return hotel && `${place}/fulfillments?access_token=${encodeURIComponent(token)}`;
}

/** An answer may have got lost, and then the hotel has the request. */
export function* findUnanswered(request: GuestRequest) {
  const { guestRequest, account } = currentState();
  const { unanswered } = guestRequest;
  if (!unanswered || !isSameRequest(unanswered.request, request)) return undefined;
  // The account was read before the call, so the list held until then is handed over beside the
  // freshly loaded requests.
  return arrivalOf(unanswered, yield* call(loadRequests, 1), account.myHistoryPayload?.orderHistoriesPayload);
}

/**
 * The order matters: a known arrival needs no call at all, the token is read only after its
 * refresh, and the search for a lost answer comes last before posting.
 */
function* deliver(request: GuestRequest) {
  const { guestRequest } = currentState();
  if (guestRequest.arrived && hasArrived(guestRequest, request)) return guestRequest.arrived.reply;
  yield* call(callRefreshToken);
  const token = getUserToken();
  const path = token && pathFor(token);
  if (!path) throw new Error('INVALID_ACTION_OBJECT');
  const found = yield* call(findUnanswered, request);
  if (found) return { fulfillment_id: found.id };
  const device = { device_type: GetDeviceType(), app_version: appVersion, platform: platformName };
  return yield* callRestApi(path, POST, fulfillmentOf(request, device), record<SentRequest>());
}

/** Sends a request, then its pictures. A second press sends nothing: the first one's outcome serves both. */
export function* sendRequest({
  fulfillmentNodeExecuteAction: request,
}: Action<typeof guestRequestActions.requestFulfillmentNodeExecute>) {
  const isTwin = [...underWay].some((other) => isSameRequest(other, request));
  const { guestRequest } = currentState();
  if (isTwin) {
    // While the first one's pictures are still going out, its reply is already known and is
    // repeated for this press. Earlier than that nothing is put, as the first one's outcome is
    // still to come.
    const reply = hasArrived(guestRequest, request) && guestRequest.arrived?.reply;
    if (reply) yield* put(guestRequestActions.fulfillmentNodeExecuteSuccessful(reply, request));
    return;
  }
  // Taken before anything is sent, so the time covers the whole attempt.
  const since = Date.now();
  underWay.add(request);
  try {
    const reply = yield* call(deliver, request);
    yield* put(guestRequestActions.fulfillmentNodeExecuteSuccessful(reply, request));
    const photos = request.photos.map((picture, index) => ({
      photos: picture,
      title: request.title[index] ?? '',
      request,
      fulfillmentId: reply.fulfillment_id,
    }));
    if (photos.length) yield* call(sendPhotos, photos);
  } catch (error) {
    // A refusal settles the matter. Any other error leaves open whether the hotel has the request,
    // so the starting time is kept.
    const doubt = isRefusal(error) ? undefined : since;
    yield* put(guestRequestActions.addPhotosLoadingDone(request));
    yield* put(guestRequestActions.fulfillmentNodeExecuteFailure(messageOf(error), request, doubt));
  } finally {
    // Runs after failures as well; a request left in the set would make every later equal one a
    // twin that is never sent.
    underWay.delete(request);
  }
}
