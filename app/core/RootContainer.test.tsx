/*
 * Runs RootContainer around a small lobby, on a store from openApp, and watches what it does by
 * itself as time passes and the state changes. The platform and navigation mocks share one world
 * object: tests set the device's circumstances there and read back which screens, alerts and turns
 * were asked for. Each test calls start first, which opens the app and then fakes the clock; after
 * that, change dispatches actions, wait moves time on and count tells how often an action type was
 * dispatched.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { accountActions } from '#/account/account-slice';
import type { AppStateName } from '#/core/launch/app-state-slice';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { featureActions } from '#/core/state/feature-actions';
import type * as alerts from '#/platform/touch/alert';
import { people } from '../../sandbox/data/people';
import { metaInfoActions } from './meta-info-slice';
import { RootContainer } from './RootContainer';
import { openApp } from './testing';

/**
 * Mock factories are lifted above the imports and may run before ordinary constants exist, so what
 * they share has to be hoisted with them.
 */
const world = vi.hoisted(() => ({
  isBrowser: false,
  platformName: 'android',
  backButton: [] as (() => boolean)[],
  onNetwork: (_isConnected: boolean, _isHotelInReach: boolean) => {},
  onAppState: (_state: AppStateName) => {},
  leaveApp: vi.fn(),
  showAlert: vi.fn<typeof alerts.showAlert>(),
  opened: [] as string[],
  inFront: 'MainLobby',
  brightness: [] as number[],
  missing: [] as string[],
  turns: [] as string[],
}));

vi.mock('#/platform/device/device', async (original) => ({
  ...(await original<object>()),
  // A getter is read anew at each access, so a test can turn the device into a browser after the
  // module has loaded.
  get isBrowser() {
    return world.isBrowser;
  },
  get platformName() {
    return world.platformName;
  },
}));
vi.mock('#/platform/touch/alert', async (original) => ({ ...(await original<object>()), showAlert: world.showAlert }));
vi.mock('#/platform/app-life', async (original) => ({
  ...(await original<object>()),
  leaveApp: world.leaveApp,
  onBackButton(listener: () => boolean) {
    world.backButton.push(listener);
    return () => world.backButton.splice(world.backButton.indexOf(listener), 1);
  },
  // Each new listener is chained behind the earlier ones, so one call of world.onAppState reaches
  // them all. Unsubscribing does nothing here; the chain ends when beforeEach puts an empty
  // function back.
  onAppStateChange(listener: typeof world.onAppState) {
    const previous = world.onAppState;
    world.onAppState = (state) => [previous, listener].map((tell) => tell(state));
    return () => {};
  },
}));
vi.mock('#/platform/device/orientation', () => ({
  unlockOrientations: () => world.turns.push('free'),
  lockToLandscape: () => world.turns.push('landscape'),
}));
vi.mock('#/platform/device/network', async (original) => ({
  ...(await original<object>()),
  onNetworkChange(listener: typeof world.onNetwork) {
    const previous = world.onNetwork;
    world.onNetwork = (...report) => [previous, listener].map((tell) => tell(...report));
    return () => {};
  },
}));
vi.mock('#/navigation/navigation-service', async (original) => ({
  ...(await original<object>()),
  navigate: (name: string) => world.opened.push(name),
  deepNavigate: (name: string) => world.opened.push(name),
  // The root state holds a single route, so world.inFront alone decides which screen counts as
  // being in front.
  getNavigation: () => ({ getRootState: () => ({ routes: [{ name: world.inFront }] }) }),
}));
vi.mock('#/platform/device/brightness', () => ({
  setScreenBrightness: (level: number) => world.brightness.push(level),
}));

vi.mock('#/navigation/routes', () => ({ hasScreen: (name: string) => !world.missing.includes(name) }));

let app: ReturnType<typeof openApp>;
let dispatched: string[];

/** How often the container has asked for it since the last look. */
const count = (type: string) => dispatched.filter((each) => each === type).length;

/**
 * The actions go out one after another inside one act, so React has drawn their outcome before the
 * test looks.
 */
