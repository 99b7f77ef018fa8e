/*
 * Makes the labels of a day wheel from a picker field and its booking. Both exported functions
 * first settle on a window, a first and a last day, and `labelsOf` then writes out the days in it,
 * both ends included. The present moment is passed in as `now`.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { isTodayPassedCheckOutDate } from '#/core/utils/dates';
import { labelOfDay } from '#/core/utils/day-labels';
import { readDay } from '#/core/utils/read-date';
import type { PickerField } from './picker-field';

const DAYS_AHEAD = 60;
const MOST_DAYS = 356;

/** What decides which days are open, beside the field. */
export interface Booking {
  /** Of the service that is asked for. */
  noticeDays?: number;
  /** Of the stay that is checked in for. */
  checkInDate?: string;
  /** When the paired room is left. */
  checkedOutAt?: string | null;
}

type DayWindow = [first: Dayjs, last: Dayjs];

/**
 * A notice of 2 days opens the day after tomorrow and ends 62 days from now.
 */
const fromToday = (now: Dayjs, notice = 0): DayWindow => [now.add(notice, 'day'), now.add(notice + DAYS_AHEAD, 'day')];

function ofField({ start, end }: PickerField, now: Dayjs): DayWindow | undefined {
  if (!start || !end) return undefined;
  const [first, last] = [start, end].map((text) => dayjs(text, 'DD-MM-YYYY')) as DayWindow;
  if (!first.isValid() || !last.isValid()) return undefined;
  const from = first.isBefore(now, 'day') ? now : first;
  // A window that is over gives way to a new one: on 10 May, 1 to 5 May becomes 10 May to 9 July.
  return [from, last.isBefore(now, 'day') ? from.add(DAYS_AHEAD, 'day') : last];
}

/**
 * Three days with the check-in day in the middle; today takes its place if that is absent or
 * unreadable.
 */
function aroundCheckIn(checkIn: string | undefined, now: Dayjs): DayWindow {
  const day = checkIn ? readDay(checkIn) : now;
  const base = day.isValid() ? day : now;
  return [base.subtract(1, 'day'), base.add(1, 'day')];
}

function duringStay(checkedOutAt: Booking['checkedOutAt'], now: Dayjs): DayWindow {
  const end = readDay(checkedOutAt);
  return checkedOutAt && end.isValid() && !isTodayPassedCheckOutDate(end, now) ? [now, end] : fromToday(now);
}

function labelsOf([first, last]: DayWindow, label: (day: Dayjs) => string) {
  // Counted from midnight to midnight, because `now` carries a time: from today 22:00 to tomorrow
  // 00:00 would otherwise be 0 days apart. The + 1 counts both ends, and a window that ends before
  // it starts gives no labels.
  const length = Math.min(Math.max(last.startOf('day').diff(first.startOf('day'), 'day') + 1, 0), MOST_DAYS);
  return Array.from({ length }, (_, index) => label(first.add(index, 'day')));
}

const labelFor = (field: PickerField, now: Dayjs) => (day: Dayjs) =>
  field.feature_kind === 'pre-checkin' ? day.locale('en').format('D MMM YYYY') : labelOfDay(day, now);

export const daysOfDateField = (field: PickerField, { noticeDays }: Booking, now: Dayjs) =>
  labelsOf(ofField(field, now) ?? fromToday(now, noticeDays), labelFor(field, now));

export function daysOfDateAndTimeField(field: PickerField, booking: Booking, now: Dayjs) {
  const { noticeDays, checkInDate, checkedOutAt } = booking;
  const windows: Partial<Record<string, () => DayWindow>> = {
    'pre-checkin': () => aroundCheckIn(checkInDate, now),
    inventory: () => duringStay(checkedOutAt, now),
  };
  // Unlike `daysOfDateField`, this doesn't read the field's `start` and `end` as days.
  const days = windows[field.feature_kind ?? '']?.() ?? fromToday(now, noticeDays);
  return labelsOf(days, labelFor(field, now));
}
