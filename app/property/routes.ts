/*
 * Maps route names for hotel search, exploring, booking and chat to their screens, and declares
 * the params that some of those routes take. Each entry hands lazyScreen a callback with a dynamic
 * import, and the `then` picks the named export out of the loaded module. The param types come in
 * through `import type`, which is erased when compiled, so they do not load the destination
 * screens along with this table.
 */
import { lazyScreen } from '#/navigation/lazy-screen';
import type { CountriesSearchParams } from './destinations/CountriesSearchModal';
import type { RegionParams } from './destinations/ExploreScrollerRegion';
import type { GroupSearchParams } from './destinations/GroupSearchModal';

/**
 * Merges into the RouteParams interface of screen-props, which is how a screen typed with
 * ScreenProps and its route name can read typed params. A key must be spelled as in
 * propertyRoutes, because only the name links the two.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    /**
     * Leaving the flag out means false: ListSearchHotel passes it through Boolean, even when there
     * are no params.
     */
    ListSearchHotel: { isHotelChat?: boolean };
    ListSearchHotelCompany: { isHotelChat?: boolean };
    ExploreScrollerRegion: RegionParams;
    GroupSearchModal: GroupSearchParams;
    CountriesSearchModal: CountriesSearchParams;
    OptionsMapsModal: { url: string };
  }
}

/** Route name → screen. */
export const propertyRoutes = {
  // Any hotel, by name or near the guest
  ListSearchHotel: lazyScreen(() => import('./search/ListSearchHotel').then((m) => m.ListSearchHotel)),
  SelectHotelModal: lazyScreen(() => import('./search/SelectHotelModal').then((m) => m.SelectHotelModal)),
  // A brand's, on two wheels
  ExploreScroller: lazyScreen(() => import('./explorer/ExploreScroller').then((m) => m.ExploreScroller)),
  // A company's, by region, country and city
  ExploreDestination: lazyScreen(() => import('./destinations/ExploreDestination').then((m) => m.ExploreDestination)),
  ExploreScrollerRegion: lazyScreen(() =>
    import('./destinations/ExploreScrollerRegion').then((m) => m.ExploreScrollerRegion),
  ),
  ListNearbyProperties: lazyScreen(() =>
    import('./destinations/ListNearbyProperties').then((m) => m.ListNearbyProperties),
  ),
  GroupSearchModal: lazyScreen(() => import('./destinations/GroupSearchModal').then((m) => m.GroupSearchModal)),
  CountriesSearchModal: lazyScreen(() =>
    import('./destinations/CountriesSearchModal').then((m) => m.CountriesSearchModal),
  ),
  BookYourHotel: lazyScreen(() => import('./booking/BookYourHotel').then((m) => m.BookYourHotel)),
  ListSearchHotelCompany: lazyScreen(() =>
    import('./chat/ListSearchHotelCompany').then((m) => m.ListSearchHotelCompany),
  ),
  OptionsMapsModal: lazyScreen(() => import('./OptionsMapsModal').then((m) => m.OptionsMapsModal)),
};
