import type { TvState } from '#/hub/hub-protocol';
import type { DeviceEntry } from '#/hub/hub-slice';
import type { Look, RemoteColors } from './remotes/looks';
import type { RemoteSizes } from './remotes/remote-sizes';
import type { Key, RemoteTable } from './remotes/remote-table';

/** What the first page shows below the header. */
export type Body = 'CONTROLS' | 'EXTRAS' | 'DIGITS';

/** A remote as its parts see it. */
export interface Remote {
  table: RemoteTable;
  tv?: DeviceEntry;
  /** What the TV says that it does. */
  state: TvState;
  /** The room's TVs as they were when the remote opened. */
  tvs: readonly DeviceEntry[];
  colors: RemoteColors;
  look: Look;
  sizes: RemoteSizes;
  body: Body;
  /** The channels are on top, not the controls. */
  isAtChannels: boolean;
  /** Whether the hotel shows the keys behind this preset. */
  isShown: (gate?: string) => boolean;
  /** Sends a command, "KEYPAD MENU"; of a burst only the first. */
  send: (command: string) => void;
  press: (key: Pick<Key, 'command' | 'does'>) => void;
  typeDigit: (digit: string) => void;
  show: (body: Body) => void;
  showChannels: () => void;
  close: () => void;
}
