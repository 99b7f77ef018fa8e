/*
 * Lets a guest's device and a staff member's device talk through one hotel, and cuts the guest's
 * network on the way. A new visit is made before each test, and enter() opens its device on that
 * visit, so it can't run earlier. The staff's chat lies in an iframe, which is why its locators
 * start from desk.
 */
import type { Page } from 'playwright-core';
import { visitHotel } from './browser';
import { guestOn } from './guest';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

async function enter(email?: string, password?: string) {
  const page = await visit.openDevice();
  const person = guestOn(page);
  await person.enter(visit.url);
  await person.signIn(email, password);
  return page;
}

async function write(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Message' }).fill(text);
  await guestOn(page).button('Send').click();
}

it('lets a guest and the front desk write to one another, also when the network comes and goes', async () => {
  const [elena, samir] = await Promise.all([enter(), enter('staff@example.com', 'Staff-2027')]);
  const desk = samir.frameLocator('iframe');
  await guestOn(samir).button('Guest chats').click();
  await desk.getByText('No guest is waiting').waitFor();

  await guestOn(elena).chooseHotel();
  await guestOn(elena).button('Chat').click();
  await write(elena, 'May we come at noon?');
  const answer = desk.getByRole('textbox', { name: 'Answer Elena Marchetti' });
  await answer.fill('At noon, with pleasure. See https://harbour.example/parking');
  await desk.getByRole('button', { name: 'Answer' }).click();
  await elena.getByText('At noon, with pleasure.').waitFor();

  // Offline, the message stays on the screen as failed. The network has to be back before the tap,
  // or the second try would fail as well.
  await elena.context().setOffline(true);
  await write(elena, 'Thank you!');
  const failed = elena.getByText('Not sent. Tap to try again.');
  await failed.waitFor();
  await elena.context().setOffline(false);
  await failed.click();
  await desk.getByText('Thank you!').waitFor();
  await failed.waitFor({ state: 'detached' });
  // The retry must take the place of the failed message: a second copy would make this 2.
  expect(await elena.getByText('Thank you!').count()).toBe(1);

  await elena.getByRole('link', { name: /parking/ }).click();
  // Attached is enough here, as the test needs the frame and not what its page shows.
  await elena.locator('iframe[src^="https://harbour.example/parking"]').waitFor({ state: 'attached' });
  await elena.goBack();
  await elena.getByText('Thank you!').waitFor();
  expect(await elena.locator('iframe').count()).toBe(0);
});
