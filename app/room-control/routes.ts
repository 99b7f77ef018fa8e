import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    LightControlModal: { device: RoomComponent };
    /** "MODE", "ECO", "FAN" or "SELECT_DEVICES", and the key of its title. */
    TemperatureModal: { modalType: string; modalTitle: string };
  }
}

const frontDesk = lazyScreen(() => import('./FrontDeskControl').then((m) => m.FrontDeskControl));

/** Route name → screen. */
export const roomControlRoutes = {
  RoomControlList: lazyScreen(() => import('./RoomControlList').then((m) => m.RoomControlList)),
  LightControl: lazyScreen(() => import('./lights/LightControl').then((m) => m.LightControl)),
  LightControlModal: lazyScreen(() => import('./lights/LightControlModal').then((m) => m.LightControlModal)),
  TemperatureControl: lazyScreen(() => import('./temperature/TemperatureControl').then((m) => m.TemperatureControl)),
  TemperatureModal: lazyScreen(() => import('./temperature/TemperatureModal').then((m) => m.TemperatureModal)),
  AudioControl: lazyScreen(() => import('./audio/AudioControl').then((m) => m.AudioControl)),

  // Not built yet
  CurtainControl: frontDesk,
  FanControl: frontDesk,
  WindowControl: frontDesk,
  WindowSlideControl: frontDesk,
};
