/*
 * Looks up a form's two colours in the hotel's presets, with the theme's primary colour handed
 * along for both.
 */
import { color } from '#/theme/color';
import { hotelColor } from '#/theme/preset-looks';
import type { FormContext } from './form-field';

/** Of marks and signs. */
export const accentOf = ({ presets }: FormContext) => hotelColor(presets, 'app_home_color_secondary', color.primary);

export const buttonColorOf = ({ presets }: FormContext) => hotelColor(presets, 'app_home_color_primary', color.primary);
