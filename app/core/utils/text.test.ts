/*
 * Tables of inputs and results pin the text helpers and the thousands separator, including the odd
 * shapes that names, colours and labels arrive in.
 */
import { thousandSeparators } from './numbers';
import { checkItemSelection, convertMrAndMs, setRgbaTransparent, truncateText } from './text';

test.each([
  ['Mr. Smith', 'Mr. Smith'],
  ['Mrs.Smith', 'Mrs. Smith'],
  ['Ms Lee', 'Ms.  Lee'],
  ['Miss. Lee', 'Miss. Lee'],
  ['null Smith', ' Smith'],
  ['Anna Smith', 'Anna Smith'],
  // Names that only look as if they held a title
  ['Dr. Mrs', 'Dr. Mrs'],
  ['Mrozek', 'Mrozek'],
  ['Amri', 'Amri'],
  [undefined, ''],
])('the title of %s', (name, shown) => {
  expect(convertMrAndMs(name)).toBe(shown);
});

test.each([
  [999, '999'],
  [1000, '1,000'],
  ['1234567', '1,234,567'],
  ['A1000', 'A1,000'],
  [0, '0'],
  [undefined, undefined],
])('thousands of %s', (value, shown) => {
  expect(thousandSeparators(value)).toBe(shown);
});

// Colour parts are still text when the fallback to 1 is applied, so a "0" counts as present and
// black stays black; an alpha given in neither place becomes 1.
test.each([
  ['rgba(0,0,0,0.5)', '0.2', 'rgba(0, 0, 0, 0.2)'],
  ['rgba(1, 2, 3)', undefined, 'rgba(1, 2, 3, 1)'],
  ['rgb(1,2,3)', '0.2', 'rgb(1,2,3)'],
  ['#ffffff', '0.2', '#ffffff'],
])('%s with alpha %s', (color, alpha, result) => {
  expect(setRgbaTransparent(color, alpha)).toBe(result);
});

// The limit counts the kept characters without the dots: "123456" cut at 5 comes out 8 long.
test('labels lose their quantities, long texts their end', () => {
  expect(checkItemSelection('Coffee (2), Tea (12)')).toBe('Coffee , Tea ');
  expect(truncateText('12345', 5)).toBe('12345');
  expect(truncateText('123456', 5)).toBe('12345...');
});
