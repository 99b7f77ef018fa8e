import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const REASON = 'charger';

/** Whether the screen stays on while nobody touches it. */
export const keepAwake = (isAwake: boolean) =>
  (isAwake ? activateKeepAwakeAsync(REASON) : deactivateKeepAwake(REASON)).catch(() => {});
