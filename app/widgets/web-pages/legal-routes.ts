import type { LegalKey } from '#/i18n/legal/legal-texts';
import type { TranslationKey } from '#/i18n/translate';

interface LegalPage {
  /** Read as one text. */
  texts: LegalKey[];
  /** The second is for brands whose guests sign in with a loyalty account. */
  title: TranslationKey | [TranslationKey, TranslationKey];
  /** Where the page opens if the brand keeps it on a site of its own: the text is then its address. */
  browser?: 'OpenWebView' | 'OpenWebViewTerms';
  /** The table of what is kept, and a note, follow. */
  hasTable?: boolean;
}

const terms: LegalPage = {
  texts: ['TERMS_OF_SERVICE_DETAIL', 'TERMS_OF_SERVICE_DETAIL_2', 'TERMS_OF_SERVICE_DETAIL_3'],
  title: ['TOS', 'TERMS_OF_USE'],
};
const conditions: LegalPage = { texts: ['TERMS_OF_SERVICE_DETAIL_4'], title: 'TERM_CONDITIONS' };
const privacy: LegalPage = {
  texts: ['PRIVACY_POLICY_DETAIL', 'PRIVACY_POLICY_DETAIL_2', 'PRIVACY_POLICY_DETAIL_3'],
  title: ['PRIVACY_POLICY', 'PRIVACY_STATEMENT'],
};
const data: LegalPage = { texts: ['PRIVACY_POLICY_DETAIL_4'], title: 'PRIVACY_POLICY', hasTable: true };

/** Route name → page. Only the sign-in screens have a browser for terms. */
export const legalRoutes = {
  TermsOfService: terms,
  TermsOfServiceSignUp: { ...terms, browser: 'OpenWebViewTerms' },
  TermsOfCondition: { ...conditions, browser: 'OpenWebViewTerms' },
  TermsOfConditionPrecheckin: { ...conditions, browser: 'OpenWebView' },
  PrivacyPolicy: privacy,
  PrivacyPolicySignup: privacy,
  PrivacyPolicySignupDiscovery: { ...data, browser: 'OpenWebViewTerms' },
  PrivacyPolicyBrand: { ...data, browser: 'OpenWebView' },
} satisfies Record<string, LegalPage>;

export type LegalRoute = keyof typeof legalRoutes;

export const legalPage = (route: LegalRoute): LegalPage => legalRoutes[route];
