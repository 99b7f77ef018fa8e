import { getImageUrl } from '#/core/backend/image-url';
import type { GuestServiceNode } from '#/core/service-tree';
import type { PairingInfo } from '#/hub/pairing/pairing-slice';
import { findNodeByTagByRoomTypeByDisplayOn } from '#/lobby/services/node-visibility';

/** The pictures that the hotel has chosen for its clocks. */
export function clockPictures(lobby?: GuestServiceNode | null, room?: PairingInfo | null) {
  const gallery = findNodeByTagByRoomTypeByDisplayOn(lobby?.children, 'dockclock', room);
  const images = gallery?.node_type === 'gallery' ? gallery.data?.images : undefined;
  if (!Array.isArray(images)) return [];
  return (images as { url?: string }[]).flatMap(({ url }) => getImageUrl(url) ?? []);
}

export interface Slides {
  /** Fades in over the one before. */
  current?: string;
  /** The first step moves the missing current one here: until the second, the last picture shows. */
  before?: string;
  next: number;
}

export const FIRST_SLIDE: Slides = { next: 0 };

/** The hotel may have taken pictures away since the last step. */
export function nextSlide({ current, next }: Slides, pictures: readonly string[]): Slides {
  const index = next < pictures.length ? next : 0;
  return { before: current, current: pictures[index], next: index + 1 };
}
