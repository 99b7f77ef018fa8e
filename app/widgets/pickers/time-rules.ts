import type { Dayjs } from 'dayjs';
import { clockOf, type OpenHours } from './open-hours';

/** Where the wheels stand: a place in each of their lists. */
export interface TimePlace {
  hour: number;
  minute: number;
}

export interface DayTimePlace extends TimePlace {
  date: number;
}

const placeOf = <Item>(list: readonly Item[], item: Item) => Math.max(list.indexOf(item), 0);
const hourAt = ({ hours }: OpenHours, place: number) => hours[place] ?? 0;
const minuteAt = ({ minutes }: OpenHours, place: number) => minutes[place] ?? 0;

/** The hour after; past midnight, or after the last one, it is the next day's. */
function inNextHour<At extends TimePlace & { date?: number }>(open: OpenHours, at: At): At {
  const hour = (at.hour + 1) % open.hours.length;
  const isNextDay = at.date !== undefined && hourAt(open, hour) <= hourAt(open, at.hour);
  return { ...at, hour, ...(isNextDay && { date: 1 }) };
}

const isEndHour = (open: OpenHours, { hour }: TimePlace) =>
  hour === open.hours.length - 1 && hourAt(open, hour) === open.end.hour % 24;

/** The end hour is open only until its end. */
const beforeEnd = <At extends TimePlace>(open: OpenHours, at: At): At =>
  isEndHour(open, at) && minuteAt(open, at.minute) >= open.end.minute ? { ...at, minute: 0 } : at;

/** Where the wheels of a time start: at the present one, else the next that is open. */
export function startOfTime(open: OpenHours, now: Dayjs): TimePlace {
  const hour = open.hours.indexOf(now.hour());
  if (open.step === 1) return { hour: Math.max(hour, 0), minute: placeOf(open.minutes, now.minute()) };
  if (hour < 0) return { hour: 0, minute: 0 };
  const minute = open.minutes.findIndex((other) => other >= now.minute());
  return minute < 0 ? inNextHour(open, { hour, minute: 0 }) : { hour, minute };
}

/** Whoever turns to the end hour finds its beginning. */
const turnHour = <At extends TimePlace>(open: OpenHours, at: At): At =>
  isEndHour(open, at) ? { ...at, minute: 0 } : at;

export const turnTime = (open: OpenHours, at: TimePlace, wheel: keyof TimePlace, to: number) =>
  (wheel === 'hour' ? turnHour : beforeEnd)(open, { ...at, [wheel]: to });

export interface DayTimeRules {
  days: readonly string[];
  open: OpenHours;
  /** "HH:mm" */
  usualTime?: string;
  /** Asks for the time of an arrival, in the middle of three days: nobody is late for it. */
  isArrival?: boolean;
}

const inList = ({ days }: DayTimeRules, at: DayTimePlace) => ({ ...at, date: Math.min(at.date, days.length - 1) });

/** The first time from now on, where the day begins with the present one. */
function soonest(open: OpenHours, at: DayTimePlace, usualTime: string | undefined, now: Dayjs): DayTimePlace {
  const usual = clockOf(usualTime);
  const present = open.hours.indexOf(now.hour());
  const isPast = now.hour() > usual.hour && present >= 0;
  if (open.step === 1) {
    const minute = now.minute() > usual.minute ? open.minutes.indexOf(now.minute()) : -1;
    return { ...at, hour: isPast ? present : at.hour, minute: minute < 0 ? at.minute : minute };
  }
  const next = present < 0 ? -1 : open.minutes.findIndex((minute) => minute > now.minute());
  const found = { ...at, hour: present < 0 ? at.hour : present, minute: next < 0 ? at.minute : next };
  return minuteAt(open, found.minute) < now.minute() ? inNextHour(open, { ...found, minute: 0 }) : found;
}

/** Where the wheels of a day and a time start. The last answer reads "Tue, Dec 22+14:30", or is empty. */
export function startOfDayTime(rules: DayTimeRules, answer: string, now: Dayjs): DayTimePlace {
  const { days, open, usualTime, isArrival } = rules;
  const [day = '', time] = answer.split('+');
  const wantedText = time || (usualTime === '00:00' ? '' : usualTime);
  const wanted = wantedText ? clockOf(wantedText) : { hour: now.hour(), minute: now.minute() };
  const at = {
    date: placeOf(days, day),
    hour: placeOf(open.hours, wanted.hour),
    minute: placeOf(open.minutes, wanted.minute),
  };
  if (at.date > 0) return at;
  if (now.hour() >= open.closingHour) {
    return inList(rules, wantedText ? { ...at, date: 1 } : { date: 1, hour: 0, minute: 0 });
  }
  const today = soonest(open, at, usualTime, now);
  return inList(rules, isArrival && !answer ? { ...today, date: 1 } : today);
}

/** Keeps a time of the first day from lying before now. */
function notBeforeNow(open: OpenHours, at: DayTimePlace, now: Dayjs): DayTimePlace {
  if (at.date > 0) return at;
  const present = now.hour();
  const hour = hourAt(open, at.hour);
  // The night after midnight is the next day's.
  if (hour < present && hour < hourAt(open, 0)) return { ...at, date: 1 };
  const listed = open.hours.indexOf(present);
  const moved = hour < present && listed >= 0 ? { ...at, hour: listed } : at;
  const isGone = hourAt(open, moved.hour) === present && minuteAt(open, moved.minute) < now.minute();
  return isGone ? inNextHour(open, moved) : moved;
}

const turns = {
  /** Today can't be chosen any more once its last hour has come. */
  date: ({ open }: DayTimeRules, at: DayTimePlace, now: Dayjs) =>
    at.date === 0 && now.hour() >= open.closingHour ? { ...at, date: 1 } : at,

  hour: ({ open }: DayTimeRules, at: DayTimePlace) => turnHour(open, at),

  minute({ open }: DayTimeRules, at: DayTimePlace, now: Dayjs) {
    const isPresentHour = at.date === 0 && hourAt(open, at.hour) === now.hour();
    const next = open.minutes.findIndex((minute) => minute >= now.minute());
    const isGone = isPresentHour && minuteAt(open, at.minute) <= now.minute() && next >= 0;
    return beforeEnd(open, isGone ? { ...at, minute: next } : at);
  },
};

/** Where the wheels go when one of them is turned. */
export function turnDayTime(rules: DayTimeRules, at: DayTimePlace, wheel: keyof DayTimePlace, to: number, now: Dayjs) {
  const turned = turns[wheel](rules, { ...at, [wheel]: to }, now);
  return inList(rules, rules.isArrival ? turned : beforeEnd(rules.open, notBeforeNow(rules.open, turned, now)));
}

const AFTERNOON = 12;

/** 0 for AM, 1 for PM. */
export const halfOfDay = (open: OpenHours, { hour }: TimePlace) => Number(hourAt(open, hour) >= AFTERNOON);

/** The place of the same hour in the other half of the day; nothing where that isn't open. */
export function hourInHalf(open: OpenHours, { hour }: TimePlace, half: number) {
  const place = open.hours.indexOf((hourAt(open, hour) % AFTERNOON) + half * AFTERNOON);
  return place < 0 ? undefined : place;
}
