/*
 * Shows a title and a scrollable message in a `ModalCard`, with one button below. The texts, the
 * callback and the button's place come from the route's params, and the colours and orientation
 * from the store. Either form of the button runs `goOn`, while the cross just goes back.
 */
import { ScrollView, View } from 'react-native';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { buttonStylePreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from './AppButton';
import { AppText } from './AppText';
import { styles } from './ErrorModal.styles';
import { ModalCard } from './ModalCard';
import { TaTextButton } from './TaTextButton';

/** What the card says and what its button does first. Texts are shown as they are. */
export interface MessageParams {
  title?: string;
  errorDetail?: string;
  buttonName?: string;
  /** The button fills the card's foot. */
  buttonOnBottom?: boolean;
  closeButtonOnRight?: boolean;
  /** "Property": the button wears the hotel's colour, not the brand's. */
  resourceType?: string;
  onPressFirstButton?: () => void;
}

/** A short message, good or bad, over the screen that it is about. */
export function ErrorModal({ navigation, route }: Pick<ScreenProps<'ErrorModal'>, 'navigation' | 'route'>) {
  // Params may be missing altogether, hence the empty object. The defaults replace undefined, not
  // null.
  const {
    title = '',
    errorDetail = '',
    buttonName = '',
    buttonOnBottom,
    closeButtonOnRight,
    resourceType,
    onPressFirstButton,
  } = route.params ?? {};
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const buttonStyle = useAppSelector(buttonStylePreset);
  // The hotel's presets go in as the first argument, the level's presets as the second with the
  // first left undefined.
  const buttonColor = useAppSelector((state) =>
    resourceType === 'Property'
      ? getPresetByKey(state.property.presets, undefined, 'app_home_color_primary', color.primary)
      : getPresetByKey(undefined, switchLevelPresets(state), 'app_brand_color_primary', color.primary),
  );
  // Measured again at each render, so a turn of the screen resizes the card. In portrait, a screen
  // 400 wide gives a card of 360, and the height limit below becomes 540.
  const width = isLandscape ? getScreenWidth(true) / 2 : getScreenWidth() * 0.9;

  // The callback runs while the card is still open. It isn't awaited, so a promise it returns
  // doesn't delay the closing, and if it throws, the card stays.
  function goOn() {
    onPressFirstButton?.();
    navigation.goBack();
  }

  // `onClose` is left undefined without the cross, which also turns off closing by a tap beside
  // the card.
  return (
    <ModalCard
      title={title}
      width={width}
      maxHeight={width * 1.5}
      onClose={closeButtonOnRight ? () => navigation.goBack() : undefined}
    >
      <ScrollView style={styles.body} contentContainerStyle={styles.message}>
        <AppText noTranslate preset="INSTRUCTION" style={styles.text}>
          {errorDetail}
        </AppText>
      </ScrollView>
      {buttonOnBottom ? (
        <View style={[styles.foot, { backgroundColor: buttonColor }]}>
          <TaTextButton style={styles.footButton} textStyle={styles.footText} onPress={goOn}>
            {buttonName}
          </TaTextButton>
        </View>
      ) : (
        <View style={styles.button}>
          <AppButton
            preset={buttonStyle}
            label={buttonName}
            accessibilityLabel={buttonName || translate('OK')}
            noTranslateText
            uppercase
            size="80%"
            bgColor={buttonColor}
            resourceType="Property"
            textStyle={theme.title.medium}
            onPress={goOn}
          />
        </View>
      )}
    </ModalCard>
  );
}
