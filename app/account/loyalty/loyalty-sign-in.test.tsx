/*
 * Runs the sign-in screens in the whole app against the test backend. The first part checks which
 * button, field and links the presets bring up; the second signs a member in with two profiles and
 * chooses each in turn. Every test opens its own app through open, which must have finished before
 * anything navigates, and the app is closed again afterwards.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
// Read before a test waits for them: on a busy machine that takes longer than a guest would wait.
import '../sign-in/EmailLogin';
import '../sign-in/LoginOptions';
import './MultipleAccountDez';
import { accountActions } from '#/account/account-slice';
import { openApp } from '#/core/testing';
import { getNavigation, navigateToAuth } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';
import { brandActions } from '#/property/brand-slice';

let app: ReturnType<typeof openApp>;

async function open(presets: Record<string, unknown>) {
  // The app goes on by itself between a test's steps.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  app = openApp();
  await app.started();
  // Dispatched before the screens are shown, so that their first render already has the presets.
  app.dispatch(brandActions.setBrandData({ presets }));
  await showScreens(app);
}
// The screens are unmounted before the app beneath them closes.
afterEach(() => {
  cleanup();
  app.close();
});

/**
 * The name of the innermost screen in front, whereas openTrees names the routes at the root: after
 * going on, the root holds DrawerStack alone.
 */
const route = () => getNavigation()?.getCurrentRoute()?.name;
const openTrees = () =>
  getNavigation()
    ?.getRootState()
    ?.routes.map(({ name }) => name);

// A row holds the presets, the way in, the label of the first field, the submit button and the
// links expected. The last row has staff login without an authentication type and offers no link
// for signing up.
it.each([
  [{ app_authentication_type: 'DEZ' }, /dez discovery/i, 'EMAIL / USERNAME', /^log in$/i, ['signs up', 'resets']],
  [{ app_authentication_type: 'Cendyn' }, /with email/i, 'EMAIL / USERNAME', /^log in$/i, ['signs up', 'resets']],
  [{ app_authentication_type: 'SynXis' }, /with email/i, 'EMAIL', /^login$/i, ['signs up', 'resets', 'verifies']],
  [{ app_feature_enable_staff_login: true }, /with email/i, 'EMAIL', /^login$/i, ['resets']],
])('offers each their own way in: %j', async (presets, way, field, button, links) => {
  await open(presets);
  act(() => navigateToAuth('LoginOptions'));
  fireEvent.click(await screen.findByRole('button', { name: way }));
  await screen.findByRole('textbox', { name: field });
  expect(screen.getByRole('button', { name: button })).toBeTruthy();
  const texts = { 'signs up': 'Create new account', resets: 'Click here to reset', verifies: 'Request verification' };
  // Keeps the order of the texts above, so the expected links have to be listed in that same
  // order.
  const shown = Object.entries(texts).filter(([, text]) => screen.queryByRole('link', { name: text }));
  expect(shown.map(([name]) => name)).toEqual(links);
});

describe('a member with two profiles', () => {
  // One id is text and the other a number, while the present profile is the number 70010. The
  // first row therefore only counts as present when ids are compared as text.
  const profile_list = [
    { profile_id: '70010', membership_number: '4400812673', membership_level: 'GOLD' },
    { profile_id: 70011, membership_number: '4400997145', membership_level: 'SILVER' },
  ];
  beforeEach(async () => {
    await open({ app_authentication_type: 'DEZ' });
    act(() => navigateToAuth('EmailLogin'));
    app.dispatch(
      accountActions.userProfileSuccess({
        id: 1003,
        email_verified: true,
        user_loyalty: { extra_data: { profile_id: 70010, profile_list } },
      }),
    );
    // The backend refuses this password, so choosing the second profile fails; the present one
    // needs no password at all.
    const typed = { email: 'member@example.com', password: 'changed since' };
    act(() => getNavigation()?.navigate('Auth', { screen: 'MultipleAccountDez', params: typed }));
  });

  it('goes on with the present one at once', async () => {
    fireEvent.click(await screen.findByText('****** 2673'));
    await waitFor(() => expect(openTrees()).toEqual(['DrawerStack']));
    // Arriving isn't proof enough, since a successful sign-in would lead on too; no such request
    // may have been made.
    expect(app.requests.some(({ path }) => path.includes('background_login'))).toBe(false);
  });

  it('reads why the other one is refused', async () => {
    fireEvent.click(await screen.findByText('****** 7145'));
    await waitFor(() => expect(route()).toBe('EmailLogin'));
    expect((await screen.findByRole('alert')).textContent).toMatch(/Invalid Email or Password/);
  });
});
