import { I18nManager } from 'react-native';

export const isRTL = () => I18nManager.isRTL;

/** What the outermost view needs, for `start` and `end` to follow the direction. */
export const rootDirection: object = {};

/** For a view whose parts stand from left to right in every language, as hours and minutes do. */
export const leftToRight: object = { style: { direction: 'ltr' } };

/** Takes effect at the next start. */
export function setNextDirection(rightToLeft: boolean) {
  I18nManager.allowRTL(rightToLeft);
  I18nManager.forceRTL(rightToLeft);
}
