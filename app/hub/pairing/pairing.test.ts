/*
 * Plays pairing through a whole app against a hotel that runs beside it. A test dispatches actions
 * as screens would, waits until the store has the outcome, and then compares the store, the
 * requests that were sent and the hotel's own record of who has which room. The phone and the
 * hotel are checked separately because they can disagree, as after a goodbye without a network.
 * Each test gets its own app, and most begin with one of the sign-in helpers, which return once
 * pairing has come to rest.
 */
import { accountActions } from '#/account/account-slice';
import { addLogLine, getLogs, WARN } from '#/core/debug-log';
import { metaInfoActions } from '#/core/meta-info-slice';
import { flushKeptState } from '#/core/state/persistence';
import { aMoment, guest, openApp, staff } from '#/core/testing';
import { roomPresets } from '../../../sandbox/data/rooms';
import { pairingActions } from './pairing-slice';

/**
 * Replaced before each test, so the helpers below read it when they are called and never hold on
 * to an app that is closed.
 */
let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  app = openApp();
  await app.started();
});
// The real clock comes back here even if a test failed halfway under the fake one; otherwise the
// next test would start with timers that nobody moves.
afterEach(() => {
  vi.useRealTimers();
  app.close();
});

const hub = () => app.backend.hotel.hub;
const requestsTo = (path: string) => app.requests.filter((request) => request.path.includes(path));
/**
 * Resolves with the state when neither flag is up, after a success as well as a failure, so
 * callers read the outcome from the result.
 */
const settled = () => app.until(({ pairingRoom }) => !pairingRoom.pairingFetching && !pairingRoom.unpairingFetching);

/** Waits while the fake clock runs a second at each look. */
const inTime = (check: () => void) =>
  vi.waitFor(
    () => {
      // The clock moves before the check, so a timer of 3000 ms has fired by about the third look,
      // within a few real milliseconds.
      vi.advanceTimersByTime(1000);
      check();
    },
    { interval: 2 },
  );

/**
 * Signing in also starts a search for the guest's room. Waiting for the account alone would leave
 * that search running into the test's first step.
 */
async function signIn(user: typeof guest | typeof staff = guest) {
  app.dispatch(accountActions.requestLogin(user));
  await app.until(({ account }) => account.info);
  return settled();
}

/**
 * The hotel has to know of the pair before the sign-in, whose own search then finds it: guest 1001
 * gets room id 345, which is number 101.
 */
async function signInWithRoom() {
  hub().pair(1001, 345);
  return signIn();
}

/**
 * Doesn't throw for a refused code; the reason is in `pairingErrorMessage` of the returned state.
 */
async function pair(pairingCode: string) {
  app.dispatch(pairingActions.pairToRoomRequest({ pairingCode }));
  return (await settled()).pairingRoom;
}

// No test step asks for the room here: the sign-in's search brings it. The pass is kept beside
// `info` and not within it, and the room's `property_id` 12 decides which hotel is loaded.
it('finds the room that the guest already has, with its hotel and the pass to its hub', async () => {
  const { pairingRoom, property } = await signInWithRoom();
  expect(pairingRoom.info?.room).toMatchObject({ number: '101', property_id: 12 });
  expect(pairingRoom.info).not.toHaveProperty('iot');
  expect(pairingRoom.iot?.message?.policyName).toBe('room-345');
  expect(property).toMatchObject({ info: { id: 12 }, guestServices: { leftMenu: { tag: 'left_menu' } } });
});

// The search isn't awaited, so it overlaps with the code. The hotel has no room for this guest
// yet, and that finding must neither empty `info` nor leave an error behind.
it('pairs by code, whatever the search for a room finds meanwhile', async () => {
  await signIn();
  app.dispatch(pairingActions.autoPairRequest());
  expect(await pair('4321')).toMatchObject({ pairingErrorMessage: null, info: { room: { number: '101' } } });
});

// The second code is one that opens room 101 elsewhere in these tests, so its failure can come
// from the closed backend alone. The two reasons must differ, since the guest can act on each in
// another way.
it('says why a code opens nothing', async () => {
  await signIn();
  expect((await pair('0000')).pairingErrorMessage).toBe('Pairing code is invalid');
  app.backend.isOpen = false;
  expect((await pair('4321')).pairingErrorMessage).toMatch(/check your connection/);
});

// A room is given up when the backend answers that there is none. A failed request, or a reply
// that isn't a room, proves nothing about the pair, so the guest keeps what the phone has. Each
// change is made after the sign-in, when a room is already there to lose.
it.each([
  ['without a network', true, () => (app.backend.isOpen = false)],
  ['when the backend knows of none', false, () => hub().unpair(1001)],
  ['when the backend fails', true, () => app.backend.hotel.troubles.make('error', '/auto_pair')],
  ['when a page comes instead of the room', true, () => app.backend.hotel.troubles.make('page', '/auto_pair')],
])('keeps the room %s: %s', async (_, isKept, change) => {
  await signInWithRoom();
  change();
  app.dispatch(pairingActions.autoPairRequest());
  expect(Boolean((await settled()).pairingRoom.info)).toBe(isKept);
});

