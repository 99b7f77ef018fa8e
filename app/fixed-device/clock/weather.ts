import { fieldOf } from '#/core/presets';
import { currentState } from '#/core/state/store';

export type Unit = 'F' | 'C';

/** Whole degrees, rounded up. What a division leaves behind the last digit isn't warmth. */
export const degreesIn = (unit: Unit, fahrenheit: number) =>
  Math.ceil(Number((unit === 'F' ? fahrenheit : ((fahrenheit - 32) * 5) / 9).toFixed(6))) + 0;

export const otherUnit = (unit: Unit): Unit => (unit === 'F' ? 'C' : 'F');

const first = (list: unknown) => (Array.isArray(list) ? (list[0] as unknown) : undefined);

export interface Weather {
  fahrenheit: number;
  /** The weather service's number for clouds, rain and the like. */
  code: string;
  isNight: boolean;
}

/** What a reply of the weather service says of now; nothing where it says no temperature. */
export function readWeather(reply: unknown): Weather | undefined {
  const now = first(fieldOf(reply, 'list'));
  const fahrenheit = fieldOf(fieldOf(now, 'main'), 'temp');
  if (typeof fahrenheit !== 'number') return undefined;
  const sky = first(fieldOf(now, 'weather'));
  return {
    fahrenheit,
    code: String(fieldOf(sky, 'id') ?? ''),
    isNight: String(fieldOf(sky, 'icon') ?? '').endsWith('n'),
  };
}

/** The hotel's unit: Fahrenheit where it names none, Celsius for anything else. */
export function hotelsUnit({ property } = currentState()): Unit {
  const unit = property.presets?.app_dockclock_celsius_or_fahrenheit ?? 'F';
  return unit === 'F' ? 'F' : 'C';
}

const HOUR = 3600;

/** Only an answer counts: while the service fails, it is asked again at each look. */
export const isWeatherOld = ({ metaInfo } = currentState()) =>
  Math.floor((Date.now() - (metaInfo.weatherTemperatureTimeStamp ?? 0)) / 1000) > HOUR;
