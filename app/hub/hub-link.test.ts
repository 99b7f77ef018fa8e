/*
 * Runs the hub client, the link worker and the hub's reducers together against a simulated hotel,
 * and checks the outcome in the store and in what the room received. Most cases act by dispatching
 * to the app, as a screen would, then wait for a state that follows from the answer. The cases on
 * a single connection call the client directly, after telling the worker to stop. Each test opens
 * a phone of its own in a room and leaves it at the end, so no link or device state passes from
 * one to the next.
 */
import { accountActions } from '#/account/account-slice';
import type { RootState } from '#/core/state/root';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { getIpAddress } from '#/platform/device/network';
import { propertyActions } from '#/property/property-slice';
import { findHvacs, findTvs, setWindowsComponent } from './find-devices';
import { connect, disconnect, isConnected, send as sendNow } from './hub-client';
import { hubActions } from './hub-slice';
import { openPhoneInRoom } from './testing';

// Everything else in the module stays real. Until a test sets an address, `getIpAddress` returns
// undefined.
vi.mock('#/platform/device/network', async (original) => ({ ...(await original<object>()), getIpAddress: vi.fn() }));

let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
let room: typeof app.room;
beforeEach(async () => {
  app = await openPhoneInRoom();
  room = app.room;
});
// Real timers come back before leaving, so that neither the clean-up nor the next test runs on a
// clock that stands still. The returned promise makes the runner wait for the end.
afterEach(() => {
  vi.useRealTimers();
  return app.leave();
});

/**
 * Undefined for a lamp nothing is known of, which is why the tests below compare with true or
 * false exactly.
 */
const isLit = (key: string) => (state: RootState) => state.hub.lightControlState?.[key]?.POWER;
/**
 * Goes through the store like a tap on a control; `sendNow` is the client's own function and
 * bypasses the worker.
 */
const send = (command: string) => app.dispatch(hubActions.requestSendMsgToHub(command));
const isCut = ({ hub }: RootState) => hub.hubState === 'DISCONNECTED';

// The room keeps the argument as text, "120", while the store holds the number and derives `POWER`
// from it, as 120 is above 0.
it('switches a lamp, and shows what others switch', async () => {
  send('DIM light-5 120');
  await vi.waitFor(() => expect(room.state('light-5')).toEqual({ POWER: 'ON', DIM: '120' }));
  room.press('light-2');
  await app.until(isLit('light-2'));
  expect(app.state().hub.lightControlState?.['light-5']).toEqual({ POWER: true, DIM: 120 });
});

/**
 * Waits for the cut to reach the store before `meanwhile` runs; otherwise its commands could still
 * go out over the old link.
 */
async function outage(meanwhile: () => unknown) {
  await app.closeHotel();
  await app.until(isCut);
  await meanwhile();
  await app.reopenHotel();
}

// The press on light-4 is learnt from the QUERY sent after reconnecting. The tap on light-2 is
// dropped for good, so the lamp must still be off once that answer is in.
it('comes back after an outage with what was switched meanwhile, and sends no tap a second time', async () => {
  await outage(() => {
    send('POWER light-2 ON');
    expect(isLit('light-2')(app.state())).toBe(false);
    room.press('light-4');
  });
  const { hub } = await app.until(isLit('light-4'));
  expect(hub.lightControlState?.['light-2']?.POWER).toBe(false);
  expect(room.received).not.toContain('POWER light-2 ON');
});

/**
 * Waiting for CONNECTING first matters: the state is already DISCONNECTED between attempts, so the
 * second wait alone would pass at once.
 */
async function attemptFails() {
  await app.until(({ hub }) => hub.hubState === 'CONNECTING');
  await app.until(isCut);
}

// An attempt that was asked for leaves the pause as it is. Eight failures that nobody asked for
// would move it to the end of the list, 15 seconds, and the lamp would miss the limit of 5 seconds
// below.
it('comes back as soon after eight attempts that somebody asked for as after none', async () => {
  await outage(async () => {
    for (let attempt = 0; attempt < 8; attempt++) {
      // Begun before the nudge, so that a short CONNECTING isn't missed.
      const hasFailed = attemptFails();
      // The worker stamps `hubLastConnectedTime` at the start of each attempt, so a changed stamp
      // proves that the nudge was heard. One sent while nobody listens is lost, hence the repeats.
      await vi.waitFor(() => {
        const last = app.state().hub.hubLastConnectedTime;
        app.dispatch(hubActions.reConnectAws());
        expect(app.state().hub.hubLastConnectedTime).not.toBe(last);
      });
      await hasFailed;
    }
    room.press('light-4');
  });
  await vi.waitFor(() => expect(isLit('light-4')(app.state())).toBe(true), 5000);
});

