import { call, delay, race, take } from 'typed-redux-saga';
import { checkDefaultGroupChat } from '#/core/levels';
import { getStore } from '#/core/state/store';
import type { MessageNews } from '../staff/staff-chat-records';
import { staffChatActions } from '../staff/staff-chat-slice';

const PATIENCE = 30_000;

/** What is spoken in one's default room is heard at once, on whatever page. */
export function* hearNews({ message_body_type, chat_room_id, message_id }: MessageNews) {
  const room = Number.parseInt(String(chat_room_id), 10);
  if (message_body_type !== 'recording' || room !== Number.parseInt(String(checkDefaultGroupChat()), 10) || !message_id)
    return;
  getStore()?.dispatch(staffChatActions.requestGetStatusMessage({ data: { messageId: message_id, counter: 1 } }));
  const { isThere } = yield* race({
    isThere: take(staffChatActions.getStatusMessageSuccess.type),
    failure: take(staffChatActions.getStatusMessageFailure.type),
    timeout: delay(PATIENCE),
  });
  if (!isThere) return;
  const { autoPlayDefaultGroupVoice } = yield* call(() => import('./auto-play'));
  autoPlayDefaultGroupVoice();
}
