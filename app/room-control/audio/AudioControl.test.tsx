/*
 * Tests the volume screen against a room that records the commands it gets, and the keys on their
 * own with commands caught in a list. The first test goes through screen, store and connection;
 * the others set the store by hand, press under fake timers and compare the store, the commands or
 * both. Each test joins the room before it starts and leaves it afterwards.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { metaInfoActions } from '#/core/meta-info-slice';
import { hubActions } from '#/hub/hub-slice';
import { openPhoneInRoom } from '#/hub/testing';
import { drawerProps, show } from '#/room-control/testing';
import { AudioControl } from './AudioControl';
import { createVolumeKeys, isMuted, zonesOfAmplifiers } from './audio-zones';

let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
let room: typeof app.room;
beforeEach(async () => {
  app = await openPhoneInRoom();
  room = app.room;
});
afterEach(() => app.leave());

/**
 * Leaves out the `AMP QUERY` questions, which the open screen sends by itself.
 */
const told = () => room.received.filter((command) => / zone /.test(command));

it('shows what each zone plays at, and follows the panel on the wall and the guest', async () => {
  show(<AudioControl {...drawerProps('audio')} />, app.store);
  await screen.findByText('Volume 25 %');
  // This amplifier's loudest is 80, so 40 is half.
  room.setAtWall('AMP 10.1.1.21 zone 1 vol 40');
  await screen.findByText('Volume 50 %');

  const bedroom = screen.getByRole('slider', { name: 'Bedroom' });
  fireEvent.keyDown(bedroom, { key: 'End' });
  await screen.findByText('Volume 100 %');
  // Holding the key only moves the slider; the command waits for the key to come up.
  expect(told()).toEqual([]);
  fireEvent.keyUp(bedroom, { key: 'End' });
  await waitFor(() => expect(told()).toEqual(['AMP 10.1.1.21 zone 1 vol 80']));
});

describe('the keys', () => {
  const sent: string[] = [];
  // New keys have a gate and timers of their own, so no press of an earlier test holds up the
  // first one here.
  const keys = () => createVolumeKeys((command) => sent.push(command));
  const [zone] = zonesOfAmplifiers([{ ip_address: '10.0.0.9', zones: [{ zone: '3', name: 'Bar', max_volume: 80 }] }]);
  if (!zone) throw new Error('No zone');
  const slot = () => {
    const { audioZonesStatus, audioZonesVolumeLevel } = app.state().metaInfo;
    return [audioZonesStatus.audioZones3, audioZonesVolumeLevel?.audioZones3];
  };
  const start = (status: 'mute' | 'unmute', level: number) => {
    sent.length = 0;
    app.dispatch(metaInfoActions.setMuteAudioZones({ audioZones3: status }));
    app.dispatch(metaInfoActions.setVolumeLevelAudioZones({ audioZones3: level }));
    vi.useFakeTimers();
  };
  afterEach(() => {
    vi.useRealTimers();
  });
  const AMP = 'AMP 10.0.0.9 zone 3';
  const QUERY = 'AMP QUERY 10.0.0.9';

  it.each<[string, 'mute' | 'unmute', number, (volume: ReturnType<typeof keys>) => void, string[], unknown[]]>([
    ['a level', 'unmute', 500, (volume) => volume.setLevel(zone, 10), [`${AMP} vol 0.8`, QUERY], ['unmute', 10]],
    [
      'a level for a muted zone',
      'mute',
      0,
      (volume) => volume.setLevel(zone, 500),
      [`${AMP} vol 40`, `${AMP} unmute`, QUERY],
      ['unmute', 500],
    ],
    ['silence', 'unmute', 500, (volume) => volume.setLevel(zone, 0), [`${AMP} vol 0`, QUERY], ['mute', 0]],
    [
      'unmuting what somebody else has muted',
      'mute',
      0,
      (volume) => volume.unmute(zone),
      [`${AMP} unmute`, QUERY],
      ['mute', 0],
    ],
  ])('send %s', (_, status, level, act, commands, state) => {
    start(status, level);
    act(keys());
    // Checked before any timer runs: the store takes a press at once, while what follows it needs
    // a second.
    expect(slot()).toEqual(state);
    vi.runAllTimers();
    expect(sent).toEqual(commands);
  });

  it('bring back the level from before the mute', () => {
    start('unmute', 500);
    const volume = keys();
    volume.mute(zone);
    // The 500 has moved to the slot for the level before the mute, where `unmute` finds it.
    expect(slot()).toEqual(['mute', 0]);
    // As long as the gate's pause, so that the next press isn't dropped.
    vi.advanceTimersByTime(200);
    volume.unmute(zone);
    expect(slot()).toEqual(['unmute', 500]);
    vi.runAllTimers();
    expect(sent).toEqual([`${AMP} mute`, `${AMP} unmute`, `${AMP} vol 40`]);
  });

  it.each<[string, 'mute' | 'unmute', ('mute' | 'unmute')[], number]>([
    ['pressed twice', 'unmute', ['mute'], 100],
    ['pressed a moment after the sound came back', 'mute', ['unmute', 'mute'], 500],
  ])('leave a zone muted when mute is %s', (_, before, commands, pause) => {
    // After 100 ms the second press is still inside the gate's 200 ms and is dropped; after 500 ms
    // it passes and cancels the `vol 40` due at 1000 ms.
    start(before, 500);
    const volume = keys();
    const turn = () => (isMuted(zone) ? volume.unmute(zone) : volume.mute(zone));
    turn();
    vi.advanceTimersByTime(pause);
    turn();
    vi.runAllTimers();
    expect(sent).toEqual(commands.map((command) => `${AMP} ${command}`));
  });

  it('show nothing that didn’t go out', () => {
    start('unmute', 500);
    const volume = keys();
    volume.setLevel(zone, 300);
    volume.mute(zone);
    expect(slot()).toEqual(['unmute', 300]);
    app.dispatch(hubActions.disconnectAws());
    vi.advanceTimersByTime(200);
    // Passes the gate, but without a connection the store is left as it was.
    volume.mute(zone);
    expect(slot()).toEqual(['unmute', 300]);
  });
});
