/*
 * Opens the fan control against a simulated room and checks its zones, its query and the sheet
 * that a tap opens.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openPhoneInRoom } from '#/hub/testing';
import * as navigationService from '#/navigation/navigation-service';
import { KindControl } from './KindControl';
import { drawerProps, show } from './testing';

it('lists the room’s devices of a kind, asks what they do, and opens the sheet of one', async () => {
  const navigate = vi.spyOn(navigationService, 'navigate').mockReturnValue();
  const app = await openPhoneInRoom();
  // Commands may have arrived before the control is shown, so only those after this count are
  // compared.
  const asked = app.room.received.length;
  show(<KindControl {...drawerProps('fan')} />, app.store);
  // Asking for the expanded state finds the zone headings and shows that they start open.
  for (const name of [/Bedroom/, /Bathroom/])
    expect(screen.getByRole('button', { name, expanded: true })).toBeDefined();
  await waitFor(() => expect(app.room.received.slice(asked)).toEqual(['QUERY']));
  fireEvent.click(screen.getByRole('button', { name: 'Air vent' }));
  expect(navigate).toHaveBeenCalledWith('FanControlModal', {
    device: expect.objectContaining({ component_uid: 'fan-2' }),
  });
  await app.leave();
});
