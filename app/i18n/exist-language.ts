import { isFixedDevice } from '#/core/meta-info-slice';
import { currentState } from '#/core/state/store';
import { checkRtlLanguage } from '#/core/utils/device-tests';
import { getLocaleIdentifier } from '#/platform/locale';

function deviceLanguage(supported: readonly string[]) {
  const locale = getLocaleIdentifier();
  return supported.some((code) => locale.includes(code)) ? locale.slice(0, 2) : 'en';
}

/** One that is written the other way round takes a restart, which on their own phone only the person asks for. */
function accountLanguage(state = currentState()) {
  const { language } = state.account.info ?? {};
  return language && (isFixedDevice(state) || !checkRtlLanguage(language)) ? language : undefined;
}

/** The language that requests carry: the chosen one, else the signed-in user's, else the device's. */
export const existLanguage = (state = currentState()) =>
  state.language.currentLanguage ||
  accountLanguage(state) ||
  deviceLanguage(Object.keys(state.language.supportedLanguages ?? {}));
