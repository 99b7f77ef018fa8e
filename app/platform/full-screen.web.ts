/**
 * Resolves at once and changes nothing, so callers can await it.
 */
export const goAndroidFullScreen = async () => {};
