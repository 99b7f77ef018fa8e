/**
 * Replaces the random source with a queue of bytes, one taken per draw, so that passwords become
 * predictable.
 */
const random = vi.hoisted(() => ({ bytes: [] as number[] }));
vi.mock('#/platform/random', () => ({ randomBytes: () => new Uint8Array([random.bytes.shift() ?? 0]) }));

import { getPassword, numberChar } from './passwords';

test('a password has five characters of each kind, in order', () => {
  random.bytes = Array.from({ length: 20 }, (_, index) => index * 11);
  expect(getPassword()).toMatch(/^[A-Z0-9!@#$%^&*()]{5}[a-z]{5}\d{5}[!@#$%^&*()]{5}$/);
});

test('every character is equally likely: bytes beyond the last whole round are drawn again', () => {
  // For ten digits the limit is 250: 255 and 250 are skipped, then 249 gives 9 and 10 gives 0.
  random.bytes = [255, 250, 249, 10, 0, 1, 2];
  expect(numberChar()).toBe('90012');
});
