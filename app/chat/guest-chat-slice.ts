/*
 * Keeps the state of the guest's chat: the window last asked for, whether it is open, and flags
 * for loading, refreshing and reopening. Each action's payload uses the name of the state field it
 * sets, and the reducer copies it over.
 */
import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/state/slice';

/** Whose conversation with which hotel the chat service opens. */
export interface ChatWindowRequest {
  smoochAppId?: string;
  smoochUserId: string;
  smoochJwtToken?: string | null;
  smoochConversationHeader?: string;
  smoochDisplayLogo?: string;
  smoochDisplayText?: string;
}

export interface Conversation {
  property_id?: Id;
  unread_message_count?: number;
  /**
   * Other fields are let through untyped, so they need narrowing before use.
   */
  [field: string]: unknown;
}

export interface GuestChatState {
  refreshChatList: boolean;
  /** Set before a link from a chat opens in the app's browser. */
  reopenChatWindow: boolean;
  /**
   * Stays after the window has been asked for, until the next request replaces it.
   */
  openChatWindowAction?: ChatWindowRequest;
  chatWindowStatus?: 'OPEN' | 'CLOSE';
  fetching?: boolean;
  messageListFetching?: boolean;
  openChatFetching?: boolean;
  conversationsPayload?: Conversation[] | null;
}

export const INITIAL_STATE: GuestChatState = { refreshChatList: false, reopenChatWindow: false };

export const guestChatActions = defineActions({
  requestOpenChatWindow: (openChatWindowAction: ChatWindowRequest) => ({ openChatWindowAction }),
  setChatNeedReopen: (reopenChatWindow: boolean) => ({ reopenChatWindow }),
  setRefreshChatList: (refreshChatList: boolean) => ({ refreshChatList }),
  startup: () => ({}),
});

export const reducer = defineReducer<GuestChatState, typeof guestChatActions>(INITIAL_STATE, {
  REQUEST_OPEN_CHAT_WINDOW: (state, { openChatWindowAction }) => ({ ...state, openChatWindowAction }),
  SET_CHAT_NEED_REOPEN: (state, { reopenChatWindow }) => ({ ...state, reopenChatWindow }),
  SET_REFRESH_CHAT_LIST: (state, { refreshChatList }) => ({ ...state, refreshChatList }),
  // Clears loading flags and the open window that an earlier run may have left; the last request,
  // the conversations and both refresh and reopen flags are kept.
  STARTUP: (state) => ({
    ...state,
    fetching: false,
    messageListFetching: false,
    openChatFetching: false,
    chatWindowStatus: 'CLOSE',
  }),
});
