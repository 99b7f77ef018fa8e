import dayjs, { type ConfigType } from 'dayjs';

const DATE =
  /^(\d{4})[-/](\d\d?)[-/](\d\d?)(?:[T ]+(\d\d?):(\d\d)(?::(\d\d(?:\.\d{1,3})?)\d*)?)? *(?:(Z|UTC|GMT)|([+-]\d\d):?(\d\d))?$/i;

const two = (digits = '00') => digits.padStart(2, '0');

/**
 * The moment that the backend means by "2027-01-02T10:00:00Z", "2027-01-02 10:00:00 UTC" or "2027/01/02"; an invalid date
 * for any other text. A phone's own `Date`, and dayjs with it, reads fewer kinds than a browser's. Without a zone it is the
 * device's time, unless the caller knows that it is in UTC.
 */
export function readDate(text?: string | null, isUTC = false) {
  const match = text?.trim().match(DATE);
  if (!match) return new Date(Number.NaN);
  const [, year, month, day, hour, minute, second, utc, hours, minutes] = match;
  const zone = hours ? `${hours}:${minutes}` : utc || isUTC ? 'Z' : '';
  return new Date(`${year}-${two(month)}-${two(day)}T${two(hour)}:${two(minute)}:${two(second)}${zone}`);
}

/** The same for what may be a date already. */
export const readDay = (date: ConfigType) => dayjs(typeof date === 'string' ? readDate(date) : date);
