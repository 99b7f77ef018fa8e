/*
 * Sets the two e-mail tests side by side, guards them against slow matching, and pins which
 * characters passwords and names are checked for.
 */
import { checkEmail, checkEmailFull, containsSpecialChar, noSpecialCharAndNumber } from './validation';

// The stricter test wants a last label of two or three characters, so "hotel" without a dot and
// ".info" pass the first test alone.
test.each([
  ['guest@example.com', true, true],
  ['first.last+stay@mail.example.co.uk', true, true],
  ['guest@hotel', true, false],
  ['guest@example.info', true, false],
  ['guest@-example.com', false, false],
  ['guest', false, false],
  ['', false, false],
])('%s is an e-mail address: %s, by the stricter test: %s', (text, isEmail, isFullEmail) => {
  expect([checkEmail(text), checkEmailFull(text)]).toEqual([isEmail, isFullEmail]);
});

test('a text made to keep the test busy is answered at once', () => {
  const start = performance.now();
  // The closing "!" fits neither domain pattern, so a match fails late, where a careless pattern
  // would retry countless splits. The time limit covers the eight checks together.
  for (const unit of ['a', 'a.', 'a-', '1']) {
    const text = unit.repeat(50_000 / unit.length);
    expect(checkEmailFull(`${text}@${text}!`)).toBe(false);
    expect(checkEmail(`${text}@${text}!`)).toBe(false);
  }
  expect(performance.now() - start).toBeLessThan(500);
});

test('passwords need a special character, names have none', () => {
  // A space counts as special here, while "~" and "`" do not.
  expect(['Abc123~`', 'Abc 123', 'Abc\\123', 'Abc_123'].map(containsSpecialChar)).toEqual([false, true, true, true]);
  expect(['Anna Maria', "O'Neil", 'Anna2', 'Ann~a'].map(noSpecialCharAndNumber)).toEqual([undefined, "'", '2', '~']);
});
