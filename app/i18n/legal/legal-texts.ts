import { getCurrentLanguage, type LanguageCode } from '#/i18n/translate';

export type LegalKey =
  | 'TERMS_OF_SERVICE_DETAIL'
  | 'TERMS_OF_SERVICE_DETAIL_2'
  | 'TERMS_OF_SERVICE_DETAIL_3'
  | 'TERMS_OF_SERVICE_DETAIL_4'
  | 'PRIVACY_POLICY_DETAIL'
  | 'PRIVACY_POLICY_DETAIL_2'
  | 'PRIVACY_POLICY_DETAIL_3'
  | 'PRIVACY_POLICY_DETAIL_4'
  | 'PRIVACY_POLICY_DETAIL_5'
  | 'TABLE_POLICY';

/** Markdown; double braces name what the brand fills in. */
export type LegalTexts = Record<LegalKey, string>;

const en = async () => (await import('./solvera/en')).en;

/** A language's texts are read when somebody wants to read them. English stands in for the others. */
const tables: Partial<Record<LanguageCode, () => Promise<LegalTexts>>> = {
  en,
  fr: async () => (await import('./solvera/fr')).fr,
  ar: async () => (await import('./solvera/ar')).ar,
};

export const readLegalTexts = (language = getCurrentLanguage()) => (tables[language] ?? en)();
