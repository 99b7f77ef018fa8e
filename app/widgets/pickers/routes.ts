import { lazyScreen } from '#/navigation/lazy-screen';
import type { AppPickerParams } from './AppPicker';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    AppPicker: AppPickerParams;
  }
}

/** Route name → screen. */
export const pickerRoutes = {
  AppPicker: lazyScreen(() => import('./AppPicker').then((m) => m.AppPicker)),
};
