/*
 * Drives the real side menu inside the whole app, with only the app's exit replaced. Before each
 * test the app is started, the screens are shown, the drawer is opened and its language list
 * unfolded, in that order. The tests then choose a language or press a key, and look at the
 * screen, the store and what was saved.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { openApp } from '#/core/testing';
import { switchLanguage } from '#/i18n/translate';
import { toggleLeftDrawer } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';
import { brandActions } from '#/property/brand-slice';

/**
 * Vitest moves vi.mock above the imports, so the mock it uses must be hoisted too.
 */
const exitApp = vi.hoisted(() => vi.fn());
vi.mock('#/platform/app-life', async (original) => ({ ...(await original<object>()), exitApp }));

let app: ReturnType<typeof openApp>;

beforeEach(async () => {
  // These tests wait for results instead of wrapping updates in act, and React would warn about
  // that otherwise.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  app = openApp({
    account: { info: { id: 1001, email_verified: true, role: 'guest' } },
    property: { info: { id: 12, name: 'Solvera Harbour' } },
  });
  await app.started();
  // A brand without the wheels, whose guests begin in the lobby.
  app.dispatch(brandActions.setBrandData({ presets: {} }));
  await showScreens(app);
  toggleLeftDrawer();
  fireEvent.click(await screen.findByRole('button', { name: 'Language', expanded: false }));
});
afterEach(async () => {
  cleanup();
  app.close();
  await switchLanguage('en');
});

/**
 * Knows the button in both languages, because the words change before the menu has closed.
 */
const isMenuOpen = () => screen.queryAllByRole('button', { name: /Close|Fermer/ }).length > 0;

it('speaks the chosen language at once, and closes', async () => {
  expect(screen.getByRole('radio', { name: 'English', checked: true })).toBeTruthy();
  fireEvent.click(screen.getByRole('radio', { name: 'Français' }));
  expect(await screen.findByRole('tab', { name: 'Mon séjour' })).toBeTruthy();
  await vi.waitFor(() => expect(isMenuOpen()).toBe(false));
  expect(exitApp).not.toHaveBeenCalled();
});

const kept = (slice: string) => localStorage.getItem(`primary.${slice}`);

it('asks before it restarts for a language written from the right, with the hotel’s own texts in it', async () => {
  fireEvent.click(screen.getByRole('radio', { name: 'العربية' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Cancel' }));
  expect(app.state().language.currentLanguage).not.toBe('ar');

  fireEvent.click(screen.getByRole('radio', { name: 'العربية' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Quit' }));
  await vi.waitFor(() => expect(exitApp).toHaveBeenCalled());
  // The choice must already be saved when the app exits, since the store's memory doesn't outlive
  // it.
  expect(JSON.parse(kept('language') ?? '').currentLanguage).toBe('ar');
  expect(kept('property')).toContain('الإضاءة');
});

it('closes at the Escape key', async () => {
  fireEvent.keyDown(document.activeElement ?? document.body, { key: 'Escape' });
  await vi.waitFor(() => expect(isMenuOpen()).toBe(false));
});
