/*
 * Pairs people with rooms and answers what a paired guest may ask: the room with its devices, the
 * stay, the licence plate and the invited guests. The hub holds who is in which room; `roomOf`
 * reads it back, and both `pairingReply` and `authorizeGuest` build on that, so pairing has to
 * come before either can succeed. Stays, rooms and owners are fixed data, while plates, plate jobs
 * and guest lists live in maps that last as long as these routes.
 */
import { type Context, Hono } from 'hono';
import type { GuestInvitation, RoomGuest, RoomGuestList, RoomReply } from '#/hub/pairing/pairing-slice';
import { languages } from './data/brand';
import { hotels } from './data/hotels';
import { speak } from './data/nodes';
import type { Person } from './data/people';
import { rooms } from './data/properties';
import { amplifiersIn, channels, devicesOf, owners, roomPresets, stays } from './data/rooms';
import type { Hotel } from './hotel';
import { type Fields, missingOf, refuse } from './http';
import { wholeProperty } from './properties';
import { authorize, authorizeUser, newText } from './sessions';

const NIGHTS = 3;
const PLATE_ROUNDS = 1;

/** What a phone tells of itself. */
const OF_DEVICE = ['device_uid', 'os', 'app_version', 'language'];

const checkOut = () => {
  // Counted from now at every call, so the check-out moves along with the clock. Asked on a Monday
  // at 20:30 UTC, it gives Thursday at 11:00 UTC.
  const day = new Date(Date.now() + NIGHTS * 86_400_000);
  day.setUTCHours(11, 0, 0, 0);
  return day.toISOString();
};

