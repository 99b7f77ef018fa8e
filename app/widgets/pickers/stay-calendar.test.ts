/*
 * Checks the range, the opening day, the neighbouring months and the week layout of the stay
 * calendar, all against one fixed `now`.
 */
import dayjs from 'dayjs';
import { monthsAround, stayCalendar, weeksOf } from './stay-calendar';

/**
 * Late in the evening, so that a range counted from the hour instead of the day would show.
 */
const now = dayjs('2027-01-10T22:00');
const stay = { checkIn: '28/01/2027', checkOut: '02/02/2027' };
const text = (day?: dayjs.Dayjs) => day?.format('YYYY-MM-DD');

it.each([
  ['an arrival from today on', { ...stay, pickerStatus: 'checkin' }, ['2027-01-10', '2027-01-28']],
  ['a departure from tomorrow on', { ...stay, pickerStatus: 'checkout' }, ['2027-01-11', '2027-02-02']],
  [
    'a departure after the day of arrival',
    { ...stay, pickerStatus: 'checkout', selectedMinDate: dayjs('2027-01-31') },
    ['2027-02-01', '2027-02-02'],
  ],
  ['unreadable days as none', { pickerStatus: 'checkin', checkIn: 'soon' }, ['2027-01-10', '2027-01-10']],
])('takes %s', (_what, given, days) => {
  const { first, last, start } = stayCalendar(given, now);
  expect([first, start].map(text)).toEqual(days);
  expect(text(last)).toBe('2028-01-10');
});

// 335 days after 10 January 2027 is 11 December: that month still begins before it, January 2028
// doesn't.
it.each([
  ['2027-01-10', false, true],
  ['2027-02-28', true, true],
  ['2027-12-31', true, true],
  ['2028-01-01', true, false],
])('around %s there are months before: %s, after: %s', (month, before, after) => {
  expect(monthsAround(dayjs(month), now)).toEqual({ before, after });
});

// February 2027 begins on a Monday, so one blank and 28 days need five weeks.
it('lays a month out in weeks', () => {
  const weeks = weeksOf(dayjs('2027-02-14')).map((week) => week.map((day) => day?.date() ?? '·').join(' '));
  expect(weeks).toEqual([
    '· 1 2 3 4 5 6',
    '7 8 9 10 11 12 13',
    '14 15 16 17 18 19 20',
    '21 22 23 24 25 26 27',
    '28 · · · · · ·',
  ]);
});
