import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { getImageUrl } from '#/core/image-url';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/store';
import { lookOf, nodePress } from '#/lobby/rows/lobby-look';
import type { Navigation } from '#/navigation/screen-props';
import { getWindowSize } from '#/platform/screen';
import { buttonStylePreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './SliderEntryV2.styles';

interface Props {
  data: GuestServiceNode;
  presets?: Presets | null;
  isBrandLobby?: boolean;
  /** Only the slide on show can be pressed. */
  isActive: boolean;
  height: number;
  navigation: Navigation;
}

const WIDTH = 500;
const WIDEST_BUTTON = 320;

const { buttonSlider, buttonUppercase, lobby } = typography.style;

/** The caption that the backend puts into every slide by default is written in capitals. */
const labelOf = ({ data }: GuestServiceNode) => {
  const label = data?.button_text ?? '';
  return data?.hide_button ? '' : label === 'VIEW MORE' ? 'View More' : label;
};

/** One promotion: its texts over its picture, and a button that leads on. */
export function SliderEntryV2({ data, presets, isBrandLobby, isActive, height, navigation }: Props) {
  const look = lookOf(isBrandLobby, presets);
  const buttonPreset = useAppSelector(buttonStylePreset);
  const { icon } = data.image_dimensions ?? {};
  const url = getImageUrl(data.picture?.url, icon ? { ...icon } : { width: WIDTH });
  const label = labelOf(data);
  const opacity = Number(presets?.app_promo_node_line_color_opacity) / 100 || 1;
  const shade = String(presets?.app_promotion_gradient_color || 'rgba(0,0,0,0.9)');

  return (
    <View aria-hidden={!isActive} style={{ height }}>
      {url && <ImagesComponent source={{ uri: url }} style={styles.layer} />}
      <LinearGradient colors={['rgba(0,0,0,0)', shade]} locations={[0, 0.99]} style={styles.layer} />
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
