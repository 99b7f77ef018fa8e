/*
 * Checks `planWheels` and `answerOf` by the labels that come out, against a clock fixed on 20
 * December 2026. `open` builds a plan from a field, a time of day and some facts; `answerAt` reads
 * the answer at the plan's starting places, while `turned` first leads a list of turns through
 * `plan.turn`. Tables of cases cover the hours on the wheel, the start, the days on offer and the
 * rules of turning. Most expectations are whole labels, so a change in how a day is written breaks
 * cases in several tables.
 */
import dayjs from 'dayjs';
import type { PickerField } from './picker-field';
import { answerOf, type PickerFacts, planWheels, type WheelName } from './wheel-plan';

/** A Sunday. */
const at = (time: string) => dayjs(`2026-12-20T${time}`);

/**
 * Plans a field as if nothing had been chosen before: the texts stay empty unless `facts` fills
 * them.
 */
const open = (field: PickerField, time = '10:40', facts: Partial<PickerFacts> = {}) => {
  const texts = { dateText: '', dateAndTimeText: '', timeRelative: '', pickNumberText: '', dropdownText: '' };
  // `facts` is spread last, so a case can replace any default, `hasHalves` and the empty texts
  // included.
  return planWheels(field, { now: at(time), hasHalves: true, typesOfWork: [], ...texts, ...facts });
};

const answerAt = (...picker: Parameters<typeof open>) => {
  const plan = open(...picker);
  return answerOf(plan, plan.start);
};

/**
 * Fields with a day read `time_start`, `time_end` and `time_step`, while `pick_time` reads
 * `start`, `end` and `step`; hence a second builder, `time`, below.
 */
const between = (time_start: string, time_end: string, time_step = 15): PickerField => ({
  selection_type: 'pick_date_and_time',
  time_start,
  time_end,
  time_step,
});
const request = between('08:00', '22:00');
/**
 * Steps of one minute let the answer be the very minute of the clock, such as 23:07, where
 * `request` would round up to a quarter.
 */
const arrival = { ...between('00:00', '24:00', 1), time_default: '00:00', feature_kind: 'pre-checkin' };
const time = (start: string, end: string, step = 15): PickerField => ({
  selection_type: 'pick_time',
  start,
  end,
  step,
});

// An end at or before the start runs on past midnight, so 22:00 to 02:00 gives five hours. An end
// of 00:00 still shows the hour 00, but 24:00 after a start of 00:00 adds no second one: each
// label stands on the wheel once.
it.each([
  ['09:00', '17:00', '09 10 11 12 13 14 15 16 17'],
  ['22:00', '02:00', '22 23 00 01 02'],
  ['10:00', '10:30', '10'],
  ['19:00', '00:00', '19 20 21 22 23 00'],
  ['00:00', '24:00', '00 01 02 03 04 05 06 07 08 09 10 11 12 13 14 15 16 17 18 19 20 21 22 23'],
  ['12:00', '11:00', '12 13 14 15 16 17 18 19 20 21 22 23 00 01 02 03 04 05 06 07 08 09 10 11'],
])('opens each hour from %s to %s once', (start, end, hours) => {
  expect(open(time(start, end)).wheels.hour?.join(' ')).toBe(hours);
});

it('counts minutes from the first one on, the same for every hour', () => {
  // The minutes don't wrap round to 00: a start at 09:30 leaves 30 and 45 for 10 o'clock as well.
  expect(open(time('09:30', '17:00')).wheels.minute).toEqual(['30', '45']);
  // A step of 0 counts as 1, so 58 is followed by 59, and the list ends there.
  expect(open(time('09:58', '17:00', 0)).wheels.minute).toEqual(['58', '59']);
});

