import dayjs, { type Dayjs } from 'dayjs';
import '#/core/utils/dates';

/** How far ahead a stay can be booked, in days, and when the last month with such days is reached. */
const AHEAD = 365;
const LAST_MONTH = 335;

interface Stay {
  /** "checkin" or "checkout" */
  pickerStatus?: string;
  /** "DD/MM/YYYY" */
  checkIn?: string;
  checkOut?: string;
  /** The day of arrival chosen so far. */
  selectedMinDate?: unknown;
}

function dayOf(text?: string) {
  const day = dayjs(text ?? '', 'DD/MM/YYYY', true);
  return day.isValid() ? day : undefined;
}

function firstDay({ pickerStatus, selectedMinDate }: Stay, today: Dayjs) {
  if (pickerStatus !== 'checkout') return today;
  const arrival = selectedMinDate ? dayjs(selectedMinDate as string) : today;
  return (arrival.isValid() ? arrival : today).add(1, 'day').startOf('day');
}

/** What the calendar of a stay shows and lets choose. */
export function stayCalendar(stay: Stay, now = dayjs()) {
  const today = now.startOf('day');
  const chosen = [dayOf(stay.checkIn), dayOf(stay.checkOut)];
  const first = firstDay(stay, today);
  return {
    first,
    last: today.add(AHEAD, 'day'),
    marked: chosen.filter((day) => day !== undefined),
    /** A day of the month that it opens at. */
    start: chosen[stay.pickerStatus === 'checkin' ? 0 : 1] ?? first,
  };
}

/** The day itself, or the nearest one that can be chosen: a month may begin with days that are closed. */
export function openDay(day: Dayjs, first: Dayjs, last: Dayjs) {
  if (day.isBefore(first, 'day')) return first;
  return day.isAfter(last, 'day') ? last : day;
}

/** Whether there is anything to see in the months around. */
export const monthsAround = (month: Dayjs, now = dayjs()) => ({
  before: month.isAfter(now, 'month'),
  after: month.startOf('month').isBefore(now.add(LAST_MONTH, 'day')),
});

/** The weeks of a month, from Sunday on, with nothing for the days of its neighbours. */
export function weeksOf(month: Dayjs) {
  const first = month.startOf('month');
  const length = Math.ceil((first.day() + first.daysInMonth()) / 7);
  return Array.from({ length }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const date = week * 7 + weekday - first.day() + 1;
      return date >= 1 && date <= first.daysInMonth() ? first.date(date) : undefined;
    }),
  );
}
