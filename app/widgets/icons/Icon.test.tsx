/*
 * Checks that names lead to the right glyphs, and that an icon is drawn and announced only when it
 * should be. The first tables ask glyphOf directly; the others render the component.
 */
import { render, screen } from '@testing-library/react';
import { glyphOf } from './glyphs';
import { Icon, type IconType } from './Icon';

it.each<[IconType, string, string]>([
  ['font-awesome', 'fa-id-badge', 'id-badge'],
  ['ion-icon', 'ios-close', 'close'],
  ['ion-icon', 'md-volume-off', 'volume-off'],
  ['ion-icon', 'ios-arrow-back', 'chevron-back'],
])('finds the %s glyph "%s" under its present name', (type, name, present) => {
  expect(glyphOf(type, name)).toBe(glyphOf(type, present));
  // Two unknown names would both give the same empty result and pass the line above; the length
  // shows that a glyph was found.
  expect(glyphOf(type, name)).toHaveLength(1);
});

// By day a code is mostly 60,000 plus its number, by night 61,000 plus it. The exceptions are
// 500-n and 962-n, which use the day range, and 951, which is drawn as 800.
it.each([
  ['800', 60_800],
  ['800-n', 61_800],
  ['500-d', 60_500],
  ['500-n', 60_500],
  ['802-n', 61_802],
  ['951', 60_800],
  ['951-n', 61_800],
  ['962-n', 60_962],
])('draws the weather %s', (name, character) => {
  expect(glyphOf('weather', name)).toBe(String.fromCodePoint(character));
});

// "constructor" exists on every plain object, so a bare lookup would find something for it.
it.each(['no-such-glyph', 'constructor', '', undefined, null])('draws nothing for the name %j', (name) => {
  const { container } = render(<Icon name={name} size={20} />);
  expect(container.innerHTML).toBe('');
});

it('is silent unless it speaks for itself', () => {
  render(
    <>
      <Icon name="bars" size={20} />
      <Icon name="globe" size={20} accessibilityLabel="Browser" />
    </>,
  );
  // Both icons are rendered but one is found: without a label an icon is hidden and has no role.
  expect(screen.getAllByRole('img')).toHaveLength(1);
  expect(screen.getByRole('img', { name: 'Browser' })).toBeTruthy();
});
