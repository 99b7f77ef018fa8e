/*
 * Journeys of a hotel tablet in a browser of its own, from setting it up to moving it, greeting
 * guests and locking it when lost. Each test gets a fresh `visit` before it and leaves it
 * afterwards, so nothing carries over from one to the next. `setUp` takes a new device through the
 * steps to room 101 and hands back its page, on which a test goes on. Pushes and check-ins come
 * from the hotel behind the same visit, and the tests then wait for what the page shows or stores.
 */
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

/**
 * The clicks are forced, so Playwright doesn't check whether something covers the heading by then.
 * Nothing here waits for the scan: the click on Room number in `setUp` does, as that button has to
 * turn up first.
 */
async function scanCode(page: Page) {
  const title = page.getByRole('heading', { name: 'Email log in' });
  for (let tap = 0; tap < 10; tap++) await title.click({ force: true });
}

/**
 * The doubled backslash leaves `\|` in the pattern, a literal bar. A bare one would mean "or", and
 * the hotel's name alone would match whatever the room.
 */
const ofRoom = (page: Page, room = '101') => page.getByText(new RegExp(`Solvera Harbour \\|.* ${room}`)).waitFor();

/** A browser as new as a tablet out of its box, until it is that of room 101. */
async function setUp(begin: (page: Page) => Promise<void>) {
  const page = await visit.openDevice({ viewport: TABLET, hasTouch: true, isMobile: true });
  const { button, enter } = guestOn(page);
  await enter(`${visit.url}/?device=tablet`);
  await begin(page);
  await button('Room number').click();
  await button('Select').click();
  await button('Next').click();
  await button('Confirm').click();
  await button('OK').click();
  await ofRoom(page);
  return page;
}

// The first column only completes the test's name; the second is the way in that `setUp` runs
// before the steps both share.
it.each([
  ['signs in', signIn],
  ['shows a code to its camera', scanCode],
])('becomes the tablet of room 101 for whoever %s', async (_, begin) => {
  const page = await setUp(begin);
  await guestOn(page).button('Bedside clock').click();
  await page.getByText('Room 101', { exact: true }).waitFor();
  await page.getByTestId('safeAreaView').click();
  // It stays that, whoever switches it off and on.
  await page.reload();
  await ofRoom(page);
  expect(visit.complaints).toEqual([]);
});

it('moves to another room for whoever knows its hotel’s id and secret', async () => {
  const page = await setUp(signIn);
  const { button } = guestOn(page);
  // One after another, since each click may bring up the screen that holds the next button.
  const press = async (...names: string[]) => {
    for (const name of names) await button(name).click();
  };
  await press('Menu', 'About', 'Unlock');
  await page.getByPlaceholder('Password').fill('2468');
  await page.keyboard.press('Enter');
  await press('Manage Device');
  await page.getByRole('textbox', { name: 'Property ID' }).fill('000-12');
  await page.getByRole('textbox', { name: 'Property Secret' }).fill('Tablet-2027');
  await press('Confirm', 'Manage Devices', 'Move', 'Room number', 'Select', 'Next', 'Add new device', 'Confirm', 'OK');
  await ofRoom(page, '102');
  expect(visit.complaints).toEqual([]);
});

it('greets each guest of its room, knows nothing of the one before, and can be found when it is lost', async () => {
  const page = await setUp(signIn);
  const { button } = guestOn(page);
  const { pushes, sessions, tablets } = visit.hotel();
  const uid = String(await page.evaluate(() => localStorage.getItem('deviceId')));
  // Asked before each push, because one sent while the page isn't listening yet could be missed.
  const isListening = () => expect.poll(() => pushes.heard().join()).toContain('mobile_device');

  async function greet(id: number, name: string) {
    const guest = sessions.people.find(({ info }) => info.id === id);
    if (!guest) throw new Error(`Nobody has the id ${id}`);
    // The push below carries a command but no name, so the hotel has to know its guest before the
    // tablet is told to look.
    tablets.checkIn(345, guest);
    await isListening();
    pushes.toDevice(uid, { command: 'check_in' });
    // The whole storage as one text: it doesn't matter under which key the name is kept.
    await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage)), { timeout: 60_000 }).toContain(name);
    await button('Bedside clock').click();
    await page.getByText(`Welcome ${name}`).waitFor();
    await page.getByTestId('safeAreaView').click();
    await ofRoom(page);
  }
  await greet(1001, 'Elena');
  await greet(1005, 'Amina');
  // Elena was greeted first, so her name must have left every key of the storage once Amina's
  // came.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Elena');

  pushes.toDevice(uid, { command: 'locate_device' });
  await page.getByText('This device is lost.').waitFor();
  // Written down a moment after it shows.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toMatch(/lockDevice\W+true/);
  // The lock has to outlast a restart, hence the wait for the storage above: a reload before that
  // could lose it.
  await page.reload();
  await button('Unlock').click();
  await page.getByPlaceholder('Passcode').fill('1111');
  await page.keyboard.press('Enter');
  // Waiting for the refusal makes sure that the wrong passcode was judged before `fill` replaces
  // it with the right one.
  await page.getByText('Invalid Passcode').waitFor();
  await page.getByPlaceholder('Passcode').fill('2468');
  await page.keyboard.press('Enter');
  await ofRoom(page);
  await button('Bedside clock').waitFor();
  expect(visit.complaints).toEqual([]);
});
