import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    PairToRoomModal: { isBrandLobby?: boolean };
    UnpairToRoomModal: { isBrandPresets?: boolean };
  }
}

/** Route name → screen. */
export const hubRoutes = {
  PairToRoomModal: lazyScreen(() => import('#/hub/pairing/PairToRoomModal').then((m) => m.PairToRoomModal)),
  UnpairToRoomModal: lazyScreen(() => import('#/hub/pairing/UnpairToRoomModal').then((m) => m.UnpairToRoomModal)),
};
