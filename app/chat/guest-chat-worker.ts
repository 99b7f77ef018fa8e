import { defineWorker, onEvery } from '#/core/state/worker';
import { navigateToBottomTab } from '#/navigation/navigation-service';
import { guestChatActions } from './guest-chat-slice';

export const guestChatWorker = defineWorker(
  // Until the chat's own window is there, the page of the guest's chats says that it is being prepared.
  onEvery(guestChatActions.requestOpenChatWindow, () => navigateToBottomTab('MessageList')),
);
