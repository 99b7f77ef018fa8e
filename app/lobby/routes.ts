/*
 * Ties the route names of the lobby to their screens and tells the navigation types which params
 * some of them take. The pages' param types come in through type-only imports, which vanish at run
 * time, so the page modules are reached through the import calls inside lazyScreen alone. Several
 * names can lead to one screen.
 */
import type { MapParams } from '#/lobby/map/InteractiveImageScreen';
import type { CatalogParams } from '#/lobby/pages/CatalogList';
import type { FullPageParams } from '#/lobby/pages/FullPage';
import type { GalleryParams } from '#/lobby/pages/Gallery';
import type { ListNodeParams } from '#/lobby/pages/ListNode';
import { lazyScreen } from '#/navigation/lazy-screen';

/**
 * Merges these entries into the RouteParams interface of the navigation module, so a key here must
 * match the route name used in lobbyRoutes below.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    CatalogList: CatalogParams;
    FullPage: FullPageParams;
    Gallery: GalleryParams;
    InteractiveImageScreen: MapParams;
    ListNode: ListNodeParams;
  }
}

/**
 * Made once and shared by four route names; calling lazyScreen for each name instead would give
 * each its own component.
 */
const page = lazyScreen(() => import('#/lobby/pages/FullPage').then((m) => m.FullPage));
const list = lazyScreen(() => import('#/lobby/pages/ListNode').then((m) => m.ListNode));
/**
 * The loader picks the named export out of the module, so renaming the component means changing it
 * here too.
 */
const rows = lazyScreen(() => import('#/lobby/pages/CategoryList').then((m) => m.CategoryList));
const twoColumns = lazyScreen(() => import('#/lobby/pages/CategoryList2').then((m) => m.CategoryList2));
const threeColumns = lazyScreen(() => import('#/lobby/pages/CategoryList3').then((m) => m.CategoryList3));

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
  CategoryList: rows,
  BrandCategoryList: rows,
  TopCategoryList: rows,
  TopBrandCategoryList: rows,
  CategoryList2: twoColumns,
  BrandCategoryList2: twoColumns,
  TopCategoryList2: twoColumns,
  TopBrandCategoryList2: twoColumns,
  CategoryList3: threeColumns,
  BrandCategoryList3: threeColumns,
  TopCategoryList3: threeColumns,
  TopBrandCategoryList3: threeColumns,
  CatalogList: lazyScreen(() => import('#/lobby/pages/CatalogList').then((m) => m.CatalogList)),
  InteractiveImageScreen: lazyScreen(() =>
    import('#/lobby/map/InteractiveImageScreen').then((m) => m.InteractiveImageScreen),
  ),
  PopupMessage: lazyScreen(() => import('#/lobby/popup/PopupMessage').then((m) => m.PopupMessage)),
  Gallery: lazyScreen(() => import('#/lobby/pages/Gallery').then((m) => m.Gallery)),
};
