import type { Task } from 'redux-saga';
import { all, call, fork, put, type SagaGenerator, take } from 'typed-redux-saga';
import { callRestApi, race } from '#/core/backend/backend';
import { list } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { callRefreshToken, getUserToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import { getSmoochAppId } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { currentState } from '#/core/state/store';
import { forSameUser } from '#/core/state/while-same';
import { existLanguage } from '#/i18n/exist-language';
import type { NearestProperty } from '#/property/property-records';
import { propertyActions } from '#/property/property-slice';
import { countUnread } from '../badge-worker';
import { getSmoochAppIdForApi, newToken } from '../chat-access';
import { hasBrandChat } from '../chat-rights';
import { fetchMessages, type MessagesReply } from '../chat-service';
import { type Conversation, type ConversationsRequest, guestChatActions, isListFresh } from '../guest-chat-slice';
import { brandRow, listedRow, nearbyRow, newestFirst } from './conversation-rows';

function* tokenOfGuest() {
  yield* call(callRefreshToken);
  const token = getUserToken();
  if (!token) throw new Error('NOT_LOGGED_IN');
  return token;
}

/** The chats that the backend lists for the guest. */
function* fetchChats(access_token: string) {
  const query = { access_token, brand_id: config.brandId, language: existLanguage() };
  return yield* callRestApi('v4/smooch_app_tokens', GET, query, list<Conversation>());
}

/** The hotels around the guest, looked for where nobody has yet. */
function* findNearby({
  requestNearestProperties,
  refreshNearestProperties,
}: ConversationsRequest): SagaGenerator<NearestProperty[]> {
  if (!requestNearestProperties) return [];
  const { nearestPropertiesPayload: held } = currentState().property;
  if (held?.length && !refreshNearestProperties) return held;
  yield* put(propertyActions.requestNearestProperties());
  const { success } = yield* race('NEAREST_PROPERTIES');
  return (success?.nearestPropertiesPayload as NearestProperty[] | null | undefined) ?? [];
}

/** One that can't be asked costs its own row what it would have told, and no other. */
async function ask(appId?: string, token?: string | null): Promise<MessagesReply | undefined> {
  const userId = String(currentState().account.info?.id ?? '');
  return appId && token ? fetchMessages({ appId, userId, token }).catch(() => undefined) : undefined;
}

const askAll = (chats: readonly Pick<Conversation, 'smooch_app_id' | 'smooch_user_jwt'>[]) =>
  Promise.all(chats.map((chat) => ask(getSmoochAppIdForApi(chat), chat.smooch_user_jwt)));

function* askBrand(): SagaGenerator<MessagesReply | undefined> {
  if (!hasBrandChat()) return undefined;
  const appId = getSmoochAppIdForApi();
  const token = currentState().account.info?.smooch_user_jwt ?? (yield* call(newToken));
  return yield* call(ask, appId, token);
}

/** With the brand's chat first, whatever its time. */
const inOrder = (rows: readonly Conversation[], ofBrand?: MessagesReply) =>
  hasBrandChat() ? [brandRow(ofBrand), ...newestFirst(rows)] : newestFirst(rows);

interface OwnChats {
  rows: Conversation[];
  ofBrand?: MessagesReply;
}

/** The guest's own chats show at once: where the device is, and what is nearby, may take it a while to find out. */
function* askOwn(chats: readonly Conversation[]): SagaGenerator<OwnChats> {
  const { replies, ofBrand } = yield* all({ replies: call(askAll, chats), ofBrand: call(askBrand) });
  const rows = chats.map((chat, index) => listedRow(chat, replies[index]));
  if (!currentState().smooch.conversationsPayload)
    yield* put(guestChatActions.setConversationData(inOrder(rows, ofBrand)));
  return { rows, ofBrand };
}

function* loadConversations(request: ConversationsRequest) {
  try {
    const token = yield* call(tokenOfGuest);
    yield* put(guestChatActions.setRequestTimestamp());
    const chats = yield* call(fetchChats, token);
    yield* put(guestChatActions.messageListSuccess());
    const { own, around } = yield* all({ own: call(askOwn, chats), around: call(findNearby, request) });
    const listed = new Set(chats.map(({ smooch_app_id }) => smooch_app_id));
    const nearby = around.filter(({ smooch_app_id }) => smooch_app_id && !listed.has(smooch_app_id));
    const replies = yield* call(askAll, nearby);
    const rows = [...own.rows, ...nearby.map((hotel, index) => nearbyRow(hotel, replies[index]))];
    const conversations = inOrder(rows, own.ofBrand);
    yield* put(guestChatActions.messageListSuccess());
    yield* put(guestChatActions.conversationsSuccess(conversations));
    yield* call(countUnread, conversations);
  } catch (error) {
    yield* put(guestChatActions.messageListFailure());
    yield* put(guestChatActions.conversationsFailure(messageOf(error)));
  }
}

const isWider = (request: ConversationsRequest, than: ConversationsRequest) =>
  (request.requestNearestProperties && !than.requestNearestProperties) || request.refreshNearestProperties;

/**
 * Screens and pushes may ask for the list in the same moment: then one request serves them all, unless a later one asks
 * for more.
 */
export function* followListRequests() {
  let running: Task | undefined;
  let served: ConversationsRequest = {};
  while (true) {
    const { conversationsAction } = yield* take<ReturnType<typeof guestChatActions.requestConversations>>(
      guestChatActions.requestConversations.type,
    );
    const request = conversationsAction ?? {};
    yield* put(guestChatActions.requestMessageList());
    const isServed = isListFresh() && !isWider(request, served);
    if (isFixedDevice() || isServed) {
      if (!running?.isRunning()) yield* put(guestChatActions.conversationsResetFetching());
      yield* put(guestChatActions.messageListSuccess());
    } else {
      running?.cancel();
      served = request;
      running = yield* fork(forSameUser(loadConversations), request);
    }
  }
}

/** The guest's own list, as this device shows it. */
export const requestOwnConversations = () =>
  isFixedDevice() ? guestChatActions.requestFixedDeviceConversations() : guestChatActions.requestConversations();

/** A room's tablet shows the chats of its own hotel only. */
export function* loadTabletConversations() {
  if (!isFixedDevice()) {
    yield* put(guestChatActions.conversationsResetFetching());
    return;
  }
  try {
    const chats = (yield* call(fetchChats, yield* call(tokenOfGuest))).filter(({ property_id }) => property_id);
    if (!chats.length) throw new Error();
    const replies = yield* call(() =>
      Promise.all(chats.map((chat) => ask(getSmoochAppId(chat), chat.smooch_user_jwt))),
    );
    const conversations = newestFirst(chats.map((chat, index) => listedRow(chat, replies[index])));
    yield* call(countUnread, conversations);
    yield* put(guestChatActions.conversationsSuccess(conversations));
  } catch (error) {
    yield* put(guestChatActions.conversationsFailure(messageOf(error)));
  }
}
