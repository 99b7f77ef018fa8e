/*
 * Walks a new guest through an account's life in a browser, once in English and once in Arabic:
 * sign-up with a failed request, confirmation by mail, then a lost password on a second device.
 * The labels come from the app's own translation tables, so one set of steps serves both
 * languages. Each test gets its own hotel and browser through the shared visit, which the mail
 * helper reads too.
 */
import type { Page } from 'playwright-core';
import { ar } from '../app/i18n/tables/ar';
import { en } from '../app/i18n/tables/en';
import { visitHotel } from './browser';

/**
 * Set anew before each test and shared with openMail, so the tests here can't run concurrently.
 */
let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

/** A brand may write its buttons in capitals. */
const press = (page: Page, name: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${name}$`, 'i') })
    .last()
    .click();
const pressLink = (page: Page, name: string) => page.getByRole('link', { name }).last().click();
const fill = (page: Page, name: string, value: string) =>
  page.getByRole('textbox', { name: name.toUpperCase(), exact: true }).last().fill(value);

/** The newest mail, opened at the side. */
async function openMail(page: Page) {
  // Opened in the page's own context, so the tab shares that device's storage; whoever calls
  // closes it.
  const mail = await page.context().newPage();
  await mail.goto(`${visit.url}/mail`);
  await mail.getByRole('link').first().click();
  return mail;
}

it.each([
  ['en-US', en],
  ['ar', ar],
])('makes an account in %s on bad Wi-Fi, confirms it by mail, and gets over a lost password', async (locale, t) => {
  const page = await visit.openDevice({ locale });
  await page.goto(visit.url);
  await press(page, t.SKIP);
  await press(page, t.CREATE_NEW_ACCOUNT);
  await fill(page, t.FIRST, 'Noa');
  await fill(page, t.LAST_NAME, 'Berg');
  await fill(page, t.EMAIL, 'noa@example.com');
  await fill(page, t.PASSWORD, 'Secret-2027');
  await fill(page, t.CONFIRM_PASSWORD, 'Secret-2027');
  await page.getByRole('checkbox').click();

  await page.route('**/v4/users?*', (route) => route.abort());
  await press(page, t.SIGN_UP);
  await page.getByText(t.PLEASE_CHECK_YOUR_INTERNET).waitFor();
  await press(page, t.OK);
  // Nothing is filled in again before the second press, so the form must have kept its values
  // through the failure.
  await page.unroute('**/v4/users?*');
  await press(page, t.SIGN_UP);
  await page.getByText('noa@example.com').waitFor();
  // The phone has closed the app meanwhile.
  const listens = page.waitForRequest((request) => /listen.*mobile_user/.test(request.url() + request.postData()));
  // The wait for the request starts before the reload and is awaited after it, or a request sent
  // while loading could be missed.
  await page.reload();
  await page.getByText('noa@example.com').waitFor();
  await listens;

  const mail = await openMail(page);
  await mail.getByText('noa@example.com').waitFor();
  await mail.close();
  // The hotel calls the app.
  await page.getByRole('button', { name: t.MENU }).first().waitFor();

  // The next phone, and nobody remembers the password.
  const phone = await visit.openDevice({ locale });
  await phone.goto(visit.url);
  await press(phone, t.SKIP);
  await press(phone, t.CONTINUE_WITH_EMAIL);
  await pressLink(phone, t.CLICK_HERE);
  await phone.getByText(t.RESET_PASSWORD_TEXT).waitFor();
  await phone.getByRole('textbox').last().fill('noa@example.com');
  await press(phone, t.RESET);
  await press(phone, t.OK);
  const reset = await openMail(phone);
  for (const name of ['password', 'again']) await reset.locator(`[name=${name}]`).fill('Found-2027');
  await reset.getByRole('button').click();
  await reset.getByRole('heading').waitFor();
  await reset.close();
  // Getting in with Found-2027 shows that the reset took effect.
  await fill(phone, t.EMAIL, 'noa@example.com');
  await fill(phone, t.PASSWORD, 'Found-2027');
  await press(phone, t.LOGIN);
  await phone.getByRole('button', { name: t.MENU }).first().waitFor();
});
