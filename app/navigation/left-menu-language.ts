import { config } from '#/core/config';
import { featureActions } from '#/core/feature-actions';
import { isStaff } from '#/core/roles';
import { currentState, getStore } from '#/core/store';
import { checkRtlLanguage } from '#/core/utils/device-tests';
import { existLanguage } from '#/i18n/exist-language';
import { languageActions, type SupportedLanguages } from '#/i18n/language-slice';
import { translate } from '#/i18n/translate';
import { showAlert } from '#/platform/alert';

/** In a company's app, whose choice of languages the menu offers: the company's, or the open hotel's. */
export type LanguageSource = 'company' | 'property' | undefined;

interface MenuLanguages {
  source: LanguageSource;
  languages: SupportedLanguages;
}

const NO_LANGUAGES: SupportedLanguages = {};

/** The languages to choose from on the main stack's screen. */
export function menuLanguages(screenName: string | undefined, { language } = currentState()): MenuLanguages {
  const { supportedLanguages, companySupportedLanguages, propertySupportedLanguages } = language;
  if (!config.enableCompanyApp) return { source: undefined, languages: supportedLanguages ?? NO_LANGUAGES };
  return screenName && screenName !== 'ExploreScroller' && propertySupportedLanguages
    ? { source: 'property', languages: propertySupportedLanguages }
    : { source: 'company', languages: companySupportedLanguages ?? NO_LANGUAGES };
}

/** Everything that was loaded in the old language is asked for again. */
function switchLanguageNow(code: string, source: LanguageSource) {
  const dispatch = getStore()?.dispatch;
  if (source === 'company') dispatch?.(languageActions.requestSetCompanyLanguage(code));
  if (source === 'property') dispatch?.(languageActions.requestSetPropertyLanguage(code));
  dispatch?.(languageActions.requestSetLanguage(code));
  dispatch?.(featureActions.autoPairRequest());
  dispatch?.(featureActions.requestBrandGuestServices());
  dispatch?.(
    config.enableCompanyApp
      ? featureActions.pullToRequest()
      : featureActions.requestPropertyGuestServices({ counter: 0, enablePolling: true }),
  );
  if (!isStaff()) dispatch?.(featureActions.requestConversations());
}

/** A language written in the other direction takes a restart, which the person is asked for. */
export function chooseLanguage(code: string, source: LanguageSource, closeMenu: () => void) {
  if (code === existLanguage()) return;
  if (!checkRtlLanguage(code)) {
    switchLanguageNow(code, source);
    closeMenu();
    return;
  }
  const restart = () => {
    getStore()?.dispatch(languageActions.requestRestartInLanguage(code));
    closeMenu();
  };
  showAlert(translate('RESTART_REQUIRED'), translate('CONFIRMATION_CHANGE_LANGUAGE'), [
    { text: translate('CANCEL'), style: 'cancel' },
    { text: 'Quit', onPress: restart },
  ]);
}
