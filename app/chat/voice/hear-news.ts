import { call } from 'typed-redux-saga';
import { checkDefaultGroupChat } from '#/core/levels';
import { currentState, getStore } from '#/core/state/store';
import type { MessageNews } from '../staff/staff-chat-records';
import { staffChatActions } from '../staff/staff-chat-slice';

/** What is spoken in one's default room is heard at once, on whatever page: as soon as the hotel has it whole. */
export function hearNews({ message_body_type, chat_room_id, message_id }: MessageNews) {
  const room = Number.parseInt(String(chat_room_id), 10);
  if (message_body_type !== 'recording' || room !== Number.parseInt(String(checkDefaultGroupChat()), 10) || !message_id)
    return;
  getStore()?.dispatch(staffChatActions.requestGetStatusMessage({ data: { messageId: message_id, counter: 1 } }));
}

/** Apart from the call that told of it, which the next one may cut short. */
export function* playQueue() {
  if (!currentState().staffMenus.audioUrlAction?.length) return;
  const { autoPlayDefaultGroupVoice } = yield* call(() => import('./auto-play'));
  autoPlayDefaultGroupVoice();
}
