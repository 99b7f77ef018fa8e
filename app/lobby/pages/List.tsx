/*
 * Draws one row for a node: an optional icon beside a title and subtitle. The resource type
 * decides whether the colours come from the hotel's or the brand's presets, and the preset decides
 * the icon's shape. The pairing code is filled into the subtitle before anything uses it. Tapping
 * is left to the caller through onPress.
 */
import { TouchableOpacity, View } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { nodeIcon } from '#/lobby/services/node-picture';
import { fillPairingCode, pairingCode } from '#/lobby/services/pairing-code';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { sentenceCase, typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './List.styles';

interface Props {
  node: GuestServiceNode;
  /** "round", or "square" and "none", which fill the row's height. */
  preset?: string;
  resourceType?: string;
  onPress: () => void;
}

const short = getScreenWidth();
const height = getScreenHeight() * 0.18;
/**
 * With a screen width of 400 on a phone the disc measures 112, and its margins of 10 on either
 * side bring it to 132, near the 140 of the square shape.
 */
const disc = short * (metrics.isTablet ? 0.2 : 0.28);

/**
 * A name that is not listed here finds nothing, and the icon's block then gets no size. ListNode
 * passes "none" when the hotel has chosen no style.
 */
const shapes: Record<string, object> = {
  round: { width: disc, height: disc, borderRadius: disc / 2, marginHorizontal: short * 0.025 },
  square: { width: short * 0.35, height },
  none: { width: short * 0.35, height },
};

const { listNode, labelUpperRegular } = typography.style;

/** One node of a list: its icon, its title and what it says about itself. */
export function List({ node, preset = '', resourceType, onPress }: Props) {
  // The level picks the presets and is also part of their key names. For "Property" the title
  // colour is app_home_list_item_title_color from the hotel; for any other type, or none, it is
  // app_brand_list_item_title_color from the brand.
  const level = resourceType === 'Property' ? 'home' : 'brand';
  const presets = useAppSelector(({ property, brand }) => (level === 'home' ? property : brand).presets);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // Filled in before the row is built, so the spoken label and the visible subtitle carry the same
  // text.
  const subtitle = fillPairingCode(node.subtitle, useAppSelector(pairingCode));
  const icon = node.icon?.url ? nodeIcon(node) : undefined;
  // An empty preset becomes undefined as well, because the texts fall back to their default
  // colours with ??, which would let an empty string through. The icon has no default and is
  // simply given no colour.
  const colorOf = (part: string) => (presets?.[`app_${level}_list_item_${part}_color`] as string) || undefined;
  // Both texts share this: they start at the icon's side when there is one, and are centred when
  // the row holds text alone.
  const align = icon ? styles.besideIcon : styles.centred;

  return (
    <TouchableOpacity
      role="button"
      aria-label={[node.title, subtitle].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.row, { height }]}
    >
      {icon && (
        <View style={[styles.icon, shapes[preset]]}>
          <ImagesComponent source={icon.source} color={colorOf('title')} style={styles.picture} />
        </View>
      )}
      <View style={styles.texts}>
        <AppText
          noTranslate
          numberLines={2}
          preset="LOBBY_ROW_TITLE"
          color={colorOf('title') ?? color.darkGrayColor}
          style={[
            align,
            labelUpperRegular,
            listNode.titleStyle,
            listNode.lobby_row_title,
            isLandscape && { fontSize: typography.size.$xLarge },
          ]}
        >
          {sentenceCase(node.title)}
        </AppText>
        {subtitle ? (
          <AppText
            noTranslate
            numberLines={2}
            preset="LOBBY_ROW_SUB_TITLE"
            color={colorOf('subtitle') ?? color.textSmall}
            style={[theme.regular.normal, align, isLandscape && { fontSize: typography.size.$medium }]}
          >
            {sentenceCase(subtitle)}
          </AppText>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}
