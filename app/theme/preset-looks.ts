import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { fieldOf, getFromPreset, getPresetByKey } from '#/core/presets';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState } from '#/core/state/store';
import { color } from './color';
import { typography } from './typography';

/** In a company app every hotel wears these colours of the company. */
const COMPANY_LOOKS = [
  'app_top_nav_bg_color',
  'app_brand_top_nav_icon_color',
  'app_brand_text_top_nav',
  'app_brand_top_nav_icon_background',
  'app_brand_menu_hover_icon',
  'app_brand_menu_hover_text',
  'app_brand_menu_text_color',
  'app_brand_menu_top_border_color',
  'app_brand_menu_bg_color',
  'app_brand_menu_icon_color',
  'app_home_top_nav_icon_color',
  'app_home_text_top_nav',
  'app_home_top_nav_icon_background',
  'app_home_menu_hover_icon',
  'app_home_menu_hover_text',
  'app_home_menu_text_color',
  'app_home_menu_top_border_color',
  'app_home_menu_bg_color',
  'app_home_menu_icon_color',
  'app_home_row_title_color',
  'app_home_row_title_color_open',
  'app_home_row_title_open_color',
  'loyalty_card_pass_config',
  'app_brand_stylesheet',
  'app_home_menu_badge_color',
  'app_home_menu_border_color',
  'app_home_row_title_color_no_icon',
  'app_home_row_bg_color',
  'app_home_row_divider_color',
  'app_home_menu_badge_highlight_color',
  'app_home_card_view_row_title_color',
  'app_home_card_view_icon_bg_color',
  'app_loading_icon_color',
  'app_home_row_subtitle_color',
  'app_home_list_item_title_color',
  'app_home_list_item_subtitle_color',
  'app_home_icon_font_color',
  'app_home_icon_bg_color',
] as const;

/** The presets of a hotel as they are kept: with the company's colours over its own, where a company app shows it. */
export function replacePresetsPropertyToCompany(presets?: Presets, state = currentState()) {
  const company = state.company.presets;
  if (!config.enableCompanyApp || !company) return presets;
  return { ...presets, ...Object.fromEntries(COMPANY_LOOKS.map((key) => [key, company[key] || ''])) };
}

/** The `AppButton` preset of buttons that call to action; empty for a style that the app doesn't know. */
export function buttonStylePreset(state = currentState()) {
  switch (switchLevelPresets(state)?.app_brand_call_to_acton_button_style || 'none') {
    case 'none':
      return typography.style.buttonPreset;
    case 'round':
      return 'ROUNDED_BUTTON';
    case 'square':
      return 'SQUARE_BUTTON';
    case 'small corner radius':
      return 'SQUARE_ROUNDED_BUTTON';
    default:
      return '';
  }
}

/** A page of a hotel asks that hotel, any other the level above. */
type Page = Pick<GuestServiceNode, 'resource_type'>;

const colorOf =
  (key: string) =>
  (page?: Page | null, state = currentState()) =>
    page?.resource_type === 'Property'
      ? getFromPreset(false, state.property.presets, key)
      : getFromPreset(true, switchLevelPresets(state), key);

export const setBackgroundColorPreset = colorOf('app_home_global_background_color');
export const setSelectionHeaderColorPreset = colorOf('app_home_selection_header_color');

export const setControllerButtonColorPreset = ({ property: { presets } } = currentState()) =>
  getPresetByKey(presets, null, 'app_home_controller_button_color') ??
  getPresetByKey(presets, null, 'app_home_primary_color', color.primary);

/**
 * A colour of the hotel's for one element. The fallback is for a hotel without any presets: where they only lack the
 * key, the element keeps its own colour. Where the fallback serves both, ask `getPresetByKey`.
 */
export const hotelColor = (presets: Presets | null | undefined, key: string, fallback: string) =>
  presets ? getPresetByKey(presets, null, key) : fallback;

/** "kiosk", "ohip" or nothing. */
export const getFolioService = (state = currentState()) => state.property.presets?.app_feature_get_folio_service;

/** What a pre-check-in page asks of its guests. */
const guestDetail = (field: string) => (page?: Pick<GuestServiceNode, 'data'> | null) =>
  fieldOf(fieldOf(page?.data?.guest_detail, 'personal_information'), field) || false;

export const isEnableBirthday = guestDetail('enable_date_of_birth');
export const isEnablePhoneNumber = guestDetail('enable_phone_number');
export const isPreferencesEnable = guestDetail('enable_preference_collection');
export const isRequiredBirthday = guestDetail('required_date_of_birth');
export const isRequiredPhoneNumber = guestDetail('phone_number_required');

/** The presets of one level with "app_use_" keys, for screens that serve a hotel as well as a brand; also inside values. */
export function getUsePreset<Given extends Presets | null | undefined>(isBrand: boolean | null, presets: Given) {
  if (!presets) return presets;
  const level = isBrand ? 'app_brand_' : 'app_home_';
  return JSON.parse(JSON.stringify(presets).replaceAll(level, 'app_use_')) as Given;
}
