/*
 * Pins down how the date and time helpers turn clock times, written dates and durations into what
 * is shown or compared. Most cases are tables of input and expected text, including input that
 * can't be converted. The time zone cases pass a hotel's state and compare whole seconds since the
 * epoch.
 */
import {
  addTimeFormat,
  change24To12Time,
  changeMinutesToTime,
  convertDateFormat,
  formatDate,
  getMembershipExp,
  getTimeWithTimeZone,
  hoursToDays,
  isTimeInsideRangeTime,
  timeConvert12Hours,
} from './dates';
import { stateWith } from './test-state';

// An hour with one digit and the hour 24 come back unchanged.
test.each([
  ['00:30', '12:30 am'],
  ['12:00', '12:00 pm'],
  ['13:05', '1:05 pm'],
  ['9:30', '9:30'],
  ['24:00', '24:00'],
])('%s on the 12-hour clock', (time, shown) => {
  expect(timeConvert12Hours(time)).toBe(shown);
});

test('times made of numbers', () => {
  expect(addTimeFormat(9, 5)).toBe('09:05');
  expect(change24To12Time(9, 5)).toBe('9:05 am');
  // Minutes count from midnight, as a number or as text: 540 / 60 is 9:00, and 1439 is 23 × 60 +
  // 59.
  expect(changeMinutesToTime('540', 1439)).toEqual({ startTime: '9:00 am', endTime: '11:59 pm' });
  expect(changeMinutesToTime()).toEqual({ startTime: '12:00 am', endTime: '12:00 am' });
});

// The day stays as written: the second row is already 1 January in UTC but still shows 31
// December.
test.each([
  ['2024-03-05', '05 Mar 2024'],
  ['2024-12-31T23:30:00-08:00', '31 Dec 2024'],
  ['', ''],
])('the day written in %s', (text, shown) => {
  expect(formatDate(text)).toBe(shown);
});

// 31 February doesn't exist, so that text is returned as it came, like 'soon'.
test.each([
  ['05/03/2024', undefined, undefined, '05 Mar 2024'],
  ['31/02/2024', undefined, undefined, '31/02/2024'],
  ['2024-03-05', 'YYYY-MM-DD', 'DD/MM/YYYY', '05/03/2024'],
  ['soon', undefined, undefined, 'soon'],
])('%s in another pattern', (text, from, to, shown) => {
  expect(convertDateFormat(text, from, to)).toBe(shown);
});

test('the hotel’s clock decides, summer time included', () => {
  const hotelIn = (full_time_zone?: string) => stateWith({ property: { info: { id: 12, full_time_zone } } });
  const seconds = (iso: string) => Date.parse(iso) / 1000;
  expect(getTimeWithTimeZone('2024-01-01 09:00:00', hotelIn('Asia/Bangkok'))).toBe(seconds('2024-01-01T02:00:00Z'));
  expect(getTimeWithTimeZone('2024-07-01 09:00:00', hotelIn('Europe/Rome'))).toBe(seconds('2024-07-01T07:00:00Z'));

  // Without a usable zone the result is the present time, with 5,000,999 ms cut down to 5000 s,
  // not rounded up.
  vi.useFakeTimers({ now: 5_000_999 });
  for (const zone of [undefined, 'Nowhere/At_All']) {
    expect(getTimeWithTimeZone('2024-01-01 09:00:00', hotelIn(zone))).toBe(5000);
  }
  vi.useRealTimers();
});

test('membership and session times', () => {
  // Days are rounded with halves going up: 36 hours are 1.5 days and give 2, 12 give 1, 11 give 0.
  expect([36, 12, 11, '48'].map(hoursToDays)).toEqual([2, 1, 0, 2]);
  expect(getMembershipExp('2027-03-05')).toBe('05/03/2027');
  expect(getMembershipExp('never', 'No end')).toBe('No end');
  // Both ends of the range are excluded.
  expect([1, 2, 3].map((value) => isTimeInsideRangeTime(1, 3, value))).toEqual([false, true, false]);
});
