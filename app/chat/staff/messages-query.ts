import { currentState } from '#/core/state/store';
import type { MessagesRequest } from './staff-chat-records';

const PAGE = 15;

/** A query leaves out what is nothing, but the hotel is asked for by name, also where none is open. */
export const hotelId = () => String(currentState().property.info?.id ?? null);

/** Asks for a room's messages, or for those of two people whose room isn't known yet. */
export function messagesQuery({ chatRoomId, contactId = 0, page = 1, getUnreadMessages }: MessagesRequest) {
  if (getUnreadMessages) return { chat_room_id: chatRoomId, get_unread_messages: 'true' };
  const paging = { page, per_page: PAGE };
  return chatRoomId
    ? { chat_room_id: chatRoomId, ...paging }
    : { property_id: hotelId(), contact_user_id: contactId, ...paging };
}
