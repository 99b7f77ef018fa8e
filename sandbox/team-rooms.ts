/*
 * Holds the staff's chat rooms in memory and works out what each member sees of them. A message
 * enters through `take`: `say` stores it, marks it as read by its sender and pushes it to the
 * other members, and `writeBack` may let a colleague answer a little later. `read` gives out pages
 * and moves the reader's mark, from which all unread counts follow. Callers must pass a room that
 * they got from `find` or `findWith`, because the other methods don't check the membership again.
 */
import { setTimeout as later } from 'node:timers';
import type { ChatContact, ChatMessage, ChatRoom, MessagesPage } from '#/chat/staff/staff-chat-records';
import type { Id } from '#/core/records';
import { colleagues, REPLIES, SEEN, smallTalk, talks, WRITE_BACK } from './data/staff-chat';
import type { Pushes } from './pushes';
import type { Sessions } from './sessions';

type Content = NonNullable<ChatMessage['content']>;

/**
 * Within a room ids have to rise from message to message: read marks are compared with them.
 */
interface Stored {
  id: number;
  received_at: number;
  content: Content;
  sender: Id;
}

interface Room {
  id: number;
  /** Two people's room has none. */
  name?: string;
  avatar?: string;
  members: Id[];
  /** The oldest first. */
  messages: Stored[];
  /** Up to which message each member has read. */
  read: Map<Id, number>;
  muted: Set<Id>;
}

export const PROPERTY = 12;
const PAGE = 15;
/** How long a picture is worked on, and people take to write back, in milliseconds. */
const PICTURE_WORK = 1500;
const WRITING = 2500;

const now = () => Math.floor(Date.now() / 1000);
/**
 * Compares as text, since ids from a request may be strings.
 */
const sameId = (one: unknown) => (other: unknown) => String(one) === String(other);

