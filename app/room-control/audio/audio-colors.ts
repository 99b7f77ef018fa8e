/*
 * Picks the volume controls' colours out of the presets in the store, falling back to fixed
 * colours where a key isn't set.
 */
import { shallowEqual } from 'react-redux';
import { getHighlightColor, getPresetByKey } from '#/core/presets';
import { currentState, useAppSelector } from '#/core/state/store';
import { color } from '#/theme/color';

/** What the hotel's presets, else the brand's, make of the volume controls. */
function audioColors({ property, brand } = currentState()) {
  // A hotel's presets replace the brand's as a whole: a key missing there gets the fallback, not
  // the brand's colour.
  const presets = property.presets ?? brand.presets;
  const preset = (key: string, fallback: string) => getPresetByKey(presets, null, key, fallback);
  return {
    bar: preset('app_top_nav_bg_color', color.primary),
    on: preset('app_home_controller_button_on', color.borderGray),
    off: preset('app_home_controller_button_off', color.borderGray),
    ring: preset('app_home_tvremote_button_border', '#4a4a4a'),
    key: preset('app_home_tvremote_button_color', color.darkGrayColor),
    button: preset('app_home_color_primary', color.black),
    highlight: getHighlightColor(presets),
  };
}

/**
 * `audioColors` builds a new object at each call; compared by its fields, it doesn't redraw the
 * zones at every change of the store.
 */
export const useAudioColors = () => useAppSelector(audioColors, shallowEqual);
