import type { Page } from 'playwright-core';
import { chatIdOf } from '../../sandbox/guest-chat';
import { visitHotel } from '../browser';
import { guestOn } from '../guest';

const GUEST = 1001;
const MESSAGES = 5000;
const LAST = 'See you tonight!';
/** Points per second, and for how many seconds. */
const SPEED = 5000;
const SCROLL = 10;

/** Notes in the page when something is pressed, and when the text is there and drawn. */
const watch = (page: Page, text: string) =>
  page.evaluate((awaited) => {
    const times = { pressed: 0, shown: 0 };
    Object.assign(window, { times });
    document.addEventListener('click', () => (times.pressed = performance.now()), { capture: true, once: true });
    const look = () => {
      if (!document.body.textContent?.includes(awaited)) return requestAnimationFrame(look);
      times.shown = performance.now();
    };
    look();
  }, text);

/** Flings the page's longest list up, and counts the frames that the screen had to do without. */
const scrollUp = (page: Page) =>
  page.evaluate(
    async ([speed = 0, seconds = 0]) => {
      const lists = [...document.querySelectorAll<HTMLElement>('div')].filter(
        (element) => element.scrollHeight > element.clientHeight && getComputedStyle(element).overflowY === 'auto',
      );
      const [list] = lists.sort((a, b) => b.scrollHeight - a.scrollHeight);
      if (!list) throw new Error('Nothing scrolls');
      const frame = () => new Promise<number>(requestAnimationFrame);
      const start = await frame();
      let last = start;
      let dropped = 0;
      while (last - start < seconds * 1000) {
        const now = await frame();
        dropped += Math.max(0, Math.round(((now - last) * 60) / 1000) - 1);
        list.scrollTop -= (speed * (now - last)) / 1000;
        last = now;
      }
      return dropped;
    },
    [SPEED, SCROLL],
  );

async function openPage(visit: Awaited<ReturnType<typeof visitHotel>>) {
  const page = await visit.openDevice();
  // The runner wraps functions in a helper that a page doesn't know.
  await page.addInitScript('window.__name = (wrapped) => wrapped');
  return page;
}

/** How long a guest's chat of 5,000 messages takes to open at its end, and how it scrolls beside a plain list. */
export async function timeChat() {
  const visit = await visitHotel();
  try {
    const { guestChat } = visit.hotel();
    const chat = chatIdOf(12);
    for (let number = 1; number < MESSAGES; number += 1) guestChat.ask(chat, GUEST, `Message ${number}`);
    guestChat.answer(chat, GUEST, LAST);

    const page = await openPage(visit);
    // A lobby reads ahead what people open next.
    const isReady = page.waitForResponse(/GuestChat/);
    const guest = guestOn(page);
    await guest.enter(visit.url);
    await guest.signIn();
    await guest.chooseHotel();
    const tile = guest.button('Chat');
    await tile.waitFor();
    await isReady;
    await watch(page, LAST);
    await tile.click();
    await page.waitForFunction('window.times.shown');
    const { pressed, shown } = (await page.evaluate('window.times')) as { pressed: number; shown: number };
    const dropped = await scrollUp(page);

    const plain = await openPage(visit);
    await plain.goto('about:blank');
    await plain.setContent(
      `<div style="height: 100vh; overflow-y: auto; display: flex; flex-direction: column-reverse"><div>${'<div style="height: 44px">A row</div>'.repeat(MESSAGES)}</div></div>`,
    );
    return { opened: shown - pressed, dropped, plain: await scrollUp(plain), frames: SCROLL * 60 };
  } finally {
    await visit.leave();
  }
}
