/*
 * Checks the arithmetic of setpoints by tables: limits from a unit's config, the setpoint held
 * within them, single steps and the text that is read.
 */
import { limitsOf, readout, type Scale, setpointOf, stepped } from './setpoint';

const celsius = limitsOf();
const fahrenheit = limitsOf({ temperature_unit_type: 'f' });

it.each([
  [undefined, { scale: 'C', lowest: 19, highest: 30, step: 1 }],
  [
    { temperature_unit_type: 'f', max_temperature_fahrenheit: 76 },
    { scale: 'F', lowest: 60, highest: 76, step: 1 },
  ],
  [
    { temperature_unit_type: 'C', min_temperature_celsius: '16', step_temperature_celsius: 0.5 },
    { scale: 'C', lowest: 16, highest: 30, step: 0.5 },
  ],
])('a unit with %j can be set within %j', (config, limits) => {
  expect(limitsOf(config)).toEqual(limits);
});

// An unset unit gets its scale's usual value, and 85 is cut to the highest, 80.
it.each([
  [undefined, celsius, 24],
  [undefined, fahrenheit, 60],
  [85, fahrenheit, 80],
  [72, fahrenheit, 72],
  [23.5, celsius, 23.5],
])('a unit that is set to %s counts as set to it within its limits', (THERMOSTAT, limits, expected) => {
  expect(setpointOf({ THERMOSTAT }, limits)).toBe(expected);
});

/**
 * From 19 by twos the unit knows 25, 27 and 29, but not 30. One step up from 24 wants 26, halfway
 * between 25 and 27, and the lower one is expected.
 */
const odd = limitsOf({ step_temperature_celsius: 2 });
const fine = limitsOf({ step_temperature_celsius: 0.1 });
it.each([
  [24, 1, celsius, 25],
  [30, 1, celsius, 30],
  [24, 1, odd, 25],
  [29, 1, odd, 29],
  [19, -1, odd, 19],
  [19.2, 1, fine, 19.3],
] as const)('one step from %s in the direction %s', (setpoint, direction, limits, expected) => {
  expect(stepped(setpoint, direction, limits)).toBe(expected);
});

// 72 °F is 40 / 9 * 5 = 22.22, read as 22.2; 24 °C is 75.2, read as a whole 75.
it.each<[number, Scale, Scale, string]>([
  [24, 'C', 'C', '24.0'],
  [23.5, 'C', 'C', '23.5'],
  [24, 'C', 'F', '75'],
  [72, 'F', 'C', '22.2'],
  [72.5, 'F', 'F', '72.5'],
])('%s° on the scale %s reads, on the scale %s, %s', (setpoint, scale, shown, text) => {
  expect(readout(setpoint, scale, shown)).toBe(text);
});
