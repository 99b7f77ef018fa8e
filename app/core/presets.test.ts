/*
 * Pins how presets are looked up: which level wins, which empty values count as an answer, and
 * what a malformed entry leads to. Plain lookups get bare records, while readers of app state get
 * a state built by stateWith as their argument. Two tests change something shared, the config and
 * the clock, and put it back in their last step.
 */
import { config } from './config';
import {
  checkConfigPushToTalk,
  getCheckinDateWithPreset,
  getFromPreset,
  getHighlightColor,
  getPresetByKey,
  isMultipleAccounts,
  isPresetBrandScrollWheel,
  otaEmailList,
} from './presets';
import { stateWith } from './utils/test-state';

/**
 * getFromPreset turns "app_home_" in this key into "app_brand_", which gives BRAND_KEY, so both
 * must keep the same ending.
 */
const KEY = 'app_home_text_top_nav';
const BRAND_KEY = 'app_brand_text_top_nav';

test.each([
  ['a brand’s false is an answer', true, { [BRAND_KEY]: false, [KEY]: '#DBDBDB' }, false],
  ['a brand’s empty text is none', true, { [BRAND_KEY]: '', [KEY]: '#DBDBDB' }, '#DBDBDB'],
  ['a hotel never asks for the brand’s key', false, { [BRAND_KEY]: '#000000' }, undefined],
  ['a hotel’s false is no answer', false, { [KEY]: false }, undefined],
  ['no presets', true, undefined, undefined],
])('getFromPreset: %s', (_case, isBrandLevel, presets, value) => {
  expect(getFromPreset(isBrandLevel, presets, KEY)).toBe(value);
});

// Any falsy value is passed over, so false gives way to the brand and 0 to the fallback, but the
// text 'false' is truthy and wins.
test.each([
  [{ [KEY]: false }, { [KEY]: '#BCBCBC' }, '#BCBCBC'],
  [{ [KEY]: 'false' }, { [KEY]: '#BCBCBC' }, 'false'],
  [{ [KEY]: 0 }, undefined, 'fallback'],
])('getPresetByKey: the hotel %o before the brand %o', (property, brand, value) => {
  expect(getPresetByKey(property, brand, KEY, 'fallback')).toBe(value);
});

test('a travel agency’s address is known by the first pattern that fits; a broken pattern fits nothing', () => {
  // '(' makes RegExp throw and the empty record has no regex, so both count as no match and the
  // search goes on to the third.
  const presets = { pmsconfig_ota_email_list: [{ regex: '(' }, {}, { regex: '@guest\\.agency\\.example$' }] };
  expect(otaEmailList('x1@guest.agency.example', presets)).toBe(false);
  expect(otaEmailList('guest@example.com', presets)).toBe(true);
  expect(otaEmailList('x1@guest.agency.example', {})).toBe(true);
});

test('a room control flashes only when that is on and has a colour', () => {
  const animation = (value: object) => ({ app_feature_lighting_panel_highlight_animation: value });
  expect(getHighlightColor(animation({ enable: true, color: 'gold' }))).toBe('gold');
  expect(getHighlightColor(animation({ enable: false, color: 'gold' }))).toBeUndefined();
  expect(getHighlightColor()).toBeUndefined();
});

test('push-to-talk is the brand’s choice until a hotel is open', () => {
  const presets = { app_feature_group_chat_config: { enable_push_to_talk: true } };
  expect(checkConfigPushToTalk(stateWith({ brand: { presets } }))).toBe(true);
  // An empty record is not nullish, so the lookup stops at the hotel and the brand's true is not
  // read.
  expect(checkConfigPushToTalk(stateWith({ brand: { presets }, property: { presets: {} } }))).toBe(false);
});

test('the scroll wheel is for apps of several hotels', () => {
  const state = stateWith({ brand: { presets: { app_brand_explore_scroll_wheel: true } } });
  expect(isPresetBrandScrollWheel(state)).toBe(true);
  // The config object is shared by the tests here, so the flag is set back below.
  config.enableSinglePropertyBrandApp = true;
  expect(isPresetBrandScrollWheel(state)).toBe(false);
  config.enableSinglePropertyBrandApp = false;
});

test('several accounts: a loyalty sign-in with profiles to choose from', () => {
  // Only the list's length counts, so one empty profile is enough.
  const account = { info: { id: 1, user_loyalty: { extra_data: { profile_list: [{}] } } } };
  const signedInWith = (app_authentication_type: string) =>
    stateWith({ account, brand: { presets: { app_authentication_type } } });
  expect(['DEZ', 'Cendyn', 'SynXis'].map((type) => isMultipleAccounts(signedInWith(type)))).toEqual([
    true,
    true,
    false,
  ]);
});

test('bookings start on the hotel’s day, else today', () => {
  // Date counts months from 0, so 2 is March.
  vi.useFakeTimers({ now: new Date(2027, 2, 5, 12) });
  expect(getCheckinDateWithPreset(stateWith({}))).toBe('05/03/2027');
  const presets = { app_booking_start_date: '01/06/2027' };
  expect(getCheckinDateWithPreset(stateWith({ property: { presets } }))).toBe('01/06/2027');
  vi.useRealTimers();
});
