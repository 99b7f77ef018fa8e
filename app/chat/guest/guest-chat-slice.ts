import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { getTimestamp } from '#/core/timestamps';
import type { Picture } from '#/theme/image-registry';
import {
  addMessages,
  type GuestMessage,
  newThread,
  type Thread,
  withNewest,
  withOlder,
  withoutUnsent,
  withUnsent,
} from './window/thread';

export interface ChatPlace {
  /** By which the chat service's REST interface knows it. */
  appId: string;
  /** Nothing for the brand's own chat. */
  propertyId?: Id;
}

/** Whose conversation with which hotel the chat service opens. */
export interface ChatWindowRequest {
  smoochAppId?: string;
  smoochUserId: string;
  smoochJwtToken?: string | null;
  smoochConversationHeader?: string;
  smoochDisplayLogo?: string;
  /** What the hotel says first to a guest who comes from a page of its menu. */
  smoochDisplayText?: string;
  /** Of a hotel that the app knows from a search only. */
  chat?: ChatPlace;
}

/** One of the guest's conversations, as the list shows it. */
export interface Conversation {
  company_id?: Id;
  brand_id?: Id;
  /** 0 for the brand's own chat. */
  property_id?: Id;
  hotel_name?: string;
  hotel_icon?: string | Picture;
  /** Stands for the hotel in a company's app. */
  brand_system_icon?: string;
  smooch_app_token?: string;
  smooch_app_id?: string;
  smooch_integrations?: { android_id?: string; ios_id?: string };
  smooch_user_jwt?: string | null;
  smooch_user_id?: string;
  last_message_body?: string;
  /** Whole seconds since 1970. */
  last_message_received_at?: number;
  last_message_received_ago?: string;
  unread_message_count?: number;
  /** "nearby": offered because the guest is close to the hotel. */
  chat_channel_category?: string;
}

export interface ConversationsRequest {
  requestNearestProperties?: boolean;
  refreshNearestProperties?: boolean;
}

export type ChatWindowStatus = 'OPEN' | 'CLOSE';

export interface GuestChatState {
  conversationsPayload?: Conversation[] | null;
  conversationsAction?: ConversationsRequest;
  conversationsError?: string | null;
  fetching?: boolean;
  /** The list shows that it is being loaded. */
  messageListFetching?: boolean;
  openChatWindowAction?: ChatWindowRequest;
  openChatFetching?: boolean;
  chatWindowStatus?: ChatWindowStatus;
  /** When the guest last left a chat, in milliseconds. */
  chatClosedAt?: number;
  /** The list is loaded anew when the app comes back to the front. */
  refreshChatList: boolean;
  /** Set before a link from a chat opens in the app's browser. */
  reopenChatWindow: boolean;
  screenDestination?: string;
  badgeNumber?: number;
  /** Unread messages of all conversations. */
  countMessage?: number;
  /** When the list was last asked for. */
  requestTimestamp?: number;
  /** The conversations that have been opened, by their id at the chat service. */
  threads: Readonly<Record<string, Thread>>;
  /** The one that the chat window shows. */
  openThread?: string;
}

export const INITIAL_STATE: GuestChatState = { refreshChatList: false, reopenChatWindow: false, threads: {} };

