import { currentState } from '#/core/state/store';
import { getLocaleIdentifier } from '#/platform/locale';

function deviceLanguage(supported: readonly string[]) {
  const locale = getLocaleIdentifier();
  return supported.some((code) => locale.includes(code)) ? locale.slice(0, 2) : 'en';
}

/** The language that requests carry: the chosen one, else the signed-in user's, else the device's. */
export const existLanguage = (state = currentState()) =>
  state.language.currentLanguage ||
  state.account.info?.language ||
  deviceLanguage(Object.keys(state.language.supportedLanguages ?? {}));
