import { setBrightnessAsync } from 'expo-brightness';

/** From 0, the darkest, to 1; it lasts as long as the app is open. */
export const setScreenBrightness = (level: number) => setBrightnessAsync(level).catch(() => {});
