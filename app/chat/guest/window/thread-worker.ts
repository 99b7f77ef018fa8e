import { call, delay, put, race, take } from 'typed-redux-saga';
import { isRefusal, messageOf } from '#/core/backend/response-check';
import { appStateActions, currentAppState } from '#/core/launch/app-state-slice';
import type { Id } from '#/core/records';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { countUnread } from '../badge-worker';
import { askChat } from '../chat-access';
import { fetchMessages, markRead, readMessages, sendText } from '../chat-service';
import { guestChatActions } from '../guest-chat-slice';

/** Milliseconds between two looks for news while nobody calls the phone. */
const PAUSE = 5000;

/** A phone whose clock is late wants the newest messages too. */
const tomorrow = () => Date.now() + 86_400_000;

const threadOf = (appId: string) => currentState().smooch.threads[appId];

function* readNewest(appId: string) {
  const { messages, conversation } = yield* askChat(appId, (access) => fetchMessages(access, tomorrow()));
  yield* put(guestChatActions.threadMessagesSuccess(appId, readMessages(messages, threadOf(appId)?.userId)));
  return conversation?.unreadCount;
}

/** The list counts nothing as unread that the guest has in front of them. */
function* settleUnread(appId: string) {
  const rows = currentState().smooch.conversationsPayload;
  if (!rows?.some((row) => row.smooch_app_id === appId && row.unread_message_count)) return;
  const settled = rows.map((row) => (row.smooch_app_id === appId ? { ...row, unread_message_count: 0 } : row));
  yield* put(guestChatActions.setConversationData(settled));
  yield* call(countUnread, settled);
}

export function* lookForNews(appId: string) {
  try {
    const unread = yield* call(readNewest, appId);
    if (unread) yield* askChat(appId, markRead);
    yield* call(settleUnread, appId);
  } catch (error) {
    yield* put(guestChatActions.threadMessagesFailure(appId, messageOf(error)));
  }
}

/** As long as the guest looks at the chat, what the hotel writes appears there, whether or not the phone is called. */
export function* followConversation({ chatWindowStatus }: Action<typeof guestChatActions.setChatWindowStatus>) {
  const appId = currentState().smooch.openThread;
  if (chatWindowStatus !== 'OPEN' || !appId) return;
  while (true) {
    const isAsked = threadOf(appId)?.isOpening;
    if (!isAsked && currentAppState() !== 'background') yield* call(lookForNews, appId);
    yield* race([
      delay(PAUSE),
      take([featureActions.handlePushNotificationRequest.type, appStateActions.appStateChanged.type]),
    ]);
  }
}

export function* loadOlder({ appId }: Action<typeof guestChatActions.requestOlderMessages>) {
  try {
    const oldest = threadOf(appId)?.messages.at(-1);
    // Several may have come in the same moment.
    const before = oldest ? Math.floor(oldest.createdAt) + 1 : tomorrow();
    const { messages } = yield* askChat(appId, (access) => fetchMessages(access, before));
    // Where so much came meanwhile that these no longer follow, they are asked for again.
    const isNext = threadOf(appId)?.messages.at(-1) === oldest;
    yield* put(
      isNext
        ? guestChatActions.olderMessagesSuccess(appId, readMessages(messages, threadOf(appId)?.userId))
        : guestChatActions.olderMessagesFailure(appId),
    );
  } catch {
    yield* put(guestChatActions.olderMessagesFailure(appId));
  }
}

const findUnsent = (appId: string, id: Id) => threadOf(appId)?.unsent.find(({ _id }) => _id === id);

function* untilArrived(appId: string, id: Id) {
  while (findUnsent(appId, id)) yield* take(guestChatActions.threadMessagesSuccess.type);
}

/** An earlier try may have arrived though its answer didn't: the chat is read first. */
function* deliver(appId: string, id: Id) {
  try {
    if (!threadOf(appId)?.isRead || findUnsent(appId, id)?.since !== undefined) yield* call(readNewest, appId);
    const text = findUnsent(appId, id)?.text;
    if (!text) return;
    yield* put(guestChatActions.guestMessageLeaving(appId, id));
    const { reply } = yield* race({
      reply: call(() => askChat(appId, (access) => sendText(access, text))),
      isThere: call(untilArrived, appId, id),
    });
    if (!reply) return;
    const [sent] = readMessages(reply.message && [reply.message], threadOf(appId)?.userId);
    yield* put(guestChatActions.guestMessageSent(appId, id, sent));
  } catch (error) {
    yield* put(guestChatActions.guestMessageFailure(appId, id, isRefusal(error)));
  }
}

function nextToSend() {
  for (const [appId, { unsent }] of Object.entries(currentState().smooch.threads)) {
    const message = unsent.findLast(({ status }) => status === 'sending');
    if (message) return { appId, id: message._id };
  }
}

/** One after the other, so that they arrive in the order in which they were written. */
export function* sendAll() {
  for (let next = nextToSend(); next; next = nextToSend()) yield* call(deliver, next.appId, next.id);
}
