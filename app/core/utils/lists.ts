/** The first record for each value of the field, in the list's order. */
export function removeDuplicateId<Item>(list: readonly Item[], field: keyof Item): Item[] {
  const seen = new Set<unknown>();
  return list.filter((item) => !seen.has(item[field]) && seen.add(item[field]));
}
