/*
 * Checks how the presets of hotel, brand and company turn into colours, button styles and
 * switches. `stateOf` builds a small state that is handed to the functions directly, so the
 * store's current state isn't consulted. One test also flips a flag in the shared `config` and has
 * to put it back.
 */
import { config } from '#/core/config';
import type { Presets } from '#/core/records';
import type { RootState } from '#/core/state/root';
import { color } from './color';
import {
  buttonStylePreset,
  getUsePreset,
  hotelColor,
  isEnableBirthday,
  replacePresetsPropertyToCompany,
  setBackgroundColorPreset,
  setControllerButtonColorPreset,
} from './preset-looks';
import { typography } from './typography';

/**
 * Only these three slices exist, hence the cast through `unknown`; a function that reads another
 * slice would fail on undefined. A level that isn't given has undefined presets.
 */
const stateOf = (presets: { property?: Presets; brand?: Presets; company?: Presets }) =>
  ({
    property: { presets: presets.property },
    brand: { presets: presets.brand },
    company: { presets: presets.company },
  }) as unknown as RootState;

// A missing style is treated like 'none'. The last row shows that case counts: 'Round' isn't a
// known style.
test.each([
  [undefined, typography.style.buttonPreset],
  ['none', typography.style.buttonPreset],
  ['round', 'ROUNDED_BUTTON'],
  ['square', 'SQUARE_BUTTON'],
  ['small corner radius', 'SQUARE_ROUNDED_BUTTON'],
  ['Round', ''],
])('call-to-action buttons: %s', (look, preset) => {
  expect(buttonStylePreset(stateOf({ brand: { app_brand_call_to_acton_button_style: look } }))).toBe(preset);
});

test("a page takes its background from its hotel or from the brand, where false is the brand's answer", () => {
  const home = 'app_home_global_background_color';
  const brand = 'app_brand_global_background_color';
  const hotelPage = { resource_type: 'Property' } as const;
  expect(setBackgroundColorPreset(hotelPage, stateOf({ property: { [home]: 'red' }, brand: { [home]: 'blue' } }))).toBe(
    'red',
  );
  // A hotel's page doesn't fall back to the brand, even where the hotel has no presets.
  expect(setBackgroundColorPreset(hotelPage, stateOf({ brand: { [home]: 'blue' } }))).toBeUndefined();
  expect(setBackgroundColorPreset(null, stateOf({ brand: { [home]: 'blue' } }))).toBe('blue');
  // The brand's own key goes before the `app_home_` key in the same presets; the next case shows
  // that false there is an answer and not a gap.
  expect(setBackgroundColorPreset({}, stateOf({ brand: { [home]: 'blue', [brand]: 'green' } }))).toBe('green');
  expect(setBackgroundColorPreset({}, stateOf({ brand: { [home]: 'blue', [brand]: false } }))).toBe(false);
});

test("a room control's buttons never take a brand's colour", () => {
  const brand = { app_home_primary_color: 'blue' };
  const property = { app_home_primary_color: 'red' };
  // The hotel has no `app_home_controller_button_color`, so its primary colour is the second
  // choice; `color.primary` is the last.
  expect(setControllerButtonColorPreset(stateOf({ property, brand }))).toBe('red');
  expect(setControllerButtonColorPreset(stateOf({ brand }))).toBe(color.primary);
});

test("in a company's app its colours go over a hotel's, also where it has none", () => {
  const presets = { app_home_row_bg_color: 'red', app_home_menu_bg_color: 'red', app_home_other: 'red' };
  const state = stateOf({ company: { app_home_menu_bg_color: 'blue' } });
  // With the flag off the company's colours are ignored and the very same object comes back, which
  // `toBe` verifies.
  expect(replacePresetsPropertyToCompany(presets, state)).toBe(presets);

  config.enableCompanyApp = true;
  // Runs even when an expectation below fails, so the flag can't leak into later tests.
  onTestFinished(() => {
    config.enableCompanyApp = false;
  });
  expect(replacePresetsPropertyToCompany(presets, stateOf({}))).toBe(presets);
  // The company lacks `app_home_row_bg_color`, and still the hotel's 'red' doesn't survive;
  // `app_home_other` isn't among the company's keys and does.
  expect(replacePresetsPropertyToCompany(presets, state)).toMatchObject({
    app_home_row_bg_color: '',
    app_home_menu_bg_color: 'blue',
    app_home_other: 'red',
  });
});

test("one level's keys become neutral", () => {
  const presets = { app_home_text: '1', app_brand_text: '2', nested: { app_home_text: 'see app_home_text' } };
  // The keys are replaced in the JSON text, so nested keys and texts change too. A null level
  // counts as the hotel's.
  expect(getUsePreset(null, presets)).toEqual({
    app_use_text: '1',
    app_brand_text: '2',
    nested: { app_use_text: 'see app_use_text' },
  });
  expect(getUsePreset(true, presets)).toMatchObject({ app_home_text: '1', app_use_text: '2' });
  expect(getUsePreset(true, null)).toBeNull();
});

test("a pre-check-in page's switch is on when it holds anything but nothing", () => {
  const page = (enable_date_of_birth: unknown) => ({
    data: { guest_detail: { personal_information: { enable_date_of_birth } } },
  });
  // The stored value itself is returned, not true; the string '0' is truthy and therefore on.
  expect(isEnableBirthday(page('0'))).toBe('0');
  for (const off of [false, '', 0, undefined]) expect(isEnableBirthday(page(off))).toBe(false);
  expect(isEnableBirthday({ data: {} })).toBe(false);
  expect(isEnableBirthday(undefined)).toBe(false);
});

test.each([
  [undefined, 'black'],
  [{}, undefined],
  [{ key: 'red' }, 'red'],
])('an element takes from the presets %j the colour %s', (presets, expected) => {
  // An empty object still counts as presets, so the second row gets no fallback.
  expect(hotelColor(presets, 'key', 'black')).toBe(expected);
});
