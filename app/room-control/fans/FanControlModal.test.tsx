/*
 * Checks the fan sheet against a simulated room: a chosen speed shows at once, goes out one time,
 * and gives way to the switch on the wall.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openPhoneInRoom } from '#/hub/testing';
import { sheetProps, show } from '#/room-control/testing';
import { FanControlModal } from './FanControlModal';

let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
beforeEach(async () => {
  app = await openPhoneInRoom();
});
afterEach(() => app.leave());

it('turns a fan to a speed, once, and follows the switch on the wall', async () => {
  const { room } = app;
  // The position in the list becomes the command, so High is sent as 2, and the status shows that
  // 2 as well.
  const fanSpeed = ['Off', 'Low', 'High'].map((levelText, speed) => ({ levelText, levelCommand: String(speed) }));
  const fan = { component_type: 'fan', component_uid: 'fan-1', name: 'Ceiling fan', config: { fanSpeed } };
  show(<FanControlModal {...sheetProps(fan)} />, app.store);
  const high = screen.getByRole('button', { name: 'High' });
  fireEvent.click(high);
  expect(screen.getByText('On | 2')).toBeDefined();
  // Speed 2 is already current from the first press, so this one must send nothing.
  fireEvent.click(high);
  await waitFor(() => expect(room.state('fan-1')).toEqual({ SPEED: '2' }));
  expect(room.received.filter((command) => command !== 'QUERY')).toEqual(['SPEED fan-1 2']);

  room.press('fan-1');
  await waitFor(() => expect(screen.queryByText(/^On/)).toBeNull());
});
