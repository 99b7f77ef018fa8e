/** A page can't. */
export const turnUpVolume = async () => {};
