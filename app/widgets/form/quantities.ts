import type { FieldOption, SelectionField } from './form-field';

/** A step up or down; the number stays where the step would lead out of its bounds. */
export function stepNumber({ min = 0, max, step }: SelectionField, number: number, way: 1 | -1) {
  const next = number + way * (Number(step) || 1);
  const isOut = way > 0 ? next > Number(max ?? Number.POSITIVE_INFINITY) : next < Number(min);
  return isOut ? number : next;
}

export const largestOf = ({ max }: FieldOption) => Number(max) || 1;

/** One more or one less of a product, from none to its limit. */
export function stepQuantity(option: FieldOption, way: 1 | -1) {
  const { counter = 0 } = option;
  const isAtEnd = way > 0 ? counter >= largestOf(option) : counter <= 0;
  return isAtEnd ? counter : counter + way;
}
