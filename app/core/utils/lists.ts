/** The first record for each value of the field, in the list's order. */
export function removeDuplicateId<Item>(list: readonly Item[], field: keyof Item): Item[] {
  const seen = new Set<unknown>();
  return list.filter((item) => !seen.has(item[field]) && seen.add(item[field]));
}

/** Takes the value's first occurrence out of the list itself. */
export function removeItemOfArray<Item>(list: Item[], value: Item) {
  const index = list.indexOf(value);
  if (index >= 0) list.splice(index, 1);
  return list;
}

/** start, start + step, … as far as stop. */
export const arrayRange = (start: number, stop: number, step: number) =>
  Array.from({ length: (stop - start) / step + 1 }, (_, index) => start + index * step);

/** The number of the list that is nearest to the value, the earlier one on a tie. */
export const findNearValue = (list: readonly number[] = [], value: number) =>
  list.reduce(
    (nearest, item) => (Math.abs(item - value) < Math.abs(nearest - value) ? item : nearest),
    list[0] ?? value,
  );
