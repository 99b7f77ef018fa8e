import { getStore } from '#/core/state/store';
import { isConnected } from '#/hub/hub-client';
import type { WindowState } from '#/hub/hub-protocol';
import { hubActions } from '#/hub/hub-slice';
import { sendCommand } from '#/hub/send-command';
import { roomGroups } from '#/room-control/zone-list';

/** From clear to dark. */
export const LEVELS = [
  { mode: 'CLEAR', label: 'SMART_WINDOWS_CLEAR', icon: 'window-clear' },
  { mode: 'LIGHT', label: 'SMART_WINDOWS_LIGHT', icon: 'window-light' },
  { mode: 'MEDIUM', label: 'SMART_WINDOWS_MEDIUM', icon: 'window-medium' },
  { mode: 'MAXIMUM', label: 'SMART_WINDOWS_MAX', icon: 'window-max' },
] as const;

/** The window chooses its tint by the light outside. */
export const AUTOMATIC = 'INTELLIGENCE';

export type TintMode = (typeof LEVELS)[number]['mode'] | typeof AUTOMATIC;

export interface Tint {
  /** The last one that was chosen by hand, as a place in `LEVELS`. */
  level: number;
  isAutomatic: boolean;
}

/** One window may stand for all. */
const isMaster = (uid: string) => /-master/i.test(uid);

/** What the room says of a window; nothing where it doesn't speak of it. */
export function tintOf(uid: string, states: Record<string, WindowState> = {}): Tint | undefined {
  const state = states[uid];
  if (!state) return undefined;
  const concerned = isMaster(uid) ? Object.values(states) : [state];
  return {
    level: Math.max(
      0,
      LEVELS.findIndex(({ mode }) => mode === state.mode),
    ),
    isAutomatic: state.intelligence && concerned.every(({ intelligence }) => intelligence),
  };
}

/** The hub takes the windows one after the other. */
const PAUSE = 1000;

/** By window: what waits for its turn gives way to a newer wish. */
const lastWish = new Map<string, object>();

/** Tints a window, or all of them by the one that stands for all. Tells whether the room could be reached. */
export function tint(uid: string, mode: TintMode, windows: readonly string[]) {
  const isUp = isConnected();
  const targets = isUp && isMaster(uid) ? windows : [uid];
  const groups = roomGroups();
  const wish = {};
  for (const [turn, target] of targets.entries()) {
    lastWish.set(target, wish);
    // Without a connection nothing changes.
    if (isUp) getStore()?.dispatch(hubActions.mergeWindowsState(`WINDOW ${target} ${mode}`));
    const send = () => {
      if (lastWish.get(target) === wish && roomGroups() === groups) sendCommand('WINDOW', target, mode);
    };
    if (turn) setTimeout(send, turn * PAUSE);
    else send();
  }
  return isUp;
}
