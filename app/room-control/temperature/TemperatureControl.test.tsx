/*
 * Runs the climate screen and its sheet against a room made for tests, and compares the commands
 * that the room received with what the screen shows. Each test opens an app and a room of its own
 * and leaves them afterwards. Screen and sheets are shown on the same store, so a unit chosen in
 * one sheet is the one that the next sheet controls.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openPhoneInRoom } from '#/hub/testing';
import type { ScreenProps } from '#/navigation/screen-props';
import { drawerProps, show } from '#/room-control/testing';
import { TemperatureControl } from './TemperatureControl';
import { TemperatureModal } from './TemperatureModal';

let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
let room: typeof app.room;
beforeEach(async () => {
  app = await openPhoneInRoom();
  room = app.room;
});
afterEach(() => app.leave());

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Questions are left out, because opening the screen sends some too and these tests count only
 * what changes the room.
 */
const told = () => room.received.filter((command) => command !== 'QUERY');
const open = () => show(<TemperatureControl {...drawerProps('temperature')} />, app.store);

it('an arrow, the dial and the panel on the wall set the same temperature', async () => {
  open();
  await screen.findByText('21.5°');
  press('Warmer');
  await screen.findByText('22.0°');
  // The End key takes the slider to its upper limit, 28 here.
  fireEvent.keyDown(screen.getByRole('slider'), { key: 'End' });
  await waitFor(() => expect(told()).toEqual(['THERMOSTAT ac-1 22', 'THERMOSTAT ac-1 28']));

  room.setAtWall('THERMOSTAT ac-1 19.5');
  await screen.findByText('19.5°');
  // The wall has moved the setpoint to 19.5, so 28 is a change again and a third command goes out.
  // Had it still been 28, `turnTo` would have sent nothing.
  fireEvent.keyDown(screen.getByRole('slider'), { key: 'End' });
  await waitFor(() => expect(told()).toHaveLength(3));
  expect(room.state('ac-1')?.THERMOSTAT).toBe('28');
});

it('a press too soon after another one neither goes out nor looks so', async () => {
  open();
  press('Warmer');
  // This falls within the 200 ms pause of the gate, so the reading stays at 22.0 instead of going
  // on to 22.5.
  press('Warmer');
  await waitFor(() => expect(told()).toEqual(['THERMOSTAT ac-1 22']));
  expect(screen.getByText('22.0°')).toBeDefined();
});

it('a temperature that the room never heard of doesn’t stay', async () => {
  const questions = room.received.length;
  open();
  // Opening the screen sends a message of its own. It has to arrive before the loss is set, so
  // that the loss falls on the press.
  await waitFor(() => expect(room.received.length).toBeGreaterThan(questions));
  room.losses = 1;
  press('Colder');
  await screen.findByText('21.0°');
  // The reading shows the press first and then falls back. That takes longer than the one second
  // that `findByText` waits by default.
  await screen.findByText('21.5°', {}, { timeout: 4000 });
  expect(told()).toEqual([]);
});

describe('the sheet of', () => {
  const goBack = vi.fn();
  const openSheet = (modalType: string) => {
    // The sheet uses only `goBack` and the params, so the rest of the props is left out and the
    // type is forced.
    const props = { navigation: { goBack }, route: { params: { modalType, modalTitle: 'Mode' } } };
    show(<TemperatureModal {...(props as unknown as ScreenProps<'TemperatureModal'>)} />, app.store);
  };

  // `ac-2` is off, so choosing a mode switches it on first. `ac-1` is on and needs no `POWER`, and
  // turning its eco setting off leaves it on.
  it.each([
    ['MODE', 'ac-2', 'Heat', ['POWER ac-2 ON', 'MODE ac-2 HEAT']],
    ['FAN', 'ac-1', 'High', ['FAN ac-1 HIGH']],
    ['ECO', 'ac-1', 'Off', ['ECO ac-1 OFF']],
  ])('%s for %s closes at "%s", and what was chosen goes out', async (type, key, option, commands) => {
    open();
    openSheet('SELECT_DEVICES');
    press(key === 'ac-1' ? 'Bedroom' : 'Living room');
    expect(goBack).toHaveBeenCalled();
    openSheet(type);
    press(option);
    await waitFor(() => expect(told()).toEqual(commands), { timeout: 2000 });
  });
});
