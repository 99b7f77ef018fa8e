import { getImageUrl } from '#/core/backend/image-url';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import type { Navigation } from '#/navigation/screen-props';

/** What the carousel hands to each of its slides. */
export interface SlideProps {
  data: GuestServiceNode;
  presets?: Presets | null;
  isBrandLobby?: boolean;
  /** Only the slide on show can be pressed. */
  isActive: boolean;
  height: number;
  navigation: Navigation;
}

const WIDTH = 500;

export function slidePicture({ picture, image_dimensions }: GuestServiceNode) {
  const icon = image_dimensions?.icon;
  return getImageUrl(picture?.url, icon ? { ...icon } : { width: WIDTH });
}

/** The caption that the backend puts into every slide by default is written in capitals. */
export function slideLabel({ data }: GuestServiceNode) {
  const label = data?.button_text ?? '';
  return data?.hide_button ? '' : label === 'VIEW MORE' ? 'View More' : label;
}

/** The picture darkens towards its foot. */
export const slideShade = (presets?: Presets | null) =>
  ['rgba(0,0,0,0)', String(presets?.app_promotion_gradient_color || 'rgba(0,0,0,0.9)')] as const;
