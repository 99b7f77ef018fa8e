import type { Amplifier } from '#/core/utils/room';

/** What is known of the devices of one kind, by device key. */
type States<State> = Record<string, State>;

export interface HvacState {
  POWER?: boolean;
  FAN?: string;
  MODE?: string;
  ECO?: string;
  DISPLAY?: string;
  THERMOSTAT?: number;
  TEMP?: number;
}

/** A light has `POWER` and `DIM` (0 to 255), a fan `SPEED`, a curtain `LEVEL` and `TILT` (0 to 100). */
export interface LightControlState {
  POWER?: boolean;
  DIM?: number;
  SPEED?: string;
  LEVEL?: number;
  TILT?: number;
}

/** The last argument of each verb. */
export type TvState = Record<string, string>;

export interface WindowState {
  intelligence: boolean;
  /** The last one that was chosen by hand. */
  mode: string;
}

/** What a command changes in its device's state, if anything. */
type Rule<State> = (verb: string, argument: string, state: Partial<State>) => Partial<State> | undefined;

/**
 * Merges a command text, sent or received, into the states: "POWER light-5 ON". The key's beginning tells the kind of
 * device. Texts come from outside: one that isn't whole or means another kind changes nothing.
 */
const merging =
  <State extends object>(...rules: [kind: RegExp, rule: Rule<State>][]) =>
  (states: States<State> | undefined, command: string): States<State> | undefined => {
    const [verb = '', key = '', argument] = command.split(' ');
    const rule = rules.find(([kind]) => kind.test(key))?.[1];
    const state = states && Object.hasOwn(states, key) ? states[key] : undefined;
    const changes = argument && rule?.(verb, argument, state ?? {});
    return changes ? { ...states, [key]: { ...state, ...changes } as State } : states;
  };

function decimal(field: string, argument: string) {
  const value = Number.parseFloat(argument);
  return Number.isFinite(value) ? { [field]: value } : undefined;
}

function whole(argument: string, highest: number) {
  const value = Number.parseInt(argument, 10);
  return Number.isNaN(value) ? undefined : Math.min(Math.max(value, 0), highest);
}

export const mergeHvac = merging<HvacState>([
  /^ac-/,
  (verb, argument) => {
    if (verb === 'POWER') return { POWER: argument === 'ON' };
    if (verb === 'THERMOSTAT' || verb === 'TEMP') return decimal(verb, argument);
    return ['FAN', 'MODE', 'ECO', 'DISPLAY'].includes(verb) ? { [verb]: argument } : undefined;
  },
]);

/** The highest `DIM`. */
export const BRIGHTEST = 255;

export const mergeLightControl = merging<LightControlState>(
  [
    /^light-/,
    (verb, argument, { DIM }) => {
      if (verb === 'POWER') {
        // Which way a toggle went, only the hub's answer tells.
        const POWER = argument === 'ON';
        return { POWER, DIM: DIM || (POWER ? BRIGHTEST : 0) };
      }
      const dim = verb === 'DIM' ? whole(argument, BRIGHTEST) : undefined;
      return dim === undefined ? undefined : { DIM: dim, POWER: dim > 0 };
    },
  ],
  [/^fan-/, (verb, argument) => (verb === 'SPEED' ? { SPEED: argument } : undefined)],
  [
    /^curtain-/,
    (verb, argument) => {
      const percent = verb === 'LEVEL' || verb === 'TILT' ? whole(argument, 100) : undefined;
      return percent === undefined ? undefined : { [verb]: percent };
    },
  ],
);

/** A channel is a moment's choice, not a state. */
export const mergeTv = merging<TvState>([
  /^tv-/,
  (verb, argument) => (verb === 'CHANNEL' ? undefined : { [verb]: argument }),
]);

export const mergeWindow = merging<WindowState>([
  /^window-/i,
  (_verb, argument, { mode = '' }) => {
    const intelligence = argument.toLowerCase() === 'intelligence';
    return { intelligence, mode: intelligence ? mode : argument };
  },
]);

const FULL_LEVEL = 1000;

/**
 * What an amplifier reports, "AMP STATE 10.1.1.21 vol 40 MUTED", in the units of the volume sliders. All its zones play
 * at the same level.
 */
export function audioZonesIn(command: string, amplifiers: readonly Amplifier[]) {
  const [, , address, verb, level = '', mute = ''] = command.split(' ');
  const zones = /^(vol|VOL)$/.test(verb ?? '')
    ? amplifiers.filter(({ ip_address }) => ip_address === address).flatMap((amplifier) => amplifier.zones ?? [])
    : [];
  const levels = zones.flatMap(({ zone, max_volume = 0 }): [string, number][] => {
    const value = /^(MUTED|muted)$/.test(mute) ? 0 : (Number.parseFloat(level) / max_volume) * FULL_LEVEL;
    return Number.isFinite(value) ? [[`audioZones${zone}`, Math.round(value * 100) / 100]] : [];
  });
  const mutes = levels.map(([zone, value]): [string, 'mute' | 'unmute'] => [zone, value === 0 ? 'mute' : 'unmute']);
  return { levels: Object.fromEntries(levels), mutes: Object.fromEntries(mutes) };
}
