/*
 * Checks that `fitInto` shrinks a picture in its own proportion until it keeps to the limits, and
 * never enlarges it.
 */
import { fitInto } from './photo-size';

it.each([
  ['40 megapixels, by its width', [7296, 5472], [1500, 1125], { width: 1500 }],
  ['a tall one into a square', [3000, 4000], [480, 640], { width: 640, height: 640 }],
  ['a small one as it is', [800, 600], [800, 600], { width: 1500 }],
])('fits %s', (_what, [width = 0, height = 0], fitted, most) => {
  expect(Object.values(fitInto({ width, height }, { ...most, quality: 0.5 }))).toEqual(fitted);
});
