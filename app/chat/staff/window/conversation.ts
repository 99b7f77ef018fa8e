import type { ListedMessage } from '#/chat/window/message-rows';
import type { Id } from '#/core/records';
import { removeDuplicateId } from '#/core/utils/lists';
import { isWebAddress } from '#/core/utils/web-addresses';
import type { ChatMessage, MessagesPage, MessagesRequest, OutgoingMessage } from '../staff-chat-records';
import type { StaffChatState } from '../staff-chat-slice';

/** A message as the window shows it. */
export interface LocalMessage extends ListedMessage {
  text?: string;
  image?: string;
  /** What a picture of the phone's own is. */
  mime?: string;
  audio?: string;
  /** In milliseconds. */
  audioDuration?: number;
  /** Where a recording of the phone's own lies. */
  filePath?: string;
  /** The first one that wasn't read before. */
  unreadMessagesLabel?: boolean;
  /** Written here, under an id of its own until the hotel has it. */
  isOnlyHere?: boolean;
  status?: 'uploading' | 'finished';
  /** It wasn't delivered. */
  error?: string | null;
}

export interface Conversation {
  /** Unknown in a window that was opened for a person, until the hotel names it. */
  room?: Id;
  /** The newest first. */
  localMessages: readonly LocalMessage[];
  /** How far back the messages reach, and how far they could. */
  page: number;
  pages: number;
  unread: number;
  isChatRoomMuted: boolean;
  /** Said where there is nothing to show. */
  errorText?: 'WE_ARE_SORRY_BUT_SOMETHING';
}

export const emptyRoom = (room?: Id): Conversation => ({
  room: Number(room) ? room : undefined,
  localMessages: [],
  page: 0,
  pages: 0,
  unread: 0,
  isChatRoomMuted: false,
});

const NOT_SENT = 'this messages was not send';

const isSame = (one?: Id, other?: Id) => one !== undefined && String(one) === String(other);

/** What others sent is opened only from the web. */
const addressOf = (address?: string) => (address && isWebAddress(address) ? address : undefined);

const localMessage = ({ id, received_at = 0, content, sender, first_unread_message }: ChatMessage): LocalMessage => ({
  _id: id,
  createdAt: received_at * 1000,
  text: content?.text,
  image: addressOf(content?.image),
  audio: addressOf(content?.audio),
  audioDuration: content?.audio_duration,
  user: { _id: sender?.id, name: sender?.name, avatar: sender?.avatar },
  unreadMessagesLabel: first_unread_message,
});

/** Every picture, the oldest first, as the viewer wants them. */
export const imageList = (messages: readonly LocalMessage[]) =>
  messages.flatMap(({ _id, image }) => (image ? [{ url: image, messageId: _id }] : [])).reverse();

/** The store holds one answer for all rooms: this tells the room of one that belongs here. */
function roomOf({ room }: Conversation, { chat_room_id }: MessagesPage, asked: MessagesRequest) {
  const answered = chat_room_id ?? asked.chatRoomId;
  const isOwn = room === undefined ? !asked.chatRoomId && asked.accessFrom === 'chat-window' : isSame(room, answered);
  return isOwn ? answered : undefined;
}

const isNewerFirst = (one: LocalMessage, other: LocalMessage) => other.createdAt - one.createdAt;

/** What came takes the place of the same words that wait here, or are given up for lost: their answer may never come. */
function withoutFound(held: readonly LocalMessage[], fresh: readonly LocalMessage[]) {
  const left = [...held];
  for (const { text, user } of fresh) {
    const index = left.findLastIndex(
      (own) => own.isOnlyHere && text && own.text === text && isSame(own.user._id, user._id),
    );
    if (index >= 0) left.splice(index, 1);
  }
  return left;
}

/** It came with all that stands around it; what was sent from here may have overtaken others' messages. */
const isLoaded = ({ isOnlyHere, status }: LocalMessage) => !isOnlyHere && !status;

/** The newest page, below what is there. What comes in while one looks is read as it comes. */
function withNews({ localMessages: held, page }: Conversation, newest: readonly LocalMessage[]) {
  const news = newest.map((message) => ({ ...message, unreadMessagesLabel: false }));
  const came = new Set(news.map(({ _id }) => _id));
  const known = new Set(held.map(({ _id }) => _id));
  const fresh = page > 0 ? news.filter(({ _id }) => !known.has(_id)) : [];
  // More came than a page holds: what lies between will be asked for on the way up.
  const isTorn = page > 0 && !held.some((one) => isLoaded(one) && came.has(one._id));
  const last = Math.max(...news.map(({ _id }) => Number(_id)));
  const kept = isTorn ? held.filter(({ isOnlyHere, _id }) => isOnlyHere || Number(_id) > last) : held;
  return {
    localMessages: removeDuplicateId([...news, ...withoutFound(kept, fresh)], '_id').sort(isNewerFirst),
    page: isTorn ? 0 : page,
  };
}

