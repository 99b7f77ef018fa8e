/**
 * Does nothing on a page, but can be awaited as on a device.
 */
export const goAndroidFullScreen = async () => {};
