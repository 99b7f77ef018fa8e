import type { spokenName } from '#/i18n/spoken-names';
import { imageRegistry, type Picture } from '#/theme/image-registry';

/** A button that brings a curtain's level, or the tilt of its slats, from one value to another. */
export interface CurtainKey {
  name: Parameters<typeof spokenName>[0];
  picture: Picture;
  next: (value: number, step: number) => number;
  isLit?: (value: number) => boolean;
}

export const HIGHEST = 100;
const more: CurtainKey['next'] = (value, step) => Math.min(HIGHEST, value + step);
const less: CurtainKey['next'] = (value, step) => Math.max(0, value - step);

const { shade_open, shade_open2, shade_up, shade_down, shade_close, shade_close2 } = imageRegistry;
const { tint_open, tint_open_up, tint_close_down, tint_close } = imageRegistry;

const open: CurtainKey = { name: 'openFully', picture: shade_open, next: () => HIGHEST, isLit: (level) => level > 0 };
const close: CurtainKey = { name: 'closeFully', picture: shade_close, next: () => 0, isLit: (level) => level === 0 };

export const LEVEL_KEYS: CurtainKey[] = [
  open,
  { name: 'openMore', picture: shade_up, next: more },
  { name: 'closeMore', picture: shade_down, next: less },
  close,
];

/** For a curtain without anything between open and closed. */
export const END_KEYS: CurtainKey[] = [
  { ...open, picture: shade_open2 },
  { ...close, picture: shade_close2 },
];

/** Slats let the most light in when they lie flat. */
const FLAT = 50;

export const TILT_KEYS: CurtainKey[] = [
  { name: 'openSlats', picture: tint_open, next: () => FLAT, isLit: (tilt) => tilt === FLAT },
  { name: 'tiltUp', picture: tint_open_up, next: more },
  { name: 'tiltDown', picture: tint_close_down, next: less },
  { name: 'closeSlats', picture: tint_close, next: () => 0, isLit: (tilt) => tilt === 0 },
];
