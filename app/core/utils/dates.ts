import dayjs, { type ConfigType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { currentState } from '#/core/state/store';
import { getTimestamp } from '#/core/timestamps';
import { readDay } from './read-date';

dayjs.extend(customParseFormat);
dayjs.extend(utc);
dayjs.extend(timezone);

/** English, whatever the app's language: the app also reads these back. */
export const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

const CLOCK = /^([01]\d|2[0-3]):([0-5]\d)?$/;

/** "13:05" → "1:05 pm"; any other text unchanged. */
export function timeConvert12Hours(text: string) {
  const [, hour, minutes = ''] = text.match(CLOCK) ?? [];
  if (!hour) return text;
  return `${Number(hour) % 12 || 12}:${minutes} ${Number(hour) < 12 ? 'am' : 'pm'}`;
}

const twoDigits = (value: number) => (Number.isNaN(value) ? '0' : String(value).padStart(2, '0'));

/** 9 and 5 → "09:05" */
export const addTimeFormat = (hour: number, minute: number) => `${twoDigits(hour)}:${twoDigits(minute)}`;

/** 9 and 5 → "9:05 am" */
export const change24To12Time = (hour: number, minute: number) => timeConvert12Hours(addTimeFormat(hour, minute));

function clockOf(minutesOfDay?: number | string | null) {
  const minutes = Number(minutesOfDay || 0);
  return change24To12Time(Math.floor(minutes / 60), minutes % 60);
}

/** Minutes since midnight → "9:00 am". */
export const changeMinutesToTime = (start?: number | string | null, end?: number | string | null) => ({
  startTime: clockOf(start),
  endTime: clockOf(end),
});

/** "2024-03-05…" → "05 Mar 2024", the day as it is written, whatever the time zone. */
export function formatDate(text?: string | null) {
  const [year, month, day] = text?.match(/\d+/g) ?? [];
  const monthName = MONTHS[Number(month) - 1];
  return year && day && monthName ? `${day} ${monthName} ${year.slice(0, 4)}` : (text ?? '');
}

/** "2024-03-05T14:07:09Z" → "5 March 2024, 14:07:09 GMT"; nothing for what is no date. */
export function writtenInUtc(text: unknown) {
  const date = typeof text === 'string' && text ? dayjs.utc(text) : undefined;
  return date?.isValid() ? date.format('D MMMM YYYY, HH:mm:ss [GMT]') : undefined;
}

/** The date in another pattern; a text that is no date in its own pattern stays as it is. */
export function convertDateFormat(text?: string | null, from = 'DD/MM/YYYY', to = 'DD MMM YYYY') {
  if (!text) return '';
  const date = dayjs(text, from, 'en', true);
  return date.isValid() ? date.format(to) : text;
}

export const isTimeInsideRangeTime = (start: number, end: number, value: number) => start < value && value < end;

export const isTodayPassedCheckOutDate = (date: ConfigType, now = dayjs()) => now.isAfter(readDay(date));

/** The time stamp of "YYYY-MM-DD HH:mm:ss" on the hotel's clocks; the present one without a text or a known zone. */
export function getTimeWithTimeZone(text?: string, state = currentState()) {
  const zone = state.property.info?.full_time_zone;
  if (!zone || !text) return getTimestamp();
  try {
    return dayjs.tz(text, zone).unix();
  } catch {
    return getTimestamp();
  }
}

/** Now on the hotel's clocks; nothing while its zone isn't known. */
export function hotelNow({ property } = currentState()) {
  const zone = property.info?.full_time_zone;
  try {
    return zone ? dayjs().tz(zone) : undefined;
  } catch {
    return undefined;
  }
}

/** Hours, as a number or a text, in whole days. */
export const hoursToDays = (hours: number | string) => Math.round(Number.parseFloat(String(hours)) / 24);

/** "2027-03-05" → "05/03/2027"; the fallback for any other text. */
export function getMembershipExp(date = '', fallback = '') {
  const parts = date.split('-');
  return parts.length === 3 ? parts.reverse().join('/') : fallback;
}
