/*
 * Turns the hotel's presets into one set of colors for the temperature controls.
 * `temperatureNewLayout` picks between two recipes that fill the same fields, so whoever draws
 * with them needn't know the layout. The hook runs the selector on the store and compares field by
 * field, since each run builds a new object that would otherwise count as a change.
 */
import { shallowEqual } from 'react-redux';
import { getPresetByKey } from '#/core/presets';
import { currentState, useAppSelector } from '#/core/state/store';
import { controlColors } from '#/room-control/control-colors';
import { color } from '#/theme/color';
import { hotelColor } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';

/** What the hotel's presets make of the air conditioner's panel. */
function climateColors(state = currentState()) {
  const { presets } = state.property;
  const preset = (key: string, fallback: string) => getPresetByKey(presets, null, key, fallback);
  const { panel } = controlColors(state);
  const own = {
    knob: hotelColor(presets, 'app_home_color_primary', color.darkGrayColor),
    text: hotelColor(presets, 'app_home_list_item_title_color', color.black),
  };
  if (!typography.style.temperatureNewLayout) {
    return { ...own, panel, panelText: color.white, chosen: color.white, chosenText: panel, border: color.white };
  }
  // The `panel` that serves as a fallback here is the color from `controlColors`, not the
  // navigation bar's preset that is returned under the same name.
  const chosen = preset('app_home_tvremote_button_color_on', panel);
  return {
    ...own,
    panel: preset('app_top_nav_bg_color', color.primary),
    panelText: preset('app_home_tvremote_button_border', color.white),
    chosen,
    chosenText: preset('app_home_tvremote_button_color_off', panel),
    border: chosen,
  };
}

export const useClimateColors = () => useAppSelector(climateColors, shallowEqual);
