import type { DevicePosition, PositionPermission } from './position';

export type { DevicePosition, PositionPermission };

const locate = (enableHighAccuracy: boolean) =>
  new Promise<DevicePosition>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude }, timestamp }) => resolve({ coords: { latitude, longitude }, timestamp }),
      ({ message }) => reject(new Error(message)),
      { enableHighAccuracy, maximumAge: 0 },
    );
  });

export async function checkPositionPermission(): Promise<PositionPermission> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  if (state === 'prompt') return 'denied';
  return state === 'granted' ? 'granted' : 'blocked';
}

/** A browser's question may stand there unanswered, and the page goes on below it. */
const PATIENCE = 3000;

/** A browser asks when a page wants to know the position. */
export async function requestPositionPermission() {
  await Promise.race([locate(false).catch(() => {}), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  return checkPositionPermission();
}

export const getPosition = ({ isPrecise }: { isPrecise: boolean }) => locate(isPrecise);
