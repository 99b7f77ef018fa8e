/*
 * Two colleagues talk in the team chat of one hotel, each on a device of their own.
 * `enterTeamChat` signs a person in and opens the chat, and `write` sends a text without waiting
 * for its delivery. The tests act on one page and wait for the effect on the other, so what they
 * prove has passed through the hotel. The browser gets a fake microphone, which lets a voice
 * message be recorded without anybody speaking.
 */
import type { Page } from 'playwright-core';
import { visitHotel } from './browser';
import { guestOn } from './guest';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  // A microphone that hears a beep each second.
  visit = await visitHotel('dist', ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream']);
});
afterEach(() => visit.leave());

/**
 * Passed straight to `map`, which also hands over an index and the list. A second parameter added
 * here would receive that index.
 */
async function enterTeamChat(email: string) {
  const page = await visit.openDevice();
  const person = guestOn(page);
  await person.enter(visit.url);
  await person.signIn(email, 'Staff-2027');
  await person.button(/Team chat/).click();
  return page;
}

const write = async (page: Page, text: string) => {
  await page.getByRole('textbox', { name: 'Message' }).fill(text);
  await page.keyboard.press('Enter');
};

it('brings what two colleagues write at once to their room, each message once', async () => {
  const [samir, mira] = await Promise.all(['staff@example.com', 'housekeeping@example.com'].map(enterTeamChat));
  // To the type checker an item taken out of a list may be undefined; this rules it out for the
  // rest of the test.
  if (!samir || !mira) throw new Error('Nobody there');
  // Only Samir opens the room. Mira stays at her list, where the new message has to show up.
  await samir.getByText('Housekeeping', { exact: true }).click();
  await write(samir, 'Is 102 ready?');

  // In her list the room comes first, and says what is new there.
  await mira.getByRole('button', { name: /Housekeeping.*Is 102 ready/s }).click();
  await mira.getByText('Is 102 ready?').last().waitFor();
  await Promise.all([write(mira, 'In ten minutes.'), write(samir, 'No hurry.')]);
  // Six checks, three texts on two pages. A count of exactly 1 rejects a lost message as well as a
  // doubled one, and hidden copies are left out.
  for (const page of [samir, mira])
    for (const text of ['Is 102 ready?', 'In ten minutes.', 'No hurry.'])
      await expect.poll(() => page.getByText(text, { exact: true }).filter({ visible: true }).count()).toBe(1);

  // A long address doesn't run out of the screen.
  const address = `https://solvera.example/${'housekeeping/'.repeat(8)}`;
  // 24 characters and 8 times 13 make 128, without a space to break the line at.
  await write(samir, address);
  const shown = samir.getByText(address).filter({ visible: true });
  // `x` is the left edge, negative for a bubble that starts outside the screen. Without a box yet,
  // -1 keeps the poll going.
  await expect.poll(async () => (await shown.boundingBox())?.x ?? -1).toBeGreaterThan(0);

  await samir.getByRole('button', { name: 'Done' }).click();
  await samir.getByRole('button', { name: 'Menu, Housekeeping' }).click();
  await samir.getByRole('button', { name: /view members/i }).click();
  await samir.getByText('Fatou Diop').waitFor();
  expect(visit.complaints).toEqual([]);
});

it('lets one speak and the other hear it, and keeps what wasn’t delivered until it is', async () => {
  const [samir, mira] = await Promise.all(['staff@example.com', 'housekeeping@example.com'].map(enterTeamChat));
  if (!samir || !mira) throw new Error('Nobody there');
  for (const page of [samir, mira]) await page.getByText('Housekeeping', { exact: true }).click();
  // An earlier message on the screen shows that the room has loaded before the recording starts.
  await samir.getByText('104 is ready.').waitFor();

  await samir.keyboard.press('F8');
  // He speaks for a while.
  await samir.waitForTimeout(3000);
  await samir.keyboard.press('F8');
  await mira.getByRole('button', { name: 'Play' }).click();
  // Pause proves that the sound has begun. Without this step the wait for Play below could be met
  // by the button just clicked.
  await mira.getByRole('button', { name: 'Pause' }).waitFor();
  // It has come to its end.
  await mira.getByRole('button', { name: 'Play' }).waitFor();

  await samir.context().setOffline(true);
  await write(samir, 'Did you hear me?');
  // Going online before the failure shows might let the message through without the resending that
  // is tested here.
  await samir.getByText('Not Delivered').waitFor();
  await samir.context().setOffline(false);
  await samir.getByRole('button', { name: 'Message Not Sent' }).click();
  await samir.getByRole('button', { name: 'ok', exact: true }).click();
  await mira.getByText('Did you hear me?').filter({ visible: true }).waitFor();
  await samir.getByText('Not Delivered').waitFor({ state: 'detached' });
  // Counted once, after the label has gone: sending again must not leave Mira with two copies.
  expect(await mira.getByText('Did you hear me?', { exact: true }).filter({ visible: true }).count()).toBe(1);
});
