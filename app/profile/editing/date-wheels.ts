import dayjs, { type Dayjs } from 'dayjs';

/** "date-of-birthday", also for every other text; "date-of-expiry"; "date-of-checkin" */
export type DateKind = string;

/** A day on the wheels: month 0 to 11. */
export interface DateChoice {
  year: number;
  month: number;
  day: number;
}

/** English in every language. */
export const MONTH_NAMES = Array.from({ length: 12 }, (_, month) =>
  dayjs().locale('en').date(1).month(month).format('MMMM'),
);

const yearsFrom = (first: number, length: number, step = 1) =>
  Array.from({ length }, (_, index) => first + index * step);

/** A hundred years of birth, or more for somebody older. */
function yearsOfBirth(now: Dayjs, { year }: DateChoice) {
  return yearsFrom(now.year(), Math.max(100, now.year() - year + 1), -1);
}

const otherYears: Partial<Record<DateKind, number>> = { 'date-of-expiry': 20, 'date-of-checkin': 2 };

export function yearsOf(kind: DateKind, now: Dayjs, start: DateChoice) {
  const length = otherYears[kind];
  return length ? yearsFrom(now.year(), length) : yearsOfBirth(now, start);
}

export const daysIn = ({ year, month }: DateChoice) => dayjs(new Date(year, month, 1)).daysInMonth();

/** The 31st becomes the last day of a shorter month. */
export const toRealDay = (choice: DateChoice): DateChoice => ({ ...choice, day: Math.min(choice.day, daysIn(choice)) });

const choiceOf = (day: Dayjs): DateChoice => ({ year: day.year(), month: day.month(), day: day.date() });

export const yesterday = (now: Dayjs) => choiceOf(now.subtract(1, 'day'));

/** The wheels start at a text that begins "YYYY-MM-DD", or near today. */
export function startOf(kind: DateKind, text: string | null | undefined, now: Dayjs): DateChoice {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(text ?? '') ?? [];
  if (year && month && day) return toRealDay({ year: Number(year), month: Number(month) - 1, day: Number(day) });
  if (kind === 'date-of-checkin') return choiceOf(now);
  const start = yesterday(now);
  // On New Year's Day, yesterday's year is no year of expiry any more.
  return kind === 'date-of-expiry' && start.year < now.year() ? choiceOf(now) : start;
}

/** Nobody was born today or later, and nobody arrives before today. */
export function isPossible(kind: DateKind, choice: DateChoice, now: Dayjs) {
  const day = dayjs(new Date(choice.year, choice.month, choice.day));
  if (kind === 'date-of-expiry') return true;
  return kind === 'date-of-checkin' ? !day.isBefore(now, 'day') : day.isBefore(now, 'day');
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "YYYY-MM-DD" */
export const dateText = ({ year, month, day }: DateChoice) => [year, twoDigits(month + 1), twoDigits(day)].join('-');
