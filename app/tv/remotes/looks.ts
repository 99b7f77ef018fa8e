import { getPresetByKey } from '#/core/presets';
import { currentState } from '#/core/state/store';
import { color } from '#/theme/color';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import { hotelColor } from '#/theme/preset-looks';
import type { KeyFace } from '#/widgets/icons/KeyIcon';

/** What the hotel's presets make of its remotes. A colour that they lack is the element's own. */
export function remoteColors({ property: { presets } } = currentState()) {
  const own = (key: string, fallback: string) => hotelColor(presets, key, fallback);
  return {
    primary: own('app_home_color_primary', color.darkGrayColor),
    button: own('app_home_tvremote_button_color', color.darkGrayColor),
    ground: own('app_home_tvremote_bg_color', '#676767'),
    border: own('app_home_tvremote_button_border', '#4a4a4a'),
    system: own('app_home_system_bg_color', '#1d1d1d'),
    highlight: getPresetByKey(presets, null, 'app_home_tvremote_button_highlight', color.black),
    on: own('app_home_tvremote_button_color_on', '#4a4a4a'),
    off: own('app_home_tvremote_button_color_off', '#4a4a4a'),
    ok: own('app_home_tvremote_ok_button_background', '#ffffff'),
    icon: getPresetByKey(presets, null, 'app_home_tvremote_icon_color', color.white),
    busy: getPresetByKey(presets, null, 'app_loading_icon_color', color.primary),
  };
}

export type RemoteColors = ReturnType<typeof remoteColors>;

export type Way = 'UP' | 'LEFT' | 'RIGHT' | 'DOWN';

/** A face and what is written on it. */
interface Paint {
  face?: string;
  text?: string;
}

/** How a remote wears the hotel's colours. */
export interface Look {
  /** Behind the header and the controls. */
  top: string;
  /** Behind the channels, seen where the hotel has no colour for the keys above them. */
  page?: string;
  close?: string;
  /** Below the header. */
  rule?: string;
  power: { on?: string; off: string };
  header: { face?: string; ring?: string };
  /** A blank one only has its name below. */
  corner: { face?: string; ring?: string; text?: string; isBlank?: boolean };
  /** `share` is the text's height, in per cent of the key. */
  ok: { face?: string; ring?: string; text?: string; share?: number };
  arrows: Record<Way, KeyFace>;
  arrowColor?: string;
  arrowShare: number;
  /** The digits' key while they show. */
  digits: Paint;
  /** The keys that are always at hand. */
  hand: { text?: string; ringWidth?: number };
  /** The parts of the switch, lit where it stands. */
  part: Paint;
  lit: Paint;
  /** Of the switch and the rockers, where they aren't round. */
  radius?: number;
  /** Dots and texts on joined keys, and the glyphs on them. */
  joined: string;
  glyph?: string;
  /** Lights up around a pressed key. */
  ripple?: string;
}

const RED = '#C7242A';
const GREEN = '#237e1b';

export const plainLook = (hotel: RemoteColors): Look => ({
  top: color.white,
  page: '#c83535',
  close: hotel.button,
  rule: hotel.primary,
  power: { on: GREEN, off: RED },
  header: { face: hotel.primary, ring: hotel.border },
  corner: { face: hotel.button, ring: hotel.border },
  ok: { face: hotel.button, ring: hotel.border },
  arrows: {
    UP: { iconType: 'IonIcon', icon: 'chevron-up' },
    LEFT: { iconType: 'IonIcon', icon: 'chevron-back' },
    RIGHT: { iconType: 'IonIcon', icon: 'chevron-forward' },
    DOWN: { iconType: 'IonIcon', icon: 'chevron-down' },
  },
  arrowColor: color.darkGrayColor,
  arrowShare: 70,
  digits: { face: color.white, text: hotel.primary },
  hand: { text: hotel.system },
  part: { face: hotel.button, text: color.white },
  lit: { face: hotel.system, text: hotel.highlight },
  joined: hotel.icon,
});

export const heroAppsLook = (hotel: RemoteColors): Look => ({
  ...plainLook(hotel),
  ok: { face: hotel.button, ring: hotel.border, share: 22 },
  digits: { face: hotel.system, text: hotel.primary },
  lit: { face: hotel.system, text: hotel.primary },
});

export const zazadLook = (hotel: RemoteColors): Look => ({
  ...plainLook(hotel),
  page: undefined,
  ok: { face: hotel.ok, ring: hotel.border },
  digits: { face: hotel.on, text: hotel.button },
  part: { face: hotel.off, text: color.white },
  lit: { face: hotel.on, text: hotel.highlight },
});

const arrows = (up: Picture, left: Picture, right: Picture, down: Picture): Look['arrows'] => ({
  UP: { iconType: 'Image', icon: up },
  LEFT: { iconType: 'Image', icon: left },
  RIGHT: { iconType: 'Image', icon: right },
  DOWN: { iconType: 'Image', icon: down },
});

const {
  ruvelTvremoteUp,
  ruvelTvremoteLeft,
  ruvelTvremoteRight,
  ruvelTvremoteDown,
  tvVeylaArrowUp,
  tvVeylaArrowLeft,
  tvVeylaArrowRight,
  tvVeylaArrowDown,
} = imageRegistry;

export const ruvelLook = (hotel: RemoteColors): Look => ({
  ...zazadLook(hotel),
  rule: undefined,
  power: { on: hotel.primary, off: RED },
  header: { face: hotel.ok, ring: 'transparent' },
  corner: { face: hotel.button, ring: 'transparent' },
  ok: { face: hotel.ok, ring: 'transparent', share: 18 },
  arrows: arrows(ruvelTvremoteUp, ruvelTvremoteLeft, ruvelTvremoteRight, ruvelTvremoteDown),
  arrowShare: 60,
  hand: { text: hotel.system, ringWidth: 2 },
  radius: 5,
  glyph: '#1A1C1E',
});

const SAND = '#F3F0EA';
const STONE = '#DAD3C7';
const NAVY = '#1E325C';
const MIST = '#BBC1CE';

export const veylaLook = (hotel: RemoteColors): Look => ({
  ...plainLook(hotel),
  top: SAND,
  close: NAVY,
  rule: undefined,
  power: { on: NAVY, off: MIST },
  corner: { face: STONE, ring: 'transparent', text: NAVY, isBlank: true },
  ok: { ring: 'transparent', text: NAVY, share: 20 },
  arrows: arrows(tvVeylaArrowUp, tvVeylaArrowLeft, tvVeylaArrowRight, tvVeylaArrowDown),
  arrowShare: 50,
  hand: { text: hotel.icon, ringWidth: 2 },
  part: { face: hotel.button, text: NAVY },
  lit: { face: NAVY, text: SAND },
  radius: 15,
  ripple: hotel.border,
});
