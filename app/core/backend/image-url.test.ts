/**
 * Checks the size that is written into a picture's address, and that other addresses stay
 * untouched. The pixel ratio lives in a hoisted object because `vi.mock` is moved above the
 * imports, and its factory could not reach an ordinary constant; each case then sets the ratio it
 * needs.
 */
const screen = vi.hoisted(() => ({ ratio: 3 }));
vi.mock('#/platform/device/screen', async (original) => ({
  ...(await original<object>()),
  // A screen on its side: the widths expected below are measured against 375, the shorter side,
  // not 812.
  getScreenSize: () => ({ width: 812, height: 375 }),
  getPixelRatio: () => screen.ratio,
}));

import { config } from '#/core/config';
import { getImageUrl } from './image-url';

/**
 * Taken from the config, so the test goes on working when the list of hosts changes.
 */
const [HOST] = config.pictureHosts;
const picture = (parameters: string) => `https://${HOST}/solvera/image/upload/${parameters}v1/lobby.jpg`;

// Half of 375 is 187.5 and becomes 188, the ratio 2.625 becomes 2.63, and a wish for 500 is cut to
// 375.
test.each([
  ['the whole width', {}, 3, 'dpr_3.00,w_375'],
  ['half of it for an icon', { icon: true }, 2.625, 'dpr_2.63,w_188'],
  ['a width of its own', { width: 200 }, 1, 'dpr_1.0,w_200'],
  ['never wider than the screen', { width: 500 }, 1, 'dpr_1.0,w_375'],
])('asks for a picture as large as it is shown: %s', (_case, shown, ratio, asked) => {
  screen.ratio = ratio;
  expect(getImageUrl(picture(''), shown)).toBe(picture(`q_auto,g_center,c_fill,${asked}/`));
});

// In turn: a strange host, a vector picture, a known host without the upload path, and no address
// at all.
test.each([
  'https://elsewhere.example/upload/lobby.jpg',
  picture('').replace('.jpg', '.svg'),
  `https://${HOST}/lobby.jpg`,
  '',
  undefined,
])('leaves %s as it is', (address) => {
  expect(getImageUrl(address)).toBe(address);
});
