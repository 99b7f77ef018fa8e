import { getImageUrl } from '#/core/backend/image-url';
import type { GuestServiceNode } from '#/core/service-tree';
import { isValidURL, urlIsSvg } from '#/core/utils/links';

const remote = (url: string | undefined, shown?: object) =>
  isValidURL(url) ? { uri: getImageUrl(url ?? '', shown) } : undefined;

/** The large picture of a node; nothing when it has none that can be loaded. */
export const nodePicture = ({ picture, image_dimensions }: Partial<GuestServiceNode>) =>
  remote(picture?.url, { ...image_dimensions?.picture });

/** The picture that stands for a node among others: its drawn icon, which takes the icons' colour, else a photograph. */
export function nodeIcon({ icon, picture, image_dimensions }: Partial<GuestServiceNode>) {
  const source = remote(icon?.url || picture?.thumbnail?.url, { icon: true, ...image_dimensions?.icon });
  return source && { source, isDrawn: Boolean(icon?.url) && urlIsSvg(source) };
}
