import type { FullPageParams } from '#/lobby/pages/FullPage';
import type { ListNodeParams } from '#/lobby/pages/ListNode';
import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    FullPage: FullPageParams;
    ListNode: ListNodeParams;
  }
}

const page = lazyScreen(() => import('#/lobby/pages/FullPage').then((m) => m.FullPage));
const list = lazyScreen(() => import('#/lobby/pages/ListNode').then((m) => m.ListNode));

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
