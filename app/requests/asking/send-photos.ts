/*
 * Uploads the pictures of a request that the hotel already has, one at a time. Each picture is
 * announced by an action, and the next waits until a success or failure naming the same picture
 * comes back. Failures without a clear refusal are remembered, so that a later attempt first looks
 * whether the picture has arrived after all.
 */
import type { Action as AnyAction } from 'redux';
import { call, put, take } from 'typed-redux-saga';
import { loadRequests } from '#/account/profile/histories-worker';
import { callRestApi } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { isRefusal } from '#/core/backend/response-check';
import { POST } from '#/core/backend/rest-client';
import { callRefreshToken, getUserToken } from '#/core/backend/user-token';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { picturePart } from '#/platform/pictures/picture-part';
import type { PictureRecord } from '#/widgets/form/form-field';
import { guestRequestActions, type PhotoReply, type RequestPhoto } from '../guest-request-slice';
import { hasPhotoArrived } from './arrivals';

/** Sent without an answer: the hotel may have them. */
const unanswered = new WeakSet<PictureRecord>();

/** A browser keeps a signature as a text, which has no name. */
const nameOf = ({ path }: PictureRecord) =>
  path.startsWith('data:') ? 'signature.png' : path.slice(path.lastIndexOf('/') + 1);

/**
 * Returns an empty reply where the picture has already arrived, which the caller reports as a
 * success like any other.
 */
function* upload(photo: RequestPhoto) {
  const { photos: picture, title, fulfillmentId } = photo;
  if (!fulfillmentId) throw new Error('The request has no id');
  const arrived = currentState().guestRequest.arrived?.pictures ?? [];
  // Compared by path, because a request sent again may hold copies of the picture records.
  if (arrived.some(({ path }) => path === picture.path)) return {};
  yield* call(callRefreshToken);
  // The history is loaded only for a picture in doubt. The set knows pictures by identity, so a
  // copied record is not recognised here.
  if (unanswered.has(picture) && hasPhotoArrived(photo, arrived, yield* call(loadRequests, 1))) return {};
  const form = new FormData();
  form.append('photo', yield* call(picturePart, picture.path), nameOf(picture));
  form.append('title', title);
  form.append('access_token', getUserToken() ?? '');
  if (picture.type === 'signature') form.append('type', 'signature');
  const path = `v5/fulfillments/${encodeURIComponent(fulfillmentId)}/upload_photo`;
  return yield* callRestApi(path, POST, form, record<PhotoReply>());
}

/**
 * Ends in a success or a failure action carrying the photo it was given, and passes no upload
 * error on. The queue below relies on both.
 */
export function* sendPhoto({ addPhotosAction: photo }: Action<typeof guestRequestActions.requestAddPhotos>) {
  try {
    yield* put(guestRequestActions.addPhotosSuccessful(yield* call(upload, photo), photo));
  } catch (error) {
    // A refusal is a definite no. After any other error the picture may have got through, so it is
    // marked for the check in upload.
    if (!isRefusal(error)) unanswered.add(photo.photos);
    yield* put(guestRequestActions.addPhotosFailure(photo));
  }
}

/** Whichever way it went, the action names the picture. */
const isOutcomeOf = (photo: RequestPhoto) => (action: AnyAction<string>) =>
  ('photo' in action && action.photo === photo) || ('addPhotosError' in action && action.addPhotosError === photo);

/** One after the other: a hotel's Wi-Fi carries one picture better than five. One that fails holds up no other. */
export function* sendPhotos(photos: readonly RequestPhoto[]) {
  for (const photo of photos) {
    yield* put(guestRequestActions.requestAddPhotos(photo));
    // Matched by identity, so an outcome for another picture doesn't move the queue on.
    yield* take(isOutcomeOf(photo));
  }
  const [first] = photos;
  // An empty list has no request to name, and nothing is reported.
  if (first) yield* put(guestRequestActions.addPhotosLoadingDone(first.request));
}

export function* sendPhotosAgain({
  addPhotosAction: photos,
}: Action<typeof guestRequestActions.requestAddPhotosAsync>) {
  const [first] = photos;
  // Loading is reported for the first photo's request alone, so the photos passed in should belong
  // to one request.
  if (first) yield* put(guestRequestActions.addPhotosLoading(first.request));
  yield* call(sendPhotos, photos);
}