const change = (...actions: Parameters<typeof app.dispatch>[0][]) =>
  act(async () => {
    for (const action of actions) app.dispatch(action);
  });

/**
 * The async variant also lets promises settle between timers, which requests started by a timer
 * need.
 */
const wait = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));

/**
 * Opens the app with the given kept state and renders the container. The order matters: the app
 * starts on real time, the clock is faked before the container sets its timers, and dispatch is
 * wrapped before the render, because components take the store's dispatch as they find it then.
 */
async function start(kept: Parameters<typeof openApp>[0] = {}) {
  app = openApp(kept);
  await app.started();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] });
  dispatched = [];
  const { dispatch } = app.store;
  app.store.dispatch = (action) => {
    dispatched.push(action.type);
    return dispatch(action);
  };
  await act(async () => {
    render(
      <Provider store={app.store}>
        <RootContainer banner={null}>
          <Text>Lobby</Text>
        </RootContainer>
      </Provider>,
    );
  });
  await wait(0);
  // Screens opened during the start are forgotten, so a test sees just what its own steps open.
  world.opened.length = 0;
}

const becomeTablet = () => metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' });

beforeEach(() => {
  vi.clearAllMocks();
  // The fields inFront, brightness and turns aren't reset here and carry over, so a test that
  // changes inFront sets it back itself.
  Object.assign(world, { isBrowser: false, platformName: 'android', opened: [], missing: [], backButton: [] });
  Object.assign(world, { onNetwork: () => {}, onAppState: () => {} });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  app.close();
});

const lock = metaInfoActions.isLockDevice;
const popup = metaInfoActions.popupMessageSuccess({ id: 7 });