/** The rooms where a hotel's staff talk to one another. */
export function createTeamRooms({ people }: Sessions, pushes: Pushes) {
  const opened = now();
  // Has to stay above the ids that `openRoom` gives, where a room 501 starts at 5,010,000. The
  // first new message gets 10,000,001.
  let lastId = 10_000_000;
  let replies = 0;
  const defaults = new Map<Id, number>();

  // Worked out at each call from the sessions' own array, so an account added to that array
  // belongs at once if its role is in this property.
  const staff = () => [
    ...people
      .filter(({ info }) => info.roles?.some(({ type_id }) => sameId(type_id)(PROPERTY)))
      .map(({ info }) => ({
        id: info.id as Id,
        name: `${info.first_name} ${info.last_name}`,
        role_name: info.display_role ?? info.role,
        online_status: true,
      })),
    ...colleagues,
  ];
  const nameOf = (id: Id) => staff().find((one) => one.id === id)?.name ?? '';
  // The address carries the name, because the face is drawn from it.
  const faceOf = (id: Id) => `/app/faces/${encodeURIComponent(nameOf(id))}.svg`;

  /** Everybody has read what was said before today. */
  function openRoom({ id, name, icon, members, said = [], length = said.length }: (typeof talks)[number]): Room {
    const everybody = staff().map((one) => one.id);
    const messages = Array.from({ length }, (_, number): Stored => {
      // What is scripted stands at the end. With a length of 20 and 3 lines said, numbers 17 to 19
      // take `said[0]` to `said[2]`; earlier ones reach a negative index, find nothing, and get
      // small talk from each colleague in turn.
      const [sender, text] = said[number - length + said.length] ?? [
        everybody[number % everybody.length] ?? 0,
        smallTalk(number),
      ];
      // Messages lie 420 seconds apart. In room 501 the last is 420 seconds old, in room 502 it is
      // 2320.
      const received_at = opened - (length - number) * 420 - (id - 501) * 1900;
      return { id: id * 10_000 + number, received_at, content: { type: 'text', text }, sender };
    });
    // Leaves up to two scripted messages after the mark: with 3 said it is the third from the end,
    // with none the very last.
    const seen = messages.at(-1 - Math.min(2, said.length))?.id ?? 0;
    return {
      id,
      name,
      avatar: `/pictures/icon-${icon}.svg`,
      members: members ?? everybody,
      messages,
      read: new Map(everybody.map((one) => [one, seen])),
      muted: new Set(),
    };
  }

  let made: Room[] | undefined;
  const rooms = () => {
    // Built at the first use and then kept, since `findWith` adds to this same array.
    made ??= talks.map(openRoom);
    return made;
  };

  // Counts what others wrote after the user's mark. Without a mark it starts at 0, so everything
  // from others is unread.
  const unreadBy = (user: Id, { messages, read }: Room) => {
    const last = read.get(user) ?? 0;
    const first = messages.findIndex(({ id }) => id > last);
    return first < 0 ? 0 : messages.slice(first).filter(({ sender }) => sender !== user).length;
  };
  const roomsOf = (user: Id) => rooms().filter(({ members }) => members.includes(user));
  const unreadOf = (user: Id) => roomsOf(user).reduce((sum, room) => sum + unreadBy(user, room), 0);

  const lastOf = ({ messages }: Room) => {
    const last = messages.at(-1);
    return {
      last_message_at: last?.received_at,
      message_body: last?.content.text ?? '',
      message_type: last?.content.type,
    };
  };

  const shownRoom = (user: Id, room: Room): ChatRoom => ({
    id: room.id,
    name: room.name,
    avatar: room.avatar,
    member_count: room.members.length,
    unread: unreadBy(user, room),
    mute: room.muted.has(user),
    default_chat_room: defaults.get(user) === room.id,
    ...lastOf(room),
  });

  // Having no name is what tells two people's room from the others. Both ids must differ, or any
  // such room of that person would fit.
  const between = (one: Id, other: Id) =>
    rooms().find(({ name, members }) => !name && members.includes(one) && members.includes(other));

  // Looks for a room but makes none: without one the id is empty and nothing counts as unread.
  function shownContact(user: Id, contact: ChatContact): ChatContact {
    const room = between(user, contact.id);
    return {
      ...contact,
      avatar: faceOf(contact.id),
      chat_room_id: room?.id ?? '',
      unread: room ? unreadBy(user, room) : 0,
      mute: room?.muted.has(user) ?? false,
      ...(room && lastOf(room)),
    };
  }

  const shownMessage = ({ sender, ...message }: Stored): ChatMessage => ({
    ...message,
    sender: { id: sender, name: nameOf(sender), avatar: faceOf(sender) },
  });

  // Must run after the message is in the room, as the unread counts sent along are taken from
  // there.
  function tell(room: Room, message: Stored) {
    const { type, text } = message.content;
    const words = { text, image: '📷', recording: '🎤' }[type ?? 'text'];
    for (const member of room.members.filter((one) => one !== message.sender))
      pushes.toUser(member, {
        command: 'new_message',
        title: room.name ?? nameOf(message.sender),
        // Who has muted the room sees what is new there, and isn't called.
        ...(!room.muted.has(member) && { body: `${nameOf(message.sender)}: ${words}` }),
        chat_room_id: room.id,
        chat_room_unread: unreadBy(member, room),
        resource_chat_unread: unreadOf(member),
        message_body_type: type,
        message_id: message.id,
      });
  }

  function say(room: Room, sender: Id, content: Content) {
    lastId += 1;
    const message: Stored = { id: lastId, received_at: now(), content, sender };
    room.messages.push(message);
    // Whoever writes has thereby read everything before it.
    room.read.set(sender, message.id);
    tell(room, message);
    return message;
  }

  function writeBack(room: Room, content: Content) {
    const colleague = WRITE_BACK.find((one) => room.members.includes(one));
    // No more answers in a room beyond 1000 messages.
    if (!colleague || room.messages.length > 1000) return;
    const answers = content.type === 'text' ? REPLIES : SEEN;
    // One counter serves all rooms, so the answers go round in turn.
    const text = answers[replies++ % answers.length];
    // Goes through `say` and not `take`, or each answer would call forth another. `unref` lets the
    // process end while an answer is pending.
    later(() => say(room, colleague, { type: 'text', text }), WRITING).unref();
  }

  /** Pages run from the newest to the oldest. Whoever gets to the first unread message has read them all. */
  function read(user: Id, room: Room, page: number, untilUnread: boolean): MessagesPage {
    // Taken before the mark moves further down, or no message could be flagged as the first
    // unread.
    const last = room.read.get(user) ?? 0;
    const { messages } = room;
    const first = messages.findIndex(({ id, sender }) => id > last && sender !== user);
    // Measures the way back from the end, the user's own messages in between included.
    const unread = first < 0 ? 0 : messages.length - first;
    // With 20 unread, `untilUnread` gives 2 pages, and the 30 newest come at once.
    const upTo = untilUnread ? Math.max(1, Math.ceil(unread / PAGE)) : page;
    // Page 2 of 40 messages is `slice(10, 25)`, turned round. Past the oldest both bounds stop at
    // 0 and the page is empty; a negative bound would count from the end.
    const end = messages.length - (untilUnread ? 0 : (page - 1) * PAGE);
    const shown = messages.slice(Math.max(0, messages.length - upTo * PAGE), Math.max(0, end)).reverse();
    // With 20 unread, page 1 leaves the mark where it is, and page 2 reaches the first of them and
    // moves it to the newest.
    if (unread <= upTo * PAGE) room.read.set(user, messages.at(-1)?.id ?? 0);
    // The counts below are taken after the mark has moved.
    return {
      messages: shown.map((one) => ({
        ...shownMessage(one),
        ...(one === messages[first] && { first_unread_message: true }),
      })),
      chat_room_id: room.id,
      current_page: upTo,
      per_page: PAGE,
      total_pages: Math.max(1, Math.ceil(messages.length / PAGE)),
      mute: room.muted.has(user),
      chat_room_unread: unreadBy(user, room),
      resource_chat_unread: unreadOf(user),
    };
  }

  return {
    works: (id: Id) => staff().some((one) => one.id === id),
    /** A member's room; nobody else finds it. */
    find: (user: Id, id: unknown) => roomsOf(user).find((room) => sameId(room.id)(id)),
    /** Two people's room is there as soon as one of them looks into it. */
    findWith(user: Id, contact: unknown) {
      const other = staff().find(({ id }) => sameId(id)(contact))?.id;
      // Nobody gets a room with themselves, nor with someone who isn't on the staff.
      if (other === undefined || other === user) return undefined;
      const room = between(user, other);
      if (room) return room;
      // Rooms are added and not removed, so the count gives a new id each time: 608 after eight
      // rooms, then 609.
      const id = 600 + rooms().length;
      const opened: Room = { id, members: [user, other], messages: [], read: new Map(), muted: new Set() };
      rooms().push(opened);
      return opened;
    },
    // Two people's rooms have no name and show up among the contacts instead.
    listFor: (user: Id) =>
      roomsOf(user)
        .filter(({ name }) => name)
        .map((room) => shownRoom(user, room))
        .toSorted((a, b) => (b.last_message_at ?? 0) - (a.last_message_at ?? 0)),
    contactsOf: (user: Id) =>
      staff()
        .filter(({ id }) => id !== user)
        .map((contact) => shownContact(user, contact))
        .toSorted((a, b) => (b.last_message_at ?? 0) - (a.last_message_at ?? 0)),
    latest(user: Id, room: Room) {
      // The other one of the two. Where the room has a name, or that person is no longer on the
      // staff, the room itself is shown.
      const contact = !room.name && staff().find(({ id }) => id !== user && room.members.includes(id));
      return contact ? { user: shownContact(user, contact) } : { chat_room: shownRoom(user, room) };
    },
    // Who is online was last seen 20 seconds ago; others get 5400 seconds for each place in the
    // list, so the third was seen 16,200 seconds ago.
    membersOf: ({ members }: Room) =>
      staff()
        .filter(({ id }) => members.includes(id))
        .map((one, index) => ({
          ...one,
          avatar: faceOf(one.id),
          last_request: now() - (one.online_status ? 20 : 5400 * (index + 1)),
        })),
    read,
    take(room: Room, sender: Id, content: Content) {
      const message = say(room, sender, content);
      writeBack(room, content);
      return shownMessage(message);
    },
    /** One message, and whether its file can be opened yet. */
    message(user: Id, id: unknown) {
      // Looks through the last 100 messages of each of the user's rooms; older ones count as not
      // found.
      const found = roomsOf(user)
        .flatMap(({ messages }) => messages.slice(-100))
        .find((one) => sameId(one.id)(id));
      if (!found) return undefined;
      // `received_at` has lost its fraction of a second, so a picture sent at 0.9 is finished
      // after 600 milliseconds, not 1500.
      const isWorkedOn = found.content.type === 'image' && Date.now() - found.received_at * 1000 < PICTURE_WORK;
      return { ...shownMessage(found), status: isWorkedOn ? 'uploading' : 'finished' };
    },
    mute: (user: Id, { muted }: Room, isMuted: boolean) => (isMuted ? muted.add(user) : muted.delete(user)),
    // A user has one default at most. Clearing it for some other room leaves it alone.
    choose(user: Id, room: Room, isDefault: boolean) {
      if (isDefault) defaults.set(user, room.id);
      else if (defaults.get(user) === room.id) defaults.delete(user);
    },
    /** What the hotel's record tells its staff. */
    factsFor: (user: Id) => ({ resource_chat_unread: unreadOf(user), default_chat_room_id: defaults.get(user) }),
  };
}

export type TeamRooms = ReturnType<typeof createTeamRooms>;
