/*
 * Checks how a preferred temperature is read from the record, written back and kept within its
 * limits.
 */
import { preferredTemperature, toRecord, within } from './preferred-temperature';

// 72 °F gives 72 / 1.8 = 40, less 18 is 22; 71 gives 39.4, rounded to 39, so 21. A temperature
// without a code is passed over for the usual 24, and 35 shows that reading doesn't apply the
// limits.
it.each([
  [{}, 24, 'C'],
  [{ temperature: 22 }, 24, 'C'],
  [{ temperature: 22.5, temperature_code: 'C' }, 22.5, 'C'],
  [{ temperature: '72', temperature_code: 'F' }, 22, 'F'],
  [{ temperature: 71, temperature_code: 'F' }, 21, 'F'],
  [{ temperature: 35, temperature_code: 'C' }, 35, 'C'],
] as const)('reads %o as %d °C, shown in %s', (loyalty, celsius, scale) => {
  expect(preferredTemperature(loyalty)).toEqual({ celsius, scale });
});

it('reads every whole degree as it was saved, on both scales', () => {
  // The degrees from 19 to 30. In Fahrenheit 19 is saved as 66, and 66 / 1.8 rounds to 37, less 18
  // is 19 again.
  const degrees = Array.from({ length: 12 }, (_, index) => 19 + index);
  for (const scale of ['C', 'F'] as const) {
    expect(degrees.map((celsius) => preferredTemperature(toRecord(celsius, scale)).celsius)).toEqual(degrees);
  }
});

it('steps within what a room can be', () => {
  expect([within(35 + 1), within(18), within(22.5 + 1)]).toEqual([30, 19, 23.5]);
});
