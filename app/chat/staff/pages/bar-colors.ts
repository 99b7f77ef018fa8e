import { getFromPreset, getPresetByKey } from '#/core/presets';
import { currentState } from '#/core/state/store';
import { color } from '#/theme/color';

/** What the staff's screens wear: the hotel's colours, or the brand's where no hotel is open. */
export function barColors({ property, brand } = currentState()) {
  const presets = property.presets ?? brand.presets;
  return {
    bar: getPresetByKey(presets, null, 'app_top_nav_bg_color', color.primary),
    ink: getFromPreset(!property.presets, presets, 'app_home_text_top_nav') || color.white,
    busy: getPresetByKey(property.presets, brand.presets, 'app_loading_icon_color', color.primary),
    badge: getPresetByKey(property.presets, brand.presets, 'app_brand_menu_badge_highlight_color', color.primary),
    header: getPresetByKey(property.presets, brand.presets, 'app_home_sub_header_color', color.white95Percent),
  };
}
