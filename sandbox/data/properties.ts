/*
 * Gathers the fixed facts about hotels, and builds their presets by spreading objects over one
 * another, where a later key wins over an earlier one. Only hotel 12 gets the hub and bedside
 * presets: for another id the condition is `false`, and spreading `false` adds no keys. Whatever
 * holds text takes `say` and is built per call.
 */
import { bedsidePresets } from './bedside';
import { controlColors } from './control-colors';
import type { HotelFacts } from './hotels';
import { lobbyColors } from './lobby-colors';
import { menuColors } from './menu-colors';
import type { Say } from './nodes';
import { hubPresets } from './rooms';

/** Looks and features of a hotel's pages. */
export const presetsOf = ({ id }: HotelFacts, say: Say) => ({
  ...menuColors,
  ...controlColors,
  ...lobbyColors('home'),
  app_top_nav_bg_color: '#2C2C2D',
  app_loading_icon_color: '#B3A258',
  app_category_list_2_line_color: '#D8CDB4',
  app_hotel_logo_size: '50x22',
  // Dark letters stand on it where the texts lie below the picture.
  app_row_promotion_cta_color: id === 12 ? '#E3D08A' : '#8A7B3C',
  app_feature_landscape_mode_enable_auto_rotate: 'true',
  app_feature_pairingcode: id === 12 ? '1' : '',
  ...(id === 12 && hubPresets),
  ...(id === 12 && bedsidePresets(say)),
});

/**
 * `id` and `number` run in different orders: 347 is room 201, while 348 is 103. Don't work out one
 * from the other.
 */
export const rooms = [
  { id: 345, number: '101', room_type: 'Suite' },
  { id: 346, number: '102', room_type: 'Double' },
  { id: 347, number: '201', room_type: 'Double' },
  { id: 348, number: '103', room_type: 'Double' },
  { id: 349, number: '104', room_type: 'Double' },
  { id: 350, number: '105', room_type: 'Suite' },
  { id: 351, number: '106', room_type: 'Suite' },
];

/**
 * The ids stay fixed while the names change with the language, so refer to a location by id.
 */
export const locations = (say: Say) => [
  { id: 1, name: say('Pool', 'Piscine', 'المسبح') },
  { id: 2, name: say('Terrace', 'Terrasse', 'الشرفة') },
];

/** States for the address forms, by country code. */
export const states: Record<string, Record<string, string>> = {
  CH: { BE: 'Bern', GR: 'Graubünden', ZH: 'Zürich' },
  IT: { FVG: 'Friuli-Venezia Giulia', SAR: 'Sardegna' },
  NL: { UT: 'Utrecht', NH: 'Noord-Holland', ZH: 'Zuid-Holland' },
};

/**
 * Each `label_states` is spelled as in `states`. A code alone wouldn't do to find it: ZH is Zürich
 * under CH and Zuid-Holland under NL.
 */
export const places = [
  { id: 1, label_country: 'Netherlands', label_states: 'Utrecht', label_cities: 'Utrecht' },
  { id: 2, label_country: 'Netherlands', label_states: 'Noord-Holland', label_cities: 'Amsterdam' },
  { id: 3, label_country: 'Italy', label_states: 'Friuli-Venezia Giulia', label_cities: 'Trieste' },
  { id: 4, label_country: 'Switzerland', label_states: 'Bern', label_cities: 'Bern' },
];
