/*
 * Drives the care workers inside a running app that talks to a hotel backend in the same process.
 * A test changes who stays in the room through tablets(), dispatches a status report or a restart,
 * and waits with app.until for the state that should follow. Each test gets a fresh app, held in
 * one shared variable, with the tablet already registered to the room. Text direction and the exit
 * of the app are mocked, so a new start can be observed without ending the run.
 */
import { appStateActions } from '#/core/launch/app-state-slice';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { metaInfoActions } from '#/core/meta-info-slice';
import { flushKeptState } from '#/core/state/persistence';
import { aMoment, openApp } from '#/core/testing';
import { languageActions } from '#/i18n/language-slice';
import { getDeviceKey } from '#/platform/device/device';
import { serveInProcess } from '../../../sandbox/in-process';

/**
 * Vitest lifts vi.mock above the imports, so what its factories use must be created by vi.hoisted.
 */
const device = vi.hoisted(() => ({ isRTL: false, nextRTL: false, exitApp: vi.fn() }));
vi.mock('#/platform/direction', async (original) => ({
  ...(await original<object>()),
  // Looked up at each call, so a test can turn the direction while the app is running.
  isRTL: () => device.isRTL,
  setNextDirection: (next: boolean) => (device.nextRTL = next),
}));
vi.mock('#/platform/app-life', async (original) => ({ ...(await original<object>()), exitApp: device.exitApp }));

const ROOM = 345;
const ELENA = 1001;
const ADA = 1005;

let app: ReturnType<typeof openApp>;

const person = (id: number) => {
  const found = app.backend.hotel.sessions.people.find(({ info }) => info.id === id);
  if (!found) throw new Error(`Nobody has the id ${id}`);
  return found;
};
const tablets = () => app.backend.hotel.tablets;
const report = () => app.dispatch(metaInfoActions.fixedDeviceStatusRequest({ forceSend: true }));
/**
 * Without a status the worker falls back to an empty one, which signs out first just as
 * 'check_out' does; only 'check_in' skips that.
 */
const restart = (status?: 'check_in' | 'check_out') => app.dispatch(metaInfoActions.requestRestartApp({ status }));
const reports = () => app.requests.filter(({ path }) => path.includes('fixed_device_status'));
/**
 * Three things must hold at once: the account is this guest's, the room is paired, and no restart
 * is under way.
 */
const isHome = (id: number) =>
  app.until(
    ({ account, pairingRoom, metaInfo }) =>
      account.info?.id === id && pairingRoom.info?.room?.room_id === ROOM && !metaInfo.restartAppFetching,
  );

beforeEach(async () => {
  // Nobody waits for their turn.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  app = openApp();
  // The tablet is registered under its own id and key before the launch, whose answer then makes
  // it a fixed_device.
  tablets().put({ uid: await getDeviceUIDForCore(), roomId: ROOM, key: await getDeviceKey() });
  await app.started();
  app.dispatch(metaInfoActions.requestMobileLaunch());
  await app.until(({ metaInfo }) => metaInfo.deviceType === 'fixed_device');
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  // The mocked device outlives a test, and a call of exitApp counted in one would satisfy the
  // check of the next.
  device.exitApp.mockClear();
  device.isRTL = false;
  app.close();
});

/**
 * Searches the whole state and everything in localStorage as one text, and returns what it finds
 * of a person in the order id, first name, last name, email; an empty list means that they are
 * forgotten.
 */
const tracesOf = (id: number) => {
  const { first_name, last_name, email } = person(id).info;
  const held = JSON.stringify([app.state(), { ...localStorage }]);
  // A token may hold the same digits.
  const isNamed = new RegExp(`[:,[]"?${id}"?[,}\\]]`).test(held);
  // An id that isn't found gives false, which the filter drops. Empty names are passed over,
  // because any text includes the empty one.
  return [isNamed && id, ...[first_name, last_name, email].filter((trace) => trace && held.includes(trace))].filter(
    Boolean,
  );
};

