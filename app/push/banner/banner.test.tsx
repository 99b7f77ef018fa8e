/*
 * Runs AppDropdownAlert on a room's tablet under a held clock. Messages enter as push
 * notifications and the network's state through a mocked listener; the text of the alert on screen
 * is what the tests read. The app starts on real timers, and the clock is held just before the
 * render, so the banners' timers move only when a test calls wait.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { accountActions } from '#/account/account-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import type { Presets } from '#/core/records';
import { aMoment, openApp } from '#/core/testing';
import { propertyActions } from '#/property/property-slice';
import { pushActions } from '../push-slice';
import { AppDropdownAlert } from './AppDropdownAlert';

/**
 * Hoisted because the mock's factory runs before the module's own constants exist. Until somebody
 * listens, a report goes nowhere.
 */
const network = vi.hoisted(() => ({ report: (_isConnected: boolean, _isInReach: boolean) => {} }));
vi.mock('#/platform/device/network', async (original) => ({
  ...(await original<object>()),
  onNetworkChange(listener: typeof network.report) {
    network.report = listener;
    return () => {};
  },
}));

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  app = openApp();
  await app.started();
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  await aMoment();
  // 23:00 lies within the night of 22:00 to 07:00 that two tests set; without that preset,
  // messages show at this hour too.
  vi.useFakeTimers({ now: new Date(2027, 0, 1, 23) });
  render(
    <Provider store={app.store}>
      <AppDropdownAlert />
    </Provider>,
  );
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  app.close();
});

const open = (presets: Presets) => act(() => app.dispatch(propertyActions.setPropertyData({ presets })));
/**
 * Not wrapped in act, so that a test can put two messages into one and have them arrive before the
 * next render.
 */
const push = (body: string, command?: string) =>
  app.dispatch(
    pushActions.handlePushNotificationRequest({ data: { command, title: 'The hotel', body }, user_interaction: false }),
  );
const wait = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));
/**
 * An empty text stands for no banner.
 */
const shown = () => screen.queryByRole('alert')?.textContent ?? '';

it('shows two messages of the same moment one after the other', () => {
  act(() => {
    push('one');
    push('two');
  });
  expect(shown()).toContain('one');
  // The five seconds that a banner lasts. The second message has another key, so it mounts afresh
  // with its full time.
  wait(5000);
  expect(shown()).toContain('two');
  act(() => fireEvent.click(screen.getByRole('button', { name: 'Close' })));
  expect(shown()).toBe('');
});

it('keeps what comes at night for the morning', () => {
  open({ app_feature_enable_night_time: { active: true, start_time: '22:00', end_time: '07:00' } });
  act(() => app.dispatch(metaInfoActions.statusNightTime(true)));
  act(() => {
    push('one');
    push('two');
  });
  expect(shown()).toBe('');
  // Moves the clock without running timers, one minute past the end of the night.
  vi.setSystemTime(new Date(2027, 0, 2, 7, 1));
  // The component looks at the clock when it renders, and this change makes it do so.
  act(() => app.dispatch(metaInfoActions.statusNightTime(false)));
  expect(shown()).toContain('one');
  wait(5000);
  expect(shown()).toContain('two');
  wait(5000);
  expect(shown()).toBe('');
});

it('shows them already to whoever wakes the clock at night', () => {
  open({ app_feature_enable_night_time: { active: true, start_time: '22:00', end_time: '07:00' } });
  act(() => app.dispatch(metaInfoActions.isDockClockShowing(true)));
  act(() => push('one'));
  expect(shown()).toBe('');
  // Putting the clock away counts as waking only while a message waits.
  act(() => app.dispatch(metaInfoActions.isDockClockShowing(false)));
  expect(shown()).toContain('one');
  wait(5000);
  // The queue ran empty when the first banner closed, which ended the waking; at 23:00 the next
  // message waits again.
  act(() => push('two'));
  expect(shown()).toBe('');
});

it('takes away what a guest who leaves was told, and keeps the farewell until the room is ready', () => {
  act(() => push('your doctor called'));
  expect(shown()).toContain('doctor');
  act(() => push('goodbye', 'check_out'));
  // The guest's own message has left the queue, and the farewell is held until the restart is
  // reset.
  expect(shown()).toBe('');
  act(() => app.dispatch(metaInfoActions.restartAppReset()));
  expect(shown()).toContain('goodbye');
});

it('leads to the chat with the hotel, once for several taps', () => {
  // The chat opens only if none of the values that openChatData gathers is empty, so the hotel and
  // the account must supply them.
  const info = { id: 12, name: 'Solvera Harbour', smooch_app_id: 'chat', smooch_user_jwt: 'jwt' };
  act(() => {
    app.dispatch(accountActions.autoLoginSuccess({ id: 1001 }));
    app.dispatch(propertyActions.setPropertyData({ info }));
    push('one');
    push('two');
  });
  // Set after the preparation, so the calls hold only what the taps lead to.
  const asked = vi.spyOn(app.store, 'dispatch');
  const opened = () => asked.mock.calls.filter(([action]) => action.type === 'REQUEST_OPEN_CHAT_WINDOW');
  fireEvent.click(screen.getByRole('button', { name: /one/ }));
  fireEvent.click(screen.getByRole('button', { name: /two/ }));
  // Each tap closes its banner at once, but the chat waits until 2000 ms have passed, and both
  // taps end in one request.
  expect(opened()).toEqual([]);
  wait(2000);
  expect(opened()).toEqual([
    [expect.objectContaining({ openChatWindowAction: expect.objectContaining({ smoochUserId: '1001' }) })],
  ]);
});

it('tells whoever has found a lost tablet nothing', () => {
  act(() => push('one'));
  act(() => app.dispatch(metaInfoActions.isLockDevice(true)));
  act(() => push('two'));
  expect(shown()).toBe('');
  // Locking hides the queue without emptying it, so the first message is still the first.
  act(() => app.dispatch(metaInfoActions.isLockDevice(false)));
  expect(shown()).toContain('one');
});

it('says again and again that the network is bad, where the hotel wants it, until it is back', () => {
  act(() => network.report(true, false));
  expect(shown()).toBe('');
  // The hook listens only where this preset is on, so the earlier report showed nothing.
  open({ app_feature_enable_fixeddevice_internet_detection_alert: true });
  act(() => network.report(true, false));
  expect(shown()).toContain('Bad Internet Connection Detected');
  wait(5000);
  expect(shown()).toBe('');
  // Closed at 5000 while the network is still lost, the banner returns 8000 later.
  wait(8000);
  expect(shown()).toContain('Bad Internet');
  act(() => push('one'));
  // A message takes precedence over the network's banner.
  expect(shown()).toContain('one');
  act(() => network.report(true, true));
  wait(5000);
  expect(shown()).toBe('');
});
