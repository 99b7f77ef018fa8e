import { config } from '#/core/config';
import { currentState } from '#/core/state/store';
import type { LanguageLevel } from '#/i18n/change-language';
import type { SupportedLanguages } from '#/i18n/language-slice';

interface MenuLanguages {
  /** In a company's app, whose choice of languages the menu offers. */
  level?: LanguageLevel;
  languages: SupportedLanguages;
}

const NO_LANGUAGES: SupportedLanguages = {};

/** The languages to choose from on the main stack's screen. */
export function menuLanguages(screenName: string | undefined, { language } = currentState()): MenuLanguages {
  const { supportedLanguages, companySupportedLanguages, propertySupportedLanguages } = language;
  if (!config.enableCompanyApp) return { languages: supportedLanguages ?? NO_LANGUAGES };
  return screenName && screenName !== 'ExploreScroller' && propertySupportedLanguages
    ? { level: 'property', languages: propertySupportedLanguages }
    : { level: 'company', languages: companySupportedLanguages ?? NO_LANGUAGES };
}
