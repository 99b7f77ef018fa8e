/*
 * Locks or frees the screen's rotation through Expo. A refused request is swallowed, so callers
 * can await these without a catch.
 */
import * as ScreenOrientation from 'expo-screen-orientation';

const { OrientationLock } = ScreenOrientation;

const lock = (to: ScreenOrientation.OrientationLock) => ScreenOrientation.lockAsync(to).catch(() => {});

export const unlockOrientations = () => ScreenOrientation.unlockAsync().catch(() => {});
export const lockToLandscape = () => lock(OrientationLock.LANDSCAPE);
export const lockToPortrait = () => lock(OrientationLock.PORTRAIT_UP);
