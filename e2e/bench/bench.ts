/*
 * Measures how fast and how smoothly the app runs, and prints each figure, many beside an aim.
 * Where the machine's own speed matters, a baseline is measured too: a blank page, a bare MQTT
 * client, an empty page or a plain list. One visit and one paired page serve the lamp, the store
 * and the sliders in turn, while lobby, chat and memory open visits of their own. The aims are
 * only printed: the exit code changes when a step throws, not when an aim is missed.
 */
import { connectAsync } from 'mqtt';
import type { Page } from 'playwright-core';
import { visitHotel } from '../browser';
import { MOST, weighFirstScripts } from '../first-scripts';
import { guestOn } from '../guest';
import { timeChat } from './chat';
import { timeLobby } from './lobby';
import { measureGrowth } from './memory';

const RUNS = 15;
const ROOM = 345;
const LAMP = 'light-2';

/**
 * Sorts the given array in place, so a caller that needs its order passes a copy. Of 15 values it
 * takes index 7, of an even number the upper of the middle two, and of none NaN.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/**
 * One run ends before the next begins, so that they don't slow each other down.
 */
async function repeat(measure: () => Promise<number>, runs = RUNS) {
  const values: number[] = [];
  for (let run = 0; run < runs; run += 1) values.push(await measure());
  return median(values);
}

/**
 * Values under 10 keep two decimals: 0.153 prints as 0.15, and 412.6 as 413.
 */
const show = (what: string, value: number, unit: string, aim: string) =>
  console.log(`${what.padEnd(52)} ${value.toFixed(value < 10 ? 2 : 0).padStart(7)} ${unit.padEnd(3)}  ${aim}`);

type Visit = Awaited<ReturnType<typeof visitHotel>>;

/**
 * From the address to the first screen, by the page's own clock. A blank page loads and runs the same script, and starts
 * nothing.
 */
async function timeStart(visit: Visit, isBlank: boolean) {
  const page = await visit.openDevice();
  if (isBlank) await page.addInitScript('window.isDesk = true');
  await page.goto(visit.url);
  // Either condition ends in the page's own performance.now(), which counts from the start of the
  // navigation, so the way back to the runner isn't in the figure.
  const isThere = isBlank ? 'document.readyState === "complete"' : 'document.querySelector("[role=button]")';
  const time = await page.waitForFunction(`${isThere} && performance.now()`);
  const milliseconds = Number(await time.jsonValue());
  await page.context().close();
  return milliseconds;
}

/** When the room was told, and when it answered, on the clock that the page shares. */
function listenToRoom(visit: Visit) {
  const { events } = visit.hotel().hub;
  // Each process counts performance.now() from its own start; with timeOrigin added, both give
  // milliseconds since the epoch and can be subtracted. The listeners hear one event each, so they
  // must be set before the tap or the publish.
  const heard = (event: 'command' | 'text') =>
    new Promise<number>((resolve) => events.once(event, () => resolve(performance.timeOrigin + performance.now())));
  return { told: heard('command'), answered: heard('text') };
}

/** Notes in the page when the lamp's tile is pressed and when it next changes. */
const watchTile = (page: Page) =>
  page.evaluate(() => {
    const tile = [...document.querySelectorAll('[aria-label^="Floor lamp"]')][0];
    const now = () => performance.timeOrigin + performance.now();
    const times = { pressed: 0, changed: 0 };
    Object.assign(window, { times });
    tile?.addEventListener('click', () => (times.pressed = now()), { capture: true, once: true });
    // Each change of an attribute overwrites the time, so what timeLamp reads is the latest change
    // up to then.
    new MutationObserver(() => (times.changed = now())).observe(tile as Element, { attributes: true });
  });

async function timeLamp(visit: Visit, page: Page) {
  await watchTile(page);
  const { told, answered } = listenToRoom(visit);
  const tile = page.getByRole('button', { name: /^Floor lamp/ });
  const before = await tile.getAttribute('aria-label');
  await tile.click();
  const [toldAt, answeredAt] = await Promise.all([told, answered]);
  // The label carries the lamp's state, so the screen has changed once no element has the old
  // label.
  await page.waitForFunction((label) => !document.querySelector(`[aria-label="${label}"]`), before);
  const { pressed, changed } = (await page.evaluate('window.times')) as { pressed: number; changed: number };
  return { toBroker: toldAt - pressed, toScreen: changed - answeredAt };
}