// With the app in the background the worker sets no timer and waits for a nudge, which becoming
// visible brings.
it('comes back at once when the app is opened after an hour', async () => {
  const visibility = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  await outage(() => room.press('light-4'));
  // Only `Date` jumps ahead; timeouts stay real, so the reconnection itself runs at its normal
  // pace.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3_600_000 });
  visibility.mockRestore();
  document.dispatchEvent(new Event('visibilitychange'));
  await app.until(isLit('light-4'));
});

// Three ways out of a room with one result: no room, no link and no pass. `?? null` lets a pass
// that is undefined count like one that is null.
it.each([
  ['leaving the room', pairingActions.unpairRoomRequest()],
  ['signing out', accountActions.requestLogout()],
  ['a wrong code for another room', pairingActions.pairToRoomRequest({ pairingCode: '0000' })],
])('%s ends the link and forgets the pass', async (_, action) => {
  app.dispatch(action);
  const { pairingRoom } = await app.until((state) => !state.pairingRoom.info && isCut(state));
  expect([isConnected(), pairingRoom.iot ?? null]).toEqual([false, null]);
});

it('gets a new pass before the old one runs out', async () => {
  const { iot } = app.state().pairingRoom;
  // Expiry is in seconds. This pass has 600 left, so the wait below for more than 900 can only be
  // met by a new one.
  app.dispatch(pairingActions.setIotData({ message: { ...iot?.message, expiry: Date.now() / 1000 + 600 } }));
  app.dispatch(hubActions.reConnectAws());
  await app.until(({ pairingRoom }) => (pairingRoom.iot?.message?.expiry ?? 0) > Date.now() / 1000 + 900);
  await app.until(({ hub }) => hub.hubState === 'CONNECTING');
  room.press('light-2');
  await app.until(isLit('light-2'));
});

// The count must rise by one only, although every pass that arrives is expired as well.
it('asks for a pass now and then while its clock finds every one expired', async () => {
  const asked = () => app.requests.filter(({ path }) => path.endsWith('/check_device_status')).length;
  const before = asked();
  // One second after the epoch, which is past for any clock the test may run on.
  vi.spyOn(app.hub, 'issuePass').mockReturnValue({ message: { expiry: 1 } } as ReturnType<typeof app.hub.issuePass>);
  app.dispatch(pairingActions.setIotData({}));
  app.dispatch(hubActions.reConnectAws());
  await app.until(({ pairingRoom }) => pairingRoom.iot?.message?.expiry === 1);
  // Waiting for the channels gives a worker that asked again without a pause the time to show it
  // in the count.
  app.dispatch(hubActions.channelRequest());
  await app.until(({ hub }) => hub.channels);
  expect(asked()).toBe(before + 1);
});

// Each nudge leads to another refused attempt. After the third in a row the worker asks the
// backend (3 % 4 is 3), and its answer clears the room.
it('learns that the guest has been checked out when the room no longer lets the phone in', async () => {
  app.hub.unpair(1001);
  await vi.waitFor(() => {
    app.dispatch(hubActions.reConnectAws());
    expect(app.state().pairingRoom.info).toBeNull();
  });
});

describe('a connection', () => {
  beforeEach(() => {
    // From here on the worker waits for a wish and opens nothing, so it can't overtake the
    // connections that these tests make themselves.
    app.dispatch(hubActions.disconnectAws());
  });

  // Each `connect` and `disconnect` raises the client's counter, and an attempt that finds it
  // changed returns false without touching the newer link.
  it('gives way to a newer one, and to the end of the link', async () => {
    expect(await Promise.all([connect(), connect()])).toEqual([false, true]);
    const last = connect();
    disconnect();
    expect([await last, isConnected()]).toEqual([false, false]);
  });

  // `send` reports CONNECTED after publishing only if its client is still the current one. Without
  // that check the late answer would overwrite DISCONNECTED.
  it('that has ended is not reported as up by a command still on its way', async () => {
    await connect();
    const sent = sendNow('QUERY');
    disconnect();
    await sent;
    expect(app.state().hub.hubState).toBe('DISCONNECTED');
  });

  it('is given up when the cloud service doesn’t answer', async () => {
    const { info, presets } = app.state().property;
    app.dispatch(propertyActions.setPropertyData({ info, presets: { ...presets, hub2_iot_endpoint: 'hub.example' } }));
    vi.stubGlobal('fetch', () => new Promise(() => {}));
    // Must come before `connect`, or its time limit would run on the real clock and the 30 seconds
    // below would not reach it.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const attempt = connect();
    await vi.advanceTimersByTimeAsync(30_000);
    expect(await attempt).toBe(false);
  });

  // `connect` turns every failure into false and reports DISCONNECTED, wherever in the attempt it
  // happens.
  it.each([
    ['the room of somebody else', pairingActions.setPairingRoomInfo({ room: { room_id: 346 } })],
    ['a room without an id', pairingActions.setPairingRoomInfo({ room: {} })],
    ['no hotel', propertyActions.setPropertyData(null)],
    ['a pass that nobody issued', pairingActions.setIotData({ message: { cognitoIdentityId: 'me', token: 'guess' } })],
  ])('is not made to %s', async (_, action) => {
    app.dispatch(action);
    expect([await connect(), app.state().hub.hubState, isConnected()]).toEqual([false, 'DISCONNECTED', false]);
  });
});

