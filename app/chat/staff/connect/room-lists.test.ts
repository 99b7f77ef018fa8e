/*
 * Checks the functions that rearrange and change the lists, on four rooms and two people. Nothing
 * is fetched or drawn; results are compared by the order of ids, by fields or by identity. Room 7
 * recurs because it is both a group and the room of person 2, so the same news can be tried on
 * both lists.
 */
import type { ChatContact, ChatRoom } from '../staff-chat-records';
import { previewOf, withLatest, withNews, withPage, withSettings, withTime, withUnread } from './room-lists';

const rooms: ChatRoom[] = [5, 6, 7, 8].map((id) => ({ id, name: `Room ${id}`, default_chat_room: id === 5 }));
const people: ChatContact[] = [
  { id: 1, chat_room_id: '' },
  { id: 2, chat_room_id: 7 },
];
const ids = (list: { id: unknown }[]) => list.map(({ id }) => id);

it('lets later pages follow the first one, each room once and in its first place', () => {
  const page = withPage(rooms, [{ id: 7, name: 'Other' }, { id: 9 }], 2);
  expect(ids(page)).toEqual([5, 6, 7, 8, 9]);
  // Room 7 comes in both pages and the first one wins, so its name stays.
  expect(page[2]?.name).toBe('Room 7');
  expect(ids(withPage(rooms, [{ id: 9 }]))).toEqual([9]);
});

it('puts whoever has written first, in both lists', () => {
  // Id and count are strings here: '7' still finds room 7, and '3' is stored as the number 3.
  const news = { chat_room_id: '7', chat_room_unread: '3' as unknown as number };
  expect(withNews(rooms, news)[0]).toMatchObject({ id: 7, unread: 3 });
  expect(ids(withNews(rooms, news))).toEqual([7, 5, 6, 8]);
  expect(ids(withNews(people, news))).toEqual([2, 1]);
  // Person 1 has an empty room id, which must not match empty news; toBe asks for the very same
  // array.
  for (const chat_room_id of [99, '', undefined]) expect(withNews(people, { chat_room_id })).toBe(people);
  expect(withLatest(rooms, { id: 8, name: 'As it is now' })[0]).toEqual({ id: 8, name: 'As it is now' });
});

it('takes over what was changed in a room, and nothing else', () => {
  const chosen = withSettings(rooms, { chatRoomId: 7, default_chat_room: 'true' });
  // Choosing room 7 takes the mark from room 5.
  expect(ids(chosen.filter((room) => room.default_chat_room))).toEqual([7]);
  const silent = withSettings(chosen, { chatRoomId: '6', mute: 'true' });
  expect(silent[1]).toMatchObject({ mute: true, default_chat_room: false });
  expect(silent[2]).toEqual(chosen[2]);
  expect(withUnread(people, { chatRoomId: 7, unreadMessage: 0 })).toEqual([people[0], { ...people[1], unread: 0 }]);
  expect(withTime(people, { chatRoomId: 7, timestamp: 100 })[1]).toEqual({ ...people[1], last_message_at: 100 });
});

it.each([
  [{ message_type: 'image' }, 'image.png'],
  [{ message_type: 'recording' }, 'audio.m4a'],
  [{ message_type: 'text', message_body: 'Hello' }, 'Hello'],
  [{}, ''],
] as const)('shows of %j "%s"', (last, text) => expect(previewOf({ id: 1, ...last })).toBe(text));
