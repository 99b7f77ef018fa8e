import { currentState, getStore } from '#/core/state/store';
import { isConnected } from '#/hub/hub-client';
import type { TvState } from '#/hub/hub-protocol';
import { hubActions } from '#/hub/hub-slice';

/** The TV that the remotes drive. */
export const currentTvId = ({ hub } = currentState()) => hub.currentTv?.key || 'tv-1';

export const tvStateOf = (state = currentState()): TvState => state.hub.tvState?.[currentTvId(state)] ?? {};

const isSwitch = (command: string) => command.endsWith(' ON/OFF');

/** Whether the TV does now what the key switches. */
export const isOn = (command = '', state = tvStateOf()) =>
  isSwitch(command) && state[command.split(' ')[0] ?? ''] === 'ON';

/** A key's command as the room takes it: "POWER ON/OFF" → "POWER tv-2 ON". */
export function commandOf(command: string, state = currentState()) {
  const [verb, ...words] = command.split(' ');
  const argument = isSwitch(command) ? (isOn(command, tvStateOf(state)) ? 'OFF' : 'ON') : words.join(' ');
  return `${verb} ${currentTvId(state)} ${argument}`;
}

/** A muted TV answers a new volume with sound, and not with a word. */
export function showUnmuted() {
  const { MUTE = 'OFF' } = tvStateOf();
  // Without a connection the TV hasn't heard of it.
  if (MUTE !== 'OFF' && isConnected()) getStore()?.dispatch(hubActions.mergeTvState(`MUTE ${currentTvId()} OFF`));
}
