/*
 * Runs the curtain sheets against a simulated room, pressing keys by their spoken names and
 * comparing what the room received with what was expected. The sheets are rendered over the app's
 * own store, so the room's reports reach the screen by the path that useDeviceState reads. Each
 * test opens its own phone and leaves it at the end.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openPhoneInRoom } from '#/hub/testing';
import { sheetProps, show } from '#/room-control/testing';
import { CurtainControlModal } from './CurtainControlModal';
import { CurtainSwitchModal } from './CurtainSwitchModal';

let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
let room: typeof app.room;
beforeEach(async () => {
  app = await openPhoneInRoom();
  room = app.room;
});
afterEach(() => app.leave());

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * No key sends QUERY, so it is left out of what the presses are checked against.
 */
const told = () => room.received.filter((command) => command !== 'QUERY');

function open(component_uid: string, config?: Record<string, unknown>) {
  // The mere presence of a config picks the sheet; without one the curtain can just be opened,
  // stopped and closed.
  const Sheet = config ? CurtainControlModal : CurtainSwitchModal;
  show(<Sheet {...sheetProps({ component_type: 'curtain', component_uid, name: 'Blind', config })} />, app.store);
}

it('opens, stops and closes a curtain, and follows the switch on the wall', async () => {
  open('curtain-1');
  expect(screen.getByText('Closed')).toBeDefined();
  for (const name of ['Open fully', 'Stop', 'Close fully']) press(name);
  // Nothing was awaited since the presses, so this is the remembered state: the last key asked for
  // level 0, and the sheet is back at Closed.
  expect(screen.getByText('Closed')).toBeDefined();
  await waitFor(() => expect(told()).toEqual(['OPEN curtain-1', 'STOP curtain-1', 'CLOSE curtain-1']));
  // A report that comes after the last press is newer than what the sheet remembered, and so wins
  // over it.
  room.press('curtain-1');
  await screen.findByText('Open');
});

it('doesn’t keep a curtain open that never heard of it', async () => {
  open('curtain-1');
  room.losses = 1;
  press('Open fully');
  // The sheet shows the remembered press first, even though the room has lost the command.
  expect(screen.getByText('Open')).toBeDefined();
  // The correction can take longer than the one second that the library waits by default.
  await screen.findByText('Closed', {}, { timeout: 4000 });
});

it('remembers what was pressed for a curtain that the room doesn’t speak of', () => {
  open('blind-9', { discreetLevelAvailable: true, tiltAvailable: true });
  for (const name of ['Open a little', 'Open the slats']) press(name);
  // No report replaces the remembered state, and the second press adds its tilt to the level of
  // the first, so both values show.
  expect(screen.getByText('Open | Tilt 50')).toBeDefined();
});

const levels = { discreetLevelAvailable: true };
const slats = { tiltAvailable: true };

// The curtain starts at level 50. With a step of 30, opening gives 80, and then 110 is capped at
// 100; closing gives 20, and then -10 is held at 0. With a tilt step of 60, down stops at 0 and up
// then gives 60.
it.each([
  [
    { ...levels, discreetLevelStep: 30 },
    ['Open a little', 'Open a little'],
    ['LEVEL curtain-2 80', 'LEVEL curtain-2 100'],
  ],
  [
    { ...levels, discreetLevelStep: 30 },
    ['Close a little', 'Close a little'],
    ['LEVEL curtain-2 20', 'LEVEL curtain-2 0'],
  ],
  [{ ...levels, discreetLevelStep: 100 }, ['Open fully', 'Close fully'], ['LEVEL curtain-2 100', 'LEVEL curtain-2 0']],
  [slats, ['Tilt the slats up', 'Open the slats'], ['TILT curtain-2 60', 'TILT curtain-2 50']],
  [{ ...slats, tiltStep: 60 }, ['Tilt the slats down', 'Tilt the slats up'], ['TILT curtain-2 0', 'TILT curtain-2 60']],
])('with %j the keys %j send %j', async (config, names, commands) => {
  open('curtain-2', config);
  // The presses don't wait for the room, so the second one has to start from the state that the
  // first one left in the sheet.
  for (const name of names) press(name);
  await waitFor(() => expect(told()).toEqual(commands));
});

it('slides a curtain to a level, and sends that once', async () => {
  open('curtain-2', { ...levels, sliderAvailable: true });
  const slider = screen.getByRole('slider', { name: 'Blind' });
  // Two steps take the level from 50 to 70 while the key is held; its release is what sends the
  // command, so 60 never goes out.
  for (const key of ['ArrowUp', 'ArrowUp']) fireEvent.keyDown(slider, { key });
  fireEvent.keyUp(slider, { key: 'ArrowUp' });
  await waitFor(() => expect(room.state('curtain-2')?.LEVEL).toBe('70'));
  expect(told()).toEqual(['LEVEL curtain-2 70']);
});
