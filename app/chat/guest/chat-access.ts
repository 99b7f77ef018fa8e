import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { accountActions } from '#/account/account-slice';
import { callBackend, race } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { RequestFailure } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { getSmoochAppId } from '#/core/levels';
import type { Id } from '#/core/records';
import { currentState } from '#/core/state/store';
import type { PropertyChat } from '#/property/property-slice';
import type { ChatAccess } from './chat-service';
import { type ChatPlace, guestChatActions } from './guest-chat-slice';

interface ChatRecord {
  smooch_app_id?: string;
  smooch_integrations?: { android_id?: string; ios_id?: string };
  property_id?: Id;
}

/** The id by which the chat service's REST interface knows a chat. */
export const getSmoochAppIdForApi = (record?: Pick<ChatRecord, 'smooch_app_id'> | null) =>
  record ? record.smooch_app_id : config.smoochAppId;

function knownChats({ property, smooch } = currentState()): ChatRecord[] {
  const { info, nearestPropertiesPayload } = property;
  return [
    ...(info ? [{ ...info, property_id: info.id }] : []),
    ...(smooch.conversationsPayload ?? []),
    ...(nearestPropertiesPayload ?? []).map((hotel) => ({ ...hotel, property_id: hotel.id })),
  ];
}

/** Screens name a chat by the id that it has on their platform: the same chat by its own id, and the hotel it is with. */
export function findChat(windowId = '', state = currentState()): ChatPlace {
  if (windowId === getSmoochAppId()) return { appId: getSmoochAppIdForApi() || windowId };
  const chat = knownChats(state).find((known) => [known.smooch_app_id, getSmoochAppId(known)].includes(windowId));
  return { appId: chat?.smooch_app_id || windowId, propertyId: chat?.property_id || undefined };
}

/** Whether the guest has that chat in front of them. */
export function isChatInSight(windowId?: string, state = currentState()) {
  const { chatWindowStatus, openThread } = state.smooch;
  return Boolean(windowId) && chatWindowStatus === 'OPEN' && findChat(windowId, state).appId === openThread;
}

/** The key to a chat isn't kept on the device, and gets too old: the hotel has a new one. */
export function* newToken(propertyId?: Id): SagaGenerator<string | undefined> {
  if (propertyId) {
    const path = `v5/properties/${encodeURIComponent(propertyId)}/smooch_user_jwt`;
    return (yield* callBackend(path, GET, {}, record<PropertyChat>())).property_smooch_user_jwt;
  }
  yield* put(accountActions.requestUserProfile());
  yield* race('USER_PROFILE');
  return currentState().account.info?.smooch_user_jwt;
}

const isTokenRefused = (error: unknown) =>
  error instanceof RequestFailure && (error.status === 401 || error.status === 403);

/** Asks the chat service about a conversation that has been opened, with a new key where the old one doesn't fit. */
export function* askChat<Reply>(appId: string, request: (access: ChatAccess) => Promise<Reply>): SagaGenerator<Reply> {
  const thread = currentState().smooch.threads[appId];
  if (!thread) throw new RequestFailure('');
  const { userId, propertyId, token } = thread;
  if (token) {
    try {
      return yield* call(request, { appId, userId, token });
    } catch (error) {
      if (!isTokenRefused(error)) throw error;
    }
  }
  const renewed = yield* call(newToken, propertyId);
  if (!renewed) throw new RequestFailure('');
  yield* put(guestChatActions.threadTokenRenewed(appId, renewed));
  return yield* call(request, { appId, userId, token: renewed });
}
