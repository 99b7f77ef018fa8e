/*
 * Checks the date wheels on a fixed New Year's morning, when today and yesterday lie in different
 * years and the kinds of date part ways. The tables cover the starting day with its range of years
 * and the days that are accepted.
 */
import dayjs from 'dayjs';
import { dateText, daysIn, isPossible, startOf, toRealDay, yearsOf } from './date-wheels';

const now = dayjs('2027-01-01T09:00');
const BIRTH = 'date-of-birthday';
const EXPIRY = 'date-of-expiry';
const ARRIVAL = 'date-of-checkin';

// The numbers are the count, first and last of the years. Birth years run backwards, and 1920
// stretches them to 2027 - 1920 + 1 = 108.
it.each<[string, string | null, string, number[]]>([
  [BIRTH, null, '2026-12-31', [100, 2027, 1928]],
  [BIRTH, 'DD/MM/YYYY', '2026-12-31', [100, 2027, 1928]],
  [BIRTH, '1990-05-15T00:00:00Z', '1990-05-15', [100, 2027, 1928]],
  [BIRTH, '1920-05-15', '1920-05-15', [108, 2027, 1920]],
  [EXPIRY, null, '2027-01-01', [20, 2027, 2046]],
  [ARRIVAL, null, '2027-01-01', [2, 2027, 2028]],
])('%s with %s starts at %s', (kind, text, date, [count, first, last]) => {
  const start = startOf(kind, text, now);
  const years = yearsOf(kind, now, start);
  expect(dateText(start)).toBe(date);
  expect([years.length, years[0], years.at(-1)]).toEqual([count, first, last]);
});

it('ends every month with its own last day', () => {
  // Months count from 0, so 1 is February.
  expect([2024, 2025].map((year) => daysIn({ year, month: 1, day: 1 }))).toEqual([29, 28]);
  expect(dateText(toRealDay({ year: 2025, month: 3, day: 31 }))).toBe('2025-04-30');
});

it.each([
  [BIRTH, '2026-12-31', true],
  [BIRTH, '2027-01-01', false],
  [ARRIVAL, '2026-12-31', false],
  [ARRIVAL, '2027-01-01', true],
  [EXPIRY, '2027-01-01', true],
])('%s on %s can be: %s', (kind, date, expected) => {
  expect(isPossible(kind, startOf(kind, date, now), now)).toBe(expected);
});
