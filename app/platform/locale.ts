import { getLocales } from 'expo-localization';

/** The device's locale, such as "pt-BR". */
export const getLocaleIdentifier = () => getLocales()[0]?.languageTag ?? '';

/** A browser's screen reader pronounces the page in this language; a phone's follows the phone. */
export function setPageLanguage(code: string) {
  if (typeof document !== 'undefined') document.documentElement.lang = code;
}

/** The first of the device's preferred languages that is among the codes. */
export const findBestLanguage = (codes: readonly string[]) =>
  getLocales().find(({ languageCode }) => languageCode && codes.includes(languageCode))?.languageCode ?? undefined;
