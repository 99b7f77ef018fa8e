/*
 * Checks which rows are drawn at the ends and in the middle of lists.
 */
import { rowsAround } from './rows-around';

const rows = (count: number, height = 50) => Array(count).fill(height);

it.each([
  ['the end of a long list', rows(5000), 0, { from: 0, to: 60 }],
  ['its middle', rows(5000), 100_000, { from: 1970, to: 2060 }],
  ['its beginning', rows(5000), 249_000, { from: 4950, to: 5010 }],
  ['high rows', rows(5000, 1000), 10_000, { from: 0, to: 20 }],
  ['a short list, and one more', rows(3), 0, { from: 0, to: 10 }],
  ['a full step, and one more', rows(10), 0, { from: 0, to: 20 }],
])('draws around %s', (_, heights, place, span) => {
  // With a screen of 1000, place 100,000 reaches from 98,500 to 102,500, so 1970 to 2051, rounded
  // out to 2060.
  expect(rowsAround(heights, place, 1000)).toEqual(span);
});
