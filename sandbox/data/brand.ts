import type { GuestServiceNode } from '#/core/service-tree';
import type { SupportedLanguages } from '#/i18n/language-slice';

export const languages: SupportedLanguages = { en: 'English', fr: 'Français', ar: 'العربية' };

const TIMESTAMP = 1;

const everywhere = { _all: '1' } as const;

const lobby = (): GuestServiceNode => ({
  id: 600,
  tag: 'lobby',
  node_type: 'lobby',
  title: 'Solvera Hotels',
  resource_type: 'Brand',
  display_on: everywhere,
  visibilities: everywhere,
  room_types: everywhere,
  children: [],
});

/** The brand as the launch reply carries it. */
export const brand = (_language: string) => ({
  info: { id: 6, name: 'Solvera Hotels', short_name: 'Solvera', smooch_app_id: 'solvera-chat' },
  presets: {
    app_brand_color_primary: '#2C2C2D',
    app_loading_icon_color: '#B3A258',
    app_brand_call_to_acton_button_style: 'round',
  },
  presets_timestamp: TIMESTAMP,
  guest_services: { tree: [lobby()], timestamp: TIMESTAMP },
});
