/*
 * Covers the list helpers at their edges: empty ranges and lists, ties, duplicates and values that
 * aren't there.
 */
import { arrayRange, findNearValue, removeDuplicateId, removeItemOfArray } from './lists';

test('a thermostat’s range, and the step nearest to a temperature', () => {
  expect(arrayRange(16, 18, 0.5)).toEqual([16, 16.5, 17, 17.5, 18]);
  // The computed length is 16 - 30 + 1 = -13, which Array.from treats as zero.
  expect(arrayRange(30, 16, 1)).toEqual([]);
  expect(findNearValue([20, 21], 20.5)).toBe(20);
  expect(findNearValue([20, 21, 22], 21.6)).toBe(22);
  expect(findNearValue([], 21.6)).toBe(21.6);
});

test('lists keep the first of equal records and lose one item at a time', () => {
  const [first, second, third] = [{ id: 1 }, { id: 2 }, { id: 1 }];
  expect(removeDuplicateId([first, second, third], 'id')).toEqual([first, second]);
  const list = ['a', 'b', 'a'];
  expect(removeItemOfArray(list, 'a')).toBe(list);
  // The list already lost its first "a" above, since the helper changes the array it is given.
  expect(removeItemOfArray(list, 'c')).toEqual(['b', 'a']);
});
