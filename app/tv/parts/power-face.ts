import type { Remote } from '../remote';
import type { Key } from '../remotes/remote-table';

/** The power key is green or red, as the TV is; other keys have no such face. */
export function powerFace({ look, isOn }: Remote, key: Key) {
  if (!key.command?.startsWith('POWER')) return undefined;
  return isOn(key) ? look.power.on : look.power.off;
}
