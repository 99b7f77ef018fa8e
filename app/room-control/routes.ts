import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    LightControlModal: { device: RoomComponent };
  }
}

const frontDesk = lazyScreen(() => import('./FrontDeskControl').then((m) => m.FrontDeskControl));

/** Route name → screen. */
export const roomControlRoutes = {
  RoomControlList: lazyScreen(() => import('./RoomControlList').then((m) => m.RoomControlList)),
  LightControl: lazyScreen(() => import('./lights/LightControl').then((m) => m.LightControl)),
  LightControlModal: lazyScreen(() => import('./lights/LightControlModal').then((m) => m.LightControlModal)),

  // Not built yet
  TvControl: frontDesk,
  TemperatureControl: frontDesk,
  CurtainControl: frontDesk,
  FanControl: frontDesk,
  AudioControl: frontDesk,
  WindowControl: frontDesk,
  WindowSlideControl: frontDesk,
};
