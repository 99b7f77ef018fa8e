import { arrayRange, findNearValue } from '#/core/utils/lists';
import type { HvacState } from '#/hub/hub-protocol';

export type Scale = 'C' | 'F';

/** What an air conditioner can be set to, on the scale that it works in. */
export interface Limits {
  scale: Scale;
  lowest: number;
  highest: number;
  step: number;
}

/** For units that don't say it themselves; `usual` stands until the room has told what is set. */
const SCALES = {
  C: { name: 'celsius', lowest: 19, highest: 30, usual: 24 },
  F: { name: 'fahrenheit', lowest: 60, highest: 80, usual: 60 },
};

export const scaleIn = (text: unknown): Scale => (String(text).toUpperCase() === 'F' ? 'F' : 'C');

export function limitsOf(config: Record<string, unknown> = {}): Limits {
  const scale = scaleIn(config.temperature_unit_type);
  const { name, lowest, highest } = SCALES[scale];
  const given = (limit: string, fallback: number) => Number(config[`${limit}_temperature_${name}`]) || fallback;
  return { scale, lowest: given('min', lowest), highest: given('max', highest), step: given('step', 1) };
}

const within = (value: number, { lowest, highest }: Limits) => Math.min(highest, Math.max(lowest, value));

export const setpointOf = ({ THERMOSTAT }: HvacState, limits: Limits) =>
  within(THERMOSTAT ?? SCALES[limits.scale].usual, limits);

/** One step warmer or colder, to a value that the unit knows. */
export function stepped(setpoint: number, direction: 1 | -1, limits: Limits) {
  const { lowest, highest, step } = limits;
  const wanted = within(setpoint + direction * step, limits);
  // A sum of tenths has a tail of digits.
  return Number(findNearValue(arrayRange(lowest, highest, step), wanted).toFixed(2));
}

/** The temperature as it is read on the guest's scale. */
export function readout(setpoint: number, scale: Scale, shown: Scale) {
  const value = Math.round(setpoint * 10) / 10;
  if (shown === 'F') return String(scale === 'F' ? value : Math.round(value * 1.8 + 32));
  return (scale === 'F' ? ((value - 32) / 9) * 5 : value).toFixed(1);
}
