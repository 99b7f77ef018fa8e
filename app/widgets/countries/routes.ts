/*
 * Ties the `CountryPicker` route to the type of its parameters and to a screen brought in by a
 * dynamic import.
 */
import { lazyScreen } from '#/navigation/lazy-screen';
import type { CountryPickerParams } from './CountryPicker';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    CountryPicker: CountryPickerParams;
  }
}

/** Route name → screen. */
export const countryRoutes = {
  CountryPicker: lazyScreen(() => import('./CountryPicker').then((m) => m.CountryPicker)),
};
