import { lazyScreen } from '#/navigation/lazy-screen';
import type { AppPickerParams } from './AppPicker';
import type { PopupSearchParams } from './PopupSearchModal';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    AppPicker: AppPickerParams;
    PopupSearchModal: PopupSearchParams;
  }
}

/** Route name → screen. */
export const pickerRoutes = {
  AppPicker: lazyScreen(() => import('./AppPicker').then((m) => m.AppPicker)),
  PopupSearchModal: lazyScreen(() => import('./PopupSearchModal').then((m) => m.PopupSearchModal)),
};
