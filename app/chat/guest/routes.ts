/*
 * Maps route names to chat screens loaded through lazyScreen. Both list names share one
 * conversation list, which is therefore wrapped only once.
 */
import { lazyScreen } from '#/navigation/lazy-screen';

const conversationList = lazyScreen(() => import('./list/ConversationList').then((m) => m.ConversationList));

/** Route name → screen. */
export const guestChatScreens = {
  MessageList: conversationList,
  MessageListFixedDeviceScreen: conversationList,
  GuestChat: lazyScreen(() => import('./window/GuestChat').then((m) => m.GuestChat)),
  LiveChatWebView: lazyScreen(() => import('./list/LiveChatWebView').then((m) => m.LiveChatWebView)),
};
