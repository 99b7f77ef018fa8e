/*
 * Checks that a brand is found by its exact name only: lower case or a space at the end gives the
 * plain defaults. `borderGray` stands for the colours that a matching brand leaves alone.
 */
import { paletteOf } from './color';

test('a brand changes some colours, by its exact name only', () => {
  const base = paletteOf('');
  expect(paletteOf('solvera hotels')).toEqual(base);
  expect(paletteOf('Solvera Hotels ')).toEqual(base);
  expect(paletteOf('Solvera Hotels')).toMatchObject({
    primary: '#2C2C2D',
    appBrandColorPrimary: '#2C2C2D',
    appBrandMenuHoverIcon: '#B3A258',
    appBrandMenuHoverText: '#B3A258',
    leftMenuTextRoom: '#A48E81',
    borderGray: base.borderGray,
  });
});
