import type { GuestServiceNode } from '#/core/service-tree';
import { currentState } from '#/core/state/store';
import { hotelNow } from '#/core/utils/dates';
import { readDate } from '#/core/utils/read-date';

type Hours = Pick<GuestServiceNode, 'start_date' | 'end_date' | 'start_time' | 'end_time' | 'weekday_frequency'>;

/** "09:05" in UTC, the clock of every node. */
const timeOf = (date: Date) => date.toISOString().slice(11, 16);

/** All three written as "HH:mm". */
export const isHourMinuteInRange = (time: string, [start, end]: readonly [string, string]) =>
  start <= time && time <= end;

const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6];

/**
 * Whether a shop or a row is open now. Days without hours are days in the hotel; hours and the days that they begin on
 * are in UTC.
 */
export function filterRowsByTimeBased(node?: Hours | null, state = currentState()) {
  const { start_date, end_date, start_time, end_time, weekday_frequency: days = [] } = node ?? {};
  const now = new Date();
  if (start_date && end_date) {
    const [first, last] = [readDate(start_date, true), readDate(end_date, true)];
    if (now < first || now > last || first > last) return false;
  }
  if (!start_time || !end_time) return !days.length || days.includes(hotelNow(state)?.day() ?? Number.NaN);
  const [start, end] = [readDate(start_time, true), readDate(end_time, true)].map((time) =>
    Number.isNaN(time.getTime()) ? undefined : timeOf(time),
  );
  if (!start || !end) return false;
  const time = timeOf(now);
  const today = now.getUTCDay();
  const listed = days.length ? days : EVERY_DAY;
  if (start <= end) return listed.includes(today) && isHourMinuteInRange(time, [start, end]);
  return (listed.includes(today) && time >= start) || (listed.includes((today + 6) % 7) && time <= end);
}
