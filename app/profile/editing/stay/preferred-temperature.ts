import type { Loyalty } from '#/account/account-records';
import type { Scale } from '#/room-control/temperature/setpoint';

/** In degrees Celsius. */
export const LIMITS = { lowest: 19, highest: 30, step: 1 };

const USUAL = 24;

export const within = (celsius: number) => Math.min(LIMITS.highest, Math.max(LIMITS.lowest, celsius));

/** The record keeps a temperature on the scale that its code names. */
export function preferredTemperature(loyalty?: Loyalty): { celsius: number; scale: Scale } {
  const { temperature, temperature_code: code } = loyalty ?? {};
  const degrees = Number(temperature);
  if (!temperature || !code || Number.isNaN(degrees)) return { celsius: USUAL, scale: 'C' };
  // A whole Celsius degree that was saved as Fahrenheit comes back as the same one.
  return code === 'C' ? { celsius: degrees, scale: 'C' } : { celsius: Math.round(degrees / 1.8) - 18, scale: 'F' };
}

export const toRecord = (celsius: number, scale: Scale) => ({
  temperature: scale === 'C' ? celsius : Math.round(Number(celsius.toFixed(3)) * 1.8 + 32),
  temperature_code: scale,
});
