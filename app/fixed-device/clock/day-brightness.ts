import { isFixedDeviceCheckin } from '#/core/pairing-state';
import { currentState } from '#/core/state/store';

const PERCENTAGES = {
  in: { preset: 'app_brightness_checkin_percentage', usual: 80 },
  out: { preset: 'app_brightness_checkout_percentage', usual: 20 },
} as const;

/** How bright a tablet's screen is by day while somebody stays in its room, and while nobody does: from 0 to 1. */
export function dayBrightness(isCheckedIn: boolean, { property } = currentState()) {
  const { preset, usual } = PERCENTAGES[isCheckedIn ? 'in' : 'out'];
  return (Number(property.presets?.[preset]) || usual) / 100;
}

export const presentDayBrightness = (state = currentState()) => dayBrightness(isFixedDeviceCheckin(state), state);
