import type { ConfigType } from 'dayjs';
import { currentState } from '#/core/state/store';
import { readDay } from './read-date';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;
const YEAR = 365 * DAY;

/** "09:30" as milliseconds since midnight; NaN, which no comparison holds for, for any other text. */
function timeOfDay(text: string) {
  const [, hours, minutes] = text.match(/^(\d{1,2}):([0-5]\d)/) ?? [];
  const time = Number(hours) * HOUR + Number(minutes) * MINUTE;
  return time <= DAY ? time : Number.NaN;
}

/** True for a time of day, or the local time of a date-time, from start to end. Never true over midnight. */
export function checkRangeTime(time: string, start: string, end: string) {
  const at = timeOfDay(time.includes('T') ? readDay(time).format('HH:mm') : time);
  return at >= timeOfDay(start) && at <= timeOfDay(end);
}

interface NightTime {
  start_time?: string;
  end_time?: string;
  active?: boolean;
}

/** True during the hotel's night, when in-room screens are dimmed and banners wait. */
export function checkRangeTimeForDockClock({ property } = currentState()) {
  const night = property.presets?.app_feature_enable_night_time as NightTime | undefined;
  if (night?.active !== true) return false;
  const start = timeOfDay(night.start_time || '21:00');
  const end = timeOfDay(night.end_time || '06:00');
  const date = new Date();
  const second = date.getHours() * HOUR + date.getMinutes() * MINUTE + date.getSeconds() * 1000;
  if (start > end) return second >= start || second <= end;
  const now = second + date.getMilliseconds();
  return now > start && now < end;
}

/** "5 minutes ago" */
export function timeDifference(now: ConfigType, then?: ConfigType) {
  const elapsed = then ? readDay(now).diff(readDay(then)) : Number.NaN;
  if (Number.isNaN(elapsed)) return '';
  const ago = (unit: number, name: string, one = name) => {
    const count = Math.round(elapsed / unit);
    return `${count} ${count === 1 ? one : name} ago`;
  };
  if (elapsed < MINUTE) return ago(1000, 'seconds');
  if (elapsed < HOUR) return ago(MINUTE, 'minutes');
  if (elapsed < DAY) return ago(HOUR, 'hours', 'hour');
  if (elapsed < MONTH) return ago(DAY, 'days', 'day');
  if (elapsed < YEAR) return ago(MONTH, 'months', 'month');
  return ago(YEAR, 'years');
}

/** "14:05" → "2:05 PM", or unchanged for a hotel on the 24-hour clock. */
export function timeFormat(time: string, is24Hour?: boolean) {
  const [, hours, minutes] = time.match(/^(\d+)[^:]*:([^:]*)/) ?? [];
  if (is24Hour || !hours) return time;
  const hour = Number(hours);
  return `${hour % 12 || 12}:${minutes} ${hour >= 12 && hour < 24 ? 'PM' : 'AM'}`;
}