describe('an in-room tablet', () => {
  beforeEach(async () => {
    // Holds chance still, so that anything drawn from Math.random comes out the same in each run.
    vi.spyOn(Math, 'random').mockReturnValue(0);
    await start();
    await change(becomeTablet());
  });

  it('opens the lobby, and turns into a clock when nobody touches it', async () => {
    expect(world.opened).toEqual(['MainLobby']);
    await wait(50);
    // The touch comes after 50 seconds and starts the minute again: 59 seconds later, 109 in all,
    // there is still no clock, and at 61 after the touch there is.
    fireEvent.mouseDown(screen.getByText('Lobby'), { buttons: 1 });
    await wait(59);
    expect(world.opened).not.toContain('DockClock');
    await wait(2);
    expect(world.opened).toContain('DockClock');
  });

  // Each row gives an action that begins a state and one that ends it. The 200 seconds between
  // them are more than three times the minute after which the clock would otherwise show.
  it.each([
    ['locked', lock(true), lock(false)],
    ['told not to', metaInfoActions.isDisableDockClock(true), metaInfoActions.isDisableDockClock(false)],
    ['no room’s tablet', metaInfoActions.mobileLaunchSuccess({ device_type: 'guest_device' }), becomeTablet()],
  ])('shows no clock while it is %s, and does so again afterwards', async (_state, begin, end) => {
    await change(begin);
    await wait(200);
    expect(world.opened).not.toContain('DockClock');
    await change(end);
    await wait(61);
    expect(world.opened).toContain('DockClock');
  });

  it('reports at once, then every ten minutes', async () => {
    expect(count('FIXED_DEVICE_STATUS_REQUEST')).toBe(1);
    await wait(599);
    expect(count('FIXED_DEVICE_STATUS_REQUEST')).toBe(1);
    // Makes 1200 seconds in all, so the reports at 600 and 1200 join the first one. The check of
    // the device's data has no run at the start, hence two.
    await wait(601);
    expect(count('FIXED_DEVICE_STATUS_REQUEST')).toBe(3);
    expect(count('CHECK_DEVICE_DATA_REQUEST')).toBe(2);

    await act(async () => world.onNetwork(false, false));
    expect(count('FIXED_DEVICE_STATUS_REQUEST')).toBe(3);
    await act(async () => world.onNetwork(true, true));
    expect(count('FIXED_DEVICE_STATUS_REQUEST')).toBe(4);
  });

  it('brings its lock screen back until it is unlocked, also over a message that waits', async () => {
    const token = app.backend.hotel.sessions.issue(people[0]);
    await change(accountActions.refreshUserTokenSuccess(token));
    // The message and the lock arrive together, and the lock screen has to be the last one opened.
    await change(popup, lock(true), metaInfoActions.AppIsLock(true));
    expect(world.opened.at(-1)).toBe('LocateDevice');

    world.opened.length = 0;
    await change(metaInfoActions.setScreenName('my-request'));
    expect(world.opened).toEqual(['LocateDevice']);
    // While AppIsLock is true, time alone doesn't bring the lock screen back; once it is false,
    // two more openings follow within 30 seconds.
    await wait(31);
    expect(world.opened).toEqual(['LocateDevice']);
    await change(metaInfoActions.AppIsLock(false));
    await wait(30);
    expect(world.opened).toEqual(['LocateDevice', 'LocateDevice', 'LocateDevice']);

    // With the unlock dialog in front, a change of screen must not cover it with the lock screen.
    world.inFront = 'UnlockModal';
    await change(metaInfoActions.setScreenName('passcode'));
    expect(world.opened).toHaveLength(3);
    world.inFront = 'MainLobby';

    await change(lock(false));
    await wait(31);
    // A set, because it matters that the waiting message alone is opened, not how often.
    expect(new Set(world.opened.slice(3))).toEqual(new Set(['PopupMessage']));
  });

  it('is bright for whoever checks in, though its clock has left it as it was before', async () => {
    const room = metaInfoActions.fixedDeviceStatusSuccess({ room_information: { pairing_status: true } });
    await change(metaInfoActions.isDockClockShowing(true), metaInfoActions.isDockClockShowing(false));
    expect(world.brightness).toEqual([]);
    await change(room);
    expect(world.brightness).toEqual([0.8]);
  });

  it('opens no screen by itself that this build doesn’t have', async () => {
    world.missing = ['LocateDevice', 'PopupMessage', 'DockClock'];
    await change(accountActions.refreshUserTokenSuccess(app.backend.hotel.sessions.issue(people[0])), popup);
    await change(metaInfoActions.isDisableDockClock(false));
    await wait(200);
    // The lock comes last, since a locked tablet shows no clock and the 200 seconds before would
    // then prove nothing about DockClock.
    await change(lock(true));
    expect(world.opened.filter((name) => world.missing.includes(name))).toEqual([]);
  });

  it('ends a restart that hangs, and returns to the lobby', async () => {
    const { hotel } = app.backend;
    const { fetch } = hotel;
    hotel.tablets.put({ uid: await getDeviceUIDForCore(), roomId: 345 });
    // The request for the user never settles, so the restart can't finish by itself; after 120
    // seconds the reset ends it. Other requests pass through.
    hotel.fetch = (request) => (request.url.includes('get_user') ? new Promise(() => {}) : fetch(request));
    world.opened.length = 0;
    await change(metaInfoActions.requestRestartApp());
    await wait(119);
    expect(count('RESTART_APP_RESET')).toBe(0);
    await wait(1);
    expect(count('RESTART_APP_RESET')).toBe(1);
    expect(world.opened).toContain('MainLobby');
  });

  it('stays where it is when the back button is pressed', () => {
    // True tells the platform that the press has been dealt with, so nothing further happens.
    expect(world.backButton.at(-1)?.()).toBe(true);
    expect(world.leaveApp).not.toHaveBeenCalled();
  });
});

