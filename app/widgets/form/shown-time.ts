import { timeFormat } from '#/core/utils/time-windows';
import type { FormContext } from './form-field';

/** "14:30" as the hotel writes times. */
export const shownTime = (time: string, { presets }: FormContext) =>
  timeFormat(time, presets?.standard_time_hour_format === '24-hour');
