import type { AppStateName } from '#/core/launch/app-state-slice';

export function onAppStateChange(listener: (state: AppStateName) => void) {
  const report = () => listener(document.visibilityState === 'visible' ? 'active' : 'background');
  document.addEventListener('visibilitychange', report);
  return () => document.removeEventListener('visibilitychange', report);
}

/** A browser's own back button belongs to its history. */
export const onBackButton = (_listener: () => boolean) => () => {};

export const leaveApp = () => {};

export const exitApp = () => window.location.reload();

export const keepSplash = async () => {};

/** The page shows its splash picture until the app takes it away. */
export const hideSplash = async () => document.getElementById('splash')?.remove();
