/*
 * Checks how `typographyOf` merges defaults with no brand, with a partial brand and with a brand
 * whose text is a getter, and checks the ready-made `typography` of the configured brand.
 */
import { typography, typographyOf } from './typography';
import { normalize } from './typography-scale';

test('a brand without type of its own gets the usual one', () => {
  const { type, transform, paddingFont, style } = typographyOf();
  expect(new Set(Object.values(type)).size).toBe(1);
  expect(transform.title).toBe('none');
  expect(paddingFont.xxxxLarge).toEqual({});
  expect(style.lobby.topBar).toEqual({ fontWeight: 'normal' });
});

test("a brand's faces and sizes reach the default styles; its own styles replace whole groups", () => {
  const { type, style } = typographyOf({
    type: { normal: 'Brand' },
    size: { $instruction: 99 },
    style: { lobby: { promoSubTitle: { fontSize: 1 } }, buttonPreset: 'RECTANGLE_BUTTON' },
  });
  expect(type.title).not.toBe('Brand');
  // 99 arrives unchanged: a brand's sizes are merged as given, so a set has to scale its own.
  expect(style.instruction).toEqual({ fontFamily: 'Brand', fontSize: 99 });
  // The default `topBar` is gone, since the group is replaced and not merged.
  expect(style.lobby).toEqual({ promoSubTitle: { fontSize: 1 } });
  expect(style.popupMessage.subtitle).toEqual({ fontFamily: 'Brand' });
  expect(style.buttonPreset).toBe('RECTANGLE_BUTTON');
});

test('this build wears the type of Solvera', () => {
  const { type, size, style } = typography;
  expect(type.title).toContain('Raleway-Light');
  // The first size is the brand's, the second a default that its set leaves out.
  expect(size).toMatchObject({ $xLarge: normalize(18), $mediumSmall: normalize(8) });
  expect(style.lobby.topBar).toEqual({ fontSize: normalize(18) });
  expect(style.tremonaPrivacyOptions).toBe(true);
});

test('texts are read when they are asked for, so that they follow the language', () => {
  let spoken = 'APPLY';
  const brand = {
    get unpairButtonName() {
      return spoken;
    },
  };
  const { style } = typographyOf({ style: brand });
  // Changed after the merge, so a text copied during it would still read 'APPLY'.
  spoken = 'APPLIQUER';
  expect(style.unpairButtonName).toBe('APPLIQUER');
});
