/*
 * Carries recordings from the app to the hotel and follows what becomes of them. One worker asks
 * for an upload address, the next uploads the file and sends a message with the address that came
 * back; an action leads from each step to the next. Both hold the file in the shared map of
 * recordings, so a window that closes meanwhile can't take it away. Others ask after a recording's
 * status, start the queue of spoken messages and sign the voice kit in.
 */
import { call, put } from 'typed-redux-saga';
import { askBackend } from '#/core/backend/ask-backend';
import { callBackend, tokenForRequest } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { errorIn, messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { startTimeOutFunction, stopTimeOutFunction } from '#/core/retry-timers';
import type { Action } from '#/core/state/slice';
import { forSameUser } from '#/core/state/while-same';
import { onEvery, onLatest } from '#/core/state/worker';
import { takesUploads } from '#/core/utils/web-addresses';
import { uploadSound } from '#/platform/sound/sound-files';
import { mobileVoiceChat } from '#/platform/sound/voice-kit';
import { hotelId } from '../staff/messages-query';
import { recordVoiceFailAlert } from '../staff/send-message';
import type { ChatMessage } from '../staff/staff-chat-records';
import { staffChatActions } from '../staff/staff-chat-slice';
import { playQueue } from './hear-news';
import { keepRecording, releaseRecording } from './recordings';

const TYPE = 'audio/m4a';
/** How often a recording is asked after, and after how many milliseconds again. */
const MOST_ASKED = 10;
const ASK_AGAIN = 3000;

/** Asks where the hotel wants a recording, and has it brought there. */
function* findUploadAddress({ preSignedUrlAction: { data } }: Action<typeof staffChatActions.requestPreSignedUrl>) {
  const { chatRoomId = 0, path, filePath, messageData } = data;
  let isHandedOver = false;
  // Held before the first wait: a window that closes from here on only marks the file, and the
  // release deletes it.
  keepRecording(filePath);
  try {
    const address = `v5/chat_rooms/${encodeURIComponent(chatRoomId)}/get_presigned_url`;
    const fields = { property_id: hotelId(), file_type: 'm4a' };
    const isExpected = record<{ presigned_url: string; expires_at?: unknown }>('presigned_url');
    const reply = yield* call(() => callBackend(address, GET, fields, isExpected));
    yield* put(staffChatActions.preSignedUrlSuccess(reply));
    // From here the hold belongs to upload, which the next action starts. Releasing it here as
    // well could delete the file of a closed window while it is being uploaded.
    isHandedOver = true;
    const upload = { preSignedUrl: reply.presigned_url, expireAt: reply.expires_at, pathFile: path };
    yield* put(staffChatActions.uploadFileToAws({ data: { ...upload, longPathFile: filePath, messageData } }));
  } catch (error) {
    recordVoiceFailAlert();
    yield* put(staffChatActions.preSignedUrlFailure(messageOf(error), messageData));
  } finally {
    if (!isHandedOver) releaseRecording(filePath);
  }
}

/** Brings a recording to the hotel, at the second attempt if need be, and sends the message that holds it. */
function* upload({ uploadFileToAwsAction: { data } }: Action<typeof staffChatActions.uploadFileToAws>) {
  const { preSignedUrl, longPathFile, messageData } = data;
  const bring = () => uploadSound(preSignedUrl, longPathFile, TYPE);
  // findUploadAddress holds the file already. keepRecording leaves an entry it finds as it is, so
  // a mark that the file is no longer wanted survives.
  keepRecording(longPathFile);
  try {
    // Checked before uploadSound is called, so an address that is turned down costs no attempt and
    // ends in the catch below.
    if (!takesUploads(preSignedUrl)) throw new Error('Failed');
    // A first failure runs bring once more; a second one ends in the catch.
    const address = yield* call(() => bring().catch(bring));
    yield* put(staffChatActions.uploadFileToAwsSuccess(address));
    // The message gets the address without its query: voice.m4a?key=1 becomes voice.m4a.
    const [audio] = address.split('?');
    yield* put(staffChatActions.requestSendMessage({ data: { ...messageData, audio } }));
  } catch {
    recordVoiceFailAlert();
    yield* put(staffChatActions.uploadFileToAwsFailure('Failed', messageData));
  } finally {
    // Runs after success, failure and cancellation alike. A hold left behind would keep
    // forgetRecording from ever deleting the file.
    releaseRecording(longPathFile);
  }
}

/** Asks after a recording until the hotel has it whole. */
function* followRecording({ statusRecordAction: { data } }: Action<typeof staffChatActions.requestStatusRecord>) {
  const { timestamp = 0, counter = 0 } = data;
  // The timestamp gives each recording a timer name of its own.
  const timer = `getStatusRecordRequest${timestamp}` as const;
  try {
    const access_token = yield* call(tokenForRequest);
    const query = { ref_key: timestamp, body_type: 'recording', access_token };
    const reply = yield* call(askBackend, 'v5/messages/get_message', GET, query);
    const { status } = (reply.data ?? {}) as ChatMessage;
    const problem = reply.problem ?? 'Failed';
    if (reply.status !== 200) throw new Error(problem);
    // A reply with status 200 can still carry a refusal in its body.
    const refusal = errorIn(reply.data);
    if (refusal) throw new Error(String(refusal));
    // counter says how many requests came before this one. From 0 to 8 another is scheduled and
    // this run ends without an outcome; at 9 the tenth answer is the last, and "recording" then
    // counts as a timeout.
    if (status === 'recording' && counter + 1 < MOST_ASKED) {
      startTimeOutFunction(timer, ASK_AGAIN, counter + 1, timestamp);
      return;
    }
    stopTimeOutFunction(timer);
    if (status === 'recording') throw new Error('request get status message timeout error');
    if (status !== 'finished') throw new Error(problem);
    yield* put(staffChatActions.statusRecordSuccess(reply.data as ChatMessage));
  } catch (error) {
    yield* put(staffChatActions.statusRecordFailure(messageOf(error)));
  }
}

/** Signs the voice kit in. */
function* signInToVoice() {
  try {
    const isExpected = record<{ name: string; jwt: string }>('jwt');
    const path = 'v5/chat_rooms/get_vonage_jwt';
    const reply = yield* call(() => callBackend(path, GET, { brand_id: config.brandId }, isExpected));
    yield* put(staffChatActions.getJwtChatSuccess(reply));
    mobileVoiceChat.loginVoiceChat(reply.name, reply.jwt);
  } catch (error) {
    yield* put(staffChatActions.getJwtChatFailure(messageOf(error)));
  }
}

/**
 * playQueue alone isn't wrapped in forSameUser: the playing it starts goes on outside the saga,
 * and ends a sound by itself once that is no longer first in the queue.
 */
export const voiceWatchers = [
  onEvery(staffChatActions.requestPreSignedUrl, forSameUser(findUploadAddress)),
  onEvery(staffChatActions.uploadFileToAws, forSameUser(upload)),
  onEvery(staffChatActions.getStatusMessageSuccess, playQueue),
  onLatest(staffChatActions.requestStatusRecord, forSameUser(followRecording)),
  onLatest(staffChatActions.requestGetJwtChat, forSameUser(signInToVoice)),
];
