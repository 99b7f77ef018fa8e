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
  expect(glyphOf(type, name)).toHaveLength(1);
});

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
  expect(screen.getAllByRole('img')).toHaveLength(1);
  expect(screen.getByRole('img', { name: 'Browser' })).toBeTruthy();
});
