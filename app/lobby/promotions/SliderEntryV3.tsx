/*
 * Draws one slide of the promotions carousel from its node. The helpers in slide.ts turn the node
 * into a picture address, a button label and the colours of the shade, and the look function
 * supplies text and button colours from the presets. A press on the button goes to nodePress with
 * the same node and presets. Inactive slides stay mounted, but are hidden from screen readers and
 * have their button disabled.
 */
import { View } from 'react-native';
import { config } from '#/core/config';
import { lookOf, nodePress } from '#/lobby/rows/lobby-look';
import { getWindowSize } from '#/platform/device/screen';
import { Shade } from '#/platform/touch/shade';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './SliderEntryV3.styles';
import { type SlideProps, slideLabel, slidePicture, slideShade } from './slide';

/**
 * Read once when the module loads, so these style switches hold for every slide.
 */
const { buttonSlider, buttonUppercase, lobby } = typography.style;
const { isIpadPortrait, isIpadLandscape, isIpadProPortrait, isIpadProLandscape } = theme;
/**
 * Either orientation counts, so the extra room below the button does not depend on how the tablet
 * was held when this was worked out.
 */
const isLargeTablet = isIpadPortrait || isIpadLandscape || isIpadProPortrait || isIpadProLandscape;

/** One promotion: its picture above, its texts and its button below. */
export function SliderEntryV3({ data, presets, isBrandLobby, isActive, height, navigation }: SlideProps) {
  // Takes the name of a preset and answers with its value for this kind of lobby.
  const look = lookOf(isBrandLobby, presets);
  // Without an address an empty view takes the picture's place, so the texts still start in the
  // lower part of the slide.
  const url = slidePicture(data);
  // An empty label removes the button with its whole foot, which happens when the node hides its
  // button or has no text for it.
  const label = slideLabel(data);

  return (
    <View aria-hidden={!isActive} style={{ height }}>
      {url ? <ImagesComponent source={{ uri: url }} style={styles.picture} /> : <View style={styles.withoutPicture} />}
      <Shade colors={slideShade(presets)} locations={[0, 0.99]} style={[styles.shade, { height: height / 2 }]} />
      <View style={styles.texts}>
        {data.title ? (
          <View style={[styles.title, lobby.promoViewTitle]}>
            <AppText
              noTranslate
              upperCase
              numberLines={2}
              preset="PROMOTION_TITLE"
              color={look('app_home_row_promotion_title_color')}
              style={[theme.title.xxxLarge, lobby.promoTextTitle]}
            >
              {data.title}
            </AppText>
          </View>
        ) : null}
        <AppText
          noTranslate
          numberLines={config.enableCompanyApp ? undefined : 4}
          color={look('app_home_row_promotion_text_color')}
          style={[theme.regular.medium, styles.subtitle, lobby.promoSubTitle]}
        >
          {data.subtitle ?? ''}
        </AppText>
        {label ? (
          <View style={styles.foot}>
            <AppButton
              slim
              noTranslateText
              disableAppButtonStyle
              label={label}
              uppercase={buttonUppercase}
              preset="SQUARE_ROUNDED_BUTTON_OUTLINED"
              resourceType={isBrandLobby ? 'Brand' : 'Property'}
              size={buttonSlider ? getWindowSize().width / 2 : theme.lobby.lobbyPromoV3ButtonWidth}
              style={{ backgroundColor: look('app_row_promotion_cta_color') }}
              textStyle={[theme.title.xnormal, lobby.promoTextButton]}
              disabled={!isActive}
              onPress={() => nodePress({ node: data, isBrandLobby, presets, navigation })}
            />
          </View>
        ) : null}
        {isLargeTablet && <View style={styles.room} />}
      </View>
    </View>
  );
}