// A command for an amplifier has no expected state to show at once, so both values come from its
// report. Level 40 becomes 500 on the slider's scale of 1000, which makes the zone's maximum 80.
it('follows the amplifiers', async () => {
  send('AMP 10.1.1.21 zone 1 vol 40');
  await app.until(({ metaInfo }) => metaInfo.audioZonesVolumeLevel?.audioZones1 === 500);
  send('AMP 10.1.1.21 zone 1 mute');
  await app.until(({ metaInfo }) => metaInfo.audioZonesStatus.audioZones1 === 'mute');
});

// The second round repeats the address, so its condition already holds and no further offer may go
// out: three requests, two offers.
it('offers itself to a TV that shows pictures from phones, and again from a new address', async () => {
  const offers = () => room.received.filter((text) => text.startsWith('CASTING'));
  for (const ip of ['10.0.0.7', '10.0.0.7', '10.0.0.8']) {
    vi.mocked(getIpAddress).mockResolvedValue(ip);
    app.dispatch(hubActions.requestCasting());
    await app.until(({ hub, metaInfo }) => hub.castingStatus === 'created' && metaInfo.ip === ip);
  }
  expect(offers()).toEqual(['CASTING 10.0.0.7', 'CASTING 10.0.0.8']);
  app.dispatch(pairingActions.unpairRoomSuccess());
  expect(app.state().hub.castingStatus).toBeUndefined();
});

// Left out are "a", which stands before its heading, and "d", whose device has no heading. A
// device without components is passed over.
it('finds the windows that stand below a heading', () => {
  const component = (component_uid: string, component_type = 'window') => ({ component_uid, component_type });
  const devices = [
    { components: [component('a'), component('rooms', 'text'), component('b'), component('c')] },
    { components: [component('d')] },
    {},
    { components: [component('more', 'text'), component('e')] },
  ];
  app.dispatch(pairingActions.setPairingRoomInfo({ room: { devices } }));
  expect(setWindowsComponent().map(({ component_uid }) => component_uid)).toEqual(['b', 'c', 'e']);
});

describe('in another room', () => {
  // Pairs with a room of one TV, one air conditioning and one lamp, whose keys end in `number`.
  // The lists are rebuilt by hand afterwards.
  const enter = (number: number, name = 'Television') => {
    const of = (component_type: string) => ({ component_type, component_uid: `${component_type}-${number}`, name });
    const room = { room_id: 900 + number, devices: [{ components: [of('tv'), of('ac'), of('light')] }] };
    app.dispatch(pairingActions.pairToRoomSuccess({ info: { room } }));
    findTvs();
    findHvacs();
  };

  it('the devices controlled are its own, as its record has them', () => {
    // The last two steps enter the same room under a new name. The reducer keeps its state then,
    // so the new label has to come from `findTvs` and `findHvacs`.
    for (const [number, name] of [
      [1, 'Television'],
      [2, 'Television'],
      [2, 'Screen'],
    ] as const) {
      enter(number, name);
      const { currentTv, currentHvac } = app.state().hub;
      expect([currentTv, currentHvac]).toMatchObject([
        { key: `tv-${number}`, label: name },
        { key: `ac-${number}`, label: name },
      ]);
    }
  });

  // Both rooms have a "light-1". The message about light-7 changes nothing, and light-1 starts at
  // 255 because no brightness from the former room is left.
  it('the lamps don’t show what those of the room before did, nor any that it doesn’t have', () => {
    expect(isLit('light-1')(app.state())).toBe(true);
    enter(1);
    expect(app.state().hub.lightControlState).toBeUndefined();
    for (const key of ['light-1', 'light-7']) app.dispatch(hubActions.onHubMsg(`POWER ${key} ON`));
    expect(app.state().hub.lightControlState).toEqual({ 'light-1': { POWER: true, DIM: 255 } });
  });
});

// Sorted as numbers: as text, "10" would come before "2".
it('lists the channels by category, in the order of their numbers', async () => {
  app.dispatch(hubActions.channelRequest());
  const { hub } = await app.until((state) => state.hub.channels);
  expect(hub.channelCategories?.map(({ key }) => key)).toEqual(['ALL', 'News', 'Films', 'Sport', 'Children', 'INPUTS']);
  expect(hub.currentChannels?.map(({ ch_no }) => ch_no)).toEqual(['1', '2', '9', '10', '20', '21', '30']);
});