// A revoked token shows at the next request, here a search. The room has to go together with the
// account, or the next person on the phone would see it; the chain of `??` gives null if both are
// empty.
it('signs out a guest whose token was revoked', async () => {
  await signInWithRoom();
  app.backend.hotel.sessions.revoke(app.state().account.token);
  app.dispatch(pairingActions.autoPairRequest());
  const { account, pairingRoom } = await app.until((state) => !state.account.token);
  expect(account.info ?? pairingRoom.info ?? null).toBeNull();
});

// The phone forgets the room in both cases and shows no error. The hotel differs: without a
// network it still has 345 for guest 1001, because the goodbye couldn't reach it.
it.each([
  ['with', true],
  ['without', false],
])('leaves the room %s a network, and then shows the hotel as a visitor sees it', async (_, isOpen) => {
  await signInWithRoom();
  app.backend.isOpen = isOpen;
  app.dispatch(pairingActions.unpairRoomRequest());
  const { pairingRoom } = await settled();
  expect(pairingRoom).toMatchObject({ info: null, iot: null, unpairingErrorMessage: null });
  expect(hub().roomOf(1001)).toBe(isOpen ? undefined : 345);
});

// The hotel still pairs the guest when the network returns, so a plain search would bring the room
// back. The last line asks for both halves: no room on the phone, and by then no pair at the
// hotel, which means that the missed goodbye was delivered after all.
it('stays out of a room that was left without a network', async () => {
  await signInWithRoom();
  app.backend.isOpen = false;
  app.dispatch(pairingActions.unpairRoomRequest());
  await settled();
  app.dispatch(pairingActions.autoPairRequest());
  await settled();
  app.backend.isOpen = true;
  app.dispatch(pairingActions.autoPairRequest());
  expect([(await settled()).pairingRoom.info, hub().roomOf(1001)]).toEqual([null, undefined]);
});

// In these tests the answer to one path is held while the app goes on. Waiting for `asked` makes
// sure that the request is out before the next step; `letGo` then brings the answer into a state
// that has changed meanwhile.
describe('an answer that comes late', () => {
  // The second session has the same guest and the same room as the first, so neither number tells
  // them apart. The late goodbye has to count for the session that sent it.
  it('to a goodbye leaves the next guest’s room alone', async () => {
    await signInWithRoom();
    const goodbye = app.holdBack('/unpair_room');
    app.dispatch(pairingActions.unpairRoomRequest());
    await goodbye.asked();
    app.dispatch(accountActions.requestLogout());
    await app.until(({ account }) => !account.info);
    await signInWithRoom();
    await goodbye.letGo();
    expect(app.state().pairingRoom).toMatchObject({ info: { room: { number: '101' } } });
  });

  // The search was asked while the pair still existed, so its answer names the room. It is let go
  // after `info` is empty and must be dropped, yet both flags have to come down too, or the screen
  // would wait forever.
  it('to a search doesn’t bring back the room that is being left', async () => {
    await signInWithRoom();
    const search = app.holdBack('/auto_pair');
    app.dispatch(pairingActions.autoPairRequest());
    await search.asked();
    app.dispatch(pairingActions.unpairRoomRequest());
    await app.until(({ pairingRoom }) => !pairingRoom.info);
    await search.letGo();
    expect(app.state().pairingRoom).toMatchObject({ info: null, pairingFetching: false, autoPairingFetching: false });
  });

  // The order makes the search's answer outdated: the pair is taken away before the search and
  // restored after it, and the code's answer arrives first. An outcome of "no room" that comes
  // last must not clear what the code opened.
  it('to a search doesn’t take the room that a code has opened since', async () => {
    await signIn();
    const code = app.holdBack('/pair_room');
    app.dispatch(pairingActions.pairToRoomRequest({ pairingCode: '4321' }));
    await code.asked();
    hub().unpair(1001);
    const search = app.holdBack('/auto_pair');
    app.dispatch(pairingActions.autoPairRequest());
    await aMoment();
    hub().pair(1001, 345);
    await code.letGo();
    await search.letGo();
    expect((await settled()).pairingRoom).toMatchObject({
      info: { room: { number: '101' } },
      pairingErrorMessage: null,
    });
  });
});

// The search at sign-in is the one that counts for this minute. The next one sends no request, and
// the tablet still has its room and doesn't stay in a fetching state.
it('lets an in-room tablet search for its room once a minute only', async () => {
  await signInWithRoom();
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  const before = requestsTo('/auto_pair').length;
  app.dispatch(pairingActions.autoPairRequest());
  expect((await settled()).pairingRoom.info?.room?.number).toBe('101');
  expect(requestsTo('/auto_pair')).toHaveLength(before);
});

