/*
 * Draws the consent row and up to three further texts, each cut by readTerms into plain strings
 * and links. A press on a link goes through open, which picks the screen. The tick is kept here
 * and reported to the parent, but whether the error shows is the parent's decision, handed back as
 * a prop.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import type { Presets } from '#/core/records';
import { optionalText, translate } from '#/i18n/translate';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { Icon } from '#/widgets/icons/Icon';
import { AppText } from '../AppText';
import { bySpaceKey } from '../space-key';
import { styles } from './TermsAndPrivacy.styles';
import { readTerms, type TermsLink } from './terms-links';

interface Consent {
  termsAndPrivacyStatus: boolean;
  /** The box was ticked and isn't any more. */
  showTermsAndPrivacyError: boolean;
}

interface Props {
  navigation: Navigation;
  presets?: Presets | null;
  /** On a screen of the signed-in app. */
  isEditProfile?: boolean;
  /**
   * Comes from the parent, which learns of an unticked box through onPressCallBack; nothing here
   * keeps it.
   */
  showTermsAndPrivacyError?: boolean;
  onPressCallBack: (consent: Consent) => void;
}

/** What a guest agrees to: a box to tick, and texts whose links open what they name. */
export function TermsAndPrivacy({
  navigation,
  presets,
  isEditProfile,
  showTermsAndPrivacyError,
  onPressCallBack,
}: Props) {
  const [isTicked, setTicked] = useState(false);
  // Without this text the whole row is left out, box included, so nothing can be ticked and the
  // callback is never called.
  const consent = optionalText('BY_SUBMIT_FORM_1');
  // Texts that a brand leaves out keep their place in the array and are skipped while rendering,
  // so the index stays a steady key for the others.
  const others = ['BY_SUBMIT_FORM_2', 'BY_SUBMIT_FORM_3', 'BY_SUBMIT_FORM_4'].map((key) => optionalText(key));
  const accent = String(presets?.app_home_color_primary || color.primary);

  function open({ text, target, isLegalPage }: TermsLink) {
    // For a page that isn't legal the target is an address and goes to the web view; for a legal
    // one it is the key of a text, which only chooses between two pairs of screens.
    if (!isLegalPage) {
      const bare = { bottomBar: false, hideIconTopBar: true };
      navigation.navigate('OpenWebView', { url: target, presets, title: text, ...bare });
    } else if (target === 'TERMS_OF_SERVICE_DETAIL') {
      // Each legal text has two routes, one for the signed-in app and one for signing up; the flag
      // must pick the same side here and in the branch below.
      navigation.navigate(isEditProfile ? 'TermsOfService' : 'TermsOfServiceSignUp');
    } else navigation.navigate(isEditProfile ? 'PrivacyPolicy' : 'PrivacyPolicySignup');
  }

  function tick() {
    // Both values come from the state before the flip: with an empty box the parent gets status
    // true and error false, with a ticked one status false and error true. So the error is never
    // reported before a tick was taken back.
    onPressCallBack({ termsAndPrivacyStatus: !isTicked, showTermsAndPrivacyError: isTicked });
    setTicked(!isTicked);
  }

  // The required mark is put inside the same text element, so it follows the last word and wraps
  // with it.
  const paragraph = (text: string, isRequired = false) => (
    <AppText noTranslate style={styles.text}>
      {readTerms(text).map((run, index) =>
        typeof run === 'string' ? (
          run
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: the runs of one text keep their order
          <AppText key={index} noTranslate style={styles.link} onPress={() => open(run)}>
            {run.text}
          </AppText>
        ),
      )}
      {isRequired && (
        <AppText noTranslate style={styles.required}>
          {` *${translate('REQUIRED')}`}
        </AppText>
      )}
    </AppText>
  );

  return (
    <View>
      {consent && (
        <View style={styles.row}>
          <View {...bySpaceKey(tick)}>
            <Pressable
              role="checkbox"
              aria-checked={isTicked}
              aria-label={readTerms(consent)
                .map((run) => (typeof run === 'string' ? run : run.text))
                .join('')}
              style={styles.tick}
              onPress={tick}
            >
              <View style={[styles.box, { borderColor: accent }, isTicked && { backgroundColor: accent }]}>
                {isTicked && <Icon name="check" size={14} color={color.white} />}
              </View>
            </Pressable>
          </View>
          {paragraph(consent, true)}
        </View>
      )}
      {others.map(
        (text, index) =>
          text && (
            // biome-ignore lint/suspicious/noArrayIndexKey: each has its place
            <View key={index} style={[styles.row, styles.indented]}>
              {paragraph(text)}
            </View>
          ),
      )}
      {showTermsAndPrivacyError && (
        <AppText noTranslate role="alert" style={styles.error}>
          {translate('PLEASE_FILL_OUT_REQUIRED')}
        </AppText>
      )}
    </View>
  );
}
