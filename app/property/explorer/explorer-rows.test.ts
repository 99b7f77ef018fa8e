/*
 * Checks how lists become rows, where a wheel rests, and how rows look around the front.
 */
import { emphasis, firstWheel, pictureOf, rowAt, secondWheel } from './explorer-rows';

const hotel = (name: string) => ({ id: name, name, image: `${name}.svg` });
/**
 * Names a row by its picture, or by its kind where it has none.
 */
const rowsOf = (rows: ReturnType<typeof firstWheel>) => rows.map((row) => pictureOf(row) ?? row.kind);

it('puts countries on the first wheel and the hotels of the one in front on the second', () => {
  const first = firstWheel({ countries: [[{ name: 'Japan', image: 'japan.svg' }, [hotel('kappa')]]] });
  expect(rowsOf(first)).toEqual(['home', 'japan.svg']);
  expect(rowsOf(secondWheel(first[1]))).toEqual(['back', 'kappa.svg']);
  expect(secondWheel(first[0])).toEqual([]);
});

it('puts the hotels of a brand without countries on one wheel', () => {
  expect(rowsOf(firstWheel({ properties: [hotel('kappa'), hotel('zeta')] }))).toEqual([
    'home',
    'kappa.svg',
    'zeta.svg',
  ]);
});

// With five rows of 40, 104 is 2.6 rows and rounds to 3, while 99 is 2.475 and rounds to 2; the
// last two lie beyond the ends and are held there.
it.each([
  [104, 3],
  [99, 2],
  [-30, 0],
  [900, 4],
])('comes to rest from %i at row %i', (offset, row) => {
  expect(rowAt(offset, 40, 5)).toBe(row);
});

// A size of 28 less 7 gives 21 / 28, the 0.75 expected here.
it('shows the row in front whole, and keeps the ends of the wheel from shrinking', () => {
  const middle = emphasis(2, 5, 40);
  expect([middle.inputRange, middle.opacity, middle.scale(28, 7)]).toEqual([
    [40, 80, 120, 160],
    [0.8, 1, 0.5, 0],
    [0.75, 1, 0.75, 0.75],
  ]);
  expect(emphasis(0, 5, 40).opacity).toEqual([1, 1, 0.5, 0]);
  expect(emphasis(4, 5, 40).scale(28, 7)).toEqual([0.75, 1, 1, 0.75]);
});
