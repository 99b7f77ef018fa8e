import type { Page } from 'playwright-core';
import { visitHotel } from './browser';
import { guestOn } from './guest';
import { buildApp } from './kinds';

const BUILD = 600_000;

let visit: Awaited<ReturnType<typeof visitHotel>>;
afterEach(() => visit.leave());

/** Looks round without an account. */
async function enter(kind: Parameters<typeof buildApp>[0]) {
  visit = await visitHotel(await buildApp(kind));
  const page = await visit.openDevice();
  const { button } = guestOn(page);
  await page.goto(visit.url);
  await button('Skip').click();
  await button('Explore as guest').click();
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await page.getByRole('button', { name }).last().click();
  };
  return { page, press };
}

const lobbyOf = (page: Page, hotel: string) => page.getByText(new RegExp(`^${hotel}$`, 'i')).last().waitFor();
const goBack = (page: Page) => page.getByRole('tab', { name: 'Explore' }).last().click();

it('leads through a brand’s app to three other continents and back', async () => {
  const { page, press } = await enter('brand');
  await press('Thailand', /^Solvera Lagoon/);
  await lobbyOf(page, 'Solvera Lagoon');
  await goBack(page);

  await press(/^About/, /^Near you/);
  await page.getByRole('searchbox').fill('new york');
  await press(/^Solvera Skyline/);
  await lobbyOf(page, 'Solvera Skyline');
  await goBack(page);

  await press(/^About/, /^Marrakesh/);
  await lobbyOf(page, 'Solvera Riad');
  expect(visit.complaints).toEqual([]);
});

it(
  'leads through a company’s app by region, by name and to a booked stay, and opens a chat',
  async () => {
    const { page, press } = await enter('company');
    await press('Explore destinations', 'Asia & Pacific', 'Select Country', 'Japan', 'Solvera Gardens');
    await lobbyOf(page, 'Solvera Gardens');
    await goBack(page);

    await press(/^Search for a destination/);
    await page.getByRole('textbox').last().fill('reef');
    await press('Solvera Reef');
    await lobbyOf(page, 'Solvera Reef');
    await goBack(page);

    await press('Book now', /^Book your hotel/, 'Solvera Riad', 'Adults +', 'Search');
    await page.frameLocator('iframe').getByText('Marrakesh, Morocco').waitFor();
    expect(visit.complaints).toEqual([]);
  },
  BUILD,
);

it(
  'opens a single hotel’s app in its lobby',
  async () => {
    const { page } = await enter(22);
    await lobbyOf(page, 'Solvera Gardens');
    expect(await page.getByRole('tab', { name: 'Explore' }).count()).toBe(0);
    expect(visit.complaints).toEqual([]);
  },
  BUILD,
);
