/*
 * Checks the two sort orders. Rooms compare as numbers where both are numeric, otherwise run by
 * run, so "A-05" counts as .05 and precedes 5; staff compare by character code.
 */
import { sortingRoomNumberCode, sortStaffName } from './ordering';

test.each([
  [
    ['101', '1001', 20],
    [20, '101', '1001'],
  ],
  [
    ['10A', '2A', '2'],
    ['2', '2A', '10A'],
  ],
  [
    ['A-5', 'a-05', 'A-12'],
    ['a-05', 'A-5', 'A-12'],
  ],
  [
    ['Suite', 'Lobby'],
    ['Lobby', 'Suite'],
  ],
  [
    ['2B-1', '2B'],
    ['2B', '2B-1'],
  ],
])('rooms %o stand as people count them', (rooms, sorted) => {
  expect([...rooms].sort(sortingRoomNumberCode)).toEqual(sorted);
});

test('staff stand by first name below the entry for nobody', () => {
  const staff = ['eva', 'Zoe', 'Ben'].map((first_name, user_id) => ({ user_id: user_id + 1, first_name }));
  const names = sortStaffName(staff)?.map(({ first_name }) => first_name);
  // Capitals have lower codes than small letters, so "eva" comes after "Zoe".
  expect(names).toEqual(['--- Unassigned ---', 'Ben', 'Zoe', 'eva']);
  expect(sortStaffName()).toHaveLength(1);
  expect(sortStaffName(null)).toBeNull();
});
