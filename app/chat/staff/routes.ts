/*
 * Maps the staff chat's route names to screens that load lazily and are wrapped for staff alone.
 * It also adds the parameters of some of these routes to the navigation's types.
 */
import type { ComponentType } from 'react';
import { staffOnly } from '#/chat/staff/pages/staff-only';
import { lazyScreen } from '#/navigation/lazy-screen';
import type { Navigation } from '#/navigation/screen-props';
import type { ImageViewerParams } from '#/widgets/image-viewer/ImageViewerScreen';
import type { RoomUpdate } from './connect/room-lists';
import type { ChatRoom } from './staff-chat-records';
import type { ChatWindowParams } from './window/chat-window-params';

/**
 * Merges with the interface in that module, so ScreenProps can type route.params for these names.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    ChatImageViewer: ImageViewerParams;
    ChatWindow: ChatWindowParams;
    OptionsGroupsChatModal: { item?: ChatRoom; onGoBack?: (update: RoomUpdate) => void };
    MemberGroupChat: { item?: ChatRoom };
  }
}

/**
 * staffOnly makes a new component at each call, so it belongs in the loader: wrapped during a
 * render, the screen would be mounted anew each time.
 */
const staffScreen = <Props extends { navigation: Navigation }>(load: () => Promise<ComponentType<Props>>) =>
  lazyScreen(() => load().then(staffOnly));

/**
 * One screen shared by three routes; the page tells them apart by route.name.
 */
const menuPage = staffScreen(() => import('#/chat/staff/pages/StaffMenuPage').then((m) => m.StaffMenuPage));

/** Route name → screen. */
export const staffChatScreens = {
  StaffConnect: staffScreen(() => import('./connect/StaffConnect').then((m) => m.StaffConnect)),
  ChatWindow: staffScreen(() => import('./window/ChatWindow').then((m) => m.ChatWindow)),
  ChatImageViewer: staffScreen(() => import('./pictures/ChatImageViewer').then((m) => m.ChatImageViewer)),
  OptionsGroupsChatModal: staffScreen(() =>
    import('./connect/OptionsGroupsChatModal').then((m) => m.OptionsGroupsChatModal),
  ),
  MemberGroupChat: staffScreen(() => import('./connect/MemberGroupChat').then((m) => m.MemberGroupChat)),
  LiveChatStaffMenu: menuPage,
  ViewRequestStaffMenu: menuPage,
  OpenRequestStaffMenu: menuPage,
};
