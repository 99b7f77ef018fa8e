/*
 * Runs the profile screen inside the app with the backend closed, so the person shown has to come
 * from the account kept at the start. One test signs a guest and a staff member out and checks
 * where each lands; the other opens a member's record as staff and checks the buttons. Both go
 * through openAs, which fills the shared app that afterEach closes.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { openApp } from '#/core/testing';
import { deepNavigate, getNavigation, navigateToBottomTab } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';
import { people } from '../../sandbox/data/people';

let app: ReturnType<typeof openApp>;
// The app goes on by itself between a test's steps.
beforeEach(() => vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false));
afterEach(() => {
  cleanup();
  app.close();
});

const infoOf = (email: string) => people.find(({ info }) => info.email === email)?.info;

/**
 * Leaves out the 'as left' form of the argument, because openAs spreads the value into an object.
 */
type Kept = Exclude<Parameters<typeof openApp>[0], 'as left'>;

/** The signed-in app of somebody, without a network: the profile is there all the same. */
async function openAs(email: string, kept: Kept = {}) {
  app = openApp({ ...kept, account: { info: infoOf(email), token: 'kept' } });
  await app.started();
  // Closed after the start has finished and before the screens are shown, so only the start can
  // reach the backend.
  app.backend.isOpen = false;
  await showScreens(app);
}

const route = () => getNavigation()?.getCurrentRoute()?.name;

it.each([
  ['guest@example.com', 'Ms Elena Marchetti', 'LandingPage'],
  ['staff@example.com', 'Samir Haddad', 'LoginOptions'],
])('shows %s who they are, and signs them out', async (email, name, screenAfter) => {
  await openAs(email);
  act(() => navigateToBottomTab('UserProfile'));
  expect(await screen.findByRole('heading', { name })).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: /sign out/i }));
  // A single remaining route means that nothing is left underneath to go back to.
  await vi.waitFor(() => expect([route(), getNavigation()?.getRootState()?.routes.length]).toEqual([screenAfter, 1]));
});

it('shows staff a member’s record without letting them change what isn’t theirs', async () => {
  await openAs('staff@example.com', { membership: { membershipScannerPayload: infoOf('guest@example.com') } });
  act(() => deepNavigate('GuestMemberUserProfile'));
  await screen.findByRole('heading', { name: 'Ms Elena Marchetti' });
  const names = screen.getAllByRole('button').map((button) => button.textContent);
  expect(names).toEqual(expect.arrayContaining([expect.stringMatching(/^Address/), 'EXIT']));
  expect(names.join()).not.toMatch(/sign out|edit|birthday|nationality/i);
});
