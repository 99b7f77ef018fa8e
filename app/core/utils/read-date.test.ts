/*
 * Compares parsed moments as milliseconds, so the result doesn't depend on the device's zone. An
 * invalid date gives NaN, which toBe accepts as equal to NaN.
 */
import { readDate } from './read-date';

const at = (iso: string) => Date.parse(iso);

// An offset is subtracted to reach UTC: 10:00 at -0330 is 13:30Z.
it.each([
  ['2027-01-02T10:00:00Z', at('2027-01-02T10:00:00Z')],
  ['2027-01-02T10:00:00.250+07:00', at('2027-01-02T03:00:00.250Z')],
  ['2027-01-02 10:00:00 UTC', at('2027-01-02T10:00:00Z')],
  ['2027-01-02 10:00 -0330', at('2027-01-02T13:30:00Z')],
  ['2027/1/2', new Date(2027, 0, 2).getTime()],
  ['2027-01-02 10:00', new Date(2027, 0, 2, 10).getTime()],
  ['2027-13-02', Number.NaN],
  ['soon', Number.NaN],
  [undefined, Number.NaN],
])('reads %s', (text, time) => {
  expect(readDate(text).getTime()).toBe(time);
});

it('takes a time without a zone for UTC where the hotel means that', () => {
  expect(readDate('2027-01-02 22:30', true).toISOString()).toBe('2027-01-02T22:30:00.000Z');
});
