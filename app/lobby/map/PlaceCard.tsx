/*
 * Draws a place's card from its node: a panel with title, subtitle and button, and over it the
 * picture, which comes later in the tree and so lies on top. The sizes follow from `width`, except
 * the picture's height, which the caller gives. A card that isn't in front is hidden from screen
 * readers and its button is disabled, so neighbours can be seen but not used.
 */
import { View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { spokenName } from '#/i18n/spoken-names';
import { color } from '#/theme/color';
import { hotelColor } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './PlaceCard.styles';

interface Props {
  /**
   * May be an empty record, for a pin without a page; title and subtitle are then blank.
   */
  node: Partial<GuestServiceNode>;
  width: number;
  pictureHeight: number;
  /** Only the card in front can be pressed. */
  isActive: boolean;
  onPress: () => void;
}

/** A place of the map: its picture, its name and the way to its page. */
export function PlaceCard({ node, width, pictureHeight, isActive, onPress }: Props) {
  const buttonColor = useAppSelector(({ property }) =>
    hotelColor(property.presets, 'app_home_color_primary', color.primary),
  );
  // An empty picture address falls through to the icon's, because of `||`. Without a usable
  // address the picture's frame is left out too, and the panel keeps its place.
  const picture = getImageUrl(node.picture?.url || node.icon?.url);

  return (
    <View aria-hidden={!isActive} style={{ width, height: width + 25 }}>
      <View style={[styles.panel, { height: width - 25 }]}>
        <View style={styles.texts}>
          <AppText noTranslate role="heading" numberLines={1} style={styles.title}>
            {node.title ?? ''}
          </AppText>
          <AppText noTranslate numberLines={2} style={styles.subtitle}>
            {node.subtitle ?? ''}
          </AppText>
        </View>
        <AppButton
          preset="FULL_WIDTH_BUTTON"
          noTranslateText
          label={spokenName('viewDetails')}
          bgColor={buttonColor}
          resourceType="Property"
          textStyle={typography.style.viewDetailsInteractiveMap}
          disabled={!isActive}
          onPress={onPress}
          style={styles.button}
        />
      </View>
      {picture ? (
        <View style={[styles.picture, { width: width - 25, height: pictureHeight }]}>
          <ImagesComponent source={{ uri: picture }} style={styles.fill} />
        </View>
      ) : null}
    </View>
  );
}
