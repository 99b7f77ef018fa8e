/*
 * Fixes what a time field, a date field and a combined field open on, for a given moment. Every
 * case passes its own "now", so the results don't depend on the day the tests run. The tables
 * cover opening hours within one day, windows over midnight, usual values and days of notice.
 */
import dayjs from 'dayjs';
import type { SelectionField } from './form-field';
import { startOfDateAndTime, startOfPickDate, startOfPickTime } from './open-times';

/**
 * Always Friday, 5 March 2027; the expected weekdays and dates below are counted from it.
 */
const at = (time: string) => dayjs(`2027-03-05T${time}`);

const day = { start: '08:00', end: '22:00', step: 15 };
/**
 * The end is smaller than the start as text, which is what marks a window over midnight.
 */
const night = { start: '22:00', end: '02:00', step: 15 };

// Steps count from the full hour, not from now: at 08:50 a step of 15 tries 08:15, 08:30, 08:45
// and 09:00, and the first one later than now wins. At 21:50 with the end at 21:55, 22:00 is too
// late, so the present time stays. At 23:50 the next step would be past midnight, so the present
// time stays there too.
test.each([
  ['before it opens', '07:50', day, '08:00'],
  ['between two steps', '08:50', day, '09:00'],
  ['after it has closed', '22:30', day, '08:00'],
  ['with steps over an hour', '08:20', { ...day, step: 90 }, '09:30'],
  ['without steps', '08:20', { ...day, step: 0 }, '08:20'],
  ['when the last step is over', '21:50', { ...day, end: '21:55' }, '21:50'],
  ['in a night', '23:10', night, '23:15'],
  ['at its last step before midnight', '23:50', night, '23:50'],
  ['by day, for a night', '12:00', night, '22:00'],
  ['with a usual time', '21:00', { ...day, default: '09:15' }, '09:15'],
  ['with midnight as its usual time', '08:50', { ...day, default: '00:00' }, '09:00'],
])('a time %s: at %s it is %o → %s', (_case, now, field, time) => {
  expect(startOfPickTime(field, at(now))).toBe(time);
});

// Defaults are read as day-month-year, so 12-03-2027 is 12 March. A past default gives way to
// today, and two days of notice win over a later default.
test.each([
  ['01-01-2020', undefined, 'Today'],
  ['12-03-2027', undefined, 'Fri, Mar 12'],
  ['12-03-2027', 2, 'Sun, Mar 7'],
  [undefined, undefined, 'Today'],
])('a date with the default %s and %s days of notice opens on %s', (usual, notice, text) => {
  expect(startOfPickDate({ default: usual }, notice, at('12:00'))).toBe(text);
});

const open: SelectionField = { time_start: '07:00', time_end: '22:00', time_step: 15 };
/**
 * A usual time takes another path through startOfDateAndTime, one that ignores the days of notice.
 */
const usual: SelectionField = { ...open, time_default: '09:00' };

// Closing time itself counts as over: at 22:00 the field moves to tomorrow. An end of 00:00 or
// 01:00 leaves the rest of the day open. A usual 06:00 is raised to the start, 07:00, and with a
// default date the move goes to the day after that date, here 13 March.
test.each([
  ['06:20', open, undefined, 'Today, Mar 5', '07:00'],
  ['10:40', open, undefined, 'Today, Mar 5', '10:45'],
  ['22:30', open, undefined, 'Tomorrow, Mar 06', '07:00'],
  ['22:00', open, undefined, 'Tomorrow, Mar 06', '07:00'],
  ['22:30', { ...open, time_end: '00:00' }, undefined, 'Today, Mar 5', '22:45'],
  ['18:10', { ...open, time_start: '17:00', time_end: '01:00' }, undefined, 'Today, Mar 5', '18:15'],
  ['10:40', open, 2, 'Sun, Mar 7', '10:45'],
  ['10:40', usual, undefined, 'Today, Mar 5', '09:00'],
  ['10:40', { ...usual, time_default: '06:00' }, undefined, 'Today, Mar 5', '07:00'],
  ['22:10', usual, undefined, 'Tomorrow, Mar 06', '09:00'],
  ['10:40', { ...usual, time_end: '01:00', time_default: '18:00' }, undefined, 'Today, Mar 5', '18:00'],
  ['23:00', { ...usual, default: '12-03-2027' }, undefined, 'Tomorrow, Mar 13', '09:00'],
  ['10:40', { ...usual, time_end: undefined }, undefined, '', ''],
])('a date and time at %s, %o with %s days of notice, opens on %s %s', (now, field, notice, date, time) => {
  expect(startOfDateAndTime(field, notice, at(now))).toEqual({ date, time });
});
