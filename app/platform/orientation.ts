/*
 * Reports turns of the screen under two names, and locks or frees its rotation. A failed lock or
 * unlock is swallowed.
 */
import * as ScreenOrientation from 'expo-screen-orientation';

export type OrientationName = 'PORTRAIT' | 'LANDSCAPE';

const { Orientation, OrientationLock } = ScreenOrientation;

/**
 * Both landscape sides share one name; whatever else comes, an unknown orientation included,
 * counts as PORTRAIT.
 */
const nameOf = (orientation: ScreenOrientation.Orientation): OrientationName =>
  orientation === Orientation.LANDSCAPE_LEFT || orientation === Orientation.LANDSCAPE_RIGHT ? 'LANDSCAPE' : 'PORTRAIT';

/**
 * The listener stays registered until the returned function is called.
 */
export function onOrientationChange(listener: (orientation: OrientationName) => void) {
  const subscription = ScreenOrientation.addOrientationChangeListener(({ orientationInfo }) =>
    listener(nameOf(orientationInfo.orientation)),
  );
  return () => subscription.remove();
}

const lock = (to: ScreenOrientation.OrientationLock) => ScreenOrientation.lockAsync(to).catch(() => {});

export const unlockOrientations = () => ScreenOrientation.unlockAsync().catch(() => {});
export const lockToLandscape = () => lock(OrientationLock.LANDSCAPE);
export const lockToPortrait = () => lock(OrientationLock.PORTRAIT_UP);
