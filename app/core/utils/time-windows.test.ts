/*
 * Checks the two window rules, which differ at their edges, and the two functions that put times
 * into words. The dock-clock cases freeze the clock and build a state with the night preset; the
 * others pass their times in.
 */
import { stateWith } from './test-state';
import { checkRangeTime, checkRangeTimeForDockClock, timeDifference, timeFormat } from './time-windows';

afterEach(() => {
  vi.useRealTimers();
});

// Both ends belong to the window. 23:00 is after 22:00 but not before 02:00, so a window over
// midnight holds nothing. The ISO case is built from local time, so it reads 11:15 in whichever
// zone the tests run.
test.each([
  ['10:00', '10:00', '12:00', true],
  ['12:00', '10:00', '12:00', true],
  ['12:01', '10:00', '12:00', false],
  ['23:00', '22:00', '02:00', false],
  ['soon', '00:00', '24:00', false],
  [new Date(2024, 4, 1, 11, 15).toISOString(), '11:15', '11:15', true],
])('%s from %s to %s: %s', (time, start, end, isInside) => {
  expect(checkRangeTime(time, start, end)).toBe(isInside);
});

const midday = { start_time: '13:00', end_time: '15:00' };

// An empty night falls back to 21:00 until 06:00. Over midnight the ends count and milliseconds
// are dropped, so 06:00:00.999 is still night; within one day the ends are excluded and
// milliseconds decide.
test.each([
  [{}, '21:00:00', true],
  [{}, '20:59:59', false],
  [{}, '06:00:00.999', true],
  [{}, '06:00:01', false],
  [midday, '13:00:00', false],
  [midday, '13:00:00.001', true],
  [midday, '15:00:00', false],
  [{ ...midday, active: false }, '14:00:00', false],
])('the night %o at %s: %s', (night, time, isNight) => {
  // A date-time without a zone is read as local time, which is what the rule's getHours sees.
  vi.useFakeTimers({ now: new Date(`2027-03-05T${time}`) });
  const presets = { app_feature_enable_night_time: { active: true, ...night } };
  expect(checkRangeTimeForDockClock(stateWith({ property: { presets } }))).toBe(isNight);
});

test('there is no night without a hotel', () => {
  vi.useFakeTimers({ now: new Date(2027, 2, 5, 23) });
  expect(checkRangeTimeForDockClock(stateWith({}))).toBe(false);
});

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

// The unit is chosen before rounding: 59,500 ms is under a minute, so 59.5 rounds to "60 seconds",
// and 45 days are 1.5 months, shown as 2.
test.each([
  [59_500, '60 seconds ago'],
  [60_000, '1 minutes ago'],
  [HOUR, '1 hour ago'],
  [1.5 * HOUR, '2 hours ago'],
  [DAY, '1 day ago'],
  [45 * DAY, '2 months ago'],
  [400 * DAY, '1 years ago'],
])('%d milliseconds are %s', (elapsed, text) => {
  const now = Date.now();
  expect(timeDifference(now, new Date(now - elapsed))).toBe(text);
});

test.each([
  ['14:05', false, '2:05 PM'],
  ['12:00', false, '12:00 PM'],
  ['00:15', false, '12:15 AM'],
  ['24:00', false, '12:00 AM'],
  ['18:45:00', false, '6:45 PM'],
  ['07:00', true, '07:00'],
  ['noon', false, 'noon'],
])('%s, on the 24-hour clock: %s, is %s', (time, is24Hour, shown) => {
  expect(timeFormat(time, is24Hour)).toBe(shown);
});
