/*
 * Shows a card whose one button sets the app to English and then leaves the card. The press only
 * dispatches requests, so the card closes without waiting for the English texts. A guest who came
 * from the company's pages to a property also gets a refresh, asked for after the language.
 */
import { View } from 'react-native';
import { featureActions } from '#/core/state/feature-actions';
import { useAppDispatch } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './LanguageNotAvailableModal.styles';
import { languageActions } from './language-slice';
import { translate } from './translate';

/**
 * The lookbehind matches a non-space at the start or after whitespace, so "langue non disponible"
 * becomes "Langue Non Disponible". Letters inside a word keep their case.
 */
const capitalized = (text: string) => text.replace(/(?<!\S)\S/g, (letter) => letter.toUpperCase());

/** In a company's app a page may lack the language that the guest has chosen: it is shown in English. */
export function LanguageNotAvailableModal({ navigation, route }: ScreenProps<'LanguageNotAvailableModal'>) {
  const dispatch = useAppDispatch();

  const goOnInEnglish = () => {
    // This replaces the language of the whole app, not just of the page that lacks it.
    dispatch(languageActions.requestSetLanguage('en'));
    // Without params, or with the opposite direction, nothing is refreshed.
    if (route.params?.status === 'fromCompanyToProperty') dispatch(featureActions.pullToRequest());
    navigation.goBack();
  };

  // The title and the sentence are translated here before they are handed on. The full stop is
  // added here too, since the French sentence, for one, comes without it.
  return (
    <ModalCard title={capitalized(translate('LANGUAGE_NOT_AVAILABLE'))}>
      <View style={styles.body}>
        <AppText noTranslate preset="INSTRUCTION" style={styles.text}>
          {`${translate('PAGE_NOT_SUPPORT_LANGUAGE')}.`}
        </AppText>
      </View>
      <View style={styles.footer}>
        <AppButton label="OK" noTranslateText preset="ROUNDED_BUTTON" size="80%" onPress={goOnInEnglish} />
      </View>
    </ModalCard>
  );
}
