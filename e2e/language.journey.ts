/*
 * Switches the app to French and then to Arabic, and checks that it comes up in Arabic after the
 * guest has quit.
 */
import { visitHotel } from './browser';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

it('speaks the language that a guest has chosen, from the very first screen of the next start, and mirrored', async () => {
  const page = await visit.openDevice();
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await page.goto(visit.url);
  await press('Skip');
  await press('Explore as guest');

  await press('Menu');
  await press('Language');
  await page.getByRole('radio', { name: 'Français' }).click();
  await page.getByText(/^Bienvenue/).waitFor();
  await press('Menu');
  await page.getByRole('radio', { name: 'العربية' }).click();
  await press('Quit');

  // The document itself must turn: dir mirrors the layout, and lang names the language to a screen
  // reader.
  await page.locator('html[dir="rtl"][lang="ar"]').waitFor();
  // Either text will do; first() keeps the wait from failing when both are there.
  await page
    .getByText(/تخطي|الرسائل/)
    .first()
    .waitFor();
});
