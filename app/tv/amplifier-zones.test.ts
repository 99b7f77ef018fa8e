/*
 * Runs the zone switch against a test room with six zones, and checks both the state kept in the
 * app and the commands the room receives.
 */
import { openPhoneInRoom } from '#/hub/testing';
import { areZonesMuted, turnZones } from './amplifier-zones';

it('the sound of six zones goes off and on again with one key', async () => {
  const app = await openPhoneInRoom({ code: '1060', id: 351 });
  await app.until(() => !areZonesMuted());
  const heard = () => app.room.received.filter((command) => /zone/.test(command));

  turnZones();
  expect(areZonesMuted()).toBe(true);
  await vi.waitFor(() => expect(heard()).toHaveLength(6));
  turnZones();
  expect(areZonesMuted()).toBe(false);
  await vi.waitFor(() => expect(heard()).toHaveLength(12));

  // The comparison covers the order too: every zone is muted before the first is unmuted.
  const zones = ['61 zone 1', '61 zone 2', '61 zone 3', '62 zone 4', '62 zone 5', '63 zone 6'];
  expect(heard()).toEqual(['mute', 'unmute'].flatMap((turn) => zones.map((zone) => `AMP 10.1.1.${zone} ${turn}`)));
  await app.leave();
});
