/*
 * Renders one slide of the promotion carousel as three layers: picture, shade, then texts with an
 * optional button. Texts and picture come from the node, colours from the presets of brand or
 * hotel, and a press goes to nodePress with the node. The slide holds no state of its own; the
 * carousel tells it through isActive whether it is the one on show.
 */
import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { lookOf, nodePress } from '#/lobby/rows/lobby-look';
import { getWindowSize } from '#/platform/device/screen';
import { Shade } from '#/platform/touch/shade';
import { buttonStylePreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './SliderEntryV2.styles';
import { type SlideProps, slideLabel, slidePicture, slideShade } from './slide';

/**
 * Applies where the typography sets buttonSlider: a window 500 wide gives a button of 250, one 800
 * wide gives 320 and not 400.
 */
const WIDEST_BUTTON = 320;

const { buttonSlider, buttonUppercase, lobby } = typography.style;

/** One promotion: its texts over its picture, and a button that leads on. */
export function SliderEntryV2({ data, presets, isBrandLobby, isActive, height, navigation }: SlideProps) {
  const look = lookOf(isBrandLobby, presets);
  const buttonPreset = useAppSelector(buttonStylePreset);
  const url = slidePicture(data);
  // Without a label there is no button, and nothing else in the slide takes a press.
  const label = slideLabel(data);
  // 40 gives 0.4. A missing preset gives NaN and 0 gives 0, and || turns both into full opacity.
  const opacity = Number(presets?.app_promo_node_line_color_opacity) / 100 || 1;

  // The carousel keeps its slides mounted side by side, so one that isn't active is hidden from
  // screen readers and its button disabled.
  return (
    <View aria-hidden={!isActive} style={{ height }}>
      {url && <ImagesComponent source={{ uri: url }} style={styles.layer} />}
      <Shade colors={slideShade(presets)} locations={[0, 0.99]} style={styles.layer} />
      <View style={styles.texts}>
        {data.title ? (
          <>
            <AppText
              noTranslate
              upperCase
              numberLines={2}
              color={look('app_home_row_promotion_title_color')}
              style={[theme.title.medium, lobby.promoTextTitle, styles.title]}
            >
              {data.title}
            </AppText>
            <View style={[styles.line, { backgroundColor: look('app_home_row_promotion_line_color'), opacity }]} />
          </>
        ) : null}
        <AppText
          noTranslate
          numberLines={3}
          color={look('app_home_row_promotion_text_color')}
          style={[theme.regular.normal, styles.subtitle, lobby.promoSubTitle]}
        >
          {data.subtitle ?? ''}
        </AppText>
        {label ? (
          <AppButton
            slim
            noTranslateText
            label={label}
            uppercase={buttonUppercase}
            preset={buttonPreset}
            bgColor={look('app_row_promotion_cta_color')}
            resourceType={isBrandLobby ? 'Brand' : 'Property'}
            size={buttonSlider ? Math.min(getWindowSize().width / 2, WIDEST_BUTTON) : theme.lobby.lobbyPromoButtonWidth}
            style={styles.button}
            textStyle={[theme.title.medium, lobby.promoTextButton]}
            disabled={!isActive}
            onPress={() => nodePress({ node: data, isBrandLobby, presets, navigation })}
          />
        ) : null}
      </View>
    </View>
  );
}