describe('a guest’s phone', () => {
  it('leaves the app with the back button on a first screen only', async () => {
    await start();
    await change(metaInfoActions.setScreenName('my-request'));
    // The list of one also shows that a single listener is registered. Its false leaves the press
    // to whoever handles it next.
    expect(world.backButton.map((press) => press())).toEqual([false]);
    expect(world.leaveApp).not.toHaveBeenCalled();
    await change(metaInfoActions.setScreenName('main-lobby'));
    world.backButton[0]?.();
    expect(world.leaveApp).toHaveBeenCalledOnce();
  });

  it('looks after the pass to its room every five minutes', async () => {
    const presets = {
      hub2_api_gateway_endpoint: 'x',
      hub2_aws_cognito_region: 'x',
      hub2_aws_iot_region: 'x',
      hub2_iot_endpoint: 'x',
    };
    await start({ pairingRoom: { info: {} }, property: { presets } });
    await wait(299);
    expect(count('CHECK_DEVICE_DATA_REQUEST')).toBe(0);
    await wait(1);
    expect(count('CHECK_DEVICE_DATA_REQUEST')).toBe(1);
  });

  it('tells each chat error once, until the next one', async () => {
    await start();
    const fail = () => change(metaInfoActions.errorMessageOpenChat('Not found SmoochUserId'));
    await fail();
    await change(metaInfoActions.setScreenName('main-lobby'));
    expect(world.showAlert.mock.calls).toEqual([['Sorry', 'Not found SmoochUserId', [expect.anything()]]]);
    // The alert is a mock, so the test presses its one button itself before the same error comes
    // again.
    await act(async () => world.showAlert.mock.lastCall?.[2]?.[0]?.onPress?.());
    await fail();
    expect(world.showAlert).toHaveBeenCalledTimes(2);
  });
});

// The hotel's word goes before the brand's: a false from the hotel holds even against the brand's
// true, and the brand decides only where the hotel says nothing.
it.each([
  ['the hotel', true, undefined, 'free'],
  ['the brand', undefined, true, 'free'],
  ['the brand but not the hotel', false, true, 'landscape'],
  ['nobody', undefined, undefined, 'landscape'],
])('lets a tablet turn when %s allows it', async (_who, byHotel, byBrand, expected) => {
  await start();
  const presets = (app_feature_landscape_mode_enable_auto_rotate?: boolean) => ({
    presets: { app_feature_landscape_mode_enable_auto_rotate },
  });
  await change(featureActions.setPropertyData(presets(byHotel)), featureActions.setBrandData(presets(byBrand)));
  expect(world.turns.at(-1)).toBe(expected);
  expect(app.state().metaInfo.isLandscape).toBe(window.innerWidth > window.innerHeight);
});

describe('while the hotel cannot be reached', () => {
  // Waits for the launch request to end, whether it succeeded or failed.
  const outcome = () => act(() => app.until((state) => !state.metaInfo.mobileLaunchFetching));

  async function loseHotel() {
    await start();
    // The backend closes before the network reports, so the request that follows is bound to fail.
    // Clearing the list afterwards lets the tests count retries from zero.
    app.backend.isOpen = false;
    await act(async () => world.onNetwork(true, false));
    await outcome();
    dispatched.length = 0;
  }

  it('says so, and asks again as soon as it can be reached', async () => {
    await loseHotel();
    const notice = /check your internet connection/;
    expect(screen.getByText(notice)).toBeTruthy();

    await wait(119);
    expect(count('REQUEST_MOBILE_LAUNCH')).toBe(0);
    await wait(1);
    expect(count('REQUEST_MOBILE_LAUNCH')).toBe(1);
    expect(screen.getByText(notice)).toBeTruthy();
    await outcome();

    app.backend.isOpen = true;
    await act(async () => world.onNetwork(true, true));
    await outcome();
    expect(count('REQUEST_MOBILE_LAUNCH')).toBe(2);
    expect(screen.queryByText(notice)).toBeNull();
    // The same report again, with the launch already done, must not set off another request.
    await act(async () => world.onNetwork(true, true));
    await wait(200);
    expect(count('REQUEST_MOBILE_LAUNCH')).toBe(2);
  });

  it('asks in a browser after growing pauses', async () => {
    // Has to be set before the container is rendered by loseHotel.
    world.isBrowser = true;
    await loseHotel();
    // The pauses double up to a limit of 30. Each is checked a tenth of a second before its end
    // and at its end, and the request's outcome is awaited before the next pause is measured.
    for (const [attempt, pause] of [2, 4, 8, 16, 30, 30].entries()) {
      await wait(pause - 0.1);
      expect(count('REQUEST_MOBILE_LAUNCH')).toBe(attempt);
      await wait(0.1);
      expect(count('REQUEST_MOBILE_LAUNCH')).toBe(attempt + 1);
      await outcome();
    }
  });
});
