/*
 * Tests the price and currency helpers with fixed inputs, among them zero, NaN, a number given as
 * text and a missing code, country or language.
 */
import { currencyFormat, getLanguageCountryCode, isInt, priceFormat, symbolToCurrency } from './money';

// Rounding comes before the commas: 1234567.891 becomes 1234567.89 and then 1,234,567.89. Cents
// are written whenever the amount itself has a fraction, so 12.999 gives 13.00, not 13.
test.each([
  [0, 'THB', ''],
  [Number.NaN, 'THB', ''],
  ['100', 'THB', ''],
  [undefined, 'THB', ''],
  [1234, 'THB', 'THB 1,234'],
  [1234.5, 'THB', 'THB 1,234.50'],
  [1234567.891, '', '1,234,567.89'],
  [12.999, 'USD', 'USD 13.00'],
  [-1500, 'EUR', 'EUR -1,500'],
  [-100, undefined, '-100'],
])('%s in %s is written "%s"', (amount, code, text) => {
  expect(priceFormat(amount, code)).toBe(text);
});

test('a currency’s sign and code lead to each other; whose dollar it is depends on the country', () => {
  expect(['CNY', 'JPY', 'DOLLAR', 'CHF'].map(currencyFormat)).toEqual(['¥', '¥', 'D$', 'CHF']);
  // The yen and the yuan share this sign, so the way back can lead to one of them only.
  expect(symbolToCurrency('¥')).toBe('JPY');
  expect(['US', 'CA', 'TH', undefined].map((country) => symbolToCurrency('$', country))).toEqual([
    'USD',
    'CAD',
    'USD',
    'USD',
  ]);
  // Plain objects inherit `toString`. The lookup takes own keys alone, so the word comes back
  // unchanged instead of a function.
  expect(symbolToCurrency('toString')).toBe('toString');
});

test('a payment comes from the language’s country', () => {
  expect(['my', 'en', 'nl', undefined].map(getLanguageCountryCode)).toEqual(['MM', 'US', 'US', 'US']);
});

test('whole numbers may be negative', () => {
  expect([-2, 0, 1.5].map(isInt)).toEqual([true, true, false]);
});
