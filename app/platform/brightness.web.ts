/** A page can't dim its screen. */
export const setScreenBrightness = async (_level: number) => {};