it('belongs to whoever has checked in, and knows nothing of the guest before', async () => {
  tablets().checkIn(ROOM, person(ELENA));
  report();
  await isHome(ELENA);
  expect(tracesOf(ELENA)).toEqual([ELENA, 'Elena', 'Marchetti', 'guest@example.com']);

  tablets().checkIn(ROOM, person(ADA));
  report();
  await isHome(ADA);
  report();
  await vi.waitFor(() => expect(tracesOf(ELENA)).toEqual([]));
});

it('signs a guest out who leaves while the network is gone, and finds the next one when it is back', async () => {
  tablets().checkIn(ROOM, person(ELENA));
  report();
  await isHome(ELENA);

  app.backend.isOpen = false;
  // 'check_out' signs out before it asks for the launch, so the guest is gone although the launch
  // then fails and the restart ends in an error.
  restart('check_out');
  const { metaInfo } = await app.until((state) => !state.metaInfo.restartAppFetching);
  expect(metaInfo).toMatchObject({
    restartAppError: 'Something went wrong, please try again.',
    disableDockClock: false,
  });
  expect(app.state().account.info).toBeUndefined();

  tablets().checkIn(ROOM, person(ADA));
  app.backend.isOpen = true;
  report();
  await isHome(ADA);
  report();
  await vi.waitFor(() => expect(tracesOf(ELENA)).toEqual([]));
});

it('is laid out for English again after a guest who read Arabic', async () => {
  tablets().checkIn(ROOM, person(ELENA));
  report();
  await isHome(ELENA);
  app.dispatch(languageActions.requestSetLanguage('ar'));
  app.dispatch(languageActions.requestSetPropertyLanguage('ar'));
  // The device now runs from right to left and would start that way again, as it does for a reader
  // of Arabic.
  Object.assign(device, { isRTL: true, nextRTL: true });

  tablets().checkIn(ROOM, person(ADA));
  restart('check_in');
  // exitApp is only a mock, so the app lives on after it and Ada can still be awaited below.
  await vi.waitFor(() => expect(device.exitApp).toHaveBeenCalled());
  expect(device.nextRTL).toBe(false);
  expect(localStorage['primary.language']).toContain('"currentLanguage":"en"');
  expect(app.state().language.currentPropertyLanguage).toBeUndefined();
  await isHome(ADA);
});

it('starts anew for a guest whose account is in Arabic', async () => {
  const { info } = person(ADA);
  const { language } = info;
  // The record is changed in place, so its language is put back even when the test fails.
  onTestFinished(() => {
    info.language = language;
  });
  info.language = 'ar';
  tablets().checkIn(ROOM, person(ADA));
  restart('check_in');
  await vi.waitFor(() => expect(device.exitApp).toHaveBeenCalled());
  expect(device.nextRTL).toBe(true);
  expect(app.state().language.currentLanguage).toBe('ar');
});

describe('a report', () => {
  it('is sent once in half a minute, unless it must be', async () => {
    report();
    await app.until(({ metaInfo }) => metaInfo.fixedDeviceInfo?.room_number === '101');
    // Neither this request nor the change of app state is forced, so both fall to the limit of 30
    // seconds.
    app.dispatch(metaInfoActions.fixedDeviceStatusRequest(''));
    app.dispatch(appStateActions.appStateChanged('active'));
    // Leaves time for a second report to go out, since its absence couldn't be told straight away.
    await aMoment();
    expect(reports()).toHaveLength(1);
    report();
    await vi.waitFor(() => expect(reports()).toHaveLength(2));
    expect(JSON.parse(reports()[1]?.body ?? '')).toMatchObject({
      platform: 'android',
      hub_status: 'Disconnected',
      pairing_status: false,
      last_hub_connection: null,
    });
  });

  it('that fails doesn’t make the guest who stays a new one', async () => {
    tablets().checkIn(ROOM, person(ELENA));
    report();
    await isHome(ELENA);
    report();
    await app.until(({ metaInfo }) => metaInfo.fixedDeviceInfo?.user_id === ELENA);
    const { restartAppTimestamp } = app.state().metaInfo;

    app.backend.isOpen = false;
    report();
    await app.until(({ metaInfo }) => metaInfo.fixedDeviceError);
    // 180,001 seconds, one more than the worker's pause of 180,000 between restarts. The pause
    // therefore can't be what prevents one; only the unchanged guest can. Without fake timers this
    // moves just the date.
    vi.setSystemTime(Date.now() + 180_001_000);
    app.backend.isOpen = true;
    report();
    await app.until(({ metaInfo }) => metaInfo.fixedDeviceInfo?.user_id === ELENA);
    expect(app.state().metaInfo).toMatchObject({ restartAppFetching: false, restartAppTimestamp });
  });

  it('is none of a guest’s phone', async () => {
    // With this device type the worker reports a failure before it sends anything.
    app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'guest_device' }));
    report();
    await app.until(({ metaInfo }) => metaInfo.fixedDeviceError === 'It is not Fixed Device');
    expect(reports()).toHaveLength(0);
  });
});

