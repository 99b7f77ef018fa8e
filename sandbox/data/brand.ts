import type { SupportedLanguages } from '#/i18n/language-slice';
import { menuColors } from './menu-colors';
import { icon, node, page, picture, speak } from './nodes';
import { hotels } from './properties';

export const languages: SupportedLanguages = { en: 'English', fr: 'Français', ar: 'العربية' };

const TIMESTAMP = 1;

export const presets = {
  ...menuColors,
  app_brand_landing_page_style: 'full page style',
  app_brand_color_primary: '#2C2C2D',
  app_brand_color_secondary: '#B3A258',
  app_loading_icon_color: '#B3A258',
  app_brand_call_to_acton_button_style: 'round',
  app_top_nav_bg_color: '#2C2C2D',
  app_brand_row_bg_color: 'rgba(24, 22, 21, 0.55)',
  app_feature_landscape_mode_enable_auto_rotate: 'true',
  app_brand_row_logo: '1',
  app_brand_row_promotion: '1',
  app_brand_row_promotion_dot_active: '#D9C47E',
  app_brand_row_promotion_dot_inactive: 'rgba(255, 255, 255, 0.45)',
  app_brand_row_title_color: '#FFFFFF',
  app_brand_row_title_color_no_icon: '#FFFFFF',
  app_brand_row_subtitle_color: '#F1E9D2',
};

/** The brand's own menu, for guests who haven't chosen a hotel yet. */
function lobby(language: string) {
  const say = speak(language);
  const resource_type = 'Brand' as const;
  return node('lobby', {
    id: 600,
    tag: 'lobby',
    title: 'Solvera Hotels',
    resource_type,
    children: [
      node('lobby_row', {
        id: 610,
        tag: 'partner_search',
        title: say('Our hotels', 'Nos hôtels', 'فنادقنا'),
        subtitle: say(
          'By the sea, in the mountains, in town',
          'Mer, montagne et ville',
          'على البحر وفي الجبل وفي المدينة',
        ),
        resource_type,
        ...picture('harbour'),
      }),
      page(
        say(
          '<p>Every night with us counts. From your third stay on, breakfast is ours and your room is ready at noon.</p>',
          '<p>Chaque nuit compte. Dès votre troisième séjour, nous offrons le petit-déjeuner et votre chambre est prête à midi.</p>',
          '<p>كل ليلة لدينا لها قيمتها. ابتداءً من إقامتك الثالثة يكون الإفطار على حسابنا وغرفتك جاهزة ظهرًا.</p>',
        ),
        {
          id: 620,
          title: say('Solvera Circle', 'Le Cercle Solvera', 'دائرة سولفيرا'),
          resource_type,
          ...picture('suite'),
        },
      ),
      node('left_menu', {
        id: 690,
        tag: 'left_menu',
        title: say('Menu', 'Menu', 'القائمة'),
        resource_type,
        children: [
          node('action', {
            id: 691,
            tag: 'partner_search',
            title: say('Find a hotel', 'Trouver un hôtel', 'ابحث عن فندق'),
            resource_type,
            ...icon('map'),
          }),
          node('action', {
            id: 692,
            tag: 'select_language',
            title: say('Language', 'Langue', 'اللغة'),
            resource_type,
            ...icon('info'),
          }),
        ],
      }),
    ],
  });
}

/** The brand as the launch reply carries it. */
export const brand = (language: string) => ({
  info: {
    id: 6,
    name: 'Solvera Hotels',
    short_name: 'Solvera',
    logo: '/pictures/solvera-logo.svg',
    lobby_logo: '/pictures/solvera-logo-white.svg',
    logo_transparent: '/pictures/solvera-logo-white.svg',
    lobby_background: '/pictures/hotel-night.svg',
    smooch_app_id: 'solvera-chat',
  },
  presets: {
    ...presets,
    app_mystay_background_help_text: speak(language)(
      'Choose your hotel: its rooms, tables and people are then a tap away.',
      'Choisissez votre hôtel : ses chambres, ses tables et son équipe seront à portée de main.',
      'اختر فندقك لتكون غرفه وموائده وفريقه على بُعد لمسة.',
    ),
  },
  presets_timestamp: TIMESTAMP,
  guest_services: { tree: [lobby(language)], timestamp: TIMESTAMP },
});

/** The countries of the brand's explorer, each with its hotels. */
export function exploreList(language: string) {
  const say = speak(language);
  const places = hotels(say);
  const countries = [...new Set(places.map(({ country }) => country))];
  return {
    countries: countries.map((name) => {
      const there = places.filter(({ country }) => country === name);
      const entries = there.map(({ id, name: hotel, city, lobby_background: image }) => ({
        id,
        name: hotel,
        subtitle: city,
        image,
      }));
      return [{ name, image: there[0]?.lobby_background }, entries];
    }),
  };
}
