/*
 * Registers the TV's screens by route name and adds the parameters of its modals to the app's
 * route types. Each screen is given as a function that imports its module and picks the named
 * export, so the import waits until that function is called.
 */
import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    SelectTvModal: object;
    TvChannelModal: { modalType?: string; modalTitle?: string };
    TvLiftModal: { tvId?: string; label?: string };
  }
}

/** Route name → screen. */
export const tvRoutes = {
  TvControl: lazyScreen(() => import('./TvControl').then((m) => m.TvControl)),
  SelectTvModal: lazyScreen(() => import('./SelectTvModal').then((m) => m.SelectTvModal)),
  TvLiftModal: lazyScreen(() => import('./TvLiftModal').then((m) => m.TvLiftModal)),
  TvChannelModal: lazyScreen(() => import('./TvChannelModal').then((m) => m.TvChannelModal)),
};
