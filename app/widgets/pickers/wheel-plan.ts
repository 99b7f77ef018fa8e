/*
 * Turns a picker field into the wheels that are shown for it and the text that is handed back.
 * `planWheels` looks up the planner for the field's `selection_type`, which returns the labels,
 * the starting places, the answer's format and, where wheels depend on each other, a `turn`.
 * Places are indexes into the label lists, and `answerOf` changes them into labels only at the
 * end. Which days and hours are open, and how a past time is moved, is left to the imported rules;
 * the planners add the AM/PM wheel on top.
 */
import type { Dayjs } from 'dayjs';
import { translate } from '#/i18n/translate';
import { type Booking, daysOfDateAndTimeField, daysOfDateField } from './open-days';
import { openHours, twoDigits } from './open-hours';
import type { PickerField } from './picker-field';
import {
  type DayTimePlace,
  halfOfDay,
  hourInHalf,
  startOfDayTime,
  startOfTime,
  type TimePlace,
  turnDayTime,
  turnTime,
} from './time-rules';

export type WheelName = 'date' | 'hour' | 'minute' | 'half' | 'period' | 'item';

/** The place at which each wheel stands. */
export type Places = Partial<Record<WheelName, number>>;

/** What a field is chosen on. */
export interface WheelPlan {
  wheels: Partial<Record<WheelName, readonly string[]>>;
  /**
   * Indexes into the lists in `wheels`, not hours or minutes: with hours from 08 on, place 2 is
   * 10.
   */
  start: Places;
  /** Where all wheels go when one is turned; without it, only that one moves. */
  turn?: (at: Places, wheel: WheelName, to: number, now: Dayjs) => Places;
  /** The text for the chosen labels. */
  answer: (chosen: Record<WheelName, string>) => string;
}

/** What the fields' owner and the app's state add to the field. */
export interface PickerFacts extends Booking {
  now: Dayjs;
  /**
   * Adds the AM/PM wheel and nothing else; the hour labels and the answer keep to 24 hours.
   */
  hasHalves: boolean;
  dateText: string;
  dateAndTimeText: string;
  timeRelative: string;
  pickNumberText: string;
  dropdownText: string;
  typesOfWork: readonly string[];
}

/**
 * The order counts: `turn` takes place 0 for AM.
 */
const HALVES = ['AM', 'PM'];
const PERIODS = ['Anytime', 'Morning', 'Afternoon', 'Evening'];

/**
 * A label that isn't in the list gives place 0 instead of -1, so a wheel starts at its top; one
 * that is there twice gives the later place.
 */
const place = (list: readonly string[], label: string) => Math.max(list.lastIndexOf(label), 0);

function planTime(field: PickerField, { now, hasHalves }: PickerFacts): WheelPlan {
  const open = openHours(field.start, field.end, field.step);
  // The half is worked out from the hour each time, so the two wheels can't drift apart.
  const withHalf = (at: TimePlace): Places => ({ ...at, half: halfOfDay(open, at) });
  return {
    wheels: {
      hour: open.hours.map(twoDigits),
      minute: open.minutes.map(twoDigits),
      ...(hasHalves && { half: HALVES }),
    },
    start: withHalf(startOfTime(open, now)),
    turn({ hour = 0, minute = 0 }, wheel, to) {
      const at = { hour, minute };
      if (wheel !== 'half') return withHalf(turnTime(open, at, wheel as keyof TimePlace, to));
      // The half wheel only stands for a move of the hour wheel. With 08 to 22 open, PM at 09
      // leads to 21, but AM at 14 finds no 02 and gives undefined.
      const other = hourInHalf(open, at, to);
      // Without such an hour the time stays, and `withHalf` sets the half wheel back to match it.
      return withHalf(other === undefined ? at : turnTime(open, at, 'hour', other));
    },
    answer: ({ hour, minute }) => `${hour}:${minute}`,
  };
}

function planDate(field: PickerField, facts: PickerFacts): WheelPlan {
  const days = daysOfDateField(field, facts, facts.now);
  // A `dateText` such as "Today" matches no full label like "Today, Dec 20", so the wheel starts
  // at the first day.
  return { wheels: { date: days }, start: { date: place(days, facts.dateText) }, answer: ({ date }) => date };
}

/**
 * Has no `turn`, as a day and a part of it don't limit each other.
 */
function planDayAndPeriod(field: PickerField, facts: PickerFacts): WheelPlan {
  return {
    wheels: { date: daysOfDateAndTimeField(field, facts, facts.now), period: PERIODS },
    start: { date: 0, period: 0 },
    answer: ({ date, period }) => `${date}+${period}`,
  };
}

/** From this hour on, today's mornings are over. */
const LATE_MORNING = 11;

