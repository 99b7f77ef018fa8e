import { addBatteryStateListener, BatteryState } from 'expo-battery';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { isBrowser } from './device';

const ON_CHARGER = [BatteryState.CHARGING, BatteryState.FULL];

/** Tells when the device is put on its charger or taken off it. */
export function onChargerChange(listener: (isOnCharger: boolean) => void) {
  // In a browser the kit has no events.
  if (isBrowser) return () => {};
  const subscription = addBatteryStateListener(({ batteryState }) => listener(ON_CHARGER.includes(batteryState)));
  return () => subscription.remove();
}

const REASON = 'charger';

/** Whether the screen stays on while nobody touches it. */
export const keepAwake = (isAwake: boolean) =>
  (isAwake ? activateKeepAwakeAsync(REASON) : deactivateKeepAwake(REASON)).catch(() => {});
