/*
 * Checks that each label written for a day is read back as that same day. The present is one fixed
 * late evening in December, so the January and February labels must land in the next year.
 */
import dayjs from 'dayjs';
import { dayOfLabel, labelOfDay } from './day-labels';

const now = dayjs('2026-12-20T22:30');

it.each([
  ['2026-12-20', 'Today, Dec 20'],
  ['2026-12-21', 'Tomorrow, Dec 21'],
  ['2026-12-22', 'Tue, Dec 22'],
  ['2027-01-05', 'Tue, Jan 5'],
  ['2027-02-18', 'Thu, Feb 18'],
])('writes %s as "%s", and reads it back', (date, label) => {
  expect(labelOfDay(dayjs(date), now)).toBe(label);
  expect(dayOfLabel(label, now)?.format('YYYY-MM-DD')).toBe(date);
});

it('reads a bare "Today", and nothing from other texts', () => {
  expect(dayOfLabel('Today', now)?.isSame(now, 'day')).toBe(true);
  expect(dayOfLabel('', now)).toBeUndefined();
  expect(dayOfLabel('Sat, Foo 3', now)).toBeUndefined();
});
