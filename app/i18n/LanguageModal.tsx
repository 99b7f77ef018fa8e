/*
 * Shows the supported languages as a list of buttons in a card, taking them and the button's look
 * from the store. A press hands the language's code to `chooseLanguage`, which does the actual
 * change.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { buttonStylePreset } from '#/theme/preset-looks';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { chooseLanguage } from './change-language';
import { styles } from './LanguageModal.styles';
import { translate } from './translate';

/**
 * The height follows from the width and is an upper limit, so a short list makes a lower card.
 * Upright, a screen width of 400 gives 360 by at most 720; in landscape, 900 gives 500 by at most
 * 750.
 */
const sizeOfCard = (isLandscape?: boolean) => {
  const width = isLandscape ? getScreenWidth(true) / 1.8 : getScreenWidth() * 0.9;
  return { width, maxHeight: width * (isLandscape ? 1.5 : 2) };
};

export function LanguageModal({ navigation }: ScreenProps<'LanguageModal'>) {
  const languages = useAppSelector((state) => state.language.supportedLanguages);
  const presets = useAppSelector((state) => state.property.presets);
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const buttonStyle = useAppSelector(buttonStylePreset);
  // Also passed on with the choice, so that the picker closes when a change goes ahead and stays
  // open when the current language is pressed.
  const close = () => navigation.goBack();

  return (
    <ModalCard title={translate('SELECT_LANGUAGE')} {...sizeOfCard(isLandscape)} onClose={close}>
      <ScrollView style={styles.list}>
        {Object.entries(languages ?? {}).map(([code, name]) => (
          <TouchableOpacity key={code} role="button" style={styles.row} onPress={() => chooseLanguage(code, close)}>
            <AppText noTranslate preset="INSTRUCTION" style={styles.name}>
              {name}
            </AppText>
          </TouchableOpacity>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <AppButton
          label="CANCEL"
          preset={buttonStyle}
          size="85%"
          bgColor={String(presets?.app_home_color_primary || color.primary)}
          onPress={close}
        />
      </View>
    </ModalCard>
  );
}
