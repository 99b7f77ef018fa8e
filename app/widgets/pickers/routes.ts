/*
 * Lists the picker screens under their route names twice, once as types and once as screens. The
 * types tell the rest of the app which params a route takes; the screens are loaded through
 * `import()` when `lazyScreen` calls for them. The imports above are types only, so they don't
 * pull any screen in early.
 */
import { lazyScreen } from '#/navigation/lazy-screen';
import type { AppPickerParams } from './AppPicker';
import type { CategoryPickerParams } from './AppPickerCategory';
import type { StayCalendarParams } from './CalendarPickerModal';
import type { PhotoSourceParams } from './ImagePickerSource';
import type { PopupSearchParams } from './PopupSearchModal';
import type { SignatureParams } from './SignatureModal';

/**
 * Merges into the interface of the screen-props module. Nothing ties it to `pickerRoutes`, so a
 * new route has to be entered in both.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    AppPicker: AppPickerParams;
    AppPickerCategory: CategoryPickerParams;
    PopupSearchModal: PopupSearchParams;
    CalendarPickerModal: StayCalendarParams;
    ImagePickerSource: PhotoSourceParams;
    SignatureModal: SignatureParams;
  }
}

/** Route name → screen. */
export const pickerRoutes = {
  AppPicker: lazyScreen(() => import('./AppPicker').then((m) => m.AppPicker)),
  AppPickerCategory: lazyScreen(() => import('./AppPickerCategory').then((m) => m.AppPickerCategory)),
  PopupSearchModal: lazyScreen(() => import('./PopupSearchModal').then((m) => m.PopupSearchModal)),
  CalendarPickerModal: lazyScreen(() => import('./CalendarPickerModal').then((m) => m.CalendarPickerModal)),
  ImagePickerSource: lazyScreen(() => import('./ImagePickerSource').then((m) => m.ImagePickerSource)),
  SignatureModal: lazyScreen(() => import('./SignatureModal').then((m) => m.SignatureModal)),
};