// The preset has to be set before the sign-in, which brings it along with the room. It is deleted
// right after, because `roomPresets` is shared with the tests that follow.
it('uploads what the link records while the room asks for it and a guest is there', async () => {
  roomPresets.hub_debug = '1';
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await signInWithRoom();
  delete roomPresets.hub_debug;
  const uploads = () => requestsTo('/forward_logs');

  // With the path failing, more than one upload shows that a refused one is tried again. The log
  // empties after the trouble ends, so lines are let go once they have been accepted and not when
  // they are sent.
  addLogLine(WARN, 'first');
  app.backend.hotel.troubles.make('error', '/forward_logs');
  await inTime(() => expect(uploads().length).toBeGreaterThan(1));
  app.backend.hotel.troubles.end();
  await inTime(() => expect(getLogs()).toEqual([]));
  // What was refused once comes again.
  expect(uploads()[1]?.body).toContain('first');

  // With the guest gone, nothing is recorded at all: the line is missing at once, without an
  // upload having taken it.
  app.dispatch(pairingActions.logoutSuccess());
  addLogLine(WARN, 'second');
  expect(getLogs()).toEqual([]);
});

// The clock is faked after the sign-in, so that one runs in real time. The first look finds the
// job under way and the second, 3 seconds later, finds it finished; exactly two requests also show
// that the asking stops there.
it('asks for the outcome of a new licence plate until there is one', async () => {
  await signInWithRoom();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  app.dispatch(pairingActions.requestUpdateLicensePlateRoomUser({ plateNumber: 'TS 123 AB' }));
  await inTime(() => expect(app.state().pairingRoom.updateLicensePlateRoomUserFetching).toBe(false));
  expect(app.state().pairingRoom.updateLicensePlateRoomUserStatusPayload).toEqual({ status: 'finish' });
  expect(requestsTo('/update_license_plate_status')).toHaveLength(2);
});

it('invites somebody to the room and takes the invitation back', async () => {
  await signInWithRoom();
  // Reads the list from the backend anew each time. A reply without a list gives undefined, so the
  // empty array at the end stands for a real, empty list.
  const invited = async () => {
    app.dispatch(pairingActions.getAllGuestInRoom());
    const { pairingRoom } = await app.until((state) => !state.pairingRoom.allGuestInRoomFetching);
    return pairingRoom.listGuestInRoom?.guests?.invited_users?.map(({ email }) => email);
  };
  // The dates are left out on purpose of the call: the worker fills fields that a guest lacks
  // before it sends them.
  const person = { email: 'new@example.com', first_name: 'Noa', last_name: 'Lindqvist', user_type: 'visitor' };
  app.dispatch(pairingActions.requestAddGuestRoom(person));
  const { addGuestRoomPayload } = (await app.until((state) => state.pairingRoom.addGuestRoomPayload)).pairingRoom;
  expect(await invited()).toEqual(['new@example.com']);
  // An invitation is taken back by the id that the backend gave it, so the reply to the adding has
  // to be in the store first.
  app.dispatch(pairingActions.requestRemoveGuestRoom({ userId: addGuestRoomPayload?.id }));
  await app.until((state) => state.pairingRoom.removeGuestRoomPayload);
  expect(await invited()).toEqual([]);
});

// Choosing a residence doesn't put it into `info` by itself. Its success starts an ordinary
// search, and that is what the last wait is for.
it('pairs an owner with the residence that they choose', async () => {
  await signIn();
  app.dispatch(pairingActions.getListOwnerRoom());
  const { listOwnerRoomPayload } = (await app.until((state) => state.pairingRoom.listOwnerRoomPayload)).pairingRoom;
  app.dispatch(pairingActions.requestPairSpecificRoom({ roomId: listOwnerRoomPayload?.rooms?.[0]?.id }));
  const { pairingRoom } = await app.until((state) => state.pairingRoom.info);
  expect(pairingRoom).toMatchObject({ info: { room: { number: '201' } }, currentUserType: 'owner' });
});

// The code is in the store while the staff look at it. Writing the state out first matters, since
// the check would otherwise read storage from before the code arrived.
it('tells the staff a room’s code, and keeps no code on the device', async () => {
  await signIn(staff);
  app.dispatch(pairingActions.pairingRoomCodeRequest(345));
  const { pairingRoom } = await app.until((state) => state.pairingRoom.pairingRoomCode);
  expect(pairingRoom.pairingRoomCode?.pairing_code).toBe('4321');
  await flushKeptState();
  expect(localStorage.getItem('primary.pairingRoom')).not.toContain('4321');
});
