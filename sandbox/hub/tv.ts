/** A TV as it is found: off, and where the last guest left it. */
export const tv = { POWER: 'OFF', MUTE: 'OFF', VOLUME: '20', CHANNEL: '1', INPUT: 'ANT', TVLIFT: 'DOWN' };

const STEPS: Partial<Record<string, number>> = { UP: 1, DOWN: -1 };

/** What a key of its remote changes in a TV, where that isn't just what the command says. */
export function pressedOn(state: Partial<typeof tv>, verb: string, argument = ''): Partial<typeof tv> | undefined {
  const step = STEPS[argument];
  const moved = (from?: string) => String(Math.max(Number(from) + (step ?? 0), 1));
  if (verb === 'VOLUME') return { VOLUME: moved(state.VOLUME), MUTE: 'OFF' };
  if (verb === 'CHANNEL' && step) return { CHANNEL: moved(state.CHANNEL) };
  if (verb !== 'KEYPAD') return undefined;
  if (argument === 'MUTE') return { MUTE: state.MUTE === 'ON' ? 'OFF' : 'ON' };
  return Number(argument) ? { CHANNEL: String(Number(argument)) } : {};
}
