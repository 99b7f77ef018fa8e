import { render } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { openApp } from '#/core/testing';
import { AlertHost } from '#/platform/touch/alert';
import { NavigationRoot } from './NavigationRoot';
import { getNavigation } from './navigation-service';

/** For tests: all screens of an opened app, once one can move between them. */
export async function showScreens({ store }: ReturnType<typeof openApp>) {
  render(
    <Provider store={store}>
      <NavigationRoot />
      <AlertHost />
    </Provider>,
  );
  await vi.waitFor(() => expect(getNavigation()?.isReady()).toBe(true));
}
