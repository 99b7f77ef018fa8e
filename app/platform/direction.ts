import { I18nManager } from 'react-native';

export const isRTL = () => I18nManager.isRTL;

/** Takes effect at the next start. */
export function setNextDirection(rightToLeft: boolean) {
  I18nManager.allowRTL(rightToLeft);
  I18nManager.forceRTL(rightToLeft);
}
