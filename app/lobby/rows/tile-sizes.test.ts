/*
 * Checks the size tables through the functions that read them, for devices described as Held
 * values. Results are turned back into shares of the screen, so the expected numbers are those of
 * the tables, whatever screen the tests run with.
 */
import { getScreenHeight, getScreenWidth } from '#/theme/metrics';
import { cardSize, fixedTile, type Held, slimTile } from './tile-sizes';

/**
 * Both flags are spelled out, since wayOf would ask the running device for a missing one.
 */
const phone: Held = { isTablet: false, isIos: false };
const iPad: Held = { isTablet: true, isIos: true };
const iPadLandscape: Held = { ...iPad, isLandscape: true };
const androidTablet: Held = { isTablet: true, isIos: false };

/**
 * Divides by the sides for the same orientation that the sizes were multiplied with; rounding
 * removes floating-point remains.
 */
const shares = ({ height, width }: { height: number; width: number }, { isLandscape }: Held) => [
  Number((height / getScreenHeight(isLandscape)).toFixed(3)),
  Number((width / getScreenWidth(isLandscape)).toFixed(3)),
];

// A count of 0 expects the size for three in a line, because only one or two tiles count as few.
it.each<[string, number, Held, number[]]>([
  ['3_fixed_items', 5, phone, [0.15, 0.31]],
  ['3_fixed_items', 2, phone, [0.2, 0.2]],
  ['3_fixed_items', 0, phone, [0.15, 0.31]],
  ['3_fixed_items', 1, androidTablet, [0.25, 0.4]],
  ['3_fixed_items', 2, iPadLandscape, [0.37, 0.42]],
  ['2_fixed_items', 1, phone, [0.22, 0.47]],
  ['2_fixed_items', 4, iPad, [0.34, 0.46]],
])('gives a tile of a "%s" row of %i its size', (tag, count, held, expected) => {
  expect(shares(fixedTile(tag, count, held), held)).toEqual(expected);
});

it('gives cards and slim tiles theirs', () => {
  expect(shares(cardSize(phone), phone)).toEqual([0.37, 0.56]);
  expect(shares(cardSize(iPadLandscape), iPadLandscape)).toEqual([0.7, 0.36]);
  expect(shares(slimTile(phone), phone)).toEqual([0.05, 0.46]);
  expect(shares(slimTile(iPadLandscape), iPadLandscape)).toEqual([0.08, 0.465]);
});
