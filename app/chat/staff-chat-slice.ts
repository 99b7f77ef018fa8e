import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/slice';

export interface StaffChatState {
  defaultChatRoomAction?: { data?: { chatRoomId?: Id } };
}

export const INITIAL_STATE: StaffChatState = {};

export const staffChatActions = defineActions({});

export const reducer = defineReducer<StaffChatState, typeof staffChatActions>(INITIAL_STATE, {});
