/*
 * Shows the legal text that belongs to the route's name, or gives way to a web view when the
 * brand's text is nothing but an address. The route yields text keys and titles, the texts are
 * loaded for the current language, and the brand's names are filled into them. Until they are
 * there, the card stands with its title and an indicator. An address replaces the screen from an
 * effect, and meanwhile nothing is drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey, isLoyaltySignIn } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { isValidURL } from '#/core/utils/links';
import { type LegalKey, readLegalTexts } from '#/i18n/legal/legal-texts';
import { fillText, translate, useLanguage } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppButton } from '../AppButton';
import { AppText } from '../AppText';
import { StatusBarStyle } from '../StatusBarStyle';
import { TaActivityIndicator } from '../TaActivityIndicator';
import { type LegalRoute, legalPage } from './legal-routes';
import { MarkDownView, MarkdownV2 } from './MarkDownView';
import { styles } from './TermsOfService.styles';
import { useRead } from './use-read';

export interface LegalParams {
  /** Opened from the signed-in app. */
  isEditProfile?: boolean;
}

/** What the brand's name, mailbox and pages fill in. */
const identity = () => ({
  company: translate('TERMS_OF_SERVICE_COMPANY'),
  brand: translate('TERMS_OF_SERVICE_BRAND'),
  email: translate('TERMS_OF_SERVICE_EMAIL'),
  privacy_policy_url: translate('TERMS_OF_SERVICE_PRIVACY_POLICY_URL'),
  safe_harbor_url: translate('TERMS_OF_SERVICE_SAFE_HARBOR_URL'),
  cookie_url: translate('TERMS_OF_SERVICE_COOKIE_URL'),
});

/**
 * Read once as the module loads, unlike the names in identity, which are translated anew at each
 * use.
 */
const { tremonaPrivacyOptions, textTerm } = typography.style;

/** One legal text of the brand, on a card. */
export function TermsOfService({ navigation, route }: Pick<ScreenProps<'TermsOfService'>, 'navigation' | 'route'>) {
  // The cast isn't checked at run time: a route that shows this component has to be one that
  // legalPage knows.
  const { texts: keys, title: titles, browser, hasTable } = legalPage(route.name as LegalRoute);
  const { isEditProfile }: LegalParams = route.params ?? {};
  const presets = useAppSelector(switchLevelPresets);
  const isLoyalty = useAppSelector(isLoyaltySignIn);
  const legal = useRead(readLegalTexts, useLanguage());

  // A pair of titles holds the usual one first; the second is for loyalty sign-in or a brand with
  // tremonaPrivacyOptions.
  const title = translate(typeof titles === 'string' ? titles : titles[tremonaPrivacyOptions || isLoyalty ? 1 : 0]);
  // Serves for the time before loading too: each key is then filled from an empty string, and the
  // card waits on legal instead.
  const textOf = (key: LegalKey) => fillText(legal?.[key] ?? '', identity());
  // The first text is held apart because it alone may turn out to be an address; otherwise it is
  // joined with the others again below.
  const [first = '', ...others] = keys.map(textOf);
  // All three conditions are needed. A route without a browser, such as TermsOfService in the
  // tests, shows even a bare address as text on the card.
  const address = tremonaPrivacyOptions && browser && isValidURL(first) ? first : undefined;

  useEffect(() => {
    if (address) {
      // From the signed-in app the plain web view wins over the route's own: TermsOfServiceSignUp
      // leads to OpenWebViewTerms, but to OpenWebView with isEditProfile. The fallback in the next
      // line decides nothing at run time, since an address implies a browser.
      const page = isEditProfile ? 'OpenWebView' : browser;
      // Replacing takes this screen out of the history. With navigate, going back from the web
      // view would land on it again, and it draws nothing while it has an address.
      navigation.replace(page ?? 'OpenWebView', { url: address, title, webTerms: true });
    }
  }, [address, browser, isEditProfile, navigation, title]);

  // Has to stay below the hooks, which must run in the same order on every render, and the effect
  // above must still be set up to leave the screen.
  if (address) return null;
  const ink = isLoyalty ? color.white : color.black;
  // The header takes the brand's colour for loyalty sign-in only; ink follows the same flag, so
  // the close icon stands out on either.
  const headerColor = isLoyalty ? getPresetByKey(null, presets, 'app_brand_color_primary', color.primary) : color.white;
  return (
    <LinearGradient
      colors={
        isLoyalty
          ? [color.appBrandLoginGradientColor, color.appBrandLoginGradientColor]
          : [color.white, color.backgroundGray]
      }
      style={styles.screen}
    >
      <StatusBarStyle screenName="terms-of-service" />
      <View style={styles.card}>
        <View style={[styles.header, { backgroundColor: headerColor }]}>
          <View style={[styles.side, typography.style.termsOfService.cardTitleLeft]} />
          <AppText noTranslate role="heading" style={[styles.title, isLoyalty && styles.loyaltyTitle]}>
            {title}
          </AppText>
          <AppButton
            preset="ICON_BUTTON"
            accessibilityLabel={translate('CLOSE')}
            icon={{ type: 'ion-icon', name: 'ios-close', color: ink }}
            onPress={() => navigation.goBack()}
          />
        </View>
        <ScrollView style={styles.content}>
          {legal ? (
            <MarkdownV2 content={[first, ...others].join('\n')} title={title} isFollowed={hasTable} />
          ) : (
            <TaActivityIndicator show />
          )}
          {legal && hasTable && (
            <>
              <MarkDownView body={textOf('TABLE_POLICY')} presets={presets} isFollowed />
              <AppText noTranslate preset="INSTRUCTION_SMALL" style={[styles.note, textTerm]}>
                {textOf('PRIVACY_POLICY_DETAIL_5')}
              </AppText>
            </>
          )}
        </ScrollView>
      </View>
    </LinearGradient>
  );
}
