/*
 * Merges the default faces, sizes, transforms, top spaces and styles with those of a brand, and
 * exports the result for the configured brand as `typography`. That happens once, at load, so
 * sizes stay as they were scaled then, while texts behind getters are still read on demand.
 */
import { config } from '#/core/config';
import { face } from './fonts';
import { metrics } from './metrics';
import { normalizeAll } from './typography-scale';
import { solvera } from './typography-sets/solvera';
import { defaultStyle, overlay, type TextTransform, type TypographyStyle } from './typography-style';

/** The steps of the theme's font sizes. */
export const SIZE_STEPS = [
  'xxxSmall',
  'xxSmall',
  'xSmall',
  'mediumSmall',
  'small',
  'xnormal',
  'normal',
  'medium',
  'large',
  'xLarge',
  'xxLarge',
  'xxxLarge',
  'xxxxLarge',
] as const;
export type SizeStep = (typeof SIZE_STEPS)[number];

const families = { title: face('Futura-Book'), regular: face('Futura-Book'), normal: face('Futura-Book') };
export type Families = typeof families;

const transforms: Record<keyof Families, TextTransform> = { title: 'none', regular: 'none', normal: 'none' };

/**
 * Read once at load; turning the device later does not switch the clock between 60 and 50 points.
 */
const hasWideClock = metrics.isAndroidLandscape || metrics.isLandscape;

const sizes = normalizeAll({
  $xxxSmall: 3,
  $xxSmall: 5,
  $xSmall: 7,
  $mediumSmall: 8,
  $small: 9,
  $xnormal: 10,
  $normal: 11,
  $medium: 13,
  $large: 15,
  $xLarge: 19,
  $xxLarge: 23,
  $xxxLarge: 26,
  $xxxxLarge: 39,
  $top_bar_title: 14,
  $button_label: 9,
  $full_width_button_label: 12,
  $instruction_x_large: 14,
  $instruction: 12,
  $instruction_medium: 11,
  $instruction_small: 9,
  $instruction_ss: 8,
  $regular: 14,
  $input: 14,
  $inputFloat: 12,
  $left_menu_title: 11,
  $left_menu_sub_title: 9,
  $left_menu_row_title: 12,
  $error: 8,
  $title_list_hotel: 10,
  $list_title_message: 12,
  $list_subtitle_message: 8,
  $list_time_message: 8,
  $guest_req_title: 13,
  $guest_req_subtitle: 8,
  $picker_title: 15,
  $folio_sum: 12,
  $promotion_title: 13,
  $lobby_row_head_title: 14,
  $lobby_row_title: 13,
  $lobby_row_icon_title: 9,
  $lobby_row_sub_title: 10,
  $button_with_icon: 10,
  $button_full_width: 12,
  $location: 10,
  $profile_topic_detail: 11,
  $select_hotel_title: 13,
  $message_detail: 12,
  $modal_header_large: 16,
  $content: 13,
  $locate_device_title: 20,
  $locate_device_subtitle: 14,
  $mobile_key_modal_title: 16,
  $dock_clock_time_show: hasWideClock ? 60 : 50,
  $dock_clock_temperature: hasWideClock ? 30 : 25,
  $dock_clock_temp_unselect: 15,
});
/**
 * Its keys are the names a brand may override, and those that `textRoles` can look up.
 */
export type Sizes = typeof sizes;

/** The room that a title face needs above its letters, by size. */
export type TopSpaces = Record<SizeStep, { paddingTop?: number }>;
/**
 * Every step gets an entry, so reading `paddingFont.xxxxLarge` gives an object even where no brand
 * sets one.
 */
const noTopSpaces = Object.fromEntries(SIZE_STEPS.map((step) => [step, {}])) as TopSpaces;

/** What a brand does in its own way. Each of its styles replaces the default one whole, also where that is a group. */
export interface BrandTypography {
  type?: Partial<Families>;
  size?: Partial<Sizes>;
  transform?: Partial<typeof transforms>;
  paddingFont?: Partial<TopSpaces>;
  style?: Partial<TypographyStyle>;
}

/**
 * Keys must equal `config.brand` exactly. A brand not listed gives undefined, which `typographyOf`
 * turns into the plain defaults.
 */
const brandSets: Partial<Record<string, BrandTypography>> = {
  'Solvera Hotels': solvera,
};

export function typographyOf(brand: BrandTypography = {}) {
  // Faces and sizes are merged before the styles because `defaultStyle` builds on them. A key that
  // is present but undefined still overrides its default.
  const type = { ...families, ...brand.type };
  const size = { ...sizes, ...brand.size };
  return {
    type,
    size,
    transform: { ...transforms, ...brand.transform },
    paddingFont: { ...noTopSpaces, ...brand.paddingFont },
    style: overlay(defaultStyle(type, size), brand.style ?? {}) as TypographyStyle,
  };
}

export const typography = typographyOf(brandSets[config.brand]);

const capitalizesTitles = ['VANTIRO', 'VANTIRO ENTERPRISE'].includes(config.brand);

/** A node's title as the brand writes it. */
export function sentenceCase(text?: string | null) {
  // Null, undefined and empty text all give an empty string, so callers can render the result
  // directly.
  if (!text) return '';
  // Only the first character changes: 'pool bar' becomes 'Pool bar', and later capitals stay.
  return capitalizesTitles ? text.charAt(0).toUpperCase() + text.slice(1) : text;
}