/** The same two ways with nothing but an MQTT client. */
async function timeBareClient(visit: Visit) {
  const { hub } = visit.hotel();
  hub.pair('bench', ROOM);
  const pass = hub.issuePass('bench', 'bench');
  const login = { clientId: 'bench', username: 'bench', password: pass?.message.token };
  const client = await connectAsync(`${visit.url.replace('http', 'ws')}/mqtt`, login);
  const topic = `b/6/p/12/r/${ROOM}/`;
  await client.subscribeAsync(`${topic}#`);
  const now = () => performance.timeOrigin + performance.now();
  const ways: { toBroker: number; toClient: number }[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const { told, answered } = listenToRoom(visit);
    const received = new Promise<number>((resolve) => {
      client.on('message', function listen(_topic, payload) {
        // The subscription covers the topic that the client publishes to, so its own command comes
        // back and is passed over by its id.
        if (JSON.parse(String(payload)).id === 'bench') return;
        // Taken off only once the answer is there; otherwise the listeners would pile up from run
        // to run.
        client.off('message', listen);
        resolve(now());
      });
    });
    const sent = now();
    client.publish(topic, JSON.stringify({ id: 'bench', d: `POWER ${LAMP} TOGGLE` }));
    const [toldAt, answeredAt, receivedAt] = await Promise.all([told, answered, received]);
    ways.push({ toBroker: toldAt - sent, toClient: receivedAt - answeredAt });
  }
  await client.endAsync();
  return { toBroker: median(ways.map((way) => way.toBroker)), toClient: median(ways.map((way) => way.toClient)) };
}

/** The store is found where the screens get it from. */
const timeAction = (page: Page) =>
  page.evaluate(() => {
    interface Fiber {
      child?: Fiber;
      memoizedProps?: { store?: { dispatch: (action: object) => void } };
    }
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    let fiber: Fiber | undefined = root[Object.keys(root).find((key) => key.startsWith('__reactContainer')) ?? ''];
    // Goes down through first children only, until a component has a store among its props.
    while (fiber && !fiber.memoizedProps?.store) fiber = fiber.child;
    const store = fiber?.memoizedProps?.store;
    if (!store) throw new Error('No store found');
    const count = 2000;
    const start = performance.now();
    // The loop is timed as a whole, as one dispatch may be too short for the clock: 300 ms for
    // 2000 would be 0.15 ms each.
    for (let run = 0; run < count; run += 1) store.dispatch({ type: 'SET_IP', ip: `10.0.0.${run}` });
    return (performance.now() - start) / count;
  });

const DRAG = 5000;

/** Pulls to and fro between two heights for a while, and counts the frames that the page missed meanwhile. */
async function dropFrames(page: Page, [x, top, bottom]: [number, number, number]) {
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(window, { frames });
    const note = (time: number) => {
      frames.push(time);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
  });
  await page.mouse.move(x, top);
  await page.mouse.down();
  const start = Date.now();
  for (let turn = 0; Date.now() - start < DRAG; turn += 0.05) {
    // The cosine starts at the top without a jump, reaches the bottom when turn is π and is back
    // at 2π, about 126 moves later.
    await page.mouse.move(x, top + ((1 - Math.cos(turn)) / 2) * (bottom - top));
  }
  await page.mouse.up();
  const frames = (await page.evaluate('window.frames')) as number[];
  const pauses = frames.slice(1).map((time, index) => time - (frames[index] ?? time));
  const usual = median([...pauses]);
  // The median pause stands for one frame, whatever the screen's rate. With 16.7 ms as usual, a
  // pause of 50 ms rounds to 3 frames, so 2 were dropped; a pause of 17 ms counts none.
  return pauses.reduce((dropped, pause) => dropped + Math.max(0, Math.round(pause / usual) - 1), 0);
}

