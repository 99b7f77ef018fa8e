/*
 * Turns the staff chat's request actions into backend calls and puts a success or failure action
 * for the outcome. Plain requests share one helper, which takes a path, method, fields and a check
 * on the reply, while message pages and picture status have their own sagas because they do more
 * than report. A picture that is still uploading is asked after again through a named timer, and
 * the count of questions travels in the action itself. The exported worker ties the actions to
 * these sagas, wraps them so they hold for the same user, and adds the voice watchers.
 */
import { call, put } from 'typed-redux-saga';
import { neighbourActions } from '#/account/session/neighbour-actions';
import { askBackend } from '#/core/backend/ask-backend';
import { callBackend, tokenForRequest } from '#/core/backend/backend';
import { done, type Expected, record } from '#/core/backend/expected';
import { errorIn, messageOf } from '#/core/backend/response-check';
import { GET, type Method, POST } from '#/core/backend/rest-client';
import type { Id } from '#/core/records';
import { startTimeOutFunction, stopTimeOutFunction } from '#/core/retry-timers';
import type { Action } from '#/core/state/slice';
import { forSameHotel, forSameUser } from '#/core/state/while-same';
import { defineWorker, onEvery, onLatest } from '#/core/state/worker';
import { voiceWatchers } from '../voice/voice-worker';
import { hotelId, messagesQuery } from './messages-query';
import { sendMessage } from './send-message';
import type {
  ChatMessage,
  ContactsPage,
  LatestRoom,
  ListRequest,
  MembersReply,
  MessagesPage,
  RoomsPage,
} from './staff-chat-records';
import { staffChatActions } from './staff-chat-slice';

const ROOMS = 'v5/chat_rooms';
const LIST_PAGE = 10;
/** How often a message's file is asked after, and after how many milliseconds again. */
const MOST_ASKED = 10;
const ASK_AGAIN = 3000;

/**
 * The id is encoded so that a slash or question mark in it can't change the path. With room 502
 * and end '/members' this gives 'v5/chat_rooms/502/members'; without a room it falls back to id 0.
 */
const pathOf = (room: Id = 0, end = '') => `${ROOMS}/${encodeURIComponent(room)}${end}`;

/** Asks the backend, and tells either outcome. */
function* ask<Reply>(
  [path, method, fields, isExpected]: [string, Method, object, Expected<Reply>],
  success: (reply: Reply) => object & { type: string },
  failure: (reason: string) => object & { type: string },
) {
  // Building the success action and putting it also happen inside the try, so an error thrown
  // there is reported as a failure too.
  try {
    yield* put(success(yield* callBackend(path, method, fields, isExpected)));
  } catch (error) {
    yield* put(failure(messageOf(error)));
  }
}

/**
 * Without a request the first page is asked for. An empty search is falsy, so the field is left
 * out rather than sent blank.
 */
const listFields = ({ page = 1, search }: ListRequest = {}) => ({
  property_id: hotelId(),
  ...(search && { search }),
  page,
  per_page: LIST_PAGE,
});

const loadRooms = ({ groupsChatAction }: Action<typeof staffChatActions.requestGroupsChat>) =>
  ask(
    [ROOMS, GET, listFields(groupsChatAction), record<RoomsPage>('chat_rooms')],
    staffChatActions.groupsChatSuccess,
    staffChatActions.groupsChatFailure,
  );

const loadContacts = ({ contactListAction }: Action<typeof staffChatActions.requestContactList>) =>
  ask(
    [`${ROOMS}/contacts`, GET, listFields(contactListAction), record<ContactsPage>('contacts')],
    staffChatActions.contactListSuccess,
    staffChatActions.contactListFailure,
  );

function* loadMessages({ getMessageAction: { data } }: Action<typeof staffChatActions.requestGetMessage>) {
  try {
    const page = yield* callBackend('v5/messages', GET, messagesQuery(data), record<MessagesPage>('messages'));
    yield* put(staffChatActions.getMessageSuccess(page));
    // The badge follows the unread count that came with the page; a reply without the count sets
    // it to 0. It stays as it was when the request fails.
    yield* put(neighbourActions.setBadgeNumber(page.resource_chat_unread ?? 0));
  } catch (error) {
    yield* put(staffChatActions.getMessageFailure(messageOf(error)));
  }
}

