/*
 * Walks through the signed-in app on one mounted root: each route is opened through the navigation
 * service, waited for until its loading placeholder is gone, and closed again, which must lead
 * back to the lobby. A wrong route stops the run at once, while errors logged to the console are
 * gathered by route and compared at the end.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openApp } from '#/core/testing';
import { brandActions } from '#/property/brand-slice';
import { NavigationRoot } from './NavigationRoot';
import { getNavigation, goBack, navigate } from './navigation-service';
import { MAIN_MODALS, MAIN_SCREENS, SET_UP_TITLES, SIGNED_IN_MODALS } from './route-names';

const placeNow = () => getNavigation()?.getCurrentRoute()?.name;

/** People press one thing after the other; React takes a hundred moves in one go for an endless loop. */
const nextPress = () => new Promise((resolve) => setImmediate(resolve));

/**
 * The first main modal, MainScreen, holds the tabs and the lobby itself, so it isn't opened over
 * them.
 */
const [, ...mainModals] = MAIN_MODALS;
/**
 * LocateDevice stands in two of these lists; the set visits it once.
 */
const routes = new Set([...mainModals, ...MAIN_SCREENS, ...Object.keys(SET_UP_TITLES), ...SIGNED_IN_MODALS]);

it('opens and closes every screen of the signed-in app by its name', async () => {
  // Otherwise React would log updates outside act() as errors, and the spy below would count them
  // against a screen.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  const app = openApp({ account: { info: { id: 1001, email_verified: true, role: 'guest' } } });
  await app.started();
  // A brand without the wheels, whose guests begin in the lobby.
  app.dispatch(brandActions.setBrandData({ presets: {} }));
  render(<NavigationRoot />, { wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider> });
  await vi.waitFor(() => expect(placeNow()).toBe('Lobby'));

  const errors = vi.spyOn(console, 'error').mockReturnValue();
  const failed: string[] = [];
  for (const name of routes) {
    await nextPress();
    // What the previous route logged mustn't count for this one.
    errors.mockClear();
    navigate(name);
    expect(placeNow()).toBe(name);
    await vi.waitFor(() => expect(screen.queryByTestId('screen-loading')).toBeNull(), {
      timeout: 120_000,
      interval: 5,
    });
    if (errors.mock.calls.length) failed.push(`${name}: ${String(errors.mock.calls[0]).slice(0, 160)}`);
    goBack();
    expect(placeNow()).toBe('Lobby');
  }
  expect(failed).toEqual([]);
  cleanup();
  app.close();
});
