/*
 * Checks that a lazily read screen recovers from each way its script can fail: refused, refused
 * until the network returns, or never arriving. All tests share one app store, because the retry
 * view reads the connection state from it. The load function is a mock whose first answers are
 * rejections, so the number of calls shows how often a script was asked for.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp } from '#/core/testing';
import { switchLanguage, translate } from '#/i18n/translate';
import { lazyScreen } from './lazy-screen';

const app = openApp();
afterEach(() => switchLanguage('en'));
afterAll(() => app.close());

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={app.store}>{children}</Provider>;

/**
 * Subscribes to nothing itself, so its French text can appear only if the lazy wrapper draws it
 * again.
 */
const Greeting = ({ name }: { name: string }) => <Text>{`${translate('BACK')}, ${name}`}</Text>;

it('reads a screen when it is first drawn, and asks again for a script that bad Wi-Fi kept away', async () => {
  // React reports errors caught by a boundary to the console, which would clutter the test output.
  vi.spyOn(console, 'error').mockReturnValue();
  const load = vi
    .fn(async () => Greeting)
    .mockRejectedValueOnce(new Error('Loading module failed'))
    .mockRejectedValueOnce(new Error('Loading module failed'));
  const Screen = lazyScreen(load);
  expect(load).not.toHaveBeenCalled();

  render(<Screen name="Clara" />, { wrapper });
  fireEvent.click(await screen.findByRole('button', { name: 'Retry' }));
  await vi.waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  fireEvent.click(await screen.findByRole('button', { name: 'Retry' }));

  expect(await screen.findByText('Back, Clara')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(3);

  await switchLanguage('fr');
  expect(await screen.findByText('Retour, Clara')).toBeTruthy();
});

it('asks again by itself once the device is back online', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const Screen = lazyScreen(vi.fn(async () => Greeting).mockRejectedValueOnce(new Error('Loading module failed')));
  render(<Screen name="Clara" />, { wrapper });
  await screen.findByRole('button', { name: 'Retry' });
  // Two separate acts let the component draw the offline state first; inside one act it would see
  // no change.
  act(() => void app.store.dispatch(metaInfoActions.isInternetAvailable(false)));
  act(() => void app.store.dispatch(metaInfoActions.isInternetAvailable(true)));
  expect(await screen.findByText('Back, Clara')).toBeTruthy();
});

it('asks what to do about a script that never comes', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // Only setTimeout is faked, and both the spinner delay and the give-up timer run on it.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const Screen = lazyScreen<{ name: string }>(() => new Promise(() => {}));
  render(<Screen name="Clara" />, { wrapper });
  await act(() => vi.runAllTimersAsync());
  vi.useRealTimers();
  expect(screen.getByRole('button', { name: 'Retry' })).toBeTruthy();
});
