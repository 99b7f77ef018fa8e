/*
 * Keeps which tablet stands in which room and who has checked in there, and serves the routes that
 * set tablets up and tell them of their guest. Guests are held by room and not by device, so a
 * tablet that moves meets the guest of its new room. Checking in or out changes that record and
 * the hub's pairing first, and then pushes a command to the room's tablets. The set-up routes ask
 * for an installer's token; the status and guest routes take any valid access token.
 */
import { type Context, Hono } from 'hono';
import type { Id } from '#/core/records';
import { hotels } from './data/hotels';
import { speak } from './data/nodes';
import type { Person } from './data/people';
import { rooms } from './data/properties';
import { installed } from './data/set-up';
import type { Hotel } from './hotel';
import { type Fields, missingOf, refuse } from './http';
import type { Hub } from './hub/hub';
import type { Pushes } from './pushes';
import { authorize, tokenBody } from './sessions';

interface Tablet {
  uid: string;
  name: string;
  roomId: number;
  /** Proves that it is this tablet: its id is no secret. */
  key?: unknown;
}

/** The tablets beside the beds, and who has checked in to their rooms. */
export function createTablets(hub: Hub, pushes: Pushes) {
  // Keys are compared strictly, so a uid is made a string before it is stored, and one asked for
  // as a number finds nothing.
  const byUid = new Map<unknown, Tablet>(installed.map((tablet) => [tablet.uid, tablet]));
  const guests = new Map<number, Person>();
  // Uses `tablets` from further down, which works because it isn't called until that exists.
  const tell = (roomId: number, command: string) => {
    for (const { uid } of tablets.inRoom(roomId)) pushes.toDevice(uid, { command });
  };
  const tablets = {
    find: (uid: unknown) => byUid.get(uid),
    all: () => [...byUid.values()],
    inRoom: (roomId: number) => [...byUid.values()].filter((tablet) => tablet.roomId === roomId),
    put(tablet: Omit<Tablet, 'name'> & { name?: string }) {
      // Taken out first, so that a tablet doesn't count itself when it gets a name: alone in its
      // room it is 'Device 1'.
      byUid.delete(tablet.uid);
      const name = tablet.name ?? `Device ${tablets.inRoom(tablet.roomId).length + 1}`;
      byUid.set(tablet.uid, { ...tablet, name });
    },
    remove: (uid: unknown) => byUid.delete(uid),

    // Takes a missing room too, as an unknown tablet has none.
    guestIn: (roomId?: number) => guests.get(roomId ?? 0),
    // Takes the place of any earlier guest of the room. The command goes out last, so a tablet
    // that asks back at once already finds the new guest.
    checkIn(roomId: number, guest: Person) {
      guests.set(roomId, guest);
      hub.pair(guest.info.id, roomId);
      tell(roomId, 'check_in');
    },
    checkOut(roomId: number) {
      const guest = guests.get(roomId);
      guests.delete(roomId);
      // Whoever has been paired with another room since then keeps that pairing.
      if (guest && hub.roomOf(guest.info.id) === roomId) hub.unpair(guest.info.id);
      tell(roomId, 'check_out');
    },
  };
  return tablets;
}

export type Tablets = ReturnType<typeof createTablets>;

/**
 * Compared as text, since an id may come from a request as a string or from the data as a number.
 */
const roomWith = (id: unknown) => rooms.find((room) => String(room.id) === String(id));

