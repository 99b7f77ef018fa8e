import type { PlatformName } from '#/platform/device/device';
import type { PictureRecord, SelectionField } from './form-field';

export const limitOf = ({ max_photo }: SelectionField) => Number(max_photo) || 1;

/** A single picture takes the place of all; a list joins them. Android keeps no more than are wanted. */
export function addPictures(
  held: readonly PictureRecord[],
  added: PictureRecord | readonly PictureRecord[],
  limit: number,
  platform: PlatformName,
) {
  const all = 'path' in added ? [added] : [...held, ...added];
  return platform === 'android' ? all.slice(0, limit) : all;
}
