import type { OrientationName } from './orientation';

export type { OrientationName };

/** A browser window turns with its device; the window-size change tells all there is to tell. */
export const onOrientationChange = (_listener: (orientation: OrientationName) => void) => () => {};
export const unlockOrientations = async () => {};
export const lockToLandscape = async () => {};
export const lockToPortrait = async () => {};
