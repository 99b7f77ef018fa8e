/*
 * Plays a guest in a hotel room whose lamps can be switched from a phone and from the wall. Two
 * views are compared: what the tiles on the screen say, and what the room itself was told, which
 * told() reads from the hotel of the current visit. Waiting for a tile in its new state comes
 * before told(), so that a command has had time to go its way.
 */
import { visitHotel } from './browser';
import { guestOn } from './guest';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

/**
 * A function, not a value, because visit is replaced before each test.
 */
const room = () => visit.hotel().hub.room(345);
/**
 * Queries are left out, so the list holds just what was meant to change something.
 */
const told = () => room().received.filter((command) => command !== 'QUERY');

it('leads a guest from the front door to the lamp, past a wrong password and a wrong code', async () => {
  const page = await visit.openDevice();
  const guest = guestOn(page);
  await guest.enter(visit.url);
  await guest.signIn('guest@example.com', 'wrong');
  await page.getByText('Wrong e-mail address or password.').waitFor();
  await guest.signIn();
  await guest.chooseHotel();
  await guest.pair('9999');
  await page.getByText('Pairing code is invalid').waitFor();
  // The dialog stays open after a wrong code, so the code is typed over here; guest.pair() would
  // look for the button that opens it.
  await page.getByRole('textbox', { name: 'Pairing code' }).fill('4321');
  await guest.button('Connect to room').click();
  await guest.openLights();

  await guest.lamp('Floor lamp', 'Off').click();
  await guest.lamp('Floor lamp', 'On').waitFor();
  // One tap makes one command, though the path there had a failed login and a failed pairing.
  expect(told()).toEqual(['POWER light-2 TOGGLE']);
});

it('shows at once what the wall and another phone switch', async () => {
  // The second device has touch because tap() fails without it.
  const [one, other] = [guestOn(await visit.openDevice()), guestOn(await visit.openDevice({ hasTouch: true }))];
  await one.reachTheRoom(visit.url);
  await other.enter(visit.url);
  await other.signIn();
  // The hotel knows the guest's room by now.
  await other.openLights();

  room().press('light-2');
  await Promise.all([one.lamp('Floor lamp', 'On').waitFor(), other.lamp('Floor lamp', 'On').waitFor()]);
  await other.lamp('Mirror', 'Off').tap();
  await one.lamp('Mirror', 'On').waitFor();
});

it('finds the room again after the hotel was away, without sending a tap twice', async () => {
  const guest = guestOn(await visit.openDevice());
  await guest.reachTheRoom(visit.url);
  await visit.closeHotel();
  // This tap falls into the time without a hotel. It must be dropped, not kept and sent once the
  // hotel is back.
  await guest.lamp('Mirror', 'Off').click();
  // The wall changes a lamp meanwhile, so its tile turning On later shows that the app has fetched
  // the room's state again.
  room().press('light-2');
  await visit.reopenHotel();
  await guest.lamp('Floor lamp', 'On').waitFor({ timeout: 60_000 });
  expect(told()).toEqual([]);
});

it('can be done by keyboard alone', async () => {
  const page = await visit.openDevice();
  // Looks for the focus before each Tab, so an element that has it already gets the keys at once.
  // After 60 steps without success it throws, which keeps an unreachable element from looping
  // forever.
  const press = async (name: RegExp | string, role: 'button' | 'textbox' = 'button', keys = 'Enter') => {
    const target = page.getByRole(role, { name }).first();
    await target.waitFor();
    for (let step = 0; step < 60; step += 1) {
      if (await target.evaluate((element) => element === document.activeElement)) return page.keyboard.press(keys);
      await page.keyboard.press('Tab');
    }
    throw new Error(`The keyboard doesn't reach ${name}`);
  };
  await page.goto(visit.url);
  await press('Skip');
  await press('Continue with email');
  // End moves the caret at most, so the field is reached without changing its text, and the typing
  // that follows goes into it.
  await press('Email', 'textbox', 'End');
  await page.keyboard.type('guest@example.com');
  await press('Password', 'textbox', 'End');
  await page.keyboard.type('Guest-2027');
  await page.keyboard.press('Enter');
  await press('Italy');
  await press(/Solvera Harbour/);
  await press('Pair to room');
  // Escape has to close the dialog and leave the page usable, so the same button is reached and
  // pressed once more.
  await press('Pairing code', 'textbox', 'Escape');
  await press('Pair to room');
  await press('Pairing code', 'textbox', 'End');
  await page.keyboard.type('4321');
  await page.keyboard.press('Enter');
  await press('Lights');
  await press('Floor lamp, Off');
  await guestOn(page).lamp('Floor lamp', 'On').waitFor();
});
