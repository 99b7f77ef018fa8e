import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    ListSearchHotel: { isHotelChat?: boolean };
    OptionsMapsModal: { url: string };
  }
}

/** Route name → screen. */
export const propertyRoutes = {
  ListSearchHotel: lazyScreen(() => import('./ListSearchHotel').then((m) => m.ListSearchHotel)),
  ListNearbyProperties: lazyScreen(() => import('./ListNearbyProperties').then((m) => m.ListNearbyProperties)),
  SelectHotelModal: lazyScreen(() => import('./SelectHotelModal').then((m) => m.SelectHotelModal)),
  OptionsMapsModal: lazyScreen(() => import('./OptionsMapsModal').then((m) => m.OptionsMapsModal)),
};
