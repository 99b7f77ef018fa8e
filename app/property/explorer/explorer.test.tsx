/*
 * Runs the explorer in a real navigator and store against the test app's backend, which can be
 * closed to make requests fail. Each test presses buttons by their accessible names and then looks
 * at the route, the store or the alert.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openApp } from '#/core/testing';
import { AlertHost } from '#/platform/touch/alert';
import { brandActions } from '#/property/brand-slice';
import { ExploreScroller } from './ExploreScroller';

let app: ReturnType<typeof openApp>;
const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const route = () => navigation.getCurrentRoute()?.name;

/**
 * The backend is closed after the app has started, so that it is the explorer's request that fails
 * and not the start.
 */
async function open(isOpen = true) {
  app = openApp();
  await app.started();
  app.backend.isOpen = isOpen;
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="ExploreScroller" component={ExploreScroller} />
          <Stack.Screen name="MainScreen" component={() => null} />
        </Stack.Navigator>
      </NavigationContainer>
      <AlertHost />
    </Provider>,
  );
}
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.click(button));
};

// The screen is unmounted before the app it reads from is closed.
afterEach(() => {
  cleanup();
  app.close();
});

it('opens the lobby of a hotel in the chosen country', async () => {
  await open();
  await press('Thailand');
  // A pattern, since a hotel's label may go on with a comma and its subtitle.
  await press(/^Solvera Lagoon/);
  await waitFor(() => expect(route()).toBe('MainScreen'));
  expect(app.state().property.info?.name).toBe('Solvera Lagoon');
});

it('says why a hotel couldn’t be had, and stays where it can be chosen again', async () => {
  await open();
  await screen.findByRole('button', { name: 'Japan' });
  // Closed once the countries are drawn, so the list is there and just the hotel's request fails.
  // One press is enough, as a country with a single hotel opens it directly.
  app.backend.isOpen = false;
  await press('Japan');
  expect((await screen.findByRole('alertdialog')).textContent).toContain("Can't load property because");
  expect(route()).toBe('ExploreScroller');
  await press('OK');
});

it('says once for each failure that the hotels didn’t come, and asks again', async () => {
  await open(false);
  await screen.findByRole('alertdialog');
  // A change of the brand's state while the alert is up must not bring a second one.
  act(() => void app.dispatch(brandActions.clearProperties()));
  expect(screen.getAllByRole('alertdialog')).toHaveLength(1);
  app.backend.isOpen = true;
  await press('Retry');
  await screen.findByRole('button', { name: 'Thailand' });
  expect(screen.queryByRole('alertdialog')).toBeNull();
});
