/*
 * Fills in one long request form and follows it to the front desk. It first sends the form empty
 * to see what is reported missing, then answers field by field, cuts the connection during the
 * sending, and finally compares what the hotel received with what was entered. Each answer is read
 * back from the name of its button, which holds the label, the state and the value, so the names
 * double as checks.
 */
import { visitHotel } from './browser';
import { guestOn } from './guest';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

/**
 * The picture is handed over from memory, so the test needs no file on disk.
 */
const PHOTO = {
  name: 'lamp.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==',
    'base64',
  ),
};

it('asks a guest everything, and takes the answers by keyboard alone but for the signature', async () => {
  const page = await visit.openDevice();
  const guest = guestOn(page);
  await guest.enter(visit.url);
  await guest.signIn();
  await guest.chooseHotel();
  await guest.button(/At your service/).press('Enter');
  await guest.button(/Ask for anything/).press('Enter');

  // Pressing a key on a locator focuses the element first, so no pointer is involved.
  const press = (name: string | RegExp, key = 'Enter') => guest.button(name).press(key);
  // Opens a wheel and moves it one step down, from the first entry to the second: "Tomorrow" for
  // the day, "In 10 min" for the taxi. The wait for the value 1 is needed, since confirming
  // earlier could take the entry before.
  const choose = async (name: string | RegExp) => {
    await press(name);
    await page.getByRole('spinbutton').first().press('ArrowDown');
    await page.locator('[role=spinbutton][aria-valuenow="1"]').waitFor();
    await press(/^select$/i);
  };

  // What is missing is said beside each field, and the first one comes into sight.
  await press(/^request$/i);
  await press('OK');
  // The field must end up in the upper half of the window. If it isn't found, top falls back to -1
  // and the check goes on waiting.
  await page.waitForFunction(() => {
    const missing = document.querySelector('[aria-label^="Add, How many are you?"]');
    const { top = -1 } = missing?.getBoundingClientRect() ?? {};
    return top > 0 && top < innerHeight / 2;
  });
  await guest.button(/^Your pillow, Required, Please fill all the required fields/).waitFor();

  await choose(/^Which day/);
  await guest.button('Which day?, Required, Tomorrow').waitFor();
  await choose(/^Your taxi/);
  await guest.button('Your taxi, In 10 min').waitFor();
  await press(/^Add, How many are you/);
  await page.getByRole('radio', { name: 'By the fire' }).press('Space');
  await page.getByRole('checkbox', { name: 'Nuts' }).press('Space');
  await choose(/^Your pillow/);
  await guest.button('Your pillow, Required, Memory foam').waitFor();
  await page.getByRole('textbox', { name: /^A word to the kitchen/ }).pressSequentially('No hurry');
  await press(/^Room, Required/);
  await press('101');
  await guest.button('Room, Required, 101').waitFor();

  await press('Show us, Add a photo');
  // The wait starts before the press and is awaited after it; started later, it could miss the
  // event.
  const files = page.waitForEvent('filechooser');
  await press('Choose from gallery');
  await (await files).setFiles(PHOTO);
  await page.getByRole('img', { name: 'Show us, 1' }).waitFor();

  await press(/^Your signature/);
  // A signature needs a pointer. Hovering brings it to the middle of the canvas, and the move is
  // split into 5 steps so that the stroke gets points along its way.
  await page.locator('canvas').hover();
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 5 });
  await page.mouse.up();
  await press('Confirm');
  await guest.button('Your signature, Required, Done').waitFor();

  // Nothing was lost on the way, and nothing is missing any more.
  expect(await page.getByRole('checkbox', { name: 'Nuts' }).isChecked()).toBe(true);
  expect(await page.getByRole('alert').allTextContents()).toEqual([]);

  // The hotel is out of reach for a moment: the request waits to be sent again, and arrives once.
  await press(/^request$/i);
  // The cut has to be in place before the first Confirm and gone before the second. In between, OK
  // closes the message, and the same form is confirmed again without being filled in anew.
  visit.hotel().troubles.make('cut', '/fulfillments');
  await press('Confirm');
  await press('OK');
  visit.hotel().troubles.end();
  await press('Confirm');
  const sent = page.getByRole('button', { name: /Ask for anything.*Received/ });
  await sent.press('Enter');
  await page.getByText('No hurry').waitFor();
  // The signature travels as a photo of its own, so the sent request shows two buttons.
  expect(await page.getByRole('button', { name: /^(Show us|Your signature)$/ }).count()).toBe(2);
  await press('Show us');
  await page.getByRole('img', { name: /1/ }).waitFor();
  await page.keyboard.press('Escape');

  await press('Go back');
  await sent.waitFor();
  // One entry in the list proves that the failed try left no second request behind.
  expect(await sent.count()).toBe(1);
  const [received] = visit.hotel().frontDesk.allRequests((text) => text);
  // The text answer arrives in the note behind its label, while the room and the pictures have
  // fields of their own in details.
  expect(received?.request.data?.note).toContain('A word to the kitchen: No hurry');
  expect(received?.request.details).toMatchObject({
    room_number: '101',
    photos: [{ title: 'Show us' }, { title: 'Your signature' }],
  });
});
