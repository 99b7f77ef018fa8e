/*
 * Checks the status bar in two steps: first the pure function that works out the look from props
 * and state, then the component that applies it. The component runs against the real reducers and
 * a spied `StatusBar`, with fake timers to step through its repeats.
 */
import { act, render } from '@testing-library/react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { metaInfoActions } from '#/core/meta-info-slice';
import { reducers } from '#/core/state/root';
import { stateWith } from '#/core/utils/test-state';
import { StatusBarStyle } from './StatusBarStyle';
import { type StatusBarProps, statusBarLook } from './status-bar-look';

/**
 * The two levels differ in colour, so the background tells which one was read: '#111111' for the
 * property, '#222222' for the brand.
 */
const levels = {
  property: { presets: { app_top_nav_bg_color: '#111111' } },
  brand: { presets: { app_top_nav_bg_color: '#222222' } },
};

it.each<[StatusBarProps, Partial<ReturnType<typeof statusBarLook>>]>([
  [{ screenName: 'main-lobby' }, { content: 'light-content', isHidden: false, background: '#111111' }],
  [
    { screenName: 'login-options', resourceType: 'Brand' },
    { content: 'dark-content', background: '#222222' },
  ],
  [{ screenName: 'login-options', barStyle: 'LIGHT' }, { content: 'light-content' }],
  [{ screenName: 'landing-page' }, { content: 'default', isHidden: true }],
  [
    { screenName: 'flash-parking', backgroundColor: 'red' },
    { content: 'default', background: 'red' },
  ],
])('%j looks like %j', (props, look) => {
  // Only the fields named in a row are compared; the rest of the look may be anything.
  expect(statusBarLook(props, stateWith(levels))).toMatchObject(look);
});

it('is black without a colour, and hidden on an in-room tablet', () => {
  const state = stateWith({ metaInfo: { deviceType: 'fixed_device' } });
  expect(statusBarLook({ screenName: 'main-lobby' }, state)).toMatchObject({ background: '#000000', isHidden: true });
});

it('names the screen and sets the bar at once, then after 1.5 and 3 seconds', () => {
  // Must come before the drawing, whose effects already start timers.
  vi.useFakeTimers();
  const setBarStyle = vi.spyOn(StatusBar, 'setBarStyle').mockClear();
  const store = createStore(reducers);
  render(
    <Provider store={store}>
      <StatusBarStyle screenName="main-lobby" />
    </Provider>,
  );
  expect(store.getState().metaInfo.onScreenName).toBe('main-lobby');
  // Each call moves the same clock on, so the delays add up: 0, 1499, 1500, 3000 and 13000
  // milliseconds. The counts show one call at once, one at 1500, one at 3000 and no more.
  const timesAfter = (delay: number) => {
    act(() => vi.advanceTimersByTime(delay));
    return setBarStyle.mock.calls.length;
  };
  expect([0, 1499, 1, 1500, 10_000].map(timesAfter)).toEqual([1, 1, 2, 3, 3]);

  // Another screen takes the top: this one must neither set the bar again nor claim its name back.
  act(() => store.dispatch(metaInfoActions.setScreenName('mobile-key')));
  expect(timesAfter(10_000)).toBe(3);
  vi.useRealTimers();
});