export const guestChatActions = defineActions({
  startup: () => ({}),
  requestConversations: (conversationsAction?: ConversationsRequest) => ({ conversationsAction }),
  requestFixedDeviceConversations: (conversationsAction?: ConversationsRequest) => ({ conversationsAction }),
  conversationsResetFetching: () => ({}),
  conversationsReset: () => ({}),
  setConversationData: (conversationsPayload: Conversation[]) => ({ conversationsPayload }),
  conversationsSuccess: (conversationsPayload: Conversation[]) => ({ conversationsPayload }),
  conversationsFailure: (conversationsError: string) => ({ conversationsError }),
  requestMessageList: () => ({}),
  messageListSuccess: () => ({}),
  messageListFailure: () => ({}),
  requestOpenChatWindow: (openChatWindowAction: ChatWindowRequest) => ({ openChatWindowAction }),
  openChatWindowComplete: (openChatWindowPayload?: unknown) => ({ openChatWindowPayload }),
  openChatWindowFailure: (conversationsError: string) => ({ conversationsError }),
  setChatWindowStatus: (chatWindowStatus: ChatWindowStatus) => ({ chatWindowStatus }),
  setRefreshChatList: (refreshChatList: boolean) => ({ refreshChatList }),
  setChatNeedReopen: (reopenChatWindow: boolean) => ({ reopenChatWindow }),
  navigateScreen: (screenDestination?: string) => ({ screenDestination }),
  setBadgeNumber: (badgeNumber?: number) => ({ badgeNumber }),
  setCountMessage: (countMessage: number) => ({ countMessage }),
  setRequestTimestamp: () => ({}),

  threadOpened: (appId: string, access: Pick<Thread, 'userId' | 'propertyId' | 'token' | 'greeting'>) => ({
    appId,
    access,
  }),
  threadTokenRenewed: (appId: string, token: string) => ({ appId, token }),
  threadMessagesSuccess: (appId: string, messages: readonly GuestMessage[]) => ({ appId, messages }),
  threadMessagesFailure: (appId: string, error: string) => ({ appId, error }),
  requestOlderMessages: (appId: string) => ({ appId }),
  olderMessagesSuccess: (appId: string, messages: readonly GuestMessage[]) => ({ appId, messages }),
  olderMessagesFailure: (appId: string) => ({ appId }),
  /** One that hasn't arrived is sent again. */
  sendGuestMessage: (appId: string, message: GuestMessage) => ({ appId, message }),
  keepDraft: (appId: string, draft: string) => ({ appId, draft }),
  guestMessageLeaving: (appId: string, id: Id) => ({ appId, id }),
  guestMessageSent: (appId: string, id: Id, message?: GuestMessage) => ({ appId, id, message }),
  /** After a refusal it is certain that the message isn't there. */
  guestMessageFailure: (appId: string, id: Id, isRefused: boolean) => ({ appId, id, isRefused }),
});

type State = GuestChatState;

const changeThread = (state: State, appId: string, change: (thread: Thread) => Thread): State => {
  const thread = state.threads[appId];
  const changed = thread && change(thread);
  return changed && changed !== thread ? { ...state, threads: { ...state.threads, [appId]: changed } } : state;
};

