import { shallowEqual } from 'react-redux';
import { getHighlightColor, getPresetByKey } from '#/core/presets';
import { currentState, useAppSelector } from '#/core/state/store';
import { color } from '#/theme/color';
import { hotelColor, setBackgroundColorPreset, setControllerButtonColorPreset } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';

/** White can be read on it. */
const GREY = '#676767';

/** What the hotel's presets make of the room controls. A colour that isn't there is the element's own. */
export function controlColors(state = currentState()) {
  const { presets } = state.property;
  return {
    header: getPresetByKey(presets, null, 'app_top_nav_bg_color', color.primary),
    headerText: getPresetByKey(presets, null, 'app_home_text_top_nav', color.white),
    body: setBackgroundColorPreset({ resource_type: 'Property' }, state) || undefined,
    title: hotelColor(presets, 'app_home_list_item_title_color', color.primary),
    subtitle: hotelColor(presets, 'app_home_list_item_subtitle_color', color.primary),
    zone: getPresetByKey(presets, null, 'app_home_selection_header_color', color.borderGray),

    /** What white keys and texts stand on. */
    panel: getPresetByKey(presets, null, 'app_home_tvremote_bg_color', GREY),

    // A tile of the menu
    menuTile: hotelColor(presets, 'app_home_color_primary', color.darkGrayColor),
    menuIcon: hotelColor(presets, 'app_home_text_call_to_action', color.white),

    // A device's tile, with its ring while the device is on and while it is off
    tile: setControllerButtonColorPreset(state),
    ringOn: hotelColor(presets, 'app_home_controller_button_border', color.primary),
    ringOff: typography.style.lightControl.btnOff?.color || color.white,

    // The buttons of a sheet, lit and unlit: without colours of their own they couldn't be told apart, or seen
    buttonOn: getPresetByKey(presets, null, 'app_home_controller_button_on', color.primary),
    buttonOff: getPresetByKey(presets, null, 'app_home_controller_button_off', color.borderGray),
    iconOn: getPresetByKey(presets, null, 'app_home_controller_icon_on', color.white),
    iconOff: getPresetByKey(presets, null, 'app_home_controller_icon_off', color.darkGrayColor),

    highlight: getHighlightColor(presets),
  };
}

export const useControlColors = () => useAppSelector(controlColors, shallowEqual);
