/*
 * A guest pairs with a room and uses the remote, first for one TV and then for another. Taps go to
 * the page, while `room`, taken from the hotel's hub, tells what has arrived there. Since a
 * command takes a while to get there, states are asked for again and again until they fit.
 */
import { visitHotel } from './browser';
import { guestOn } from './guest';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

it('drives a TV, and another one once it is chosen', async () => {
  const page = await visit.openDevice({ hasTouch: true });
  const guest = guestOn(page);
  await guest.enter(visit.url);
  await guest.signIn();
  await guest.chooseHotel();
  await guest.pair('1040');
  await guest.button('Television').click();

  const room = visit.hotel().hub.room(349);
  // Compares only the keys given, and reads the state afresh at each try.
  const isSo = (key: string, state: object) => vi.waitFor(() => expect(room.state(key)).toMatchObject(state), 60_000);
  // The remote slides in, and a key that still moves would be looked for by scrolling.
  const key = await guest.button('Volume up').elementHandle();
  // NaN equals nothing, itself included, so neither the first look nor a missing box counts as
  // still. With `x` at 300, 120 and 120, the third look passes.
  let before = Number.NaN;
  await vi.waitFor(async () => {
    const { x } = (await key?.boundingBox()) ?? { x: Number.NaN };
    const isStill = x === before;
    before = x;
    expect(isStill).toBe(true);
  }, 60_000);
  await guest.button('Volume up').tap();
  await isSo('tv-1', { VOLUME: '21' });
  // One pressed too soon after another is dropped.
  const press = async (name: string) => {
    // Exact, or "Up" would also find "Volume up".
    await page.getByRole('button', { name, exact: true }).tap();
    expect(room.received).toContain(`KEYPAD tv-1 ${name.toUpperCase()}`);
  };
  // A dropped press leaves no line in `received`, so `press` throws and the key is tapped again
  // 300 ms later.
  for (const name of ['Up', 'Exit']) await vi.waitFor(() => press(name), { interval: 300, timeout: 10_000 });
  room.press('tv-1');
  await guest.button('Digits').tap();
  for (const digit of ['1', '0', '5']) await page.getByRole('button', { name: digit, exact: true }).tap();
  await isSo('tv-1', { CHANNEL: '105', POWER: 'ON' });

  await guest.button('TV Sonifi').tap();
  await page.getByRole('dialog').getByRole('button', { name: 'TV MVI' }).tap();
  await page.getByRole('tab', { name: 'CHANNELS' }).tap();
  // A locator, not an element: it is looked up anew for each tap, even if the list is drawn again
  // in between.
  const channel = guest.button('Regatta');
  // The first touch only brings the list up.
  await channel.tap({ force: true });
  await channel.tap();
  await isSo('tv-3', { CHANNEL: '21' });
});
