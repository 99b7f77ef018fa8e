/*
 * Runs the brand's home screen inside a real store and navigator and checks what a guest can reach
 * from it. Each test starts an app through openHome, optionally with state already on the device,
 * then presses buttons by their accessible names. The lobby and web view are replaced by a small
 * screen that prints its route and address, so the tests can read where a press led. The app is
 * shared through one variable and closed after each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { config } from '#/core/config';
import { openApp } from '#/core/testing';
import { FullPage } from '#/lobby/pages/FullPage';
import { NavigatorReference } from '#/navigation/navigation-service';
import { HomeBrandScreen } from './HomeBrandScreen';

const Stack = createStackNavigator();

/** Tells what it was opened with. */
const Other = ({ route }: { route: { name: string; params?: { url?: string } } }) => (
  <Text>{`${route.name} ${route.params?.url ?? ''}`}</Text>
);

let app: ReturnType<typeof openApp>;
// Unmounts the screen before the app beneath it is closed. The config object is shared by all
// tests here, so the flag that the last one sets has to be put back, as does the spied language
// list.
afterEach(() => {
  cleanup();
  app.close();
  config.enableCompanyApp = false;
  vi.restoreAllMocks();
});

/**
 * Waits for the app to have started before rendering, so the screen's first render already sees
 * the started state. The navigator's handle goes to the navigation service; the null that React
 * passes on unmounting is ignored.
 */
async function openHome(device?: Parameters<typeof openApp>[0]) {
  app = openApp(device);
  await app.started();
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={(handle) => (handle ? NavigatorReference(handle) : undefined)}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="BrandHome" component={HomeBrandScreen as never} />
          <Stack.Screen name="BrandFullPage" component={FullPage as never} />
          <Stack.Screen name="MainLobby" component={Other} />
          <Stack.Screen name="OpenWebView" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

it('leads to the brand’s pages and into each of its hotels', async () => {
  await openHome();
  expect(screen.getByRole('heading', { name: 'ABOUT SOLVERA' })).toBeTruthy();

  press(/^Solvera Circle/);
  expect(((await screen.findByTitle('Solvera Circle')) as HTMLIFrameElement).srcdoc).toContain('Breakfast is on us');
  press('Back');
  press(/^Our hotels/);
  press('Davos');
  expect(screen.getByText(/^MainLobby/)).toBeTruthy();
  await act(() => app.until(({ property }) => property.info?.id === 14));
});

it('speaks the device’s language from the first start', async () => {
  // Has to be in place before openHome, because the language is wanted from the start and not
  // after a later change.
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue(['fr-CH']);
  await openHome();
  expect(await screen.findByRole('button', { name: /^Nos hôtels/ })).toBeTruthy();
});

it('books from today, for the guest who asks', async () => {
  // The ampersand tests the encoding: put into the address as it is, it would end the value after
  // the a and begin another parameter.
  const extra_data = { subscription_id: 'a&b' };
  await openHome({ account: { info: { id: 1001, language: 'fr', user_loyalty: { extra_data } } } });
  press(/réserver/i);
  const [, address = ''] = screen.getByText(/^OpenWebView/).textContent?.split(' ') ?? [];
  expect(Object.fromEntries(new URL(address).searchParams)).toMatchObject({
    checkin: dayjs().format('DD/MM/YYYY'),
    language: 'fr',
    __profileid__: 'a&b',
    __dez_profile_id__: '',
    __dez_profile_lastname__: '',
  });
});

it('offers no other room to a guest who has one', async () => {
  await openHome({ pairingRoom: { info: { room: { id: 345 } } } });
  // The query form returns null when nothing matches, where the get form would throw.
  expect(screen.queryByRole('button', { name: /pair to room|book now/i })).toBeNull();
});

it('shows the company in its own app, asked for anew at a pull', async () => {
  await openHome();
  // Switched on only after the start, so the first load goes the usual way and the refresh alone
  // takes the company's branch.
  act(() => {
    config.enableCompanyApp = true;
  });
  press('Refresh');
  const { company } = await act(() => app.until((state) => state.company.info));
  expect(company.info?.name).toBe('Solvera Group');
  expect(screen.getByRole('button', { name: /^Our hotels/ })).toBeTruthy();
});
