/*
 * Changes three rows of a guest's profile, reloads to see that they were kept, then deletes the
 * account and looks for traces in the browser's storage. The order matters: the deletion ends the
 * session that the earlier steps need.
 */
import { visitHotel } from './browser';
import { guestOn } from './guest';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

it('keeps what a guest changes in their profile, and nothing of them once their account is deleted', async () => {
  const page = await visit.openDevice();
  const guest = guestOn(page);
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const openProfile = async () => {
    await press('Menu');
    await press('Profile');
  };
  await guest.enter(visit.url);
  await guest.signIn();
  await openProfile();

  await press(/^Gender/);
  await page.getByRole('radio', { name: 'Prefer not to say' }).click();
  await press(/^save$/i);
  await press(/^Birthday/);
  await press(/^select$/i);
  await press(/^Nationality/);
  await press('Albania');
  // Waits for the row to carry the new value before the list is closed, as the name holds both
  // label and value.
  await press(/^Nationality.*Albania/);
  await press('Close');

  // A reload drops what the page held in memory, so the rows must come from what was saved.
  await page.reload();
  await openProfile();
  for (const row of [/^Gender.*Prefer not to say/, /^Birthday.*April 09 1988/, /^Nationality.*Albania/]) {
    await guest.button(row).waitFor();
  }

  await press('Settings');
  await page.getByText('Delete Account').click();
  await page.getByRole('switch').click();
  await press(/^continue$/i);
  await page.frameLocator('iframe').getByRole('button', { name: 'Delete my account' }).click();
  await guest.button('Skip').waitFor();
  // Runs in the page and searches keys and values alike, as the whole storage becomes one string.
  // It is polled, because the clearing may end after the first screen is back.
  const isForgotten = () => !/Elena|Marchetti|guest@example|mobile_user_\d/.test(JSON.stringify({ ...localStorage }));
  await page.waitForFunction(isForgotten);
});
