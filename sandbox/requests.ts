/*
 * Takes what guests ask of the hotel, photos for such requests, and applications for membership.
 * Requests and applications both end in `frontDesk.take`, under the id of whoever is signed in. A
 * photo comes later, with the id that `takeRequest` returned: the route finds the request again,
 * keeps the picture through `uploads` and adds its address to the request's details.
 */
import { type Context, Hono } from 'hono';
import { speak } from './data/nodes';
import { locations, rooms } from './data/properties';
import type { Hotel } from './hotel';
import { type Fields, refuse } from './http';
import { authorizeUser } from './sessions';
import { isReadable } from './uploads';

/** What the app sends of a request, as far as the front desk reads it. */
interface RequestFields extends Fields {
  fulfillment?: { fulfillment_type_name?: string };
  body?: string;
  request_title?: string;
  room_number?: string;
  location_id?: number;
  staff_id?: number;
}

/**
 * Names that aren't listed here get a bell in `takeRequest`.
 */
const ICONS: Partial<Record<string, string>> = { towels: 'fa-bath', taxi: 'fa-taxi', breakfast: 'fa-coffee' };

const spoken = (c: Context) => speak(c.req.header('accept-language')?.slice(0, 2));

/** What guests ask of the hotel. */
export function requestRoutes(hotel: Hotel) {
  const { frontDesk, hub, sessions, uploads } = hotel;

  // Serves both fulfilment routes; only the second has a `:room` in its path, so `asked` is
  // undefined for the first.
  async function takeRequest(c: Context) {
    const { fields, person, refusal } = await authorizeUser(hotel, c, ['fulfillment', 'node']);
    if (refusal) return refusal;
    const { fulfillment, body = '', request_title, room_number, location_id, staff_id } = fields as RequestFields;
    const paired = hub.roomOf(person.info.id);
    const asked = c.req.param('room');
    // The path names a room's id, not its number. Somebody without a paired room is refused here
    // too, since no number equals undefined.
    if (asked && Number(asked) !== paired) return refuse(c, 403, 'This room belongs to somebody else');
    // A number in the body wins over the paired room. With neither, the request goes out without a
    // room, and the check below is skipped.
    const number = room_number ?? rooms.find(({ id }) => id === paired)?.number;
    if (number && !rooms.some((room) => room.number === number)) return refuse(c, 422, 'Room not found');
    const place = locations(spoken(c)).find(({ id }) => id === Number(location_id));
    // The comparison is strict, so `staff_id` must be a number. An id that belongs to a guest or
    // to nobody doesn't fail the request; it merely goes out without `staff`.
    const staff = staff_id && sessions.people.find(({ info }) => info.id === staff_id && info.role !== 'guest')?.info;
    const name = fulfillment?.fulfillment_type_name;
    // `photos` starts as an empty list because `upload_photo` pushes into it later.
    const fulfillment_id = frontDesk.take(person.info.id, {
      fulfillment_type: { kind: 'guest_request', name, title: request_title, icon: ICONS[name ?? ''] ?? 'fa-bell-o' },
      data: { note: body },
      details: { room_number: number, location_name: place?.name, photos: [], ...(staff && { staff }) },
    });
    console.log(`Front desk: ${[request_title, number && `room ${number}`, place?.name].filter(Boolean).join(', ')}`);
    return c.json({ fulfillment_id }, 201);
  }

  const hotelPath = '/v4/companies/:company/brands/:brand/properties/:property';
  return new Hono()
    .post(`${hotelPath}/fulfillments`, takeRequest)
    .post(`${hotelPath}/rooms/:room/fulfillments`, takeRequest)
    .post('/v5/fulfillments/:id/upload_photo', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const request = frontDesk.find(c.req.param('id'));
      // Covers an unknown id as well as somebody else's request, with the same answer, so the
      // reply doesn't tell which it was.
      if (request?.userId !== person.info.id) return refuse(c, 404, 'Request not found');
      // Must come before `keep`, or a file that is no picture would be stored.
      if (!isReadable(fields.photo, 'image')) return refuse(c, 422, 'This is no picture');
      const url = await uploads.keep(fields.photo);
      request.details?.photos?.push({ url, title: String(fields.title ?? '') });
      return c.json({ status: true, url });
    })
    .get('/v5/memberships/membership_options', async (c) => {
      const { refusal } = await authorizeUser(hotel, c);
      return refusal ?? c.json({ options: { type_of_work: { Medicine: 1, Teaching: 2, Shipping: 3, Music: 4 } } });
    })
    .post('/v5/memberships', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c, ['user']);
      if (refusal) return refusal;
      const { first_name, last_name, email, type_of_work } = fields.user as Partial<Record<string, string>>;
      if (!email) return refuse(c, 422, "email can't be blank");
      const say = spoken(c);
      const title = say('Membership', 'Adhésion', 'العضوية');
      const answers = [
        [say('Name', 'Nom', 'الاسم'), [first_name, last_name].filter(Boolean).join(' ')],
        [say('E-mail', 'E-mail', 'البريد'), email],
        [say('Work', 'Métier', 'العمل'), type_of_work],
      ];
      // Questions without an answer leave no line in the note: with a name and an e-mail but no
      // work, it has two lines.
      frontDesk.take(person.info.id, {
        fulfillment_type: { kind: 'guest_request', name: 'membership', title, icon: 'fa-id-card-o' },
        data: {
          note: answers.flatMap(([question, answer]) => (answer ? `${question}: ${answer}` : [])).join('\n'),
        },
        details: {},
      });
      return c.json({ status: 'pending' }, 201);
    });
}