export const reducer = defineReducer<State, typeof guestChatActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    fetching: false,
    messageListFetching: false,
    openChatFetching: false,
    chatWindowStatus: 'CLOSE',
  }),
  REQUEST_CONVERSATIONS: (state, { conversationsAction }) => ({ ...state, fetching: true, conversationsAction }),
  REQUEST_FIXED_DEVICE_CONVERSATIONS: (state, { conversationsAction }) => ({
    ...state,
    fetching: true,
    conversationsAction,
  }),
  CONVERSATIONS_RESET_FETCHING: (state) => ({ ...state, fetching: false }),
  CONVERSATIONS_RESET: (state) => ({
    ...state,
    fetching: false,
    conversationsPayload: null,
    conversationsError: null,
  }),
  SET_CONVERSATION_DATA: (state, { conversationsPayload }) => ({ ...state, conversationsPayload }),
  CONVERSATIONS_SUCCESS: (state, { conversationsPayload }) => ({ ...state, fetching: false, conversationsPayload }),
  CONVERSATIONS_FAILURE: (state, { conversationsError }) => ({ ...state, fetching: false, conversationsError }),
  REQUEST_MESSAGE_LIST: (state) => ({ ...state, messageListFetching: true }),
  MESSAGE_LIST_SUCCESS: (state) => ({ ...state, messageListFetching: false }),
  MESSAGE_LIST_FAILURE: (state) => ({ ...state, messageListFetching: false }),
  REQUEST_OPEN_CHAT_WINDOW: (state, { openChatWindowAction }) => ({
    ...state,
    openChatFetching: true,
    openChatWindowAction,
  }),
  OPEN_CHAT_WINDOW_COMPLETE: (state) => ({ ...state, openChatFetching: false, reopenChatWindow: false }),
  OPEN_CHAT_WINDOW_FAILURE: (state, { conversationsError }) => ({
    ...state,
    openChatFetching: false,
    conversationsError,
  }),
  // Whoever is in the chat needs no way back to it.
  SET_CHAT_WINDOW_STATUS: (state, { chatWindowStatus }) => ({
    ...state,
    chatWindowStatus,
    chatClosedAt: chatWindowStatus === 'CLOSE' ? Date.now() : state.chatClosedAt,
    reopenChatWindow: state.reopenChatWindow && chatWindowStatus !== 'OPEN',
  }),
  SET_REFRESH_CHAT_LIST: (state, { refreshChatList }) => ({ ...state, refreshChatList }),
  SET_CHAT_NEED_REOPEN: (state, { reopenChatWindow }) => ({ ...state, reopenChatWindow }),
  NAVIGATE_SCREEN: (state, { screenDestination }) => ({ ...state, screenDestination }),
  SET_BADGE_NUMBER: (state, { badgeNumber }) => ({ ...state, badgeNumber }),
  SET_COUNT_MESSAGE: (state, { countMessage }) => ({ ...state, countMessage }),
  SET_REQUEST_TIMESTAMP: (state) => ({ ...state, requestTimestamp: getTimestamp() }),

  THREAD_OPENED: (state, { appId, access }) => {
    const held = state.threads[appId] ?? newThread(access.userId);
    const thread = {
      ...held,
      isOpening: true,
      propertyId: access.propertyId ?? held.propertyId,
      token: held.token || access.token,
      greeting: access.greeting ?? held.greeting,
    };
    return { ...state, openThread: appId, threads: { ...state.threads, [appId]: thread } };
  },
  THREAD_TOKEN_RENEWED: (state, { appId, token }) => changeThread(state, appId, (thread) => ({ ...thread, token })),
  THREAD_MESSAGES_SUCCESS: (state, { appId, messages }) =>
    changeThread(state, appId, (thread) => {
      const next = withNewest(thread, messages);
      return next.isRead && !next.isOpening && !next.error
        ? next
        : { ...next, isOpening: false, isRead: true, error: null };
    }),
  THREAD_MESSAGES_FAILURE: (state, { appId, error }) =>
    changeThread(state, appId, (thread) => ({ ...thread, isOpening: false, error })),
  REQUEST_OLDER_MESSAGES: (state, { appId }) =>
    changeThread(state, appId, (thread) => ({ ...thread, isLoadingOlder: true })),
  OLDER_MESSAGES_SUCCESS: (state, { appId, messages }) =>
    changeThread(state, appId, (thread) => ({ ...withOlder(thread, messages), isLoadingOlder: false })),
  OLDER_MESSAGES_FAILURE: (state, { appId }) =>
    changeThread(state, appId, (thread) => ({ ...thread, isLoadingOlder: false })),
  SEND_GUEST_MESSAGE: (state, { appId, message }) =>
    changeThread(state, appId, (thread) =>
      thread.unsent.some(({ _id }) => _id === message._id)
        ? withUnsent(thread, message._id, { status: 'sending' })
        : { ...thread, unsent: [{ ...message, status: 'sending' }, ...thread.unsent] },
    ),
  KEEP_DRAFT: (state, { appId, draft }) => changeThread(state, appId, (thread) => ({ ...thread, draft })),
  GUEST_MESSAGE_LEAVING: (state, { appId, id }) =>
    changeThread(state, appId, (thread) => withUnsent(thread, id, { since: thread.messages[0]?.createdAt ?? 0 })),
  GUEST_MESSAGE_SENT: (state, { appId, id, message }) =>
    changeThread(state, appId, (thread) => addMessages(withoutUnsent(thread, id), message ? [message] : [])),
  GUEST_MESSAGE_FAILURE: (state, { appId, id, isRefused }) =>
    changeThread(state, appId, (thread) =>
      withUnsent(thread, id, { status: 'failed', ...(isRefused && { since: undefined }) }),
    ),
});

export const unreadIn = (conversations?: readonly Conversation[] | null) =>
  (conversations ?? []).reduce((sum, { unread_message_count = 0 }) => sum + unread_message_count, 0);

/** When the list was asked for a moment ago, it is not asked for again. */
export const isListFresh = ({ smooch: { requestTimestamp } } = currentState()) =>
  Boolean(requestTimestamp) && getTimestamp() - (requestTimestamp ?? 0) < 2;
