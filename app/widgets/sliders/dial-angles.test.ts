/*
 * Checks the dial's geometry both ways: from a point to a value, and from a value back to its
 * point.
 */
import { pointOf, valueAt } from './dial-angles';

const room = { min: 19, max: 30, step: 1 };

// Straight above is half of the way: 19 + 5.5 = 24.5, rounded to 25. With steps of 2, 24 lies
// between 23 and 25, and the lower wins.
it.each([
  ['straight above', 0, -100, room, 25],
  ['far left', -100, 0, room, 21],
  ['far right', 100, 0, room, 28],
  ['just left of straight down', -1, 100, room, 19],
  ['just right of it', 1, 100, room, 30],
  ['between two steps', 0, -100, { min: 19, max: 29, step: 2 }, 23],
  ['above, where no whole number can be chosen', 0, -100, { min: 16.5, max: 27.5, step: 1 }, 21.5],
  ['above, where halves can be chosen too', 0, -100, { min: 16, max: 29, step: 0.5 }, 23],
])('a finger %s chooses a value', (_, x, y, range, expected) => {
  expect(valueAt(x, y, range)).toBe(expected);
});

it('stands a value where a finger would choose it', () => {
  for (const value of [19, 22, 25, 30]) {
    const { x, y } = pointOf(value, 80, room);
    expect([valueAt(x, y, room), Math.round(Math.hypot(x, y))]).toEqual([value, 80]);
  }
});
