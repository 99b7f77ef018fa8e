import type { Page } from 'playwright-core';
import { setUpCode } from '../sandbox/pages/tablets';
import { TABLET, visitHotel } from './browser';
import { cameraOn } from './camera';
import { guestOn } from './guest';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel('dist', cameraOn(setUpCode()));
});
afterEach(() => visit.leave());

const signIn = (page: Page) => guestOn(page).signIn('000-12', 'Tablet-2027');

async function scanCode(page: Page) {
  const title = page.getByRole('heading', { name: 'Email log in' });
  for (let tap = 0; tap < 10; tap++) await title.click({ force: true });
}

it.each([
  ['signs in', signIn],
  ['shows a code to its camera', scanCode],
])('becomes the tablet of room 101 for whoever %s', async (_, begin) => {
  const page = await visit.openDevice({ viewport: TABLET, hasTouch: true, isMobile: true });
  const { button, enter } = guestOn(page);
  await enter(`${visit.url}/?device=tablet`);
  await begin(page);
  await button('Room number').click();
  await button('Select').click();
  await button('Next').click();
  await button('Confirm').click();
  await button('OK').click();
  await page.getByText(/Solvera Harbour \|.* 101/).waitFor();

  // It stays that, whoever switches it off and on.
  await page.reload();
  await page.getByText(/Solvera Harbour \|.* 101/).waitFor();
  expect(visit.complaints).toEqual([]);
});
