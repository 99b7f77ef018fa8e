import type { Presets } from '#/core/records';
import { color } from '#/theme/color';

export type TabName = 'Home' | 'MainLobby' | 'MessageList' | 'UserProfile';

interface Sources {
  property?: Presets;
  /** The brand's, or the company's in its own app. */
  level?: Presets;
  /** The hotel's own set of colours is used while its lobby is in front, the brand's otherwise. */
  isLobby: boolean;
}

/** Presets that are missing or empty count as not set. */
const from = (presets: Presets | undefined, key: string) => (presets?.[key] as string) || undefined;

/** The colours of a tab, in front or not; an icon without one has its own. */
export function tabColors({ property, level, isLobby }: Sources, isFocused: boolean) {
  // One set is asked as a whole: what the hotel's own leaves out is not looked for in the brand's.
  const first = property ?? level;
  const scope = isLobby ? 'app_home_menu' : 'app_brand_menu';
  const icon = from(first, `${scope}_${isFocused ? 'hover_icon' : 'icon_color'}`);

  const labelKey = `${scope}_${isFocused ? 'hover_text' : 'text_color'}`;
  const preset = (isLobby && from(property, labelKey)) || from(level, labelKey);
  if (!isFocused) return { icon, label: preset ?? color.appBrandMenuTextColor };
  return { icon, label: preset ?? (isLobby ? icon : color.appBrandMenuHoverText) };
}

/** The bar wears the colours of the tab in front. */
export function barColors(tab: TabName, { property, level }: Pick<Sources, 'property' | 'level'>) {
  if (tab === 'MainLobby') {
    return {
      backgroundColor: from(property ?? level, 'app_home_menu_bg_color') ?? '#ffffff',
      borderTopColor: from(property, 'app_home_menu_top_border_color') ?? 'transparent',
    };
  }
  const ownColor = tab === 'UserProfile' ? color.appBrandMenuBgColor : undefined;
  return {
    backgroundColor: from(level, 'app_brand_menu_bg_color') ?? ownColor,
    borderTopColor: from(level, 'app_brand_menu_top_border_color') ?? 'transparent',
  };
}

interface BadgeSources {
  property?: Presets;
  brand?: Presets;
  isFocused: boolean;
  /** Of the icon that the badge sits on. */
  iconColor: string;
}

export function badgeColors({ property, brand, isFocused, iconColor }: BadgeSources) {
  const presets = property ?? brand;
  if (!presets) {
    const isPlain = isFocused || iconColor === color.white;
    return { background: iconColor, text: isPlain ? color.white : color.appBrandMenuHoverText };
  }
  const scopeOfIcon = ['app_home_menu', 'app_brand_menu'].find((scope) => iconColor === presets[`${scope}_icon_color`]);
  const textKey = scopeOfIcon ? `${scopeOfIcon}_badge_color` : 'app_brand_menu_hover_color';
  return {
    background: from(presets, 'app_brand_menu_badge_highlight_color') ?? color.primary,
    text: from(presets, isFocused ? 'app_brand_menu_hover_badge' : textKey) ?? color.white,
  };
}
