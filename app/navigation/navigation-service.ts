import {
  CommonActions,
  DrawerActions,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { setFireBaseAnalytics } from '#/core/analytics';
import { isFixedDevice } from '#/core/meta-info-slice';
import { getTimestamp } from '#/core/timestamps';
import { routeTo } from './find-screen';
import type { DrawerProps, ParamsOf, SheetParams } from './screen-props';
import { hasOpenDrawer, topDrawer } from './tree-state';

type Root = NavigationContainerRef<ParamListBase>;

/** Any handle that knows the navigators around it: a screen's, a drawer content's, the root's. */
interface Handle {
  getParent(id?: string): unknown;
}

interface Drawer {
  openDrawer(): void;
  closeDrawer(): void;
  setParams(params: object): void;
  getState(): { key: string };
}

type DrawerId = 'MyRequestDetail' | 'MyRequest' | 'RoomControl' | 'RoomControlList' | 'LeftDrawer';

let root: Root | undefined;

/** A fresh signed-in tree is drawn before the old one is gone: the first counts until it is released. */
const mainStacks: Handle[] = [];

export const getNavigation = () => root;

/** Keeps the first handle; the answer releases it. */
export function NavigatorReference(handle: Root) {
  root ??= handle;
  return () => {
    if (root === handle) root = undefined;
  };
}

/** Hands over the main stack's own handle, from which the drawers around it are found; the answer releases it. */
export function setChildNavigation(handle: Handle) {
  if (!mainStacks.includes(handle)) mainStacks.push(handle);
  return () => {
    const index = mainStacks.indexOf(handle);
    if (index >= 0) mainStacks.splice(index, 1);
  };
}

type RootAction = Parameters<Root['dispatch']>[0];

function move(screenName: string, params: object, action: RootAction) {
  const tree = root;
  if (!tree) return;
  setFireBaseAnalytics(screenName, params);
  if (tree.isReady()) return tree.dispatch(action);
  // The very first screen may lead on before the whole tree is drawn.
  const stop = tree.addListener('ready', () => {
    stop();
    tree.dispatch(action);
  });
}

/**
 * To any screen, wherever the person is: a name is enough. With a key, the route's screen of that key: one that isn't
 * open yet is opened beside the others.
 */
export function navigate<Name extends string>(name: Name, params?: ParamsOf<Name>, key?: string | number) {
  const payload = { name, params: params ?? {}, key: key === undefined ? undefined : String(key) };
  move(name, payload.params, { type: 'NAVIGATE', payload });
}

export const push = <Name extends string>(name: Name, params?: ParamsOf<Name>) =>
  move(name, params ?? {}, StackActions.push(name, params ?? {}));

export const replace = <Name extends string>(name: Name, params?: ParamsOf<Name>) =>
  move(name, params ?? {}, StackActions.replace(name, params ?? {}));

export const pop = (count = 1) => root?.dispatch(StackActions.pop(count));

/** An open drawer covers whatever else could go a step back. */
export function goBack() {
  const target = topDrawer(root?.getRootState());
  root?.dispatch(target ? { ...DrawerActions.closeDrawer(), target } : CommonActions.goBack());
}

/** For a keyboard and a browser: as the device's own back button, it leaves an in-room device where it is. */
export const leaveByKey = () => {
  if (!isFixedDevice()) goBack();
};

/** To a screen of the main stack or below it, from the root down. */
export const deepNavigate = <Name extends string>(screen: Name, params?: ParamsOf<Name>) => {
  const { name, params: way } = routeTo(screen, params);
  move(screen, params ?? {}, CommonActions.navigate(name, way));
};

/** The same in a fresh tree, which takes the place of what the root shows. */
export const deepReplace = <Name extends string>(screen: Name, params?: ParamsOf<Name>) => {
  const { name, params: way } = routeTo(screen, params);
  move(screen, params ?? {}, StackActions.replace(name, way));
};

export const navigateToBottomTab = <Name extends string>(tab: Name, params?: ParamsOf<Name>) =>
  move(tab, params ?? {}, CommonActions.navigate('MainScreen', { screen: tab, params: params ?? {} }));

/** Opened from the signed-in app, the sign-in lies over it: its way back leads to where it was asked for. */
export const navigateToAuth = <Name extends string>(screen: Name, params?: ParamsOf<Name>) =>
  move(screen, params ?? {}, CommonActions.navigate('Auth', { screen, params: params ?? {} }));

const drawerAround = (handle: Handle | undefined, id: DrawerId) => handle?.getParent(id) as Drawer | undefined;

/** Screens outside the drawers, and workers, reach them through the main stack. */
const findDrawer = (handle: Handle | undefined, id: DrawerId) =>
  drawerAround(handle, id) ?? drawerAround(mainStacks[0], id);

/** Only ever opens the left menu. */
export function toggleLeftDrawer() {
  const drawer = drawerAround(mainStacks[0], 'LeftDrawer');
  if (!drawer) return;
  setFireBaseAnalytics('LEFT_MENU_SCREEN');
  drawer.openDrawer();
}

export const closeLeftDrawer = (navigation: Handle | undefined) =>
  drawerAround(navigation, 'LeftDrawer')?.closeDrawer();

export const openMyRequestDetail = (navigation: Handle | undefined) =>
  drawerAround(navigation, 'MyRequestDetail')?.openDrawer();

export const openMyRequest = (navigation: Handle | undefined) => findDrawer(navigation, 'MyRequest')?.openDrawer();
/** Whether the list of requests is what a guest looks at: nothing lies over it. */
export const isMyRequestInFront = () =>
  topDrawer(root?.getRootState()) === findDrawer(undefined, 'MyRequest')?.getState().key;

export const closeMyRequest = (navigation: Handle | undefined) => findDrawer(navigation, 'MyRequest')?.closeDrawer();

export const openRoomControlList = (navigation: Handle | undefined) =>
  findDrawer(navigation, 'RoomControlList')?.openDrawer();
export const closeRoomControlList = (navigation: Handle | undefined) =>
  findDrawer(navigation, 'RoomControlList')?.closeDrawer();

/** Whether the list of controls lies open beneath one of them, so that its way back leads there. */
export const isRoomControlListOpen = (control: Pick<DrawerProps['navigation'], 'getState'>) =>
  hasOpenDrawer(control.getState().routes[0]?.state);

/** Lets a menu that the sheet was chosen from slide away first. */
const OPENING_DELAY = 200;

function openSheet(navigation: Handle | undefined, params: SheetParams) {
  const around = drawerAround(navigation, 'RoomControl');
  const drawer = around ?? drawerAround(mainStacks[0], 'RoomControl');
  if (!drawer) return;
  drawer.setParams(params);
  if (around) setTimeout(() => drawer.openDrawer(), OPENING_DELAY);
  else drawer.openDrawer();
}

export const openTvRemoteControl = (navigation: Handle | undefined) =>
  openSheet(navigation, { drawerName: 'tv-remote', timeStampOpen: getTimestamp() });
export const openTemperatureControl = (navigation: Handle | undefined) =>
  openSheet(navigation, { drawerName: 'temperature' });
export const openCurtainControl = (navigation: Handle | undefined) => openSheet(navigation, { drawerName: 'curtain' });
export const openFanControl = (navigation: Handle | undefined) => openSheet(navigation, { drawerName: 'fan' });
export const openAudioControl = (navigation: Handle | undefined) => openSheet(navigation, { drawerName: 'audio' });
export const openWindowControl = (navigation: Handle | undefined) => openSheet(navigation, { drawerName: 'window' });
/** Of a given window, or of the first one. */
export const openWindowSlideControl = (
  navigation: Handle | undefined,
  { device }: { device?: { component_uid: string } } = {},
) =>
  openSheet(navigation, {
    drawerName: 'window-slide',
    deviceUid: device?.component_uid,
    timeStampOpen: getTimestamp(),
  });

export const openLightingControl = (navigation: Handle | undefined, { nodeTag = '' }: { nodeTag?: string } = {}) =>
  openSheet(navigation, { drawerName: 'lighting', nodeTag, timeStampOpen: getTimestamp() });

/** This app has no drawer of that kind: who asks for its params gets none. */
export const getRightDrawer = () => false as const;
export const openRadioGenres = () => {};
