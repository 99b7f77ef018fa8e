/*
 * Checks how a membership number is masked and which level keys are known.
 */
import { maskedNumber, membershipLevel } from './membership-levels';

// The last four characters stay, earlier digits become stars, and other characters are kept. '123'
// has nothing before its last four, so only the separating blank is trimmed away.
it.each([
  ['4400812673', '****** 2673'],
  [4400812673, '****** 2673'],
  ['DEZ-12-345678', 'DEZ-**-** 5678'],
  ['123', '123'],
])('shows %s as %s', (number, shown) => {
  expect(maskedNumber(number)).toBe(shown);
});

// 'toString' is inherited by every plain object, so a lookup that didn't ask for own keys would
// take it for a level.
it('names the levels that it knows, by their exact keys', () => {
  expect(['GOLD', 'gold', undefined, 'toString'].map((level) => membershipLevel(level).name)).toEqual([
    'Gold',
    '-',
    '-',
    '-',
  ]);
});
