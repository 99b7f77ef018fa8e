import { lazyScreen } from '#/navigation/lazy-screen';
import type { FullPageParams } from './FullPage';
import type { ListNodeParams } from './ListNode';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    FullPage: FullPageParams;
    ListNode: ListNodeParams;
  }
}

const page = lazyScreen(() => import('./FullPage').then((m) => m.FullPage));
const list = lazyScreen(() => import('./ListNode').then((m) => m.ListNode));

/** Route name → screen. */
export const lobbyRoutes = {
  BrandHome: lazyScreen(() => import('./HomeBrandScreen').then((m) => m.HomeBrandScreen)),
  Lobby: lazyScreen(() => import('./MainLobby').then((m) => m.MainLobby)),
  FullPage: page,
  BrandFullPage: page,
  TopFullPage: page,
  TopBrandFullPage: page,
  ListNode: list,
  BrandListNode: list,
  TopListNode: list,
  TopBrandListNode: list,
};