// With steps of 15, 10:40 goes up to 10:45 and 10:50 to 11:00. At 22:30 the last time, 22:00, has
// gone by, so a field with days starts on tomorrow's 08:00; a `pick_time` field has no day to move
// on to and goes back to its opening. A text from an earlier answer wins over the clock if its
// labels are on the wheels.
it.each<[string, PickerField, string, Partial<PickerFacts>, string]>([
  ['the next quarter of an hour', request, '10:40', {}, 'Today, Dec 20+10:45'],
  ['the next hour', request, '10:50', {}, 'Today, Dec 20+11:00'],
  ['tomorrow’s first time once today is over', request, '22:30', {}, 'Tomorrow, Dec 21+08:00'],
  ['an hour after the opening, before it', request, '06:20', {}, 'Today, Dec 20+09:00'],
  ['tonight, where the night is long', between('22:00', '02:00'), '23:10', {}, 'Today, Dec 20+23:15'],
  ['after midnight, where today has no quarter left', between('00:00', '24:00'), '23:50', {}, 'Tomorrow, Dec 21+00:00'],
  ['the last answer', request, '10:40', { dateAndTimeText: 'Tue, Dec 22+14:30' }, 'Tue, Dec 22+14:30'],
  ['the day of arrival, now', arrival, '23:07', { checkInDate: '2026-12-25' }, '25 Dec 2026+23:07'],
  ['the earliest day with notice', request, '10:40', { noticeDays: 2 }, 'Tue, Dec 22+10:45'],
  ['a part of the day', { ...request, from_spa_booker: true }, '10:40', {}, 'Today, Dec 20+Anytime'],
  ['the present time', time('08:00', '22:00', 1), '10:41', {}, '10:41'],
  ['the next time', time('08:00', '22:00'), '10:41', {}, '10:45'],
  ['the opening, in the night', time('08:00', '22:00'), '23:41', {}, '08:00'],
  ['the opening, after the last time', time('08:00', '22:00'), '22:50', {}, '08:00'],
  ['today', { selection_type: 'pick_date' }, '10:40', { dateText: 'Today' }, 'Today, Dec 20'],
  ['nothing for a kind that nobody knows', { selection_type: 'pick_mood' }, '10:40', {}, ''],
])('starts at %s', (_what, field, now, facts, answer) => {
  expect(answerAt(field, now, facts)).toBe(answer);
});

/**
 * Without a `start` and an `end` of its own, the field falls back on 61 days, both ends counted:
 * 12 in December, 31 in January and 18 in February.
 */
const DAY = { selection_type: 'pick_date' };

// The columns after the facts are the number of days, the first label and the last. The list that
// begins on 1 January 2027 stops after 356 days, on 22 December, although the field runs on to
// 2029. Days around an arrival are written with the year and without a weekday.
it.each<[string, PickerField, Partial<PickerFacts>, number, string, string]>([
  ['two months', DAY, {}, 61, 'Today, Dec 20', 'Thu, Feb 18'],
  ['two months after notice', DAY, { noticeDays: 2 }, 61, 'Tue, Dec 22', 'Sat, Feb 20'],
  ['the field’s own days', { ...DAY, start: '01-12-2026', end: '22-12-2026' }, {}, 3, 'Today, Dec 20', 'Tue, Dec 22'],
  [
    'two months, where those are over',
    { ...DAY, start: '01-12-2025', end: '02-12-2025' },
    {},
    61,
    'Today, Dec 20',
    'Thu, Feb 18',
  ],
  [
    'no more than a list can hold',
    { ...DAY, start: '01-01-2027', end: '01-01-2029' },
    {},
    356,
    'Fri, Jan 1',
    'Wed, Dec 22',
  ],
  ['the days around an arrival', arrival, { checkInDate: '2026-12-25' }, 3, '24 Dec 2026', '26 Dec 2026'],
  [
    'the rest of the stay',
    { ...request, feature_kind: 'inventory' },
    { checkedOutAt: '2026-12-21T12:00' },
    2,
    'Today, Dec 20',
    'Tomorrow, Dec 21',
  ],
  ['two months without a stay', { ...request, feature_kind: 'inventory' }, {}, 61, 'Today, Dec 20', 'Thu, Feb 18'],
])('offers %s', (_what, field, facts, count, first, last) => {
  const days = open(field, '10:40', facts).wheels.date;
  // Comparing the three together shows a wrong length beside the labels that it shifted.
  expect([days?.length, days?.[0], days?.at(-1)]).toEqual([count, first, last]);
});

/** Turns wheels to labels, one after the other. */
function turned(field: PickerField, now: string, turns: [WheelName, string][], facts: Partial<PickerFacts> = {}) {
  const plan = open(field, now, facts);
  // Each turn starts from the places the one before left behind, as a user's would. A label that
  // isn't on the wheel is passed on as -1, and a plan without `turn` leaves the places as they
  // were.
  const places = turns.reduce(
    (places, [wheel, label]) => plan.turn?.(places, wheel, plan.wheels[wheel]?.indexOf(label) ?? -1, at(now)) ?? places,
    plan.start,
  );
  // The answer itself leaves out AM and PM, so the label of that wheel is added here to check that
  // it follows the hour.
  return `${answerOf(plan, places)} ${plan.wheels.half?.[places.half ?? 0]}`;
}

/**
 * Its hours run 22, 23, 00, 01, 02, so the last three belong to the day after the one on which the
 * night began.
 */
const tonight = between('22:00', '02:00');

