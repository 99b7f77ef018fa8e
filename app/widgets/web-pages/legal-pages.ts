import type { Presets } from '#/core/records';
import { optionalText, translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';

/** A brand may keep the text on its own site, at an address that the language tables hold. */
const opener = (addressKey: string, page: string) => (titleKey?: string, presets?: Presets) => {
  const url = optionalText(addressKey);
  if (url) navigate('OpenWebView', { url, title: translate(titleKey) ?? '', webTerms: true, presets });
  else navigate(page);
  return true;
};

export const navigateTerms = opener('TERMS_OF_SERVICES_ON_PROFILE_PAGE_LINK', 'TermsOfService');
export const navigatePrivacy = opener('PRIVACY_POLICY_ON_PROFILE_PAGE_LINK', 'PrivacyPolicy');
