import type { SupportedLanguages } from '#/i18n/language-slice';
import { brandLobby } from './brand-lobby';
import { type HotelFacts, hotels } from './hotels';
import { lobbyColors } from './lobby-colors';
import { programme } from './membership';
import { menuColors } from './menu-colors';
import { speak } from './nodes';
import { preferenceLists, preferenceSections } from './preferences';

export const languages: SupportedLanguages = { en: 'English', fr: 'Français', ar: 'العربية' };

const TIMESTAMP = 1;

export const presets = {
  ...menuColors,
  ...lobbyColors('brand'),
  // Its hotels are what the app opens with.
  app_brand_explore_scroll_wheel: 'true',
  app_brand_landing_page_style: 'full page style',
  app_brand_call_to_acton_button_style: 'round',
  app_brand_logo_size: '50x22',
  // For the page that leads to the first hotel, where the picture is all there is to see.
  app_home_row_bg_color: 'rgba(24, 22, 21, 0.15)',
  app_home_color_primary: '#7F7136',
  app_loading_icon_color: '#B3A258',
  app_row_promotion_cta_color: '#8A7B3C',
  app_top_nav_bg_color: '#2C2C2D',
  app_home_text_top_nav: '#FFFFFF',
  app_feature_landscape_mode_enable_auto_rotate: 'true',
  app_feature_pairingcode: '1',
  // In hours.
  app_feature_staff_signin_timeout: { timer: 72 },
  sitecore_hotel_code: 'SOLVERA',
  app_user_preferences_included_sections: preferenceSections,
  app_feature_enable_brand_chat: { disable_brand_chat: false, disable_replies_user: false },
  app_feature_enable_email_inquires: { enable: true, email: '' },
  app_feature_enable_talven_loyalty_program: programme,
  app_feature_enable_brand_loyalty_program: true,
  app_feature_enable_brand_loyalty_apple_wallet: true,
};

/** Presets that its company has set while the hotel was open, and when. */
export interface Changes {
  presets: Record<string, unknown>;
  timestamp: number;
}
export const NO_CHANGES: Changes = { presets: {}, timestamp: TIMESTAMP };

/** The brand as the launch reply carries it, with what its company has changed since. */
export const brand = (language: string, changes = NO_CHANGES) => ({
  info: {
    id: 6,
    name: 'Solvera Hotels',
    short_name: 'Solvera',
    logo: '/pictures/solvera-logo.svg',
    lobby_logo: '/pictures/solvera-logo-white.svg',
    logo_transparent: '/pictures/solvera-logo-white.svg',
    lobby_background: '/pictures/hotel-night.svg',
    smooch_app_id: 'solvera-chat',
    smooch_integrations: { android_id: 'solvera-chat-android', ios_id: 'solvera-chat-ios' },
    ...preferenceLists(speak(language)),
  },
  presets: {
    ...presets,
    app_feature_booking_url: `/app/booking?lang=${language}`,
    app_mystay_background_help_text: speak(language)(
      'Choose your hotel, and everything in it is a tap away.',
      'Choisissez votre hôtel : tout y sera à portée de main.',
      'اختر فندقك، وكل ما فيه على بُعد لمسة.',
    ),
    ...changes.presets,
  },
  presets_timestamp: changes.timestamp,
  guest_services: { tree: [brandLobby(language)], timestamp: TIMESTAMP },
});

/** The company has this one brand, and shows what it shows. */
export const company = (language: string, changes?: Changes) => {
  const { info, presets: ofBrand, ...shown } = brand(language, changes);
  return {
    ...shown,
    info: { ...info, id: 5, name: 'Solvera Group', supported_languages: languages },
    presets: { ...ofBrand, app_feature_my_booking_url: `/app/booking?lang=${language}` },
  };
};

const groupBy = <Member>(members: readonly Member[], keyOf: (member: Member) => string) => [
  ...members.reduce(
    (groups, member) => groups.set(keyOf(member), [...(groups.get(keyOf(member)) ?? []), member]),
    new Map<string, Member[]>(),
  ),
];

/** Where a hotel's rooms are booked; the app adds the dates. */
export const bookingPage = ({ id, isFull }: HotelFacts, language: string) =>
  isFull ? undefined : `/app/booking/${id}?lang=${language}`;

/** The countries of the brand's explorer, each with its hotels. */
export const exploreList = (language: string) => ({
  countries: groupBy(hotels(speak(language)), ({ country }) => country).map(([name, there]) => [
    { name, image: there[0]?.lobby_background },
    there.map((hotel) => ({
      id: hotel.id,
      name: hotel.name,
      subtitle: hotel.city,
      image: hotel.lobby_background,
      booking_url: hotel.bypass_lobby ? bookingPage(hotel, language) : undefined,
    })),
  ]),
});

/** The company's hotels by country and city. */
export const locationsTree = (language: string, houses: readonly HotelFacts[], chatOf: (facts: HotelFacts) => object) =>
  groupBy(houses, ({ country }) => country).map(([country_name, there]) => ({
    country_name,
    region: there[0]?.region,
    state: groupBy(there, ({ city }) => city).map(([state_name, inCity]) => ({
      state_name,
      properties: inCity.map((hotel) => ({
        id: hotel.id,
        property_id: hotel.id,
        property_name: hotel.name,
        property_booking_url: hotel.bypass_lobby ? bookingPage(hotel, language) : undefined,
        booking_url: bookingPage(hotel, language),
        brand_id: 6,
        icon: hotel.icon,
        ...chatOf(hotel),
      })),
    })),
  }));
