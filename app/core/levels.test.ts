/*
 * Checks how the level above a hotel, the language checks and the chat's data depend on the kind
 * of app. Each test builds a state with `stateWith` and turns `config.enableCompanyApp` on where
 * it needs a company's app.
 */
import { config } from './config';
import {
  checkCompanySupportedLanguages,
  checkPropertySupportedLanguages,
  getSmoochAppId,
  openChatData,
  switchLevelPresets,
} from './levels';
import { stateWith } from './utils/test-state';

// `config` is one shared object, so a flag left on would reach the next test.
afterEach(() => {
  config.enableCompanyApp = false;
});

/**
 * `languages('en', 'fr')` gives `supported_languages: { en: 'en', fr: 'fr' }`; only the keys
 * matter to the checks.
 */
const languages = (...codes: string[]) => ({
  info: { id: 1, supported_languages: Object.fromEntries(codes.map((code) => [code, code])) },
});

test('a brand’s app reads the brand, a company’s app the company', () => {
  const state = stateWith({ company: { presets: { of: 'company' } } });
  expect(switchLevelPresets(state)).toBeUndefined();
  config.enableCompanyApp = true;
  expect(switchLevelPresets(state)).toEqual({ of: 'company' });
});

test('a company’s app notices that the page to open doesn’t speak its language', () => {
  const state = stateWith({
    language: { currentLanguage: 'fr' },
    company: languages('en', 'fr'),
    property: languages('en'),
  });
  const answers = (of = state) => [checkCompanySupportedLanguages(of), checkPropertySupportedLanguages(of)];
  // A brand's app answers false whatever the languages are, even though the hotel lacks French.
  expect(answers()).toEqual([false, false]);
  config.enableCompanyApp = true;
  expect(answers()).toEqual([false, true]);
  // No hotel languages are given here, which counts as lacking the current one.
  expect(answers(stateWith({ company: languages('en') }))).toEqual([true, true]);
});

test('a chat opens with the hotel, and with the build’s own app id when the hotel has none', () => {
  const ids = { android_id: 'for-android', ios_id: 'for-ios' };
  expect(getSmoochAppId({ smooch_app_id: 'any', smooch_integrations: ids })).toBe('for-android');
  // An empty `smooch_integrations` still takes precedence, so `smooch_app_id` isn't used instead.
  expect(getSmoochAppId({ smooch_app_id: 'any', smooch_integrations: {} })).toBeUndefined();

  const brand = { info: { id: 6, name: 'Solvera Hotels' } };
  expect(openChatData(stateWith({ brand }))).toEqual({
    smoochAppId: config.smoochIntegrationsAndroid,
    smoochUserId: '',
    smoochJwtToken: '',
    smoochConversationHeader: 'Solvera Hotels',
  });
  const property = { info: { id: 12, smooch_app_id: 'hotel', smooch_user_jwt: 'pass' } };
  // The hotel has no name here, and the header stays empty: the brand's name steps in only when
  // there is no hotel at all.
  expect(openChatData(stateWith({ brand, property, account: { info: { id: 7 } } }))).toEqual({
    smoochAppId: 'hotel',
    smoochUserId: '7',
    smoochJwtToken: 'pass',
    smoochConversationHeader: '',
  });
});
