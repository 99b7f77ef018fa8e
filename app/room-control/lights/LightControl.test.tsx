/*
 * Drives the lighting drawer and the sheet of a single lamp against a simulated room. The tests
 * press buttons by name and then wait for the room's state, its received commands or the screen,
 * which covers the way from a press to the room and back. Each test starts with a newly opened
 * phone, and those of the sheet mostly take their lamp from the paired room's own device list.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { accountActions } from '#/account/account-slice';
import { hubActions } from '#/hub/hub-slice';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { openPhoneInRoom } from '#/hub/testing';
import { drawerProps, sheetProps, show } from '#/room-control/testing';
import { LightControl } from './LightControl';
import { LightControlModal } from './LightControlModal';

let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
let room: typeof app.room;
beforeEach(async () => {
  app = await openPhoneInRoom();
  room = app.room;
});
afterEach(() => app.leave());

it('a tap switches the lamp or sets a scene, and the switch on the wall moves the tile', async () => {
  show(<LightControl {...drawerProps('lighting')} />, app.store);
  fireEvent.click(screen.getByRole('button', { name: 'Floor lamp, Off' }));
  // The name of a tile carries its state, so finding the new name means that the change has
  // reached the screen.
  await screen.findByRole('button', { name: 'Floor lamp, On' });
  expect(room.state('light-2')).toEqual({ POWER: 'ON' });
  room.press('light-1');
  await screen.findByRole('button', { name: 'Ceiling, Off' });

  // The drawer opens on the zones, so the scenes have to be chosen before one can be pressed.
  fireEvent.click(screen.getByRole('tab', { name: 'Scenes' }));
  fireEvent.click(await screen.findByRole('button', { name: /Good night/ }));
  await waitFor(() => expect(room.state('light-2')).toEqual({ POWER: 'OFF' }));
});

it('closes when somebody signs out, however that comes', async () => {
  const props = drawerProps('lighting');
  show(<LightControl {...props} />, app.store);
  // Without this check a drawer that closed as soon as it was shown would pass the test too.
  expect(props.navigation.closeDrawer).not.toHaveBeenCalled();
  app.dispatch(accountActions.requestLogout());
  await waitFor(() => expect(props.navigation.closeDrawer).toHaveBeenCalled());
});

describe('the sheet of a lamp', () => {
  const open = (uid: string) => {
    // The room lists groups of components, and a lamp is one of these components, so the groups
    // are flattened before the search.
    const devices = app.state().pairingRoom.info?.room?.devices?.flatMap(({ components }) => components ?? []);
    const device = devices?.find(({ component_uid }) => component_uid === uid);
    show(<LightControlModal {...sheetProps(device)} />, app.store);
  };
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  // Keeps the value of each DIM command for this lamp; any other command gives an empty list,
  // which flatMap drops.
  const levels = () => room.received.flatMap((command) => /^DIM light-5 (.*)/.exec(command)?.[1] ?? []);

  it('dims it by keys, and only when they are let go', async () => {
    open('light-5');
    const slider = screen.getByRole('slider', { name: 'Bedside lamp' });
    for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp']) fireEvent.keyDown(slider, { key });
    // Three steps of 25 from 0 make 75. The slider moves while the key is held, before anything is
    // sent.
    expect(slider.getAttribute('aria-valuenow')).toBe('75');
    fireEvent.keyUp(slider, { key: 'ArrowUp' });
    await waitFor(() => expect(room.state('light-5')).toEqual({ POWER: 'ON', DIM: '75' }));
    // One value for three key presses shows that the steps in between, 25 and 50, were not sent.
    expect(levels()).toEqual(['75']);

    press('Dimmer');
    await waitFor(() => expect(slider.getAttribute('aria-valuenow')).toBe('50'));
  });

  it('makes it a step brighter with each press, however late the room answers', async () => {
    open('light-5');
    // With late answers the store lags behind the presses, so each step has to count from the
    // level that the sheet remembered.
    room.delay = 150;
    for (let presses = 1; presses <= 6; presses++) {
      press('Brighter');
      await waitFor(() => expect(levels()).toHaveLength(presses));
    }
    expect(levels()).toEqual(['25', '50', '75', '100', '125', '150']);
  });

  it('starts from the level that a dark lamp has kept', async () => {
    open('light-5');
    // These messages reach the store outside any event of the screen; act makes React render their
    // effect before the next check.
    act(() => {
      for (const text of ['DIM light-5 128', 'POWER light-5 OFF']) app.dispatch(hubActions.onHubMsg(text));
    });
    // The lamp is off and shows 0 but has kept 128, so the next step of 25 leads to 153 and not to
    // 25.
    expect(screen.getByRole('slider').getAttribute('aria-valuenow')).toBe('0');
    press('Brighter');
    await waitFor(() => expect(levels()).toEqual(['153']));
  });

  it('shows no press that didn’t go out', async () => {
    const { info } = app.state().pairingRoom;
    app.dispatch(pairingActions.pairToRoomSuccess({ info: { room: { ...info?.room, room_id: 346 } } }));
    // A press is remembered just while there is a connection. Once that is gone, the lamp has to
    // stay at Off, although On was pressed.
    app.dispatch(hubActions.disconnectAws());
    open('light-3');
    press('On');
    expect(screen.getByText('Off')).toBeDefined();
  });
});
