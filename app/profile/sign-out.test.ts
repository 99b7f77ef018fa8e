/*
 * Signs a guest in against a server in the same process, lets the app gather personal data, signs
 * out under three network conditions and checks that no trace is left in the state or in
 * localStorage. stay() returns the strings to look for, and the same list is searched for before
 * the sign-out, after it and once a member of staff has signed in. Every case opens a server and
 * an app of its own.
 */
import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { metaInfoActions } from '#/core/meta-info-slice';
import { guest, openApp, staff } from '#/core/testing';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { serveInProcess } from '../../sandbox/in-process';
import { openServer } from '../../sandbox/server';

const { backendUrl } = config;

let server: Awaited<ReturnType<typeof openServer>>;
let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  server = await openServer();
  // config is shared and mutable, so this address must be in place before the app opens, and
  // afterEach puts back the one saved above.
  config.backendUrl = `${server.url}/api/`;
  app = openApp({}, serveInProcess(server.hotel));
  await app.started();
});
afterEach(async () => {
  app.close();
  await server.close();
  config.backendUrl = backendUrl;
});

const connected = () => server.hotel.hub.phonesOf(1001);
/**
 * Turns the whole of localStorage into text, so that a trace is found under whichever key it was
 * kept.
 */
const kept = () => JSON.stringify(localStorage);

/** A guest in room 101 with the link to its hub, after a look at everything that is theirs. */
async function stay() {
  await app.signIn();
  app.dispatch(pairingActions.pairToRoomRequest({ pairingCode: '4321' }));
  await app.until(({ hub }) => hub.windowsState?.['window-2']);
  app.dispatch(metaInfoActions.checkDeviceDataRequest());
  app.dispatch(metaInfoActions.keepPushDataNightTime({ id: 1, detail: 'Good morning, Elena' }));
  app.dispatch(accountActions.requestUserHistories(1));
  app.dispatch(accountActions.requestMyHistory());
  const { account, pairingRoom } = await app.until(
    (state) => state.metaInfo.dataUpdated && state.account.userHistoriesPayload && state.account.myHistoryPayload,
  );
  return [
    'Elena',
    'Marchetti',
    guest.email,
    String(account.token),
    String(account.userTokenData?.refresh_token),
    String(pairingRoom.iot?.message?.token),
    'room-345',
    '"101"',
    'Garden side',
    'light-5',
    'Fresh towels',
  ];
}

/** The Wi-Fi is there and answers nothing, and the guest's token has run out. */
function openDeadWifi() {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: Date.now() + 7_200_000 });
  // The answer never comes: the promise only rejects when its signal aborts, so a request without
  // a signal hangs for good.
  vi.spyOn(globalThis, 'fetch').mockImplementation(
    (_, { signal } = {}) => new Promise((_answer, giveUp) => signal?.addEventListener('abort', giveUp)),
  );
}

it.each([
  ['with a network', () => {}],
  ['without a network', () => (app.backend.isOpen = false)],
  ['on a dead Wi-Fi', openDeadWifi],
])('leaves nothing of a guest who signs out %s, and the next person sees only theirs', async (_, worsen) => {
  const traces = await stay();
  const tracesIn = (text: string) => traces.filter((trace) => text.includes(trace));
  // Each trace must be there to begin with, or the empty lists further down would prove nothing.
  expect(tracesIn(JSON.stringify(app.state()))).toEqual(traces);
  await vi.waitFor(() => expect(tracesIn(kept())).toContain('Elena'));
  expect(connected()).toBe(1);

  worsen();
  app.dispatch(accountActions.requestLogout());
  await vi.waitFor(() => {
    // Faked timeouts stand still by themselves, so each try moves the clock on by a second.
    if (vi.isFakeTimers()) vi.advanceTimersByTime(1000);
    expect(connected()).toBe(0);
  });
  await vi.waitFor(() => expect(tracesIn(kept())).toEqual([]));
  expect(tracesIn(JSON.stringify(app.state()))).toEqual([]);

  // Whoever still waits for an answer gives up.
  if (vi.isFakeTimers()) await vi.advanceTimersByTimeAsync(60_000);
  // The clock, fetch and the network work again before the next person signs in, whichever case
  // ran.
  vi.useRealTimers();
  vi.restoreAllMocks();
  app.backend.isOpen = true;
  app.dispatch(accountActions.requestLogin(staff));
  const state = await app.until(({ account, property }) => account.info && property.info);
  expect(state.account.info?.first_name).toBe('Samir');
  expect(tracesIn(JSON.stringify(state))).toEqual([]);
});
