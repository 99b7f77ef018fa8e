import type { Id } from '#/core/records';
import { removeDuplicateId } from '#/core/utils/lists';
import type { ChatContact, ChatRoom, MessageNews } from '../staff-chat-records';

/** What the chat window and a group's settings hand back. */
export interface RoomUpdate {
  chatRoomId?: Id;
  unreadMessage?: number;
  mute?: 'true' | 'false';
  default_chat_room?: 'true' | 'false';
  /** Of the last message, in Unix seconds. */
  timestamp?: number;
}

type Entry = ChatRoom | ChatContact;

/** A contact stands for the room of the two. */
const roomOf = (entry: Entry) => ('chat_room_id' in entry ? entry.chat_room_id : entry.id);

/** Who has no room yet has none in common with anybody. */
const isOf = (room?: Id) => (entry: Entry) => Boolean(room) && String(roomOf(entry)) === String(room);

/** Later pages follow the first one; what is shown already keeps its place. */
export const withPage = <Shown extends Entry>(shown: Shown[], fetched: Shown[] = [], page = 1) =>
  page > 1 ? removeDuplicateId([...shown, ...fetched], 'id') : fetched;

const firstOf = <Shown extends Entry>(shown: Shown[], first: Shown) => removeDuplicateId([first, ...shown], 'id');

/** As the hotel has it now, and before all others. */
export const withLatest = <Shown extends Entry>(shown: Shown[], latest?: Shown) =>
  latest ? firstOf(shown, latest) : shown;

/** Somebody has written. */
export function withNews<Shown extends Entry>(shown: Shown[], { chat_room_id, chat_room_unread }: MessageNews) {
  const entry = shown.find(isOf(chat_room_id));
  return entry ? firstOf(shown, { ...entry, unread: Number(chat_room_unread) || 0 }) : shown;
}

const changeRoom = <Shown extends Entry>(shown: Shown[], room: Id | undefined, change: Partial<Shown>) =>
  shown.map((entry) => (isOf(room)(entry) ? { ...entry, ...change } : entry));

export const withUnread = <Shown extends Entry>(shown: Shown[], { chatRoomId, unreadMessage }: RoomUpdate) =>
  Number(unreadMessage) >= 0 ? (changeRoom<Entry>(shown, chatRoomId, { unread: unreadMessage }) as Shown[]) : shown;

export const withTime = <Shown extends Entry>(shown: Shown[], { chatRoomId, timestamp }: RoomUpdate) =>
  changeRoom<Entry>(shown, chatRoomId, { last_message_at: timestamp }) as Shown[];

/** A group's settings may have changed as well; one room at most is the default. */
export function withSettings(shown: ChatRoom[], update: RoomUpdate) {
  const { chatRoomId, mute, default_chat_room: chosen } = update;
  const rooms = chosen ? shown.map((room) => ({ ...room, default_chat_room: false })) : shown;
  return changeRoom(withUnread(rooms, update), chatRoomId, {
    ...(mute && { mute: mute === 'true' }),
    ...(chosen && { default_chat_room: chosen === 'true' }),
  });
}

/** What was last said, in a line. */
export const previewOf = ({ message_type, message_body = '' }: Entry) =>
  message_type === 'image' ? 'image.png' : message_type === 'recording' ? 'audio.m4a' : message_body;
