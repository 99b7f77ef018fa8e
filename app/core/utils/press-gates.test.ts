/*
 * Plays timed calls against both gates on a fake clock and compares which calls ran, and when.
 */
import { firstOfBurst, lastOfBurst } from './press-gates';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/** Calls at the given milliseconds and tells which of them ran, and when. */
function play(gate: typeof firstOfBurst, times: number[]) {
  const ran: string[] = [];
  const start = Date.now();
  const press = gate(200, (call: number) => ran.push(`${call} at ${Date.now() - start}`));
  for (const time of times) {
    vi.advanceTimersByTime(start + time - Date.now());
    press(time);
  }
  // Without this the last burst of lastOfBurst would still be waiting for its timer.
  vi.runAllTimers();
  return ran;
}

// The call at 150 moves the end of the pause to 350, so 300 is dropped, while a call at exactly
// 350 finds the timer already expired.
it.each([
  [[0, 150, 300], ['0 at 0']],
  [
    [0, 150, 350],
    ['0 at 0', '350 at 350'],
  ],
  [
    [0, 200],
    ['0 at 0', '200 at 200'],
  ],
])('of calls at %j the first of each burst runs at once', (times, expected) => {
  expect(play(firstOfBurst, times)).toEqual(expected);
});

it.each([
  [[0, 150, 300], ['300 at 500']],
  [
    [0, 250],
    ['0 at 200', '250 at 450'],
  ],
])('of calls at %j the last of each burst runs after the pause', (times, expected) => {
  expect(play(lastOfBurst, times)).toEqual(expected);
});
