import { lazyScreen } from '#/navigation/lazy-screen';
import type { ChatWindowParams } from './staff/window/chat-window-params';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    ChatWindow: ChatWindowParams;
  }
}

/** Route name → screen. */
export const chatRoutes = {
  ChatWindow: lazyScreen(() => import('./staff/window/ChatWindow').then((m) => m.ChatWindow)),
};
