import type { Page } from 'playwright-core';
import { TABLET, visitHotel } from '../browser';
import { guestOn } from '../guest';

/** A tablet beside a bed is in use for months; by the first count, everything that is kept for later is there. */
const FIRST = 50;
const LAST = 500;

/** What the engine has compiled, and the browser keeps beside the page: both grow for a while by themselves. */
const NOT_OF_PAGE = ['code', 'native'];

interface Snapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

/** What the page's script holds once it has let go of all that it can, in bytes. */
async function heldBy(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  devTools.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk));
  for (let time = 0; time < 3; time += 1) await devTools.send('HeapProfiler.collectGarbage');
  await devTools.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  await devTools.detach();
  const { snapshot, nodes } = JSON.parse(chunks.join('')) as Snapshot;
  const { node_fields: fields, node_types } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')] as [number, number];
  let held = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    const kind = node_types[0][nodes[node + type] ?? -1] ?? '';
    if (!NOT_OF_PAGE.includes(kind)) held += nodes[node + size] ?? 0;
  }
  return held;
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
  const visit = await visitHotel();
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
