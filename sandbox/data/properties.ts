import { controlColors } from './control-colors';
import { lobbyColors } from './lobby-colors';
import { menuColors } from './menu-colors';
import type { Say } from './nodes';
import { hubPresets } from './rooms';

/** The four houses. Number 12 is the one with a full menu, rooms and staff. */
export const hotels = (say: Say) => [
  {
    id: 12,
    name: 'Solvera Harbour',
    city: say('Trieste', 'Trieste', 'تريستي'),
    country: say('Italy', 'Italie', 'إيطاليا'),
    country_code: 'IT',
    latitude: 45.6507,
    longitude: 13.7679,
    full_time_zone: 'Europe/Rome',
    phone_number: '+39 040 555 0112',
    lobby_background: '/pictures/harbour.svg',
    icon: '/pictures/mark-harbour.svg',
  },
  {
    id: 13,
    name: 'Solvera Bay',
    city: say('Olbia', 'Olbia', 'أولبيا'),
    country: say('Italy', 'Italie', 'إيطاليا'),
    country_code: 'IT',
    latitude: 40.9237,
    longitude: 9.4986,
    full_time_zone: 'Europe/Rome',
    phone_number: '+39 0789 555 013',
    lobby_background: '/pictures/beach-resort.svg',
    icon: '/pictures/mark-bay.svg',
  },
  {
    id: 14,
    name: 'Solvera Alpine',
    city: say('Davos', 'Davos', 'دافوس'),
    country: say('Switzerland', 'Suisse', 'سويسرا'),
    country_code: 'CH',
    latitude: 46.8027,
    longitude: 9.836,
    full_time_zone: 'Europe/Zurich',
    phone_number: '+41 81 555 01 14',
    lobby_background: '/pictures/mountain-lodge.svg',
    icon: '/pictures/mark-alpine.svg',
  },
  {
    id: 15,
    name: 'Solvera Old Town',
    city: say('Bern', 'Berne', 'برن'),
    country: say('Switzerland', 'Suisse', 'سويسرا'),
    country_code: 'CH',
    latitude: 46.948,
    longitude: 7.4474,
    full_time_zone: 'Europe/Zurich',
    phone_number: '+41 31 555 01 15',
    lobby_background: '/pictures/city-tour.svg',
    icon: '/pictures/mark-old-town.svg',
  },
];

export type HotelFacts = ReturnType<typeof hotels>[number];

/** Looks and features of a hotel's pages. */
export const presetsOf = ({ id }: HotelFacts) => ({
  ...menuColors,
  ...controlColors,
  ...lobbyColors('home'),
  app_top_nav_bg_color: '#2C2C2D',
  app_loading_icon_color: '#B3A258',
  app_hotel_logo_size: '50x22',
  app_row_promotion_cta_color: '#8A7B3C',
  app_feature_landscape_mode_enable_auto_rotate: 'true',
  app_feature_pairingcode: id === 12 ? '1' : '',
  ...(id === 12 && hubPresets),
});

export const rooms = [
  { id: 345, number: '101', room_type: 'Suite' },
  { id: 346, number: '102', room_type: 'Double' },
  { id: 347, number: '201', room_type: 'Double' },
  { id: 348, number: '103', room_type: 'Double' },
  { id: 349, number: '104', room_type: 'Double' },
  { id: 350, number: '105', room_type: 'Suite' },
  { id: 351, number: '106', room_type: 'Suite' },
];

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

export const places = [
  { id: 1, label_country: 'Netherlands', label_states: 'Utrecht', label_cities: 'Utrecht' },
  { id: 2, label_country: 'Netherlands', label_states: 'Noord-Holland', label_cities: 'Amsterdam' },
  { id: 3, label_country: 'Italy', label_states: 'Friuli-Venezia Giulia', label_cities: 'Trieste' },
  { id: 4, label_country: 'Switzerland', label_states: 'Bern', label_cities: 'Bern' },
];
