import type { Locator } from 'playwright-core';
import type { Trouble } from '../sandbox/troubles';
import { visitHotel } from './browser';
import { guestOn } from './guest';

/** Nobody tries again before they have read what was wrong. */
const READING = 3000;

/** How each kind of trouble shows: a late answer is awaited, the others are told. */
const kinds: [kind: Trouble, isTold: boolean][] = [
  ['late', false],
  ['error', true],
  ['page', true],
  ['cut', true],
  ['lost', true],
];

describe.concurrent('on a day when the hotel’s answers go wrong', () => {
  it.each(kinds)('leads from the door to the lamp, and back after a restart: %s', async (kind, isTold) => {
    const visit = await visitHotel();
    const page = await visit.openDevice();
    await page.clock.install();
    const guest = guestOn(page);
    const { troubles, hub } = visit.hotel();
    const notice = page
      .locator('[role=alert], [role=alertdialog], [role=status]:not(#splash)')
      .filter({ hasText: /\w/ });

    /** Whoever waits for a lost answer needs patience; here only the clock has it. */
    async function see(target: Locator) {
      while (!(await target.isVisible())) {
        if (kind === 'lost') await page.clock.fastForward(5000);
        await target.waitFor({ timeout: 500 }).catch(() => {});
      }
    }

    /** What a guest tries while the answers to it go wrong, and once more on being told. */
    async function insist(path: string, tryIt: () => Promise<unknown>, tryAgain = tryIt) {
      troubles.make(kind, path, 3000);
      await tryIt();
      if (isTold) await see(notice.first());
      troubles.end();
      if (!isTold) return;
      const dialog = page.getByRole('alertdialog');
      if (await dialog.isVisible()) await dialog.getByRole('button').last().click();
      await page.clock.runFor(READING);
      await tryAgain();
    }

    await insist(
      '',
      () => page.goto(visit.url),
      () => notice.first().waitFor({ state: 'detached' }),
    );
    await guest.button('Skip').click();
    await guest.button('Continue with email').click();
    await insist('/oauth/token', () => guest.signIn());
    await insist(
      '/all_data',
      () => guest.chooseHotel(),
      () => guest.findHotel(),
    );
    await guest.button('Pair to room').click();
    await page.getByRole('textbox', { name: 'Pairing code' }).fill('4321');
    await insist('/pair_room', () => guest.button('Connect to room').click());
    await guest.openLights();
    troubles.make(kind, '', 3000);
    await guest.lamp('Floor lamp', 'Off').click();
    await guest.lamp('Floor lamp', 'On').waitFor();

    // Restarted on the same bad day: everything is there.
    await page.reload();
    await see(guest.button('Lights'));
    await guest.openLights();
    troubles.end();
    // The new link begins with a question to the room.
    await vi.waitFor(() => expect(hub.room(345).received.at(-1)).toBe('QUERY'), 60_000);
    await guest.lamp('Floor lamp', 'On').click();
    await guest.lamp('Floor lamp', 'Off').waitFor();
    const told = hub.room(345).received.filter((command) => command !== 'QUERY');
    expect(told).toEqual(['POWER light-2 TOGGLE', 'POWER light-2 TOGGLE']);
    await visit.leave();
  });
});
