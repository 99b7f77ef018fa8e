/** How large a picture is shown, and how far it was moved, in its own points. */
export interface Place {
  scale: number;
  x: number;
  y: number;
}

export const NORMAL: Place = { scale: 1, x: 0, y: 0 };
/** After a double tap. */
export const LARGE: Place = { scale: 2, x: 0, y: 0 };

const SMALLEST = 0.4;
/** Two fingers that part by so many points make the picture larger by one. */
const SPREAD = 200;

export const pinch = ({ scale, ...rest }: Place, spread: number): Place => ({
  scale: Math.max(SMALLEST, scale + spread / SPREAD),
  ...rest,
});

export const pan = ({ scale, x, y }: Place, across: number, down: number): Place => ({
  scale,
  x: x + across / scale,
  y: y + down / scale,
});

/** A wheel turns on and on. */
const LARGEST = 8;

/** Larger or smaller around a point, counted from the middle: what lies there stays there. */
export function zoomAround(place: Place, factor: number, x = 0, y = 0, largest = LARGEST): Place {
  const scale = Math.min(largest, place.scale * factor);
  if (scale <= 1) return NORMAL;
  const shift = 1 / scale - 1 / place.scale;
  return { scale, x: place.x + x * shift, y: place.y + y * shift };
}

/** Which way an arrow key moves a picture, as a finger would. */
export const ARROWS: Partial<Record<string, readonly [number, number]>> = {
  ArrowLeft: [1, 0],
  ArrowRight: [-1, 0],
  ArrowUp: [0, 1],
  ArrowDown: [0, -1],
};
/** How far, as a part of the width that it is seen in. */
const STEP = 0.2;

export const step = (place: Place, [across, down]: readonly [number, number], width: number) =>
  pan(place, across * width * STEP, down * width * STEP);

const ZOOM = 1.5;
/** By which factor a key makes it larger; 0 brings it back to its first size. */
export const ZOOMS: Partial<Record<string, number>> = { '+': ZOOM, '=': ZOOM, '-': 1 / ZOOM, '0': 0 };

/** A large picture that was moved so far aside makes room for the one beside it: 1 for the one on its left. */
export function sideAfter({ x }: Place, width: number) {
  if (Math.abs(x) <= width / 3) return 0;
  return Math.sign(x);
}

export interface Tap {
  at: number;
  isDouble: boolean;
}

export const NO_TAP: Tap = { at: 0, isDouble: false };

const DOUBLE_TAP = 800;

/** Of quick taps in a row, every second one is a double tap. */
export const nextTap = (last: Tap, now: number): Tap => ({
  at: now,
  isDouble: now - last.at < DOUBLE_TAP && !last.isDouble,
});

/** In points per millisecond. */
const FLICK = 0.7;

/** Where a finger leads that has let go: 1 to the next page, -1 back. Both values grow towards the next one. */
export const pagesTurned = (velocity: number, moved: number) =>
  Math.sign(Math.abs(velocity) > FLICK ? velocity : moved);
