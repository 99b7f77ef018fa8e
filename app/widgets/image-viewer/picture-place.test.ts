/*
 * Checks the arithmetic behind the touches without rendering anything: where a released finger
 * leads, which taps count as double, and how scale and shift change by pinching, panning and
 * zooming.
 */
import { LARGE, NO_TAP, NORMAL, nextTap, pagesTurned, pan, pinch, sideAfter, zoomAround } from './picture-place';

it.each([
  ['a flick on', 0.8, -40, 1],
  ['a flick back', -0.8, 40, -1],
  ['a slow drag on', 0.1, 1, 1],
  ['a slow drag back', -0.7, -1, -1],
  ['a finger that stayed', 0.2, 0, 0],
])('%s turns the page so', (_, velocity, moved, pages) => expect(pagesTurned(velocity, moved)).toBe(pages));

it('takes every second quick tap for a double tap', () => {
  let last = NO_TAP;
  // 1600 comes only 300 ms after a double tap, yet it starts a new pair.
  for (const [now, isDouble] of [
    [1000, false],
    [1300, true],
    [1600, false],
    [1900, true],
    [2800, false],
  ] as const) {
    last = nextTap(last, now);
    expect([now, last.isDouble]).toEqual([now, isDouble]);
  }
});

it('grows and shrinks between two fingers, down to a limit', () => {
  // 100 points are half of the 200 that add one to the scale; -500 would lead to -1.5 and is held
  // at 0.4.
  expect(pinch(NORMAL, 100).scale).toBe(1.5);
  expect(pinch(NORMAL, -500).scale).toBe(0.4);
});

it('makes room for a neighbour once it was moved by more than a third', () => {
  // At scale 2 a move of 202 points shifts the picture by 101 of its own, just over a third of
  // 300; 200 gives exactly 100, which isn't enough.
  const at = (across: number) => sideAfter(pan(LARGE, across, 0), 300);
  expect([at(-202), at(-200), at(200), at(202)]).toEqual([-1, 0, 0, 1]);
});

it('keeps what lies under the mouse where it is', () => {
  const place = zoomAround(zoomAround(NORMAL, 2, 60, -30), 1.5, 60, -30);
  const under = (x: number, { scale, x: moved }: typeof place) => x / scale - moved;
  expect(under(60, place)).toBeCloseTo(60);
  // 3 times 0.1 is below 1, so the shift is dropped along with the scale.
  expect(zoomAround(place, 0.1)).toEqual(NORMAL);
});
