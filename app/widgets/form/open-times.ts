import dayjs, { type Dayjs } from 'dayjs';
import { addTimeFormat } from '#/core/utils/dates';
import { todayLabel, tomorrowLabel, weekdayLabel } from '#/core/utils/day-labels';
import type { SelectionField } from './form-field';

// Times are "HH:mm", so that the order of the texts is the order of the times.

/** "" and "00:00" stand for no time. */
const timeOf = (text: unknown) => (text && text !== '00:00' ? String(text) : '');

const hourOf = (time = '') => Number(time.split(':')[0] || 0);

/** The times that the steps after now lead to, nearest first. */
function stepsFrom(now: Dayjs, step: number) {
  if (step > 60) return [addTimeFormat(now.hour() + Math.floor(step / 60), step % 60)];
  const count = step > 0 ? Math.floor(60 / step) : 0;
  return Array.from({ length: count }, (_, index) => {
    const minutes = step * (index + 1);
    return addTimeFormat(now.hour() + Math.floor(minutes / 60), minutes % 60);
  });
}

/** The first time of the window that can still be kept; its start when there is none left today. */
export function nextFreeSlot(start = '', end = '', step = 0, now = dayjs()) {
  const present = now.format('HH:mm');
  const isOverMidnight = end < start;
  const isOpen = (time: string) => (isOverMidnight ? start <= time || time <= end : start <= time && time <= end);
  const slot = stepsFrom(now, step).find((time) => time > present && time < '24' && isOpen(time));
  return slot ?? (isOpen(present) && present !== end ? present : start);
}

export const startOfPickTime = (field: SelectionField, now = dayjs()) =>
  timeOf(field.default) || nextFreeSlot(field.start, field.end, field.step, now);

/** Some services want to know days before. */
const firstDay = (noticeDays: unknown, now: Dayjs) =>
  Number(noticeDays) ? weekdayLabel(now.add(Number(noticeDays), 'day')) : undefined;

/** The date that a field opens on. */
export function startOfPickDate(field: SelectionField, noticeDays?: unknown, now = dayjs()) {
  const usual = dayjs(String(field.default ?? ''), 'DD-MM-YYYY', true);
  return firstDay(noticeDays, now) ?? (usual.isAfter(now) ? weekdayLabel(usual) : 'Today');
}

export interface DateAndTime {
  date: string;
  time: string;
  /** As the picker gave it, to open there again. */
  picked?: string;
}

/** A service that closes at midnight or later is open for the rest of the day. */
const closesToday = ({ time_start = '', time_end = '' }: SelectionField) =>
  hourOf(time_end) !== 0 && time_start <= time_end;

/** The field has a usual time of its own. */
function startAtUsualTime(field: SelectionField, usual: string, now: Dayjs): DateAndTime {
  const { time_start = '', time_end } = field;
  if (!time_end) return { date: '', time: '' };
  if (now.format('HH:mm') > usual && closesToday(field) && now.hour() >= hourOf(time_end)) {
    const day = dayjs(String(field.default ?? ''), 'DD-MM-YYYY', true);
    return { date: tomorrowLabel((day.isValid() ? day : now).add(1, 'day')), time: usual };
  }
  return { date: todayLabel(now), time: usual < time_start ? time_start : usual };
}

export function startOfDateAndTime(field: SelectionField, noticeDays?: unknown, now = dayjs()): DateAndTime {
  const usual = timeOf(field.time_default);
  if (usual) return startAtUsualTime(field, usual, now);

  const { time_start = '', time_end = '', time_step } = field;
  const present = now.format('HH:mm');
  const isBefore = present <= time_start;
  const isOver = !isBefore && closesToday(field) && present >= time_end;
  const today = isOver ? tomorrowLabel(now.add(1, 'day')) : todayLabel(now);
  return {
    date: firstDay(noticeDays, now) ?? today,
    time: isOver || isBefore ? time_start : nextFreeSlot(time_start, time_end, time_step, now),
  };
}