/** The right side of the dial, and the whole way of a curtain's and a zone's slider. */
async function dragControls(visit: Visit, page: Page) {
  const empty = await visit.openDevice();
  await empty.addInitScript('window.__name = (wrapped) => wrapped');
  await empty.goto('about:blank');
  const { button } = guestOn(page);
  const dropped = { controls: 0, empty: 0 };
  // The buttons to press after Room Controls, in order, until a slider shows.
  for (const way of [['Temperature'], ['Curtains', /^Sheer/], ['Volume Controls']]) {
    await page.reload();
    await button('Room Controls').click();
    for (const name of way) await page.getByRole('button', { name }).last().click();
    const slider = page.getByRole('slider').first();
    await slider.waitFor();
    // It slides in.
    await page.waitForTimeout(1000);
    const box = await slider.boundingBox();
    if (!box) throw new Error('No slider');
    const isDial = box.width > 100;
    const x = box.x + box.width * (isDial ? 0.92 : 0.5);
    // From 30 to 70 per cent of the height: a box at 200 that is 300 high is pulled between 290
    // and 410.
    const path: [number, number, number] = [x, box.y + box.height * 0.3, box.y + box.height * 0.7];
    dropped.controls += await dropFrames(page, path);
    // The same path on an empty page shows what the browser and the mouse moves cost by
    // themselves.
    dropped.empty += await dropFrames(empty, path);
  }
  return dropped;
}

async function run() {
  const visit = await visitHotel();
  try {
    // The result is thrown away: the first start also pays for warming up the browser and the
    // server.
    await timeStart(visit, true);
    const blank = await repeat(() => timeStart(visit, true), 7);
    const first = await repeat(() => timeStart(visit, false), 7);
    show('A blank page of the same build', blank, 'ms', '');
    show('Start to the first screen', first, 'ms', `at most ${Math.round(2 * blank)} ms`);

    const page = await visit.openDevice();
    // The runner wraps functions in a helper that a page doesn't know.
    await page.addInitScript('window.__name = (wrapped) => wrapped');
    await guestOn(page).reachTheRoom(visit.url);
    const lamp = { toBroker: [] as number[], toScreen: [] as number[] };
    for (let time = 0; time < RUNS; time += 1) {
      const { toBroker, toScreen } = await timeLamp(visit, page);
      lamp.toBroker.push(toBroker);
      lamp.toScreen.push(toScreen);
    }
    // Measured before the lamp's figures are shown, because their aims are built on it: 4 ms for
    // the bare client allows the app 34 ms.
    const bare = await timeBareClient(visit);
    show(
      'Tap to the command at the broker',
      median(lamp.toBroker),
      'ms',
      `at most ${(bare.toBroker + 30).toFixed(0)} ms`,
    );
    show('  a bare MQTT client', bare.toBroker, 'ms', '');
    show(
      'The room’s answer to the changed screen',
      median(lamp.toScreen),
      'ms',
      `at most ${(bare.toClient + 30).toFixed(0)} ms`,
    );
    show('  a bare MQTT client', bare.toClient, 'ms', '');
    show('One action through the store', await timeAction(page), 'ms', 'at most 0.2 ms');
    const dropped = await dragControls(visit, page);
    show(
      'Frames lost while dial, curtain and volume are pulled',
      dropped.controls,
      '',
      `at most ${dropped.empty + 15}`,
    );
    show('  the same on an empty page', dropped.empty, '', '');
    const { lobby, plain } = await timeLobby();
    show(`Frames dropped in a lobby of 200 rows, of ${lobby.frames}`, lobby.dropped, '', '');
    show('  in a plain list of the same length', plain.dropped, '', '');
    const chat = await timeChat();
    show('A chat of 5,000 messages, from the tap to its end', chat.opened, 'ms', 'at most 300 ms');
    show(`Frames dropped while it is flung up, of ${chat.frames}`, chat.dropped, '', '');
    show('  in a plain list of the same length', chat.plain, '', '');
    // The growth comes as a fraction, so 0.03 is shown as 3 %.
    show('More memory after 500 rounds than after 50', (await measureGrowth()) * 100, '%', 'at most 5 %');
    show('The scripts that must arrive first, gzipped', weighFirstScripts(), 'kB', `at most ${MOST} kB`);
  } finally {
    await visit.leave();
  }
}

run().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
