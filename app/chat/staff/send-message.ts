import { call, delay, put } from 'typed-redux-saga';
import { callBackend, callRestApi, tokenForRequest } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { isRefusal, messageOf } from '#/core/backend/response-check';
import { GET, POST } from '#/core/backend/rest-client';
import type { Id } from '#/core/records';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { tell } from '#/core/tell';
import { translate } from '#/i18n/translate';
import { platformName } from '#/platform/device/device';
import { picturePart } from '#/platform/pictures/picture-part';
import { messagesQuery } from './messages-query';
import type { ChatMessage, MessagesPage, MessagesRequest, OutgoingMessage, SentMessage } from './staff-chat-records';
import { staffChatActions } from './staff-chat-slice';

/** How long the hotel takes at least to see to a picture, in milliseconds. */
const PICTURE_WORK = 3000;

const underWay = new Set<Id>();
/** Sent without an answer, so the hotel may have them; with what tells whether a message came to the room since. */
const unanswered = new Map<Id, (message: ChatMessage) => boolean>();

/** A phone's clock may be a little off; the newest message that was seen in the room tells better. */
const CLOCK = 60_000;

function sinceNow(room?: Id) {
  const newest = currentState().staffMenus.newestMessages?.[String(room)];
  const now = Date.now();
  return ({ id, received_at = 0 }: ChatMessage) =>
    newest === undefined ? received_at * 1000 > now - CLOCK : Number(id) > newest;
}

/** For who isn't in the chat any more, where the message itself would say so. */
export function recordVoiceFailAlert() {
  if (currentState().metaInfo.onScreenName !== 'chat-window')
    tell(translate('SORRY'), translate('RECORD_VOICE_FAILED_ALERT'));
}

const contentOf = ({ type = 'text', text = '', audio = '', audioDuration = 0 }: OutgoingMessage) =>
  type === 'recording' ? { type, audio, audio_duration: audioDuration } : { type, text };

function* post(message: OutgoingMessage) {
  const access_token = yield* call(tokenForRequest);
  const { chatRoomId: chat_room_id = 0, image } = message;
  const fields = { access_token, platform: platformName, chat_room_id };
  const isExpected = record<SentMessage>('message');
  if (message.type !== 'image' || !image)
    return yield* callRestApi('v5/messages', POST, { ...fields, content: contentOf(message) }, isExpected);

  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, String(value ?? ''));
  form.append('content[type]', 'image');
  const name = image.path.slice(image.path.lastIndexOf('/') + 1);
  form.append('content[image]', yield* call(picturePart, image.path), name);
  return yield* callRestApi('v5/messages', POST, form, isExpected);
}

const readMessages = (asked: MessagesRequest) =>
  callBackend('v5/messages', GET, messagesQuery(asked), record<MessagesPage>('messages'));

/** Somebody may write before the hotel has named the room of the two. */
function* withRoom(message: OutgoingMessage) {
  if (message.chatRoomId || !message.contactId) return message;
  const { chat_room_id: chatRoomId } = yield* readMessages(message);
  return { ...message, chatRoomId };
}

const isTwin = (message: OutgoingMessage, { content, sender }: ChatMessage, userId?: Id) =>
  String(sender?.id) === String(userId) &&
  content?.type === (message.type ?? 'text') &&
  (content.type !== 'text' || content.text === message.text) &&
  (content.type !== 'recording' || content.audio === message.audio);

const sentBefore = ({ arrayOfStatusMessages } = currentState().staffMenus) => arrayOfStatusMessages ?? [];

/** What the hotel has of a message already: it was sent before, or its answer got lost. */
function* findArrived(message: OutgoingMessage) {
  const isLater = unanswered.get(message.id);
  if (!isLater) return sentBefore().find(({ localId }) => localId === message.id);
  const others = new Set(sentBefore().map(({ id }) => id));
  const userId = currentState().account.info?.id;
  for (let page = 1; ; page += 1) {
    const { messages = [], total_pages = 1 } = yield* readMessages({ ...message, page });
    const found = messages.findLast((one) => isLater(one) && !others.has(one.id) && isTwin(message, one, userId));
    if (found || page >= total_pages || !messages.every(isLater)) return found;
  }
}

/** Sends a message once, also where it is sent again because an answer got lost. */
export function* sendMessage({ sendMessageAction }: Action<typeof staffChatActions.requestSendMessage>) {
  const { data } = sendMessageAction;
  if (underWay.has(data.id)) return;
  const isLater = sinceNow(data.chatRoomId);
  underWay.add(data.id);
  try {
    const message = yield* call(withRoom, data);
    const found = yield* call(findArrived, message);
    const reply = found ? { message: found } : yield* call(post, message);
    unanswered.delete(message.id);
    yield* put(staffChatActions.sendMessageSuccess(reply, message));
    if (reply.message?.content?.type !== 'image') return;
    yield* delay(PICTURE_WORK);
    yield* put(staffChatActions.requestGetStatusMessage({ data: { messageId: reply.message.id, counter: 0 } }));
  } catch (error) {
    if (!isRefusal(error) && !unanswered.has(data.id)) unanswered.set(data.id, isLater);
    recordVoiceFailAlert();
    yield* put(staffChatActions.sendMessageFailure(messageOf(error), data));
  } finally {
    underWay.delete(data.id);
  }
}
