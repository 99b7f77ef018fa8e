/*
 * Sends commands from the hotel's push page to a guest's app, first while it is open and then
 * through the link of a notification. A second device plays the sender, and a third opens the same
 * link without being signed in.
 */
import { visitHotel } from './browser';
import { guestOn } from './guest';

it('does what the hotel calls out: with the app open, and when its notification opens it', async () => {
  const visit = await visitHotel();
  const page = await visit.openDevice();
  const guest = guestOn(page);
  await guest.enter(visit.url);
  await guest.signIn();
  await guest.chooseHotel();
  await guest.button('Pair to room').waitFor();

  const desk = await visit.openDevice();
  // Answers the path of the first link on the page after sending, which is appended to visit.url
  // to play the tap on a notification.
  async function call(command: string) {
    await desk.goto(`${visit.url}/push?to=mobile_user_1001&command=${command}`);
    await desk.getByRole('button', { name: 'Send' }).click();
    return desk.getByRole('link').first().getAttribute('href');
  }

  // The hotel must have heard of this guest's device before the first command is sent.
  await expect.poll(() => visit.hotel().pushes.heard()).toContain('mobile_user_1001');
  await call('new_fulfillment');
  await page.getByText('Active requests').waitFor();

  // The phone lies in a pocket, its app closed.
  await page.goto('about:blank');
  const notification = await call('membership_payment');
  await page.goto(visit.url + notification);
  await page.getByText('You’re a Member').or(page.getByText("You're a Member")).waitFor();
  // The command must be gone from the address, or a reload would carry it along.
  expect(new URL(page.url()).search).toBe('');

  // Nobody else learns from the link what the message says.
  const stranger = await visit.openDevice();
  await stranger.goto(visit.url + notification);
  await guestOn(stranger).button('Skip').waitFor();
  // Exactly one complaint is expected, the 404; a second one of whatever kind fails the test.
  expect(visit.complaints).toEqual([expect.stringContaining('404')]);
  await visit.leave();
});
