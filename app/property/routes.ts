import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    ListSearchHotel: { isHotelChat?: boolean };
    OptionsMapsModal: { url: string };
  }
}

/** Route name → screen. */
export const propertyRoutes = {
  ListSearchHotel: lazyScreen(() => import('#/property/search/ListSearchHotel').then((m) => m.ListSearchHotel)),
  ListNearbyProperties: lazyScreen(() =>
    import('#/property/destinations/ListNearbyProperties').then((m) => m.ListNearbyProperties),
  ),
  SelectHotelModal: lazyScreen(() => import('#/property/search/SelectHotelModal').then((m) => m.SelectHotelModal)),
  OptionsMapsModal: lazyScreen(() => import('./OptionsMapsModal').then((m) => m.OptionsMapsModal)),
};
