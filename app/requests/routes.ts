/*
 * Adds the parameters of two request screens to the app's shared route types and maps four route
 * names to screens whose modules are imported on demand. Both MyRequest routes import the same
 * module, so opening either one loads the code of both.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { lazyScreen } from '#/navigation/lazy-screen';
import type { HandOff } from './asking/hand-off';

/**
 * Merges with the interface declared there, so its other routes stay as they are.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    GuestRequestList: {
      node?: GuestServiceNode;
      /** A signature just drawn: its field's position, and where the picture lies. */
      updateSignature?: { id?: number; signature: string };
    };
    GuestRequestModal: HandOff;
  }
}

/** Route name → screen. */
export const requestsRoutes = {
  GuestRequestList: lazyScreen(() => import('./asking/GuestRequestList').then((m) => m.GuestRequestList)),
  GuestRequestModal: lazyScreen(() => import('./asking/GuestRequestModal').then((m) => m.GuestRequestModal)),
  MyRequest: lazyScreen(() => import('./request-pages').then((m) => m.MyRequest)),
  MyRequestDetail: lazyScreen(() => import('./request-pages').then((m) => m.MyRequestDetail)),
};
