import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { Id } from '#/core/records';

/**
 * What each route may be opened with. A feature adds its own routes beside its screens:
 *
 *     declare module '#/navigation/screen-props' {
 *       interface RouteParams { EmailLogin: { email?: string } }
 *     }
 */
export interface RouteParams {
  Lobby: { deepLink?: LobbyLink; propertyId?: Id; searchHotel?: boolean };
  MainLobby: { deepLink?: LobbyLink; searchHotel?: boolean };
}

/** What the lobby is asked to show next: a hotel or one node of its menu. */
export type LobbyLink = { companyId: string; brandId: string; propertyId: string } | { nodeId: Id };

/** A route that nobody has described takes any record. */
export type ParamsOf<Name extends string> = Name extends keyof RouteParams ? RouteParams[Name] : object;

/** The handle that a screen moves with. */
export type Navigation = StackNavigationProp<ParamListBase>;

export interface ScreenProps<Name extends string> {
  navigation: Navigation;
  /** Any screen can be opened without params. */
  route: { key: string; name: string; params?: ParamsOf<Name> };
}

/** What the content of a drawer gets; `sheetParams(state)` reads what the drawer was opened with. */
export type DrawerProps = Pick<DrawerContentComponentProps, 'state' | 'navigation'>;

/** A sheet of the room-control drawer was opened with these. */
export interface SheetParams {
  drawerName?: string;
  nodeTag?: string;
  /** The device that it was opened for. */
  deviceUid?: string;
  timeStampOpen?: number;
}

export const sheetParams = (state: DrawerProps['state']): SheetParams => state.routes[0]?.params ?? {};
