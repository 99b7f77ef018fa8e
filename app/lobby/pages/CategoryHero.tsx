/*
 * Stacks a category's picture, a shade and its texts, in that order, so that the texts lie on the
 * darkened foot of the picture. Text and shade colours come from the presets, with fallbacks.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { getFromPreset } from '#/core/presets';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { Shade } from '#/platform/touch/shade';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './CategoryHero.styles';

interface Props {
  node: GuestServiceNode;
  picture: { uri: string };
  /**
   * Sets the size, which the hero itself leaves open: the grid gives half the width, or a height.
   */
  style: StyleProp<ViewStyle>;
  /** What the brand changes of its texts. */
  titleText?: TextStyle;
  subtitleText?: TextStyle;
}

/** A category's picture with its name at the foot. */
export function CategoryHero({ node, picture, style, titleText, subtitleText }: Props) {
  const presets = useAppSelector(({ property }) => property.presets);
  // The part completes the preset's name: 'title' reads `app_home_row_promotion_title_color`, and
  // the subtitle uses 'text'. An empty colour gives white.
  const ink = (part: string) =>
    getFromPreset(node.resource_type === 'Brand', presets, `app_home_row_promotion_${part}_color`) || color.white;
  // The lower end of a gradient that starts clear at the top and reaches this colour at 0.99 of
  // the height.
  const shade = String(presets?.app_promotion_gradient_color || 'rgba(0,0,0,0.9)');

  return (
    <View style={[styles.hero, style]}>
      <ImagesComponent source={picture} style={styles.layer} />
      <Shade colors={['rgba(0,0,0,0)', shade]} locations={[0, 0.99]} style={styles.layer} />
      <AppText noTranslate role="heading" numberLines={2} color={ink('title')} style={[styles.title, titleText]}>
        {node.title}
      </AppText>
      {node.subtitle ? (
        <AppText noTranslate numberLines={3} color={ink('text')} style={[styles.subtitle, subtitleText]}>
          {node.subtitle}
        </AppText>
      ) : null}
    </View>
  );
}
