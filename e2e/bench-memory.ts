import type { Page } from 'playwright-core';
import { TABLET, visitHotel } from './browser';
import { guestOn } from './guest';

/** A tablet beside a bed is in use for months; by the first count, everything that is kept for later is there. */
const FIRST = 50;
const LAST = 500;

/** The engine goes on compiling what is used often: that is none of the page's own memory. */
const UNCOMPILED = ['--js-flags=--no-opt --no-maglev --no-sparkplug'];

/** What the page holds once it has let go of all that it can, in bytes. */
async function heldBy(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  for (let time = 0; time < 3; time += 1) await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  await devTools.detach();
  return usedSize;
}

/** What slides in or out takes less than that by the page's own clock, which can be turned on. */
const MOVE = 700;

/** To the clock, to the lights, to the television, and back to the lobby each time. */
async function goRound(page: Page) {
  const press = async (name: string | RegExp) => {
    await guestOn(page).button(name).dispatchEvent('click');
    await page.clock.runFor(MOVE);
  };
  await press('Bedside clock');
  await press(/^Tap screen/i);
  for (const [tile, key] of [
    ['Lights', /^Ceiling/],
    ['Television', 'Volume up'],
  ] as const) {
    await press(tile);
    await guestOn(page).button(key).waitFor();
    await page.keyboard.press('Escape');
    await page.clock.runFor(MOVE);
  }
}

/** How much more the page holds after 500 rounds than after 50, in per cent. */
export async function measureGrowth() {
  const visit = await visitHotel('dist', UNCOMPILED);
  try {
    const page = await visit.openDevice({ viewport: TABLET, hasTouch: true, isMobile: true, reducedMotion: 'reduce' });
    await page.clock.install();
    const guest = guestOn(page);
    await guest.enter(`${visit.url}/?device=tablet`);
    await guest.signIn();
    await guest.chooseHotel();
    await guest.pair();
    await guest.button('Bedside clock').waitFor();
    let first = 0;
    for (let round = 1; round <= LAST; round += 1) {
      await goRound(page);
      if (round === FIRST) first = await heldBy(page);
    }
    return (await heldBy(page)) / first - 1;
  } finally {
    await visit.leave();
  }
}
