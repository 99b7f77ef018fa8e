/*
 * Feeds made-up battery readings to useClockOnCharger and checks whether the tablet is kept awake
 * and how often it navigates. Both device modules are mocked: the shared object hands the hook's
 * listener to the tests and records the latest keep-awake value. The set-up signs in and marks the
 * device as fixed, because the hook follows the battery only under those two conditions.
 */
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp } from '#/core/testing';
import type { Navigation } from '#/navigation/screen-props';
import type { followBattery } from '#/platform/device/battery';
import { useClockOnCharger } from './use-clock-on-charger';

/**
 * Mock factories are hoisted above ordinary declarations, so the object they use has to be hoisted
 * with them.
 */
const device = vi.hoisted(() => ({
  tell: (_reading: { level?: number; isPlugged: boolean }) => {},
  isAwake: false,
}));
vi.mock('#/platform/device/battery', () => ({
  followBattery(listener: Parameters<typeof followBattery>[0]) {
    device.tell = listener;
    return () => {};
  },
}));
vi.mock('#/platform/device/keep-awake', () => ({ keepAwake: (isAwake: boolean) => (device.isAwake = isAwake) }));

let app: ReturnType<typeof openApp>;
const navigate = vi.fn();
const navigation = { navigate } as unknown as Navigation;

beforeEach(async () => {
  app = openApp();
  await app.started();
  await app.signIn();
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  vi.useFakeTimers();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  renderHook(() => useClockOnCharger(navigation), { wrapper });
});
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
  app.close();
});

/** How often the clock has come by then. */
function afterReadings(...readings: [level: number, isPlugged: boolean][]) {
  for (const [level, isPlugged] of readings) {
    device.tell({ level, isPlugged });
    // One second outlasts the hook's 300 ms delay, so a visit to the clock is counted before the
    // next reading.
    act(() => vi.advanceTimersByTime(1000));
  }
  return navigate.mock.calls.length;
}

// The first reading has no earlier one to compare with, so a tablet found on its charger doesn't
// count as put there.
it('stays awake on its charger without a clock in the way of whoever uses it', () => {
  expect(afterReadings([80, true], [81, true], [82, true])).toBe(0);
  expect(device.isAwake).toBe(true);
});

it('becomes a clock when it is put on its charger, unless it is lost', () => {
  expect(afterReadings([80, false])).toBe(0);
  expect(device.isAwake).toBe(false);
  expect(afterReadings([80, true], [81, true])).toBe(1);
  // The count is cumulative: it stays at 1 because the locked tablet adds no visit, though it is
  // still kept awake.
  app.dispatch(metaInfoActions.isLockDevice(true));
  expect(afterReadings([81, false], [81, true])).toBe(1);
  expect(device.isAwake).toBe(true);
});
