import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
// Read before a test waits for them: on a busy machine that takes longer than a guest would wait.
import './LandingPage';
import '#/account/sign-in/LoginOptions';
import { openApp } from '#/core/testing';
import { AuthStacks } from '#/navigation/AuthStacks';
import { brandActions } from '#/property/brand-slice';

// Moves nothing without a browser.
vi.mock('react-native-reanimated', async (original) => ({
  ...(await original<object>()),
  useAnimatedStyle: () => ({}),
}));

let app: ReturnType<typeof openApp>;
const navigation = createNavigationContainerRef<ParamListBase>();
const route = () => navigation.getCurrentRoute()?.name;

async function open(presets = {}) {
  app = openApp();
  await app.started();
  app.dispatch(brandActions.setBrandData({ presets }));
  render(
    <GestureHandlerRootView>
      <Provider store={app.store}>
        <NavigationContainer ref={navigation}>
          <AuthStacks />
        </NavigationContainer>
      </Provider>
    </GestureHandlerRootView>,
  );
  await screen.findByTestId('skip-button');
}

afterEach(() => {
  cleanup();
  app.close();
});

const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));
const pressKey = (key: string) => act(async () => fireEvent.keyDown(document.body, { key }));
const shown = () => screen.getByRole('button', { current: true }).getAttribute('aria-label');

it('turns by its marks and by the arrow keys, and starts anew when somebody comes back', async () => {
  await open();
  expect(shown()).toBe('Pre-Arrival Request');
  await press('Live Chat');
  expect(shown()).toBe('Live Chat');
  for (const key of ['ArrowRight', 'ArrowRight']) await pressKey(key);
  expect(shown()).toBe('Find Special Promotions');
  expect(route()).toBe('LandingPage');

  await press('SKIP');
  await waitFor(() => expect(app.state().metaInfo.onScreenName).toBe('login-options'));
  act(() => navigation.goBack());
  await waitFor(() => expect(shown()).toBe('Pre-Arrival Request'));
});

it.each([
  ['the ways to sign in', undefined, 'LoginOptions'],
  ['a notice while nobody may sign in', { enable: true }, 'UnderMaintenance'],
])('leads to %s', async (_, app_feature_enable_hide_signup_signin_option, next) => {
  await open({ app_feature_enable_hide_signup_signin_option });
  await press('SKIP');
  expect(route()).toBe(next);
});
