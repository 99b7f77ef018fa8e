/*
 * Walks through three builds of the app, the brand's, a company's and a single hotel's, and checks
 * where each of them leads. A test begins with open(), which sets visit for afterEach to leave and
 * hands out the helpers bound to that page. From there most steps are presses by name, and a wait
 * for the lobby comes before going back, so that the next press doesn't meet a screen that is
 * still changing.
 */
import type { Page } from 'playwright-core';
import { visitHotel } from './browser';
import { guestOn } from './guest';
import { buildApp } from './kinds';

/** The brand's app is there already; the two others are built on the way. */
vi.setConfig({ testTimeout: 900_000 });

let visit: Awaited<ReturnType<typeof visitHotel>>;
afterEach(() => visit.leave());

/**
 * Without an argument the visit gets the default app; otherwise it gets the folder that buildApp()
 * answers.
 */
async function open(app?: string) {
  visit = await visitHotel(app);
  const page = await visit.openDevice();
  const guest = guestOn(page);
  // Clicks the names one after another, each on its last match. A plain string matches any part of
  // a button's name in any case, so names that could match too much are given as patterns with an
  // anchor.
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await page.getByRole('button', { name }).last().click();
  };
  const lookRound = async () => {
    await page.goto(visit.url);
    await press('Skip', 'Explore as guest');
  };
  return { page, guest, press, lookRound };
}

/**
 * The pattern spans the whole text, so a sentence that mentions the hotel doesn't count as its
 * lobby. Case is ignored.
 */
const seeLobbyOf = (page: Page, hotel: string) =>
  page
    .getByText(new RegExp(`^${hotel}$`, 'i'))
    .last()
    .waitFor();
const goBack = (page: Page) => page.getByRole('tab', { name: 'Explore' }).last().click();

it('leads through a brand’s app to three other continents and back', async () => {
  const { page, press, lookRound } = await open();
  await lookRound();
  await press('Thailand', /^Solvera Lagoon/);
  await seeLobbyOf(page, 'Solvera Lagoon');
  await goBack(page);

  await press(/^About/, /^Our hotels/, /^Near you/);
  await page.getByRole('searchbox').fill('new york');
  await press(/^Solvera Skyline/);
  await seeLobbyOf(page, 'Solvera Skyline');
  await goBack(page);

  await press(/^About/, /^Our hotels/, /^Marrakesh/);
  await seeLobbyOf(page, 'Solvera Riad');
  expect(visit.complaints).toEqual([]);
});

it('leads through a company’s app by region and by name, and to a stay for the chosen days', async () => {
  // The test after this one asks for the same build and gets the same promise, so the company's
  // app is built once for both.
  const { page, press, lookRound } = await open(await buildApp('company'));
  await lookRound();
  await press('Explore destinations', 'Asia & Pacific', 'Select Country', 'Japan', 'Solvera Gardens');
  await seeLobbyOf(page, 'Solvera Gardens');
  await goBack(page);

  await press(/^Search for a destination/);
  await page.getByRole('textbox').last().fill('reef');
  await press('Solvera Reef');
  await seeLobbyOf(page, 'Solvera Reef');
  await goBack(page);

  await page.getByRole('button', { name: 'Manage my booking' }).waitFor();
  // This follows the path to a stay: hotel, one more adult, then the search, whose result appears
  // inside an iframe.
  await press('Book now', 'Book your hotel', 'Solvera Riad', 'Adults +', /^Search/i);
  await page.frameLocator('iframe').getByText('Marrakesh, Morocco').waitFor();
  expect(visit.complaints).toEqual([]);
});

it('opens a chat with one of the company’s hotels', async () => {
  const { page, guest, press } = await open(await buildApp('company'));
  await guest.enter(visit.url);
  await guest.signIn();
  await press('Explore destinations', 'Europe', 'Messages', /^Solvera Harbour/);
  await page.getByRole('textbox', { name: 'Message' }).fill('Is there a pool?');
  await guest.button('Send').click();
  await page.getByText('Is there a pool?').waitFor();
  await page.getByRole('heading', { name: 'Solvera Harbour' }).waitFor();
});

it('opens a single hotel’s app in its lobby', async () => {
  const { page, lookRound } = await open(await buildApp('22'));
  await lookRound();
  await seeLobbyOf(page, 'Solvera Gardens');
  // With one hotel there is nothing to explore, so the tab that goBack() uses elsewhere must be
  // absent.
  expect(await page.getByRole('tab', { name: 'Explore' }).count()).toBe(0);
  expect(visit.complaints).toEqual([]);
});
