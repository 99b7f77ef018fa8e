import { getPresetByKey } from '#/core/presets';
import { currentState } from '#/core/store';
import { color } from '#/theme/color';
import { hotelColor } from '#/theme/preset-looks';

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
    title: own('app_home_text_top_nav', color.white),
    icon: getPresetByKey(presets, null, 'app_home_tvremote_icon_color', color.white),
    busy: getPresetByKey(presets, null, 'app_loading_icon_color', color.primary),
  };
}

export type RemoteColors = ReturnType<typeof remoteColors>;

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
  corner: { face?: string; ring?: string; text?: string };
  ok: { face?: string; ring?: string };
  /** The digits' key while they show. */
  digits: Paint;
  /** The keys that are always at hand: their labels, and the width of their rings where it isn't the usual one. */
  hand: { text?: string; ringWidth?: number };
  /** The parts of the switch, lit where it stands. */
  part: Paint;
  lit: Paint;
  /** Of the switch and the rockers, where they aren't round. */
  radius?: number;
  /** Glyphs on joined keys. */
  glyph: string;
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
  digits: { face: color.white, text: hotel.primary },
  hand: { text: hotel.system },
  part: { face: hotel.button, text: color.white },
  lit: { face: hotel.system, text: hotel.highlight },
  glyph: hotel.icon,
});
