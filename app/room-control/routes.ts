/*
 * Ties the route names of room control to their screens and to the params that those screens take.
 * The declarations add to the shared `RouteParams` type and leave nothing at run time, while
 * `roomControlRoutes` is the map that exists in the running app. Each screen is given to
 * `lazyScreen` as a function around a dynamic `import()`, so importing this map doesn't itself
 * load the screens' modules.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { lazyScreen } from '#/navigation/lazy-screen';

/**
 * This merges with the interface that `screen-props` exports, so the module path and the name
 * `RouteParams` must both match it.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    /**
     * `pressDevice` opens these four sheets by name and passes the pressed device whole, so the
     * names here must agree with its `Sheet` type.
     */
    LightControlModal: { device: RoomComponent };
    CurtainControlModal: { device: RoomComponent };
    CurtainSwitchModal: { device: RoomComponent };
    FanControlModal: { device: RoomComponent };
    /** "MODE", "ECO", "FAN" or "SELECT_DEVICES", and the key of its title. */
    TemperatureModal: { modalType: string; modalTitle: string };
    Siri: { node?: GuestServiceNode; parent?: Partial<GuestServiceNode> | null; isBrandLobby?: boolean };
    SiriList: { node?: GuestServiceNode; title?: string; isBrandLobby?: boolean };
  }
}

/**
 * One screen serves the curtain, fan and window routes. It is made once, so all three names lead
 * to the same component.
 */
const devicesOfKind = lazyScreen(() => import('./KindControl').then((m) => m.KindControl));

/** Route name → screen. */
export const roomControlRoutes = {
  RoomControlList: lazyScreen(() => import('./RoomControlList').then((m) => m.RoomControlList)),
  LightControl: lazyScreen(() => import('./lights/LightControl').then((m) => m.LightControl)),
  LightControlModal: lazyScreen(() => import('./lights/LightControlModal').then((m) => m.LightControlModal)),
  TemperatureControl: lazyScreen(() => import('./temperature/TemperatureControl').then((m) => m.TemperatureControl)),
  TemperatureModal: lazyScreen(() => import('./temperature/TemperatureModal').then((m) => m.TemperatureModal)),
  AudioControl: lazyScreen(() => import('./audio/AudioControl').then((m) => m.AudioControl)),
  CurtainControl: devicesOfKind,
  CurtainControlModal: lazyScreen(() => import('./curtains/CurtainControlModal').then((m) => m.CurtainControlModal)),
  CurtainSwitchModal: lazyScreen(() => import('./curtains/CurtainSwitchModal').then((m) => m.CurtainSwitchModal)),
  FanControl: devicesOfKind,
  FanControlModal: lazyScreen(() => import('./fans/FanControlModal').then((m) => m.FanControlModal)),
  WindowControl: devicesOfKind,
  Siri: lazyScreen(() => import('./voice/Siri').then((m) => m.Siri)),
  SiriList: lazyScreen(() => import('./voice/SiriList').then((m) => m.SiriList)),
  WindowSlideControl: lazyScreen(() => import('./windows/WindowSlideControl').then((m) => m.WindowSlideControl)),
};
