/*
 * Gathers the colors of the voice pages from the store's presets. Two flags decide separately:
 * `isBrandLobby` whose presets color the texts and icons, and `isOfBrand` whose color fills the
 * top bar. A caller can therefore have the brand's bar above the property's texts.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { color } from '#/theme/color';
import { setBackgroundColorPreset } from '#/theme/preset-looks';
import { STAY_ICONS } from '#/widgets/top-bar/top-bar-buttons';

/** How the hotel, or in the brand's lobby the brand, dresses the pages about voice commands. */
export function useVoiceLook(
  node: GuestServiceNode | undefined,
  isBrandLobby: boolean | undefined,
  isOfBrand: boolean,
) {
  const { presets } = useAppSelector(({ brand, property }) => (isBrandLobby ? brand : property));
  const bar = useAppSelector(({ brand, property }) => (isOfBrand ? brand : property).presets?.app_top_nav_bg_color);
  const background = useAppSelector((state) => setBackgroundColorPreset(node, state)) || color.white;
  const level = isBrandLobby ? 'brand' : 'home';
  // In the brand's lobby "text_titles" is read from `app_brand_text_titles`, elsewhere from
  // `app_home_text_titles`. A missing or empty preset gives undefined.
  const colorOf = (part: string) => (presets?.[`app_${level}_${part}`] as string) || undefined;
  const barColor = String(bar || color.primary);
  return {
    background,
    barColor,
    title: colorOf('text_titles'),
    subtitle: colorOf('list_item_subtitle_color'),
    rowTitle: colorOf('list_item_title_color'),
    iconBackground: colorOf('icon_bg_color'),
    icon: colorOf('icon_font_color'),
    bar: {
      icons: node?.resource_type === 'Brand' ? [] : STAY_ICONS,
      primaryColor: barColor,
      resourceType: node?.resource_type,
    },
  };
}
