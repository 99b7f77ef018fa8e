import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { currentState } from '#/core/state/store';
import { color } from '#/theme/color';

export interface TopBarPaint {
  primaryColor?: string;
  /** "Brand": the brand's colours, also inside a hotel. "Dez": those of the loyalty provider. */
  resourceType?: string;
  /** A legal page in the app's browser. */
  webTerms?: boolean;
}

/** The hotel's colours go before the brand's, and those before the palette's. */
export function topBarColors({ primaryColor, resourceType, webTerms }: TopBarPaint, state = currentState()) {
  const brand = switchLevelPresets(state);
  const property = resourceType === 'Brand' ? undefined : state.property.presets;

  function inkOf(propertyKey: string, brandKey: string): string {
    if (resourceType === 'Dez') return color.appBrandDezTextTopNav;
    if (webTerms) return getPresetByKey(undefined, brand, 'app_brand_text_top_nav', color.white);
    const ofBrand = getPresetByKey(undefined, brand, brandKey, color.appBrandTextTopNav);
    return getPresetByKey(property, undefined, propertyKey, ofBrand);
  }

  return {
    text: inkOf('app_home_text_top_nav', 'app_brand_text_top_nav'),
    icon: inkOf('app_home_top_nav_icon_color', 'app_brand_top_nav_icon_color'),
    background:
      primaryColor || getPresetByKey<string>(property, brand, 'app_top_nav_bg_color', color.appBrandColorPrimary),
  };
}
