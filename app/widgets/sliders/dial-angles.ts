import { arrayRange, findNearValue } from '#/core/utils/lists';

/** In degrees, clockwise from straight down; the dial is open below. */
const START = 50;
const END = 310;

/** From the lowest value at the start of the dial to the highest at its end. */
export interface DialRange {
  min: number;
  max: number;
  step: number;
}

const angleOf = (value: number, { min, max }: DialRange) => START + ((value - min) / (max - min)) * (END - START);

/** Where a value stands, seen from the middle of a ring of the radius. */
export function pointOf(value: number, radius: number, range: DialRange) {
  const angle = (angleOf(value, range) * Math.PI) / 180;
  return { x: -Math.sin(angle) * radius, y: Math.cos(angle) * radius };
}

/** A finger chooses a whole number, or what can be chosen next to it; in the opening, the nearer end. */
export function valueAt(x: number, y: number, range: DialRange) {
  const { min, max, step } = range;
  const angle = ((Math.atan2(-x, y) * 180) / Math.PI + 360) % 360;
  const share = (Math.min(END, Math.max(START, angle)) - START) / (END - START);
  return findNearValue(arrayRange(min, max, step), Math.round(min + share * (max - min)));
}
