/**
 * Lets the first call of a burst through. Each further call is dropped and starts the pause again: only after a quiet
 * pause the next one counts.
 */
export function firstOfBurst<Args extends unknown[]>(pause: number, run: (...args: Args) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    const isFirst = timer === undefined;
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
    }, pause);
    if (isFirst) run(...args);
  };
}

/** Runs once for a burst of calls: a pause after the last one, as that one asked. */
export function lastOfBurst<Args extends unknown[]>(pause: number, run: (...args: Args) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), pause);
  };
}
