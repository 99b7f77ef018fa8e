/*
 * Maps route names to screens that are loaded lazily, and adds parameter types for these routes to
 * the app's shared RouteParams. The parameter types taken from the screens' modules are type-only
 * imports, which leave nothing at run time and so don't undo the lazy loading.
 */
import { lazyScreen } from '#/navigation/lazy-screen';
import type { AdminParams } from './care/UnlockAdminModal';
import type { UnlockParams } from './care/UnlockModal';
import type { SetUpPlan, SetUpStatus } from './set-up/registration';
import type { RoomEntry } from './set-up/room-list';
import type { RoomDevice } from './set-up/set-up-slice';

interface Opener {
  /** This tablet has its room already, and is to be managed. */
  fromAboutScreen?: boolean;
}

interface Manage extends Opener {
  status?: SetUpStatus | 'MANAGE';
}

/**
 * Merges into the interface declared by the navigation module, so that ScreenProps can be asked
 * for one of these names. A name here has to match its key in fixedDeviceRoutes, or the types
 * describe no screen.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    QrcodeLogin: { fromScreen?: string };
    /** With it the clock stays dark, whatever the hour. */
    DockClock: { nightTimeRemoveBackground?: boolean };
    UnlockModal: UnlockParams;
    UnlockAdminModal: AdminParams;
    SetupDeviceRoom: Opener;
    /**
     * The picked room comes back through the callback, whose argument may be undefined.
     */
    RoomPicker: { itemList?: RoomEntry[]; selectRoom?: (room?: RoomEntry) => void };
    FixDeviceConfirmation: SetUpPlan;
    FixDeviceFinish: { device_name?: string };
    FixDeviceManageDevice: Manage;
    FixDeviceManageDeviceRegistered: Manage;
    /**
     * The manage screen hands over the devices it has found, along with its own status and
     * fromAboutScreen.
     */
    FixDeviceModifyDevice: Manage & { devices?: RoomDevice[] };
  }
}

/**
 * One constant serves two route names, so both share a single lazy component and their parameters
 * have the same type.
 */
const ManageDevice = lazyScreen(() => import('./set-up/FixDeviceManageDevice').then((m) => m.FixDeviceManageDevice));

/** Route name → screen. */
export const fixedDeviceRoutes = {
  About: lazyScreen(() => import('./about/About').then((m) => m.About)),
  QrcodeLogin: lazyScreen(() => import('./set-up/QrcodeLogin').then((m) => m.QrcodeLogin)),
  ManagePropertyModal: lazyScreen(() => import('./set-up/ManagePropertyModal').then((m) => m.ManagePropertyModal)),
  DockClock: lazyScreen(() => import('./clock/DockClock').then((m) => m.DockClock)),
  LocateDevice: lazyScreen(() => import('./care/LocateDevice').then((m) => m.LocateDevice)),
  UnlockModal: lazyScreen(() => import('./care/UnlockModal').then((m) => m.UnlockModal)),
  UnlockAdminModal: lazyScreen(() => import('./care/UnlockAdminModal').then((m) => m.UnlockAdminModal)),
  RefreshAppWaiting: lazyScreen(() => import('./care/RefreshAppWaiting').then((m) => m.RefreshAppWaiting)),

  SetupDeviceRoom: lazyScreen(() => import('./set-up/SetupDeviceRoom').then((m) => m.SetupDeviceRoom)),
  RoomPicker: lazyScreen(() => import('./set-up/RoomPicker').then((m) => m.RoomPicker)),
  FixDeviceConfirmation: lazyScreen(() =>
    import('./set-up/FixDeviceConfirmation').then((m) => m.FixDeviceConfirmation),
  ),
  FixDeviceFinish: lazyScreen(() => import('./set-up/FixDeviceFinish').then((m) => m.FixDeviceFinish)),
  FixDeviceManageDevice: ManageDevice,
  // The same once more: a tablet that is managed may move to a room that has tablets as well.
  FixDeviceManageDeviceRegistered: ManageDevice,
  FixDeviceModifyDevice: lazyScreen(() =>
    import('./set-up/FixDeviceModifyDevice').then((m) => m.FixDeviceModifyDevice),
  ),
};