// The clock stands still during a case, and all its turns are made at the same `now`. At 10:20
// `request` starts at 10:30; turning today's hour to 08 gives a time gone by, and the wheels
// return to 10:30. Tomorrow has no such limit, but going back to today applies it again. AM at
// 14:30 would need 02:30, which isn't open, so nothing moves.
it.each<[string, PickerField, string, [WheelName, string][], string]>([
  ['today’s past hours move up to now', request, '10:20', [['hour', '08']], 'Today, Dec 20+10:30 AM'],
  ['… or to the next hour', request, '10:50', [['hour', '09']], 'Today, Dec 20+11:00 AM'],
  ['today’s past minutes move up to now', request, '10:20', [['minute', '00']], 'Today, Dec 20+10:30 AM'],
  [
    'tomorrow is free',
    request,
    '10:20',
    [
      ['date', 'Tomorrow, Dec 21'],
      ['hour', '08'],
      ['minute', '15'],
    ],
    'Tomorrow, Dec 21+08:15 AM',
  ],
  [
    'a past hour doesn’t come back with today',
    request,
    '10:20',
    [
      ['date', 'Tomorrow, Dec 21'],
      ['hour', '08'],
      ['date', 'Today, Dec 20'],
    ],
    'Today, Dec 20+10:30 AM',
  ],
  [
    'today can’t be kept once its last hour has come',
    request,
    '22:05',
    [['date', 'Today, Dec 20']],
    'Tomorrow, Dec 21+08:00 AM',
  ],
  [
    '… but until midnight where that is the end',
    between('08:00', '00:00'),
    '22:05',
    [
      ['date', 'Tomorrow, Dec 21'],
      ['date', 'Today, Dec 20'],
    ],
    'Today, Dec 20+22:15 PM',
  ],
  [
    'the end hour has only its beginning',
    request,
    '10:20',
    [
      ['hour', '22'],
      ['minute', '45'],
    ],
    'Today, Dec 20+22:00 PM',
  ],
  ['the night after midnight is tomorrow’s', tonight, '21:00', [['hour', '01']], 'Tomorrow, Dec 21+01:00 AM'],
  ['an hour shows its half of the day', request, '10:20', [['hour', '14']], 'Today, Dec 20+14:30 PM'],
  ['a half of the day moves the hour', request, '09:20', [['half', 'PM']], 'Today, Dec 20+21:30 PM'],
  [
    'today’s mornings end at 11',
    request,
    '11:00',
    [
      ['hour', '14'],
      ['half', 'AM'],
    ],
    'Today, Dec 20+14:15 PM',
  ],
  [
    'a half without that hour stays away',
    request,
    '10:20',
    [
      ['hour', '14'],
      ['date', 'Tomorrow, Dec 21'],
      ['half', 'AM'],
    ],
    'Tomorrow, Dec 21+14:30 PM',
  ],
  [
    'guests may say when they arrived',
    arrival,
    '10:20',
    [
      ['date', '19 Dec 2026'],
      ['hour', '08'],
      ['minute', '05'],
    ],
    '19 Dec 2026+08:05 AM',
  ],
  [
    'a time without a day is free',
    time('08:00', '22:00'),
    '10:20',
    [
      ['hour', '08'],
      ['minute', '15'],
    ],
    '08:15 AM',
  ],
])('%s', (_rule, field, now, turns, answer) => {
  expect(turned(field, now, turns)).toBe(answer);
});

it('lists minutes from now, numbers and options', () => {
  // From 10 to 30 by 10 makes three labels, and `enable_asap` puts "Now" before them.
  const relative = { selection_type: 'pick_time_relative', start_time_from_now: 10, end_time_from_now: 30 };
  expect(open({ ...relative, time_interval: 10, enable_asap: true }).wheels.item).toEqual([
    'Now',
    'In 10 min',
    'In 20 min',
    'In 30 min',
  ]);
  // A step of 0 would never get from 1 to 5; it counts as 1 and gives five numbers.
  const number = { selection_type: 'pick_number', min: 1, max: 5, step: 0, default: 2 };
  expect(open(number).wheels.item).toEqual(['1', '2', '3', '4', '5']);
  expect(answerAt(number)).toBe('2');
  // A number picked before goes ahead of the field's default of 2.
  expect(answerAt(number, '10:40', { pickNumberText: '4' })).toBe('4');
  const choice = { selection_type: 'dropdowns', values: [{ name: 'Tea' }, { name: 'Coffee' }] };
  expect(answerAt(choice, '10:40', { dropdownText: 'Coffee' })).toBe('Coffee');
  // For this `input_name` the labels come from the facts, and the field's own `values` are passed
  // over.
  expect(answerAt({ ...choice, input_name: 'type_of_work' }, '10:40', { typesOfWork: ['Crew'] })).toBe('Crew');
  // An empty list still has a starting place of 0; no label stands there, so the answer is empty
  // text.
  expect(answerAt({ ...choice, values: [] })).toBe('');
});
