import { isFixedDevice } from '#/core/meta-info-slice';
import { accountCommands } from './account';
import type { Commands } from './command';
import { messageCommands } from './messages';
import { phoneCommands, stayCommands } from './stay';
import { newTabletCommands, tabletCommands } from './tablet';

const everywhere: Commands = { ...accountCommands, ...messageCommands, ...newTabletCommands, ...stayCommands };

/** What a message's command does on a device of this kind; any text may come as one. */
export function commandOf(name: unknown) {
  const table: Commands = { ...everywhere, ...(isFixedDevice() ? tabletCommands : phoneCommands) };
  return typeof name === 'string' && Object.hasOwn(table, name) ? table[name] : undefined;
}