/** Rooms: who is paired with which, what is in them, and who else may come in. */
export function roomRoutes(hotel: Hotel) {
  const { hub } = hotel;
  const plates = new Map<unknown, string>();
  // Polls left for each job before it answers 'finish'.
  const plateJobs = new Map<string, number>();
  // Kept by room id, not by person, so everybody paired with a room sees and changes the same
  // list.
  const guestLists = new Map<number, RoomGuest[]>();

  /** The stay that is checked in to a room now. */
  function stayIn(roomId?: number) {
    const stay = stays.find((held) => held.roomId === roomId);
    if (!stay) return null;
    const { id, name, pairing_code } = stay;
    // Somebody checked in on the tablets' page takes precedence over the name that came with the
    // stay.
    const { title, first_name, last_name } = hotel.tablets.guestIn(roomId)?.info ?? name;
    const reservation_name_formatted = { title, first_name, last_name };
    return { id, pairing_code, reservation_name_formatted, checked_out_at: checkOut() };
  }

  // The hub knows only the id; this gives the whole room, or undefined for somebody who isn't
  // paired.
  const roomOf = ({ info }: Person) => rooms.find(({ id }) => id === hub.roomOf(info.id));
  const notPaired = (c: Context) => refuse(c, 404, 'No room is paired');

  // What the app gets once it is paired: the room, and the whole hotel around it. Undefined means
  // that the person has no room, so `hub.pair` must run before this.
  function pairingReply(person: Person, language: unknown): RoomReply | undefined {
    const say = speak(language);
    // The rooms count as those of the first hotel in the list.
    const [facts] = hotels(say);
    const room = roomOf(person);
    if (!room || !facts) return undefined;
    const { info, presets, presets_timestamp, guest_services } = wholeProperty(facts, language, true, person);
    return {
      info: {
        room: {
          ...room,
          ...info.actions,
          room_id: room.id,
          checked_in: stayIn(room.id),
          devices: devicesOf(say, room.id),
          presets: { ...roomPresets, audio_zones: amplifiersIn(room.id) },
        },
        supported_languages: languages,
      },
      property: info,
      property_presets: presets,
      property_presets_timestamp: presets_timestamp,
      property_guest_services: guest_services,
      flash_parking_details: { license_plate: plates.get(person.info.id) },
      user_type: owners[room.id] === person.info.id ? 'owner' : 'guest',
    };
  }

  function guestList(roomId: number): RoomGuestList {
    const guests = guestLists.get(roomId) ?? [];
    return {
      total_resident: 4,
      total_visitor: 6,
      total_invitation: guests.length,
      number_of_rooms: 1,
      check_in: new Date().toISOString(),
      check_out: checkOut(),
      guests: { residents: [], visitors: [], invited_users: guests },
    };
  }

  /** For requests that only somebody with a paired room may send. */
  async function authorizeGuest(c: Context) {
    // Gives either a refusal or a room together with its person, so handlers that have returned
    // the refusal can use `room` without another check.
    const { fields, person, refusal } = await authorizeUser(hotel, c);
    if (refusal) return { fields, refusal };
    const room = roomOf(person);
    return room ? { fields, person, room } : { fields, refusal: notPaired(c) };
  }

  return new Hono()
    .post('/v5/rooms/pair_room', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c, ['pairing_code', 'platform', ...OF_DEVICE]);
      if (refusal) return refusal;
      const stay = stays.find(({ pairing_code }) => pairing_code === fields.pairing_code);
      if (!stay) return refuse(c, 404, 'Pairing code is invalid');
      // Must precede `pairingReply`, which asks the hub for the room. The other way round, a first
      // pairing would find none.
      hub.pair(person.info.id, stay.roomId);
      return c.json(pairingReply(person, fields.language));
    })
    .get('/v5/rooms/auto_pair', async (c) => {
      // Comes before `authorizeUser`, so a token that no longer belongs to a session gets this 401
      // with its own message, whatever else the request lacks.
      if (!hotel.sessions.find(c.req.query('access_token'))) {
        return refuse(c, 401, 'invalid_token', { error_message: 'The access token was revoked' });
      }
      const { fields, person, refusal } = await authorizeUser(hotel, c, OF_DEVICE);
      if (refusal) return refusal;
      const reply = pairingReply(person, fields.language);
      // Nothing went wrong: most guests who ask have no room yet.
      if (!reply) return refuse(c, 200, 'No room is paired');
      // Issued only after the reply is known to exist, so nobody without a room gets a pass. It is
      // tied to the person and the device, and this is the one route that sends it.
      const iot = hub.issuePass(person.info.id, String(fields.device_uid));
      return c.json({ ...reply, info: { ...reply.info, iot } });
    })
    .delete('/v5/rooms/unpair_room', async (c) => {
      const { person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      hub.unpair(person.info.id);
      return c.json({});
    })
    .get('/v5/rooms/owner_rooms', async (c) => {
      const { person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const owned = rooms.filter(({ id }) => owners[id] === person.info.id);
      return c.json({ rooms: owned.map((room) => ({ ...room, room_image: { url: '/pictures/suite.svg' } })) });
    })
    .post('/v5/rooms/pair_owner_room', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const id = Number(fields.room_id);
      // Also refuses an id that is unknown or no number, since `owners` has no entry for it.
      if (owners[id] !== person.info.id) return refuse(c, 403, 'This room belongs to somebody else');
      hub.pair(person.info.id, id);
      return c.json({ room_id: id });
    })
    .get('/v5/rooms/:id/room_status', async (c) => {
      const { person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const id = Number(c.req.param('id'));
      if (!rooms.some((room) => room.id === id)) return refuse(c, 404, 'Room not found');
      const stay = stayIn(id);
      // `paired` tells whether a stay exists for the room, not whether somebody's phone is paired
      // with it. The pairing code goes only to people who hold at least one role.
      return c.json({ paired: Boolean(stay), ...(person.info.roles?.length && { pairing_code: stay?.pairing_code }) });
    })
    .get('/v4/rooms/room_info', async (c) => {
      const { room, refusal } = await authorizeGuest(c);
      return refusal ?? c.json({ number: room.number, checked_in: stayIn(room.id) });
    })
    .post('/v5/rooms_users/update_license_plate', async (c) => {
      const { fields, person, refusal } = await authorizeGuest(c);
      if (refusal) return refusal;
      // The plate is stored at once. The job only lets the app poll as it would for slower work.
      plates.set(person.info.id, String(fields.license_plate));
      const job_id = newText();
      plateJobs.set(job_id, PLATE_ROUNDS);
      return c.json({ job_id });
    })
    .get('/v5/rooms_users/update_license_plate_status', async (c) => {
      const { fields, refusal } = await authorizeGuest(c);
      if (refusal) return refusal;
      const rounds = plateJobs.get(String(fields.job_id));
      // Compared with undefined because 0 is a valid count: it is what the poll that answers
      // 'finish' reads.
      if (rounds === undefined) return refuse(c, 404, 'Job not found');
      // With `PLATE_ROUNDS` at 1, the first poll reads 1, stores 0 and answers 'processing'; the
      // second reads 0 and answers 'finish', as do later ones.
      plateJobs.set(String(fields.job_id), rounds - 1);
      return c.json({ status: rounds > 0 ? 'processing' : 'finish' });
    })
    .get('/v5/rooms_users/all_guests', async (c) => {
      const { room, refusal } = await authorizeGuest(c);
      return refusal ?? c.json(guestList(room.id));
    })
    .post('/v5/rooms_users/add_guest', async (c) => {
      const { fields, room, refusal } = await authorizeGuest(c);
      if (refusal) return refusal;
      const missing = missingOf(fields, ['email', 'first_name', 'last_name', 'user_type']);
      if (missing) return refuse(c, 422, `${missing} can't be blank`);
      // Takes the token out of the fields, which would otherwise be kept in the guest list and
      // sent to everybody who reads it.
      const { access_token: _, ...invitation } = fields as Fields & GuestInvitation;
      const known = hotel.sessions.people.some(({ info }) => info.email === invitation.email);
      const id = Date.now();
      // The invitation is spread first, so an `id`, `account_exist` or `status` in the request
      // can't replace the values set here.
      const guest: RoomGuest = { ...invitation, id, account_exist: known, status: 'invited' };
      guestLists.set(room.id, [...(guestLists.get(room.id) ?? []), guest]);
      return c.json(guest);
    })
    .delete('/v5/rooms_users/remove_guest', async (c) => {
      const { fields, room, refusal } = await authorizeGuest(c);
      if (refusal) return refusal;
      // The id was made as a number but comes back as text, hence `String`. An id that isn't in
      // the list removes nothing, and the answer is the same.
      const others = (guestLists.get(room.id) ?? []).filter(({ id }) => String(id) !== fields.id);
      guestLists.set(room.id, others);
      return c.json({});
    })
    .get('/v5/rooms_users/accept_invite', async (c) => {
      const { refusal } = await authorizeUser(hotel, c);
      return refusal ?? c.json({});
    })
    .get('/v4/properties/:id/tv_channels', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      return refusal ?? c.json(channels(speak(fields.language)));
    });
}
