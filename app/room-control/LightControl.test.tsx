/*
 * Runs the light control and the sheet of one lamp against a simulated room. Each test acts on the
 * screen or on the room and then checks the other side, which takes a round trip, hence the
 * waiting finders. The room and its store are made anew for each test, so no lamp keeps its state
 * from one test to the next.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { openPhoneInRoom } from '#/hub/testing';
import type { DrawerProps, ScreenProps } from '#/navigation/screen-props';
import { LightControl } from './LightControl';
import { LightControlModal } from './LightControlModal';

let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
let room: typeof app.room;
beforeEach(async () => {
  app = await openPhoneInRoom();
  room = app.room;
});
// Returns the promise of leave, so the runner waits for it before the next test.
afterEach(() => app.leave());

/**
 * Given up front, so that the provider draws its children without first waiting for a measurement.
 */
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const show = (control: ReactNode) =>
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Provider store={app.store}>{control}</Provider>
    </SafeAreaProvider>,
  );

const drawer = {
  navigation: { getState: () => ({ routes: [] }), goBack: vi.fn() },
  state: { routes: [{ params: { drawerName: 'lighting' } }] },
} as unknown as DrawerProps;

it('a tap switches the lamp or sets a scene, and the switch on the wall moves the tile', async () => {
  show(<LightControl {...drawer} />);
  fireEvent.click(screen.getByRole('button', { name: 'Floor lamp, Off' }));
  await screen.findByRole('button', { name: 'Floor lamp, On' });
  expect(room.state('light-2')).toEqual({ POWER: 'ON' });
  // This change starts in the room, so the tile can follow it only through what the room reports.
  room.press('light-1');
  await screen.findByRole('button', { name: 'Ceiling, Off' });

  fireEvent.click(screen.getByRole('tab', { name: 'Scenes' }));
  fireEvent.click(await screen.findByRole('button', { name: /Good night/ }));
  // The first tap left this lamp on, so OFF shows that the scene has reached the room.
  await waitFor(() => expect(room.state('light-2')).toEqual({ POWER: 'OFF' }));
});

it('a lamp is dimmed by keys, and only when they are let go', async () => {
  const device = app
    .state()
    .pairingRoom.info?.room?.devices?.flatMap(({ components }) => components ?? [])
    .find(({ component_uid }) => component_uid === 'light-5');
  const sheet = { navigation: {}, route: { params: { device } } } as unknown as ScreenProps<'LightControlModal'>;
  show(<LightControlModal {...sheet} />);

  const slider = screen.getByRole('slider', { name: 'Bedside lamp' });
  // Three presses without a release: the slider already shows 75, but nothing should have been
  // sent yet.
  for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp']) fireEvent.keyDown(slider, { key });
  expect(slider.getAttribute('aria-valuenow')).toBe('75');
  fireEvent.keyUp(slider, { key: 'ArrowUp' });
  await waitFor(() => expect(room.state('light-5')).toEqual({ POWER: 'ON', DIM: '75' }));
  // One single command proves that the values passed on the way to 75 weren't sent.
  expect(room.received.filter((command) => command.startsWith('DIM'))).toEqual(['DIM light-5 75']);

  // The key acts on the same slider, which goes from 75 to 50.
  fireEvent.click(screen.getByRole('button', { name: 'Dimmer' }));
  await waitFor(() => expect(slider.getAttribute('aria-valuenow')).toBe('50'));
});
