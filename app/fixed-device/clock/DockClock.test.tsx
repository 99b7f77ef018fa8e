/*
 * Runs the clock screen on the store of a whole app and checks what it shows, how bright it makes
 * the screen and what it leaves in the store. openAt signs in, pairs a room, sets the time of day
 * and renders; pass then moves the time on. Brightness goes into a shared array instead of to a
 * device, so a test can read the levels in the order they were set.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp } from '#/core/testing';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import type { ScreenProps } from '#/navigation/screen-props';
import { DockClock } from './DockClock';

/**
 * Hoisted together with vi.mock, which runs ahead of the imports and needs the array to exist by
 * then.
 */
const set = vi.hoisted(() => ({ brightness: [] as number[] }));
vi.mock('#/platform/device/brightness', () => ({ setScreenBrightness: (level: number) => set.brightness.push(level) }));

let app: ReturnType<typeof openApp>;
const goBack = vi.fn();

const weather = (temp: number) =>
  metaInfoActions.weatherTemperatureSuccess({ list: [{ main: { temp }, weather: [{ id: 800 }] }] });

async function openAt(time: string, params = {}) {
  app = openApp();
  await app.started();
  await app.signIn();
  app.dispatch(pairingActions.pairToRoomRequest({ pairingCode: '4321' }));
  await app.until(({ pairingRoom, property }) => pairingRoom.info && property.presets);
  // Time is faked only after the awaits above, which run in real time. The date stays today's, and
  // just the time of day is replaced.
  vi.useFakeTimers({ now: new Date(`${new Date().toDateString()} ${time}`) });
  app.dispatch(weather(72.5));
  // Drops the levels that an earlier test has left, so that toEqual sees only those of this
  // render.
  set.brightness.length = 0;
  // The cast lets goBack and the params stand for all the props. A test that presses the home
  // button would need navigate here too.
  const props = { navigation: { goBack }, route: { params } } as unknown as ScreenProps<'DockClock'>;
  return render(
    <Provider store={app.store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <DockClock {...props} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
}
/**
 * act makes React finish the updates that the timers cause before the next expectation looks at
 * the screen.
 */
const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));

afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
  app.close();
});

it('shows the right time from the first moment, and closes at a touch', async () => {
  await openAt('09:04:58');
  expect(screen.getByRole('timer').textContent).toBe('09:04');
  // Two seconds after 09:04:58 it is exactly 09:05:00, the moment when the minute has to turn.
  await pass(2);
  expect(screen.getByRole('timer').textContent).toBe('09:05');
  // Still a single entry after the minute has turned: a level that has not changed is not set
  // again.
  expect(set.brightness).toEqual([0.8]);
  expect(app.state().metaInfo).toMatchObject({ dockClockShowed: true, insideNightTime: false });
  fireEvent.click(screen.getByRole('button', { name: /tap screen/i }));
  expect(goBack).toHaveBeenCalledOnce();
});

it.each([
  ['the hotel’s night', '23:30:00', {}],
  ['a night that somebody asked for', '15:00:00', { nightTimeRemoveBackground: true }],
])('is dark in %s, and leaves no dark screen behind', async (_, time, params) => {
  const { unmount } = await openAt(time, params);
  expect(set.brightness).toEqual([0]);
  expect(app.state().metaInfo.insideNightTime).toBe(true);
  unmount();
  // Leaving gives the screen its daytime level back, even though it is still 23:30 in the first
  // case.
  expect(set.brightness.at(-1)).toBe(0.8);
  expect(app.state().metaInfo.dockClockShowed).toBe(false);
});

it('wakes with the hotel', async () => {
  await openAt('06:59:50');
  expect(set.brightness).toEqual([0]);
  // Leads from 06:59:50 to 07:00:20, so the night ends while the clock is open.
  await pass(30);
  expect(set.brightness).toEqual([0, 0.8]);
  expect(app.state().metaInfo.insideNightTime).toBe(false);
});

it('stays as somebody has made it', async () => {
  await openAt('21:59:30');
  // One key press is one percent, from 0.8 to 0.81. The minute that follows ends at 22:00:30, and
  // the chosen level has to outlast that hour.
  fireEvent.keyDown(screen.getByRole('slider'), { key: 'ArrowUp' });
  expect(set.brightness.at(-1)).toBe(0.81);
  await pass(60);
  expect(set.brightness.at(-1)).toBe(0.81);
  expect(app.state().metaInfo.insideNightTime).toBe(false);
  fireEvent.click(screen.getByRole('button', { name: 'Darken the screen' }));
  expect(set.brightness.at(-1)).toBe(0);
});

it('shows the weather in either unit, and the hotel’s again with the next report', async () => {
  await openAt('12:00:00');
  // 72.5 °F is 22.5 °C, and both are shown rounded up, as 73 and 23.
  fireEvent.click(screen.getByRole('button', { name: '23 °C' }));
  screen.getByRole('button', { name: '73 °F' });
  // The report of 50 °F arrives while Fahrenheit is on show, and the row returns to the hotel's
  // Celsius by itself.
  await act(async () => {
    app.dispatch(weather(50));
  });
  screen.getByRole('button', { name: '10 °C' });
});
