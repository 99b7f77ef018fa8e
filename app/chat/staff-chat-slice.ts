import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/state/slice';

export interface StaffChatState {
  /** The last news of the group chats; it brings the count of unread messages. */
  triggerGroupsChatAction?: { dataNotifications?: { resource_chat_unread?: number } } | null;
  defaultChatRoomAction?: { data?: { chatRoomId?: Id } };
}

export const INITIAL_STATE: StaffChatState = {};

export const staffChatActions = defineActions({});

export const reducer = defineReducer<StaffChatState, typeof staffChatActions>(INITIAL_STATE, {});
