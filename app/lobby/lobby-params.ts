import { useSyncExternalStore } from 'react';
import type { Navigation, ParamsOf, ScreenProps } from '#/navigation/screen-props';

export type LobbyParams = ParamsOf<'Lobby'>;

interface Route {
  name: string;
  params?: object;
}

const paramsOfTab = (tab: Navigation | undefined) =>
  (tab?.getState().routes as Route[] | undefined)?.find(({ name }) => name === 'MainLobby')?.params as LobbyParams;

/** What the lobby was opened with: links name the lobby itself, everything else the tab that it is in. */
export function useLobbyParams({ navigation, route }: ScreenProps<'Lobby'>) {
  const tab = navigation.getParent<Navigation>();
  const ofTab = useSyncExternalStore(
    (listener) => tab?.addListener('state', listener) ?? (() => {}),
    () => paramsOfTab(tab),
  );

  /** Each is followed once. */
  function setDone(name: keyof LobbyParams) {
    if (route.params?.[name]) navigation.setParams({ [name]: undefined });
    if (ofTab?.[name]) tab?.setParams({ [name]: undefined });
  }
  return {
    params: { ...ofTab, ...route.params } as LobbyParams,
    /** A promotion's button leads to the tab. */
    isFromOutside: Boolean(route.params?.deepLink),
    setDone,
  };
}