describe('a restart ends', () => {
  it('with the next guest, though the last one never signed out', async () => {
    tablets().checkIn(ROOM, person(ELENA));
    report();
    await isHome(ELENA);
    tablets().checkIn(ROOM, person(ADA));
    restart('check_in');
    await isHome(ADA);
  });

  // The worker lets the clock show again before it puts the outcome, so both flags are awaited.
  const hasEnded = () => app.until(({ metaInfo }) => !metaInfo.restartAppFetching && !metaInfo.disableDockClock);

  it('where nobody stays any more, and the hotel hears so', async () => {
    tablets().checkIn(ROOM, person(ELENA));
    report();
    await isHome(ELENA);
    tablets().checkOut(ROOM);
    restart('check_out');
    expect((await hasEnded()).metaInfo.restartAppPayload).toBe('success');
    expect(tracesOf(ELENA)).toEqual([]);
    // The worker ends each restart with a forced report, and its reply brings this pairing status.
    await app.until(({ metaInfo }) => metaInfo.fixedDeviceInfo?.pairing_status === false);
  });

  it('with the next start when it was broken off', async () => {
    tablets().checkIn(ROOM, person(ADA));
    const { asked } = app.holdBack('launch');
    report();
    await app.until(({ metaInfo }) => metaInfo.requestFixedDeviceStatusTimestamp);
    restart('check_in');
    await asked();
    // The next app opens with what was kept, so the unfinished restart must be written before this
    // one closes.
    await flushKeptState();
    app.close();

    app = openApp('as left', serveInProcess(app.backend.hotel));
    await app.started();
    app.dispatch(metaInfoActions.fixedDeviceStatusRequest(''));
    await isHome(ADA);
  });

  it('on a tablet that has been released', async () => {
    tablets().remove(await getDeviceUIDForCore());
    // The launch no longer finds a fixed device, and then a failed lookup counts as a refusal at
    // once instead of being tried again.
    restart();
    const { metaInfo } = await hasEnded();
    expect(metaInfo).toMatchObject({ deviceType: 'guest_device', restartAppError: expect.any(String) });
  });

  it('when the hotel never says whose the room is', async () => {
    const { hotel } = app.backend;
    const { fetch } = hotel;
    // Only the question of whose room it is stays unanswered; other requests still reach the
    // hotel.
    hotel.fetch = (request) => (request.url.includes('get_user') ? new Promise(() => {}) : fetch(request));
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    restart();
    // setInterval isn't faked, so it can push the faked timeouts on by a second per tick. The two
    // lookups of 60 seconds each pass in about 120 ticks.
    const passing = setInterval(() => vi.advanceTimersByTime(1000), 1);
    const { metaInfo } = await hasEnded();
    clearInterval(passing);
    expect(metaInfo.restartAppError).toBe('Request get user requestGetUserTimeout');
  });

  it('when it is given up', async () => {
    const { asked, letGo } = app.holdBack('launch');
    restart();
    await asked();
    // The reset wins the race in the worker and cancels the restart, so the launch that is let go
    // later leads to no get_user.
    app.dispatch(metaInfoActions.restartAppReset());
    await hasEnded();
    await letGo();
    expect(app.requests.filter(({ path }) => path.includes('get_user'))).toHaveLength(0);
  });
});
