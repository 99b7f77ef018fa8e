/*
 * Checks window tinting from the pure reading of the state by `tintOf` up to the slide control and
 * to `tint` itself. The control's tests talk to a room that records the commands it gets, so they
 * can compare what was sent with what the screen shows. A phone is paired before each of them and
 * leaves after it. Commands and states arrive later than the press that causes them, hence the
 * waiting.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openPhoneInRoom } from '#/hub/testing';
import { drawerProps, show } from '#/room-control/testing';
import { tint, tintOf } from './tint';
import { WindowSlideControl } from './WindowSlideControl';

const told = (intelligence: boolean, mode: string) => ({ intelligence, mode });

// A window that the states don't list gives undefined. The master's level comes from its own mode,
// but it counts as automatic only if each listed window is: in the last row `window-1` is not, so
// the master's own true turns into false.
it.each([
  ['window-1', { 'window-1': told(false, 'LIGHT') }, { level: 1, isAutomatic: false }],
  ['window-1', { 'window-1': told(true, '') }, { level: 0, isAutomatic: true }],
  ['window-2', { 'window-1': told(true, '') }, undefined],
  ['window-MASTER', { 'window-MASTER': told(true, 'MAXIMUM') }, { level: 3, isAutomatic: true }],
  [
    'window-MASTER',
    { 'window-MASTER': told(true, 'MAXIMUM'), 'window-1': told(false, 'CLEAR') },
    { level: 3, isAutomatic: false },
  ],
])('the tint of %s among %j', (uid, states, expected) => {
  expect(tintOf(uid, states)).toEqual(expected);
});

describe('the control', () => {
  let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
  let room: typeof app.room;
  beforeEach(async () => {
    app = await openPhoneInRoom();
    room = app.room;
  });
  afterEach(() => app.leave());

  // Queries are dropped, so that they can't upset the exact lists that are compared below.
  const commands = () => room.received.filter((command) => command !== 'QUERY');
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  const slider = (name: string) => screen.getByRole('slider', { name }).getAttribute('aria-valuetext');
  const open = (deviceUid?: string) =>
    show(<WindowSlideControl {...drawerProps('window-slide', { deviceUid })} />, app.store);

  it('tints the window that it was opened for, and follows the switch on the wall', async () => {
    open('window-2');
    press('Light');
    // Too soon after the other one, it neither goes out nor looks so.
    press('Max');
    await waitFor(() => expect(room.state('window-2')).toEqual({ WINDOW: 'LIGHT' }));
    // `getByRole` throws if there is no status, so this asks for its presence and leaves the
    // wording open.
    expect(screen.getByRole('status').textContent).toEqual(expect.any(String));
    expect([slider('Garden side'), commands()]).toEqual(['Light', ['WINDOW window-2 LIGHT']]);

    // This change starts in the room, not on the phone. The radio must follow it while the slider
    // keeps the level that was last chosen by hand.
    room.setAtWall('WINDOW window-2 INTELLIGENCE');
    await waitFor(() => expect(screen.getByRole('radio', { name: 'Intelligence', checked: true })).toBeDefined());
    expect(slider('Garden side')).toBe('Light');
  });

  it('goes by keyboard to where the keys come to rest', async () => {
    open('window-1');
    // Counted from Clear, the places are 1, 2, 3 and then 2, which is MEDIUM. One command is
    // expected, not one for each key.
    for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowDown']) {
      fireEvent.keyDown(screen.getByRole('slider'), { key });
      fireEvent.keyUp(screen.getByRole('slider'), { key });
    }
    await waitFor(() => expect(commands()).toEqual(['WINDOW window-1 MEDIUM']));
  });

  it('tints all windows one after the other, but for one that is wanted otherwise by then', async () => {
    // The turns come after 0, 1000 and 2000 ms. The second call replaces the wish for `window-2`
    // and sends CLEAR at once, so the MAXIMUM that waits for that window is dropped at its turn,
    // while `window-1` still gets its own.
    tint('window-master', 'MAXIMUM', ['window-master', 'window-2', 'window-1']);
    tint('window-2', 'CLEAR', []);
    const expected = ['WINDOW window-master MAXIMUM', 'WINDOW window-2 CLEAR', 'WINDOW window-1 MAXIMUM'];
    // The last command leaves after two seconds, longer than `waitFor` waits by default.
    await waitFor(() => expect(commands()).toEqual(expected), { timeout: 4000 });
  });

  it('shows no tint that the room can’t have heard of', async () => {
    await app.closeHotel();
    // The press has to come after the phone has noticed the loss, or it could still count as
    // connected.
    await app.until(({ hub }) => hub.hubState !== 'CONNECTED');
    open();
    press('Max');
    expect([slider('All windows'), screen.queryByRole('status')]).toEqual(['Clear', null]);
  });
});
