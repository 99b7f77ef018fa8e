/** A browser window turns with its device. */
export const unlockOrientations = async () => {};
export const lockToLandscape = async () => {};
export const lockToPortrait = async () => {};
