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
  /** The room's TVs as they were when the remote opened. */
  tvs: readonly DeviceEntry[];
  colors: RemoteColors;
  look: Look;
  sizes: RemoteSizes;
  body: Body;
  /** The channels are on top, not the controls. */
  isAtChannels: boolean;
  /** Whether the hotel and the TV have a use for the key. */
  isShown: (key: Key) => boolean;
  /** Whether the TV does now what the key switches. */
  isOn: (key: Key) => boolean;
  /** Sends a command, "KEYPAD MENU"; of a burst only the first. */
  send: (command: string) => void;
  press: (key: Key) => void;
  typeDigit: (digit: string) => void;
  show: (body: Body) => void;
  showChannels: () => void;
  close: () => void;
}
