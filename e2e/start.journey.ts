/*
 * Checks how the app starts: in a frame of a phone's or a tablet's size, without its backend, and
 * within the weight allowed for its first scripts. The first two open a device on the visit; the
 * last reads the built files in dist.
 */
import { TABLET, visitHotel } from './browser';
import { MOST, weighFirstScripts } from './first-scripts';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

it('opens without a complaint, on a desktop in a window of a phone’s or a tablet’s size', async () => {
  const page = await visit.openDevice({ viewport: { width: 1600, height: 1300 } });
  // The tablet's height serves as width and its width as height, so the frame is expected turned
  // by a quarter.
  for (const [query, size] of [
    ['', { width: 390, height: 844 }],
    ['?device=tablet', { width: TABLET.height, height: TABLET.width }],
  ] as const) {
    await page.goto(visit.url + query);
    const app = page.frameLocator('iframe');
    await app.getByRole('button', { name: 'Skip' }).waitFor();
    expect(await page.locator('iframe').boundingBox()).toMatchObject(size);
  }
  expect(visit.complaints).toEqual([]);
});

it('says that the hotel can’t be reached, and goes on by itself when it can', async () => {
  const page = await visit.openDevice();
  const skip = page.getByRole('button', { name: 'Skip' });
  const notice = page.getByRole('status');
  // Stopped in the middle of the start: the page is there, the backend no longer.
  await page.route('**/api/**', (route) => route.abort());
  await page.goto(visit.url);
  await skip.waitFor();
  // The status element may be there while empty, so the filter asks for at least one letter or
  // digit.
  await notice.filter({ hasText: /\w/ }).waitFor();
  await page.unroute('**/api/**');
  // Nothing is clicked or reloaded after the route is freed. Detached here also covers a notice
  // that has merely lost its text, as the filter then matches nothing.
  await notice.filter({ hasText: /\w/ }).waitFor({ state: 'detached' });
});

it('waits for no more scripts than the first screen needs', () => {
  expect(weighFirstScripts()).toBeLessThan(MOST);
});
