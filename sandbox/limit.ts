/** Counts what is tried under a name: a password guessed, a code sent. Too many tries close the door for a while. */
export function createLimit(most: number, milliseconds: number) {
  const tries = new Map<string, number[]>();
  const recent = (name: string) => (tries.get(name) ?? []).filter((time) => Date.now() - time < milliseconds);
  return {
    isReached: (name = '') => recent(name).length >= most,
    count: (name = '') => tries.set(name, [...recent(name), Date.now()]),
  };
}
