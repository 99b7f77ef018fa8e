import { switchLevelPresets } from '#/core/levels';
import { currentState } from '#/core/state/store';
import { imageRegistry, type Picture } from '#/theme/image-registry';

/** The hotel's promises, and a blank slide behind them: who swipes onto it goes on. */
export const slides: (Picture | '')[] = [
  ...imageRegistry.halfPageImagePromotions.map(({ promotion_image }) => promotion_image).filter(Boolean),
  '',
];
export const LAST_PROMOTION = slides.length - 2;

const looks = { 'full page style': 'page', 'full page style 2': 'bright page' } as const;
export type LandingLook = (typeof looks)[keyof typeof looks] | 'card';

/** Promotions fill the page, or stand on cards. */
export function landingLook(state = currentState()): LandingLook {
  const style = switchLevelPresets(state)?.app_brand_landing_page_style;
  return looks[style as keyof typeof looks] ?? 'card';
}
