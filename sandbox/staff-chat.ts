/*
 * Serves the staff chat over HTTP, and draws faces for people without a picture. A chat route runs
 * through `staffOnly` or `inRoom`, which settle the sign-in, the place on the staff and, for
 * `inRoom`, the membership before a handler gets a user id. The handlers keep no state of their
 * own: they hand ids and fields to `teamRooms`, which holds the rooms, and send its answer as
 * JSON.
 */
import { type Context, Hono } from 'hono';
import type { Id } from '#/core/records';
import type { Hotel } from './hotel';
import { type Fields, refuse } from './http';
import { authorizeUser } from './sessions';
import { sign } from './signed';
import { PROPERTY } from './team-rooms';
import { isReadable } from './uploads';

/** A part of a list, as the app pages through it. */
function pageOf<Item extends { name?: string }>(name: string, items: Item[], { search, page, per_page }: Fields) {
  // Without a search this is the empty text, which every name includes. Items without a name are
  // left out in any case.
  const wanted = String(search ?? '').toLowerCase();
  const found = items.filter((item) => item.name?.toLowerCase().includes(wanted));
  // Zero, or what is no number, falls back to 10, and the page below to 1.
  const size = Number(per_page) || 10;
  const current_page = Number(page) || 1;
  // With 23 found and a size of 10, page 3 is `slice(20, 30)` and holds the last 3. An empty list
  // still counts as one page.
  return {
    [name]: found.slice((current_page - 1) * size, current_page * size),
    current_page,
    per_page: size,
    total_pages: Math.max(1, Math.ceil(found.length / size)),
  };
}

