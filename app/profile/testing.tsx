/*
 * Renders a single screen for a test within the app's store, and returns the navigation object it
 * was given, so that the test can see whether the screen went back.
 */
import { cleanup, render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { openApp } from '#/core/testing';

/**
 * Metrics known from the start let SafeAreaProvider draw its children without waiting for a
 * measurement.
 */
const EDGES = { x: 0, y: 0, width: 0, height: 0, top: 0, left: 0, right: 0, bottom: 0 };

/** Draws one screen, in place of the one before, without the navigators around it. */
export function openScreen(app: ReturnType<typeof openApp>, Screen: ComponentType<never>, params: object = {}) {
  cleanup();
  const navigation = { goBack: vi.fn() };
  const Any = Screen as ComponentType<object>;
  render(
    <Provider store={app.store}>
      <SafeAreaProvider initialMetrics={{ frame: EDGES, insets: EDGES }}>
        <Any {...{ navigation, route: { key: '', name: '', params } }} />
      </SafeAreaProvider>
    </Provider>,
  );
  return navigation;
}
