import { defineActions, defineReducer } from '#/core/slice';

/** Whose conversation with which hotel the chat service opens. */
export interface ChatWindowRequest {
  smoochAppId?: string;
  smoochUserId: string;
  smoochJwtToken?: string | null;
  smoochConversationHeader?: string;
  smoochDisplayLogo?: string;
}

export interface GuestChatState {
  refreshChatList: boolean;
  reopenChatWindow: boolean;
  chatWindowStatus?: 'OPEN' | 'CLOSE';
  fetching?: boolean;
  messageListFetching?: boolean;
  openChatFetching?: boolean;
}

export const INITIAL_STATE: GuestChatState = { refreshChatList: false, reopenChatWindow: false };

export const guestChatActions = defineActions({
  requestOpenChatWindow: (openChatWindowAction: ChatWindowRequest) => ({ openChatWindowAction }),
  startup: () => ({}),
});

export const reducer = defineReducer<GuestChatState, typeof guestChatActions>(INITIAL_STATE, {
  STARTUP: (state) => ({
    ...state,
    fetching: false,
    messageListFetching: false,
    openChatFetching: false,
    chatWindowStatus: 'CLOSE',
  }),
});
