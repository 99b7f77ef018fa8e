import { isFixedDevice } from '#/core/meta-info-slice';
import { getPresetByKey } from '#/core/presets';
import { currentState } from '#/core/state/store';
import { navigate } from '#/navigation/navigation-service';
import { appVersion } from '#/platform/device/device';

/** Compares the first three numbers of two versions; a missing one counts as 0. */
export function isOlderVersion(version: string, minimum: string) {
  const [own, wanted] = [version, minimum].map((text) => text.split('.').map((part) => Number.parseInt(part, 10) || 0));
  for (const index of [0, 1, 2]) {
    const difference = (own?.[index] ?? 0) - (wanted?.[index] ?? 0);
    if (difference) return difference < 0;
  }
  return false;
}

/** Sends a guest whose app is too old for the hotel to the app store. */
export function checkUpgradeApp(state = currentState()) {
  const minimum = getPresetByKey(state.property.presets, state.brand.presets, 'app_talven_minimum_version');
  if (minimum && isOlderVersion(appVersion, String(minimum)) && !isFixedDevice(state)) navigate('UpgradeAppModal');
}
