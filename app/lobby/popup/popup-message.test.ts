/*
 * Pins down how a popup's text is split into title and body, and how wide its buttons are by type
 * and count.
 */
import { buttonWidth, titleAndBody } from './popup-message';

it.each([
  ['<h1>Tonight<h1>Come up', { title: 'Tonight', body: 'Come up' }],
  ['before<h1>Tonight<h1>Come up<h1>after', { title: 'Tonight', body: 'Come up' }],
  ['<h1>Tonight', { title: 'Tonight', body: '' }],
  ['Come up', { title: '', body: 'Come up' }],
  [undefined, { title: '', body: '' }],
])('reads %j', (text, parts) => expect(titleAndBody(text)).toEqual(parts));

// toBe compares exactly, so the last case spells out the division and not a rounded 31.67.
it.each([
  ['link', 1, 98],
  ['dismiss', 2, 48],
  ['link', 3, 47.5],
  ['dismiss', 3, 98],
  ['link', 4, 95 / 3],
])('gives a button of the type %s, one of %i, its width', (type, count, width) => {
  expect(buttonWidth({ type }, count)).toBe(width);
});