/** Tablets: how one comes into a room, into another or in another's place, and what it reports from there. */
export function tabletRoutes(hotel: Hotel) {
  const { tablets } = hotel;

  /** For whoever signed in with the hotel's set-up account. */
  async function authorizeInstaller(c: Context, needed: readonly string[]) {
    const { fields, refusal } = await authorize(hotel, c);
    // `authorize` hands on the person but not the property, so the token is looked up once more.
    const propertyId = hotel.sessions.find(fields.access_token)?.propertyId;
    // An invalid token keeps its 401, a valid one without a property gets 403, and missing fields
    // come last with 422.
    if (!propertyId) return { fields, refusal: refusal ?? refuse(c, 403, 'This account can’t set up devices.') };
    const missing = missingOf(fields, needed);
    return missing ? { fields, refusal: refuse(c, 422, `${missing} is missing`) } : { fields, propertyId };
  }

  // Empty for an unknown tablet, and for one whose room isn't in the list.
  const roomFacts = (tablet?: Tablet) => {
    const room = roomWith(tablet?.roomId);
    return tablet && room
      ? { room_id: room.id, room_number: room.number, room_type: room.room_type, device_name: tablet.name }
      : {};
  };
  // An unknown tablet has the room `undefined`, so callers must pass a real room id, or it would
  // count as being there.
  const isIn = (uid: unknown, roomId?: Id) => tablets.find(uid)?.roomId === roomId;
  const gone = (c: Context) => refuse(c, 404, 'This device isn’t registered to this room any more.');

  /** Asks for what an installer wants done, in a room that exists. */
  const change = (needed: string[], carryOut: (c: Context, fields: Fields, roomId: number) => Response | undefined) =>
    async function answer(c: Context) {
      const { fields, refusal } = await authorizeInstaller(c, ['device_type', ...needed]);
      if (refusal) return refusal;
      // A move names its target `new_room_id`, the others `room_id`; if both are sent, `room_id`
      // wins.
      const room = roomWith(fields.room_id ?? fields.new_room_id);
      if (!room) return refuse(c, 404, 'This room doesn’t exist.');
      // `carryOut` returns a response only to refuse; nothing returned means done.
      return carryOut(c, fields, room.id) ?? c.json({ status: true });
    };

  return new Hono()
    .get('/v4/mobile/sync', async (c) => {
      const { fields, propertyId, refusal } = await authorizeInstaller(c, ['uid']);
      if (refusal) return refusal;
      const property = hotels(speak('en')).find(({ id }) => id === propertyId);
      // Each type once, in the order in which the rooms first show it.
      const types = [...new Set(rooms.map(({ room_type }) => room_type))];
      return c.json({
        property_information: {
          property_name: property?.name,
          room_types: types.map((name) => ({ name, rooms: rooms.filter(({ room_type }) => room_type === name) })),
        },
        room_information: roomFacts(tablets.find(fields.uid)),
      });
    })
    .get('/v4/mobile/room_devices', async (c) => {
      const { fields, refusal } = await authorizeInstaller(c, ['room_id', 'uid']);
      if (refusal) return refusal;
      const inRoom = tablets.inRoom(Number(fields.room_id));
      return c.json(
        inRoom.map(({ uid, name }) => ({ device_uid: uid, device_name: name, device_type: 'fixed_device' })),
      );
    })
    .post(
      '/v4/mobile/register',
      change(['uid', 'room_id'], (c, { uid, device_key }, roomId) => {
        // A new tablet and one already in this room both pass. The latter keeps its name and takes
        // the key now sent. One from another room has to go through the move below.
        const tablet = tablets.find(uid);
        if (tablet && !isIn(uid, roomId)) {
          return refuse(c, 422, `This device is already registered to room ${roomWith(tablet.roomId)?.number}.`);
        }
        // Whoever didn't hear the answer asks again.
        tablets.put({ ...tablet, uid: String(uid), roomId, key: device_key });
      }),
    )
    .post(
      '/v4/mobile/replace',
      change(['old_uid', 'new_uid', 'room_id'], (c, { old_uid, new_uid, device_key }, roomId) => {
        const old = tablets.find(old_uid);
        // Once replaced, the old tablet is gone and the new one stands here, so the same request
        // sent again counts as done.
        if (!old || !isIn(old_uid, roomId)) return isIn(new_uid, roomId) ? undefined : gone(c);
        tablets.remove(old_uid);
        // The new tablet takes over the name, but brings a key of its own.
        tablets.put({ uid: String(new_uid), name: old.name, roomId, key: device_key });
        // It may still hold what is the guest's.
        hotel.pushes.toDevice(String(old_uid), { command: 'device_replace' });
      }),
    )
    .post(
      '/v4/mobile/move',
      change(['uid', 'old_room_id', 'new_room_id'], (c, { uid, old_room_id }, roomId) => {
        const tablet = tablets.find(uid);
        // A move that is asked for again has already happened.
        if (isIn(uid, roomId)) return;
        if (!tablet || !isIn(uid, Number(old_room_id))) return gone(c);
        // Without a name, `put` numbers it afresh: where two tablets stand already it becomes
        // 'Device 3'. The key moves along.
        tablets.put({ ...tablet, name: undefined, roomId });
      }),
    )

    .post('/v4/mobile/fixed_device_status', async (c) => {
      const { fields, refusal } = await authorize(hotel, c, ['device_uid']);
      if (refusal) return refusal;
      const tablet = tablets.find(fields.device_uid);
      if (!tablet) return refuse(c, 404, 'This device isn’t registered.');
      const guest = tablets.guestIn(tablet.roomId);
      return c.json({
        room_information: {
          ...roomFacts(tablet),
          pairing_status: Boolean(guest),
          paired_user_ids: guest ? [guest.info.id] : [],
          user_id: guest?.info.id ?? null,
          mdm_device_id: `mdm-${tablet.uid}`,
          room_checkin: Boolean(guest),
        },
      });
    })
    .get('/v4/mobile/get_user', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      // An unknown tablet, an empty room and a wrong key all end in the same empty answer.
      const tablet = tablets.find(fields.device_uid);
      const guest = tablets.guestIn(tablet?.roomId);
      // Its name alone opens no account.
      if (!guest || !tablet?.key || tablet.key !== fields.device_key) return c.json({});
      // Each call starts a new session in the guest's own name, so the tablet then acts as the
      // guest.
      const token_body = tokenBody(hotel.sessions.issue(guest));
      return c.json({ user_token: token_body.access_token, token_body });
    });
}