const withEarlier = ({ localMessages: held, page }: Conversation, earlier: readonly LocalMessage[]) => ({
  localMessages: removeDuplicateId([...held, ...earlier], '_id'),
  page,
});

function withPage(held: Conversation, reply: MessagesPage, asked: MessagesRequest): Conversation {
  const room = asked.accessFrom && roomOf(held, reply, asked);
  if (room === undefined) return held;
  const { current_page = 0, total_pages = 0, chat_room_unread = 0, mute = false } = reply;
  const merge = asked.accessFrom === 'push-notifications' ? withNews : withEarlier;
  const { localMessages, page } = merge(held, (reply.messages ?? []).map(localMessage));
  return {
    room,
    localMessages,
    page: Math.max(page, current_page),
    pages: total_pages,
    unread: chat_room_unread,
    isChatRoomMuted: mute,
  };
}

type Arrived = NonNullable<StaffChatState['arrayOfStatusMessages']>;

/** From now on the hotel's name for a message is its own. A copy may have come first. */
function withArrived(held: Conversation, arrived: Arrived): Conversation {
  const byLocalId = new Map(arrived.map((message) => [message.localId, message]));
  const localMessages = held.localMessages.map((message): LocalMessage => {
    const sent = byLocalId.get(message._id);
    if (!sent) return message;
    const { isOnlyHere: _, ...own } = message;
    return { ...own, _id: sent.id, audio: addressOf(sent.content?.audio), status: 'finished', error: null };
  });
  return { ...held, localMessages: removeDuplicateId(localMessages, '_id') };
}

const withLost = (held: Conversation, lost: readonly { id: Id }[], isMeant = (_: LocalMessage) => true) => ({
  ...held,
  localMessages: held.localMessages.map((message) =>
    isMeant(message) && lost.some(({ id }) => isSame(id, message._id)) ? { ...message, error: NOT_SENT } : message,
  ),
});

/** What a window shows after the store has changed. */
export function follow(held: Conversation, before: StaffChatState, now: StaffChatState): Conversation {
  const { getMessagePayload, getMessageAction, arrayOfStatusMessages, sendMessageError, getStatusMessageError } = now;
  let next = held;
  if (getMessagePayload && getMessageAction && getMessagePayload !== before.getMessagePayload)
    next = withPage(next, getMessagePayload, getMessageAction.data);
  if (now.getMessageError && now.getMessageError !== before.getMessageError)
    if (getMessageAction?.data.accessFrom === 'chat-window')
      next = { ...next, errorText: 'WE_ARE_SORRY_BUT_SOMETHING' };
  if (arrayOfStatusMessages && arrayOfStatusMessages !== before.arrayOfStatusMessages)
    next = withArrived(next, arrayOfStatusMessages);
  // The list grows: those that failed before may be on their way again.
  const failed = (sendMessageError ?? []).slice(before.sendMessageError?.length ?? 0);
  if (failed.length) next = withLost(next, failed);
  // What others say is asked after as well, to be heard: it isn't this phone's to send again.
  if (getStatusMessageError !== before.getStatusMessageError && typeof getStatusMessageError === 'object')
    if (getStatusMessageError) next = withLost(next, [getStatusMessageError], ({ audio }) => !audio);
  const { chatRoomMutePayload, chatRoomMuteAction } = now;
  if (chatRoomMutePayload && chatRoomMutePayload !== before.chatRoomMutePayload && chatRoomMuteAction)
    if (isSame(next.room, chatRoomMuteAction.data.chatRoomId))
      next = { ...next, isChatRoomMuted: chatRoomMuteAction.data.isMuted };
  return next;
}

/** A new message goes first, and everything above it has been read. */
export const withOwn = (held: Conversation, message: LocalMessage): Conversation => ({
  ...held,
  localMessages: [
    message,
    ...held.localMessages.map((one) => (one.unreadMessagesLabel ? { ...one, unreadMessagesLabel: false } : one)),
  ],
});

export const sendingAgain = (held: Conversation, { _id }: LocalMessage): Conversation => ({
  ...held,
  localMessages: held.localMessages.map((one) => (isSame(one._id, _id) ? { ...one, error: null } : one)),
});

/** A message of one's own as the hotel is to get it. */
export function outgoing(message: LocalMessage, chatRoomId?: Id): OutgoingMessage {
  const { _id: id, text, image, mime = '', audioDuration, filePath, user } = message;
  const own = { chatRoomId, userId: user._id, id };
  if (image) return { ...own, type: 'image', image: { path: image, mime } };
  if (filePath) return { ...own, type: 'recording', audioDuration };
  return { ...own, type: 'text', text };
}
