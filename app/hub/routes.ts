/*
 * Registers the pairing screens with the navigation, each behind its own import so that its code
 * loads separately, and declares what parameters they accept.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  // Merges into the navigation's own interface; the keys have to match those of `hubRoutes`.
  interface RouteParams {
    PairToRoomModal: { isBrandLobby?: boolean };
    UnpairToRoomModal: { isBrandPresets?: boolean };
    PairRoomPage: { node?: GuestServiceNode };
  }
}

/** Route name → screen. */
export const hubRoutes = {
  PairRoomPage: lazyScreen(() => import('#/hub/pairing/PairRoomPage').then((m) => m.PairRoomPage)),
  PairToRoomModal: lazyScreen(() => import('#/hub/pairing/PairToRoomModal').then((m) => m.PairToRoomModal)),
  UnpairToRoomModal: lazyScreen(() => import('#/hub/pairing/UnpairToRoomModal').then((m) => m.UnpairToRoomModal)),
};
