import type { Page } from 'playwright-core';
import type { GuestServiceNode } from '#/core/service-tree';
import { visitHotel } from '../browser';
import { guestOn } from '../guest';

type Visit = Awaited<ReturnType<typeof visitHotel>>;

const ROWS = 200;
/** Points per second: a hard fling. */
const SPEED = 5000;

/** Gives the first hotel as many rows as no hotel has, each kind over and over. */
function growLobby(visit: Visit) {
  const hotel = visit.hotel();
  const { fetch } = hotel;
  hotel.fetch = async (request) => {
    const answer = await fetch(request);
    if (!request.url.includes('/properties/12/all_data')) return answer;
    const reply = await answer.json();
    const root: GuestServiceNode = reply.guest_services.tree[0];
    const rows = (root.children ?? []).filter(({ node_type }) => node_type === 'lobby_row');
    root.children = Array.from({ length: ROWS }, (_, index) => ({
      ...(rows[index % rows.length] as GuestServiceNode),
      id: 100_000 + index,
    }));
    return Response.json(reply);
  };
}

/** Scrolls the page's longest list from end to end, and counts the frames that the screen had to do without. */
const scrollThrough = (page: Page) =>
  page.evaluate(async (speed) => {
    const lists = [...document.querySelectorAll<HTMLElement>('div')].filter(
      (element) => element.scrollHeight > element.clientHeight && getComputedStyle(element).overflowY === 'auto',
    );
    const [list] = lists.sort((a, b) => b.scrollHeight - a.scrollHeight);
    if (!list) throw new Error('Nothing scrolls');
    const frame = () => new Promise<number>(requestAnimationFrame);
    const usual = 1000 / 60;
    let last = await frame();
    let dropped = 0;
    let frames = 0;
    while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
      const now = await frame();
      const passed = Math.max(1, Math.round((now - last) / usual));
      frames += passed;
      dropped += passed - 1;
      list.scrollTop += (speed * (now - last)) / 1000;
      last = now;
    }
    return { dropped, frames, length: list.scrollHeight };
  }, SPEED);

/** The same number of plain boxes, as high as the rows of a lobby. */
const fillPlainPage = (page: Page, length: number) =>
  page.setContent(
    `<div style="height: 100vh; overflow-y: auto">${`<div style="height: ${length / ROWS}px">A row</div>`.repeat(ROWS)}</div>`,
  );

async function openPage(visit: Visit) {
  const page = await visit.openDevice();
  // The runner wraps functions in a helper that a page doesn't know.
  await page.addInitScript('window.__name = (wrapped) => wrapped');
  return page;
}

/** Frames dropped in a lobby of 200 rows and in a plain list, scrolled from end to end. */
export async function timeLobby() {
  const visit = await visitHotel();
  try {
    growLobby(visit);
    const page = await openPage(visit);
    const guest = guestOn(page);
    await guest.enter(visit.url);
    await guest.signIn();
    await guest.chooseHotel();
    await guest.button('Pair to room').waitFor();
    // A phone has no mouse that rows would pass under.
    await page.mouse.move(0, 0);
    const lobby = await scrollThrough(page);
    const plain = await openPage(visit);
    await plain.goto('about:blank');
    await fillPlainPage(plain, lobby.length);
    return { lobby, plain: await scrollThrough(plain) };
  } finally {
    await visit.leave();
  }
}
