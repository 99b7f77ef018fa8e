/** The rows from one up to another, that one not included. */
export interface Span {
  from: number;
  to: number;
}

/** Rows come and go by so many at a time. */
const STEP = 10;

/** Which rows of a list to draw: those in sight from a place on, and a screen and a half before and behind them. */
export function rowsAround(heights: readonly number[], place: number, screen: number): Span {
  const first = place - 1.5 * screen;
  const last = place + 2.5 * screen;
  let end = 0;
  let from = 0;
  let to = 0;
  for (const height of heights) {
    end += height;
    if (end <= first) from += 1;
    if (end - height <= last) to += 1;
    else break;
  }
  // There is always room for one that comes.
  return { from: Math.floor(from / STEP) * STEP, to: Math.ceil((to + 1) / STEP) * STEP };
}