/** Where a hotel's staff talk to one another. */
export function staffChatRoutes(hotel: Hotel) {
  const { teamRooms, uploads } = hotel;
  // The rooms' own type isn't exported, so it is taken from what `find` returns.
  type Room = NonNullable<ReturnType<typeof teamRooms.find>>;

  /** Only for staff of the hotel. */
  async function staffOnly(c: Context, answer: (user: Id, fields: Fields) => Response | Promise<Response>) {
    const { fields, person, refusal } = await authorizeUser(hotel, c);
    if (refusal) return refusal;
    const user = person.info.id;
    return user !== undefined && teamRooms.works(user) ? answer(user, fields) : refuse(c, 403, 'For staff only');
  }
  /** Only for the room's members. */
  const inRoom = (c: Context, answer: (user: Id, room: Room, fields: Fields) => Response | Promise<Response>) =>
    staffOnly(c, (user, fields) => {
      // The path names the room where it has an id; a new message names it in its fields. A room
      // that the user isn't in gets the same 404 as one that doesn't exist.
      const room = teamRooms.find(user, c.req.param('id') ?? fields.chat_room_id);
      return room ? answer(user, room, fields) : refuse(c, 404, 'Chat room not found');
    });
  // Another property gets an empty list, not a refusal. Compared as text, whichever type the field
  // has.
  const ofHotel = (items: { name?: string }[], { property_id }: Fields) =>
    String(property_id) === String(PROPERTY) ? items : [];

  return new Hono()
    .get('/v5/chat_rooms', (c) =>
      staffOnly(c, (user, fields) => c.json(pageOf('chat_rooms', ofHotel(teamRooms.listFor(user), fields), fields))),
    )
    .get('/v5/chat_rooms/contacts', (c) =>
      staffOnly(c, (user, fields) => c.json(pageOf('contacts', ofHotel(teamRooms.contactsOf(user), fields), fields))),
    )
    .get('/v5/chat_rooms/get_vonage_jwt', (c) =>
      staffOnly(c, (user) => c.json({ name: `staff-${user}`, jwt: sign({ voice: user }) })),
    )
    .get('/v5/chat_rooms/:id', (c) => inRoom(c, (user, room) => c.json(teamRooms.latest(user, room))))
    .get('/v5/chat_rooms/:id/members', (c) => inRoom(c, (_, room) => c.json({ users: teamRooms.membersOf(room) })))
    .post('/v5/chat_rooms/:id/update_chat_room_user', (c) =>
      inRoom(c, (user, room, { mute }) => {
        // Only the boolean mutes; any other value, the text 'true' included, lifts the mute.
        teamRooms.mute(user, room, mute === true);
        return c.json({ mute });
      }),
    )
    .post('/v5/chat_rooms/:id/set_default_chat_room', (c) =>
      inRoom(c, (user, room, fields) => {
        // Here it is the text 'true' that counts.
        teamRooms.choose(user, room, fields.default === 'true');
        return c.json({ default: fields.default });
      }),
    )
    .get('/v5/chat_rooms/:id/get_presigned_url', (c) =>
      inRoom(c, (_, __, { file_type }) => {
        // Recordings alone are uploaded ahead; a picture comes with its message.
        if (file_type !== 'm4a') return refuse(c, 422, 'file_type is missing');
        return c.json({ presigned_url: uploads.reserve('audio/m4a'), expires_at: Math.floor(Date.now() / 1000) + 900 });
      }),
    )
    .get('/v5/messages', (c) =>
      staffOnly(c, (user, fields) => {
        const { chat_room_id, contact_user_id, page, get_unread_messages } = fields;
        // `findWith` makes the room if the two have none yet, so looking at a contact's messages
        // is enough to open one.
        const room = chat_room_id ? teamRooms.find(user, chat_room_id) : teamRooms.findWith(user, contact_user_id);
        if (!room) return refuse(c, 404, 'Chat room not found');
        // More than a look: it can move the user's read mark.
        return c.json(teamRooms.read(user, room, Number(page) || 1, get_unread_messages === 'true'));
      }),
    )
    .post('/v5/messages', (c) =>
      inRoom(c, async (user, room, fields) => {
        // A picture comes under field names with the brackets written out, other messages as a
        // `content` object.
        if (fields['content[type]'] === 'image') {
          const picture = fields['content[image]'];
          if (!isReadable(picture, 'image')) return refuse(c, 422, 'This is no picture');
          // Kept before the message is taken, so members aren't told of a picture that failed to
          // be stored.
          const image = await uploads.keep(picture);
          return c.json({ message: teamRooms.take(room, user, { type: 'image', image }) }, 201);
        }
        const { type, text, audio, audio_duration } = (fields.content ?? {}) as Fields;
        // Trimming serves the test alone; the text is stored with its spaces.
        if (type === 'text' && String(text ?? '').trim())
          return c.json({ message: teamRooms.take(room, user, { type, text: String(text) }) }, 201);
        if (type === 'recording' && audio) {
          const content = { type, audio: String(audio), audio_duration: Number(audio_duration) } as const;
          return c.json({ message: teamRooms.take(room, user, content) }, 201);
        }
        // Unknown types end here too.
        return refuse(c, 422, "The message can't be empty");
      }),
    )
    .get('/v5/messages/:id/get_message', (c) =>
      staffOnly(c, (user) => {
        const message = teamRooms.message(user, c.req.param('id'));
        return message ? c.json(message) : refuse(c, 404, 'Message not found');
      }),
    );
}

const COLORS = ['#3C6E71', '#8A5A44', '#5B5F97', '#7A6C2E', '#2F6690', '#8C4A6B'];

/** Pictures of people who have sent none: their initials. */
export const facePages = () =>
  new Hono().get('/faces/:name', (c) => {
    const name = c.req.param('name').replace(/\.svg$/, '');
    // Only letters and spaces stay, so no sign that means something in SVG gets into the drawing.
    const initials = name.replace(/[^\p{L} ]/gu, '').split(' ');
    // 'Ada Maria Lind' gives AL, a single 'Ada' gives AA, and a name without letters gives
    // nothing.
    const letters = [initials[0]?.[0], initials.at(-1)?.[0]].join('');
    // Hangs on the length alone, so a name keeps its colour: 13 characters give 13 % 6, the second
    // one.
    const color = COLORS[name.length % COLORS.length];
    const text = `<text x="50" y="64" font-family="sans-serif" font-size="38" fill="#fff" text-anchor="middle">${letters}</text>`;
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect width="100" height="100" fill="${color}"/>${text}</svg>`;
    return c.body(svg, 200, { 'Content-Type': 'image/svg+xml' });
  });
