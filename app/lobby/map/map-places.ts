import type { Id } from '#/core/records';
import { findNodeById, findNodeByTag, type GuestServiceNode } from '#/core/service-tree';
import { type Place, pan } from '#/widgets/image-viewer/picture-place';

interface Marker {
  /** In the picture's own pixels, as a number or as text. */
  marker_x_axis?: number | string;
  marker_y_axis?: number | string;
  data?: { node_id?: Id; node_tag?: string };
}

/** A place on the map, in shares of the picture, and the page that it stands for; an empty record for none. */
export interface MapPlace {
  x: number;
  y: number;
  node: Partial<GuestServiceNode>;
}

/** The size of the app's own picture, for a map without one. */
const USUAL = { width: 1273, height: 900 };

const share = (pixels: unknown, whole: number) => {
  const part = Number(pixels) / whole;
  return Number.isFinite(part) ? part : 0;
};

export function placesOf(map: GuestServiceNode | undefined, lobby?: GuestServiceNode | null): MapPlace[] {
  const markers = Array.isArray(map?.data?.actions) ? (map.data.actions as Marker[]) : [];
  const { width, height } = { ...USUAL, ...map?.interactive_map_image?.dimension };
  return markers.map(({ marker_x_axis, marker_y_axis, data }) => ({
    x: share(marker_x_axis, width),
    y: share(marker_y_axis, height),
    node: findNodeById(lobby, data?.node_id) ?? findNodeByTag(lobby, data?.node_tag),
  }));
}

export interface Size {
  width: number;
  height: number;
}

const within = (value: number, most: number) => Math.min(Math.max(value, -most), most) || 0;

/** The middle of the screen always shows some of the picture. */
export const keptInView = ({ scale, x, y }: Place, { width, height }: Size): Place => ({
  scale,
  x: within(x, width / 2),
  y: within(y, height / 2),
});

/** Brings a place into the middle, or so far above it as cards need below. */
export const centredOn = ({ x, y }: Pick<MapPlace, 'x' | 'y'>, { scale }: Place, picture: Size, above = 0): Place =>
  pan({ scale, x: (0.5 - x) * picture.width, y: (0.5 - y) * picture.height }, 0, -above);
