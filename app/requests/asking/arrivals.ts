import type { GuestRequest, RequestPhoto } from '../guest-request-slice';
import type { RequestRecord } from '../request-records';
import { isMembership, requestDataOf } from './fulfillment';

/** So far a phone's clock and the hotel's may be apart. */
const CLOCKS_APART = 5 * 60_000;

/** After that, the same words are a new wish. */
const DOUBT = 10 * 60_000;

interface Unanswered {
  request: GuestRequest;
  /** When it was sent, in milliseconds. */
  since: number;
}

/** Finds a request whose answer got lost among those that the hotel has; those that the guest has seen are others. */
export function arrivalOf(
  { request, since }: Unanswered,
  records: readonly RequestRecord[],
  seen: readonly RequestRecord[] = [],
) {
  if (Date.now() - since > DOUBT) return undefined;
  return records.find(
    ({ id, created_at, fulfillment_type, data }) =>
      fulfillment_type?.name === requestDataOf(request.node).fulfillment_type &&
      // Of an application the hotel tells what it likes.
      (isMembership(request.node) || (data?.note ?? '').trim() === request.body.trim()) &&
      Date.parse(created_at ?? '') > since - CLOCKS_APART &&
      !seen.some((known) => known.id === id),
  );
}

/** The same for a picture: the hotel has one more of its title than it has said. */
export function hasPhotoArrived(
  { fulfillmentId, title, request }: RequestPhoto,
  arrived: readonly { path: string }[],
  records: readonly RequestRecord[],
) {
  const record = records.find(({ id }) => String(id) === String(fulfillmentId));
  const known = request.photos.filter(
    ({ path }, index) => request.title[index] === title && arrived.some((picture) => picture.path === path),
  );
  return (record?.details?.photos ?? []).filter((photo) => photo.title === title).length > known.length;
}
