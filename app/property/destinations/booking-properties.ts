import { switchLevelPresets } from '#/core/levels';
import { currentState } from '#/core/state/store';

/** "THK-100:THK-200" → 100 to 200 */
function rangeOf(uid: string) {
  const [lowest = Number.NaN, highest = Number.NaN] = uid
    .split(':')
    .map((half) => Number.parseInt(half.slice(half.lastIndexOf('-') + 1), 10));
  return { lowest, highest };
}

/** Whether the hotel is one of those that the presets name as bookable. */
export function checkOpenWebView(propertyId: number, state = currentState()) {
  const entries = switchLevelPresets(state)?.app_booking_property_uids;
  if (!Array.isArray(entries)) return false;
  return entries.some((entry: { uid?: unknown } | null) => {
    const { lowest, highest } = rangeOf(String(entry?.uid ?? ''));
    return lowest <= propertyId && propertyId <= highest;
  });
}
