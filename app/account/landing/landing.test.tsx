/*
 * Runs the landing page inside the real sign-in navigation and store, and turns its slides by
 * dots, keys and a mouse drag. Each test calls open first, which fills app and mounts the stacks;
 * the helpers then act on the document, and shown and route tell where the guest is.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, cleanup, createEvent, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
// Read before a test waits for them: on a busy machine that takes longer than a guest would wait.
import './LandingPage';
import '#/account/sign-in/LoginOptions';
import '#/account/sign-in/UnderMaintenance';
import { openApp } from '#/core/testing';
import { AuthStacks } from '#/navigation/AuthStacks';
import { brandActions } from '#/property/brand-slice';

let app: ReturnType<typeof openApp>;
const navigation = createNavigationContainerRef<ParamListBase>();
const route = () => navigation.getCurrentRoute()?.name;

async function open(presets = {}) {
  app = openApp();
  await app.started();
  // Set before rendering, so that the first render already sees the presets of the test.
  app.dispatch(brandActions.setBrandData({ presets }));
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <AuthStacks />
      </NavigationContainer>
    </Provider>,
  );
  await screen.findByTestId('skip-button');
}

afterEach(() => {
  cleanup();
  app.close();
});

const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));
const pressKey = (key: string) => act(async () => fireEvent.keyDown(document.body, { key }));

/** A finger that goes so far to the right and down. */
async function swipe(right: number, down = 0) {
  // Any element with text will do, since the events bubble up to the view that handles the swipe.
  const slide = screen.getAllByText(/./)[0] as HTMLElement;
  const touch = (type: 'mouseDown' | 'mouseMove' | 'mouseUp', part: number) => {
    const event = createEvent[type](slide, { buttons: type === 'mouseUp' ? 0 : 1 });
    // The page position cannot be given when the event is created, so it is defined on it
    // afterwards. A swipe of -100 goes through 200, 170, 140 and 100.
    const place = { pageX: { value: 200 + part * right }, pageY: { value: 200 + part * down } };
    return act(async () => fireEvent(slide, Object.defineProperties(event, place)));
  };
  await touch('mouseDown', 0);
  for (const part of [0.3, 0.6, 1]) await touch('mouseMove', part);
  await touch('mouseUp', 1);
}
const shown = () => screen.getByRole('button', { current: true }).getAttribute('aria-label');

it('turns by its marks and by the arrow keys, and starts anew when somebody comes back', async () => {
  await open();
  expect(shown()).toBe('Pre-Arrival Request');
  await press('Live Chat');
  expect(shown()).toBe('Live Chat');
  // From the second of three slides the first key reaches the last, and the other one stays there:
  // unlike a swipe, a key does not lead on.
  for (const key of ['ArrowRight', 'ArrowRight']) await pressKey(key);
  expect(shown()).toBe('Find Special Promotions');
  expect(route()).toBe('LandingPage');

  await press('SKIP');
  // The page starts anew when its name returns to the store, so the other name has to arrive
  // before going back.
  await waitFor(() => expect(app.state().metaInfo.onScreenName).toBe('login-options'));
  act(() => navigation.goBack());
  await waitFor(() => expect(shown()).toBe('Pre-Arrival Request'));
});

it('follows a finger that moves across, and leads on from the last page', async () => {
  await open();
  // None of these three may turn the page: the first goes more down than across, the second is too
  // short, and the third looks for a slide before the first.
  await swipe(-100, 200);
  await swipe(-30);
  await swipe(100);
  expect(shown()).toBe('Pre-Arrival Request');
  await swipe(-100);
  expect(shown()).toBe('Live Chat');
  await swipe(-100);
  expect(route()).toBe('LandingPage');
  // The third promotion is in front by now, so this swipe goes onto the blank slide and on to the
  // sign-in options.
  await swipe(-100);
  expect(route()).toBe('LoginOptions');
});

it.each([
  ['the ways to sign in', undefined, 'LoginOptions'],
  ['a notice while nobody may sign in', { enable: true }, 'UnderMaintenance'],
])('leads to %s', async (_, app_feature_enable_hide_signup_signin_option, next) => {
  await open({ app_feature_enable_hide_signup_signin_option });
  await press('SKIP');
  expect(route()).toBe(next);
  // Visitors come in either way.
  expect(await screen.findByText(/explore as guest/i)).toBeTruthy();
});