function planDayAndTime(field: PickerField, facts: PickerFacts): WheelPlan {
  if (field.from_spa_booker) return planDayAndPeriod(field, facts);
  const open = openHours(field.time_start, field.time_end, field.time_step);
  const days = daysOfDateAndTimeField(field, facts, facts.now);
  // The start and every turn are judged by this one set of rules, so both see the same days and
  // hours.
  const rules = { days, open, usualTime: field.time_default, isArrival: field.feature_kind === 'pre-checkin' };
  const withHalf = (at: DayTimePlace): Places => ({ ...at, half: halfOfDay(open, at) });
  return {
    wheels: {
      date: days,
      hour: open.hours.map(twoDigits),
      minute: open.minutes.map(twoDigits),
      ...(facts.hasHalves && { half: HALVES }),
    },
    start: withHalf(startOfDayTime(rules, facts.dateAndTimeText, facts.now)),
    turn({ date = 0, hour = 0, minute = 0 }, wheel, to, now) {
      const at = { date, hour, minute };
      if (wheel !== 'half') return withHalf(turnDayTime(rules, at, wheel as keyof DayTimePlace, to, now));
      // At 11:00, with the first day and 14:15 chosen, a turn to AM is refused here and the wheels
      // stay at 14:15 PM.
      const isOver = to === 0 && date === 0 && now.hour() >= LATE_MORNING;
      const other = isOver ? undefined : hourInHalf(open, at, to);
      // The new hour goes through the same rules as a turn of the hour wheel, so it can still be
      // moved on if it has gone by.
      return withHalf(other === undefined ? at : turnDayTime(rules, at, 'hour', other, now));
    },
    answer: ({ date, hour, minute }) => `${date}+${hour}:${minute}`,
  };
}

/** Every number from one to the other; a step of 0 or less counts as 1. */
function range(from: unknown, to: unknown, by: unknown) {
  const step = Number(by) > 0 ? Number(by) : 1;
  // An end below the start gives 0, and so does a bound that isn't a number: `NaN` passes through
  // `Math.max`, and `|| 0` catches it.
  const length = Math.max(Math.floor((Number(to) - Number(from)) / step) + 1, 0) || 0;
  return Array.from({ length }, (_, index) => Number(from) + index * step);
}

/** One wheel, which starts at what the field holds now. */
const planList =
  (
    labelsOf: (field: PickerField, facts: PickerFacts) => readonly string[],
    current: 'timeRelative' | 'pickNumberText' | 'dropdownText',
  ) =>
  (field: PickerField, facts: PickerFacts): WheelPlan => {
    const labels = labelsOf(field, facts);
    // Empty text falls through to the field's default, while `??` keeps a default of 0 as "0".
    const wanted = String(facts[current] || (field.default ?? ''));
    return { wheels: { item: labels }, start: { item: place(labels, wanted) }, answer: ({ item }) => item };
  };

const minutesFromNow = (field: PickerField) => [
  ...(field.enable_asap ? ['Now'] : []),
  ...range(field.start_time_from_now, field.end_time_from_now, field.time_interval).map((count) =>
    translate('MINUTES_DURATION', { count }),
  ),
];

const numbers = ({ min, max, step }: PickerField) => range(min, max, step).map(String);

function options({ input_name, values }: PickerField, { typesOfWork }: PickerFacts) {
  if (input_name === 'type_of_work') return typesOfWork;
  // An option without a name keeps its place in the list as an empty label.
  return Array.isArray(values) ? values.map((option: { name?: unknown }) => String(option?.name ?? '')) : [];
}

const planOptions = planList(options, 'dropdownText');

const NOTHING: WheelPlan = { wheels: {}, start: {}, answer: () => '' };

const plans: Partial<Record<string, (field: PickerField, facts: PickerFacts) => WheelPlan>> = {
  pick_time: planTime,
  pick_date: planDate,
  pick_date_and_time: planDayAndTime,
  pick_date_and_static_time: planDayAndTime,
  pick_date_spa_booker: planDayAndTime,
  pick_time_relative: planList(minutesFromNow, 'timeRelative'),
  pick_number: planList(numbers, 'pickNumberText'),
  dropdowns: planOptions,
  pick_dropdown: planOptions,
};

/**
 * A kind without a planner, or a field without a kind, gets no wheels and an empty answer instead
 * of an error.
 */
export const planWheels = (field: PickerField, facts: PickerFacts) =>
  plans[field.selection_type ?? '']?.(field, facts) ?? NOTHING;

/** What SELECT hands back with the wheels at these places. */
export function answerOf({ wheels, answer }: WheelPlan, at: Places) {
  // A wheel without a place is read at its first label; a wheel that the plan lacks gives empty
  // text.
  const labelOf = (wheel: WheelName) => wheels[wheel]?.[at[wheel] ?? 0] ?? '';
  return answer({
    date: labelOf('date'),
    hour: labelOf('hour'),
    minute: labelOf('minute'),
    half: labelOf('half'),
    period: labelOf('period'),
    item: labelOf('item'),
  });
}