function* loadLatestRoom({
  latestChatGroupContactAction: { data },
}: Action<typeof staffChatActions.getLatestChatGroupContact>) {
  // Number turns an empty string into 0 and undefined into NaN, both falsy, so a missing room
  // fails here without a request.
  if (!Number(data.chatRoomId)) {
    yield* put(staffChatActions.latestChatGroupContactFailure('Not found chat room id'));
    return;
  }
  yield* ask(
    [pathOf(data.chatRoomId), GET, {}, record<LatestRoom>()],
    staffChatActions.latestChatGroupContactSuccess,
    staffChatActions.latestChatGroupContactFailure,
  );
}

/** Asks after a picture's file until the hotel has seen to it. */
function* followMessage({
  getStatusMessageAction: { data: asked },
}: Action<typeof staffChatActions.requestGetStatusMessage>) {
  const { messageId = 0, counter = 0 } = asked;
  // The message id is part of the timer's name, so pictures that are followed at the same time
  // don't share a timer.
  const timer = `getStatusMessageRequest${messageId}` as const;
  try {
    const access_token = yield* call(tokenForRequest);
    const path = `v5/messages/${encodeURIComponent(messageId)}/get_message`;
    const { status, data } = yield* call(askBackend, path, GET, { access_token });
    // A status other than 200, an error in the body or a reply without an id leaves no message,
    // and that ends in the failure below.
    const message = status === 200 && !errorIn(data) && record<ChatMessage>('id')(data) ? data : undefined;
    // The counter starts at 0, so the tenth question carries 9. Then 9 + 1 is no longer below 10,
    // and a picture still uploading counts as failed. While waiting, neither outcome is put.
    if (message?.status === 'uploading' && counter + 1 < MOST_ASKED) {
      startTimeOutFunction(timer, ASK_AGAIN, counter + 1, messageId);
      return;
    }
    stopTimeOutFunction(timer);
    yield* put(
      message?.status === 'finished'
        ? staffChatActions.getStatusMessageSuccess(message)
        : staffChatActions.getStatusMessageFailure({ id: messageId }),
    );
  } catch (error) {
    yield* put(staffChatActions.getStatusMessageFailure(messageOf(error)));
  }
}

const muteRoom = ({ chatRoomMuteAction: { data } }: Action<typeof staffChatActions.requestChatRoomMute>) =>
  ask(
    [pathOf(data.chatRoomId, '/update_chat_room_user'), POST, { mute: Boolean(data.isMuted) }, done],
    staffChatActions.chatRoomMuteSuccess,
    staffChatActions.chatRoomMuteFailure,
  );

/**
 * The flag goes out as the text 'true' or 'false', unlike the mute flag above, which stays a
 * boolean.
 */
const chooseDefaultRoom = ({ defaultChatRoomAction: { data } }: Action<typeof staffChatActions.setDefaultChatRoom>) =>
  ask(
    [
      pathOf(data.chatRoomId, '/set_default_chat_room'),
      POST,
      { default: String(Boolean(data.isDefaultChatRoom)) },
      done,
    ],
    staffChatActions.setDefaultChatRoomSuccess,
    staffChatActions.setDefaultChatRoomFailure,
  );

const loadMembers = ({ memberGroupChatAction: { data } }: Action<typeof staffChatActions.requestMemberGroupChat>) =>
  ask(
    [pathOf(data.chatRoomId, '/members'), GET, {}, record<MembersReply>()],
    staffChatActions.memberGroupChatSuccess,
    staffChatActions.memberGroupChatFailure,
  );

/**
 * Sending, status questions and single rooms run for every action, since each concerns its own
 * message or room. For lists, members and settings the newest request is the one that counts. The
 * two paged lists are also bound to the hotel, because their fields carry its id.
 */
export const staffChatWorker = defineWorker(
  onLatest(
    staffChatActions.requestGroupsChat,
    forSameUser(forSameHotel(loadRooms, staffChatActions.groupsChatFailure)),
  ),
  onLatest(
    staffChatActions.requestContactList,
    forSameUser(forSameHotel(loadContacts, staffChatActions.contactListFailure)),
  ),
  onEvery(staffChatActions.getLatestChatGroupContact, forSameUser(loadLatestRoom)),
  onLatest(staffChatActions.requestGetMessage, forSameUser(loadMessages)),
  onEvery(staffChatActions.requestSendMessage, forSameUser(sendMessage)),
  onEvery(staffChatActions.requestGetStatusMessage, forSameUser(followMessage)),
  onLatest(staffChatActions.requestChatRoomMute, forSameUser(muteRoom)),
  onLatest(staffChatActions.setDefaultChatRoom, forSameUser(chooseDefaultRoom)),
  onLatest(staffChatActions.requestMemberGroupChat, forSameUser(loadMembers)),
  ...voiceWatchers,
);
