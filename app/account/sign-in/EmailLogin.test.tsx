/*
 * Drives the sign-in screens through the whole app against a backend for tests: each test opens a
 * fresh app, fills in the form as a person would, and then looks at the texts shown, the open
 * navigation trees or the store. The helpers build on each other: openEmailLogin calls open, and
 * signIn needs the form to be on its way to the screen. Since the app works on between the steps,
 * results are waited for and not read at once.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
// Read before a test waits for them: on a busy machine that takes longer than a guest would wait.
import './EmailLogin';
import './LoginOptions';
import { accountActions } from '#/account/account-slice';
import { openApp } from '#/core/testing';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import { getNavigation, navigateToAuth } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';

/**
 * Replaced by open for each test and closed after it, so no state passes from one test to the
 * next.
 */
let app: ReturnType<typeof openApp>;

// The app goes on by itself between a test's steps.
beforeEach(() => vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false));

async function open() {
  app = openApp();
  await app.started();
  await showScreens(app);
}
// The screens are unmounted first, while the app they read from is still open.
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
  app.close();
});

/**
 * Names of the root routes. Comparing the whole list with DrawerStack alone also proves that the
 * sign-in tree is gone and not merely covered.
 */
const openTrees = () =>
  getNavigation()
    ?.getRootState()
    ?.routes.map(({ name }) => name);

const openEmailLogin = async () => {
  await open();
  act(() => navigateToAuth('EmailLogin'));
};

/**
 * Waits for the e-mail field only; the password field is drawn with it. Enter takes the keyboard's
 * way into signIn, not the button's.
 */
async function signIn(email: string, password: string) {
  fireEvent.change(await screen.findByRole('textbox', { name: 'EMAIL' }), { target: { value: email } });
  const field = screen.getByLabelText('PASSWORD');
  fireEvent.change(field, { target: { value: password } });
  fireEvent.keyDown(field, { key: 'Enter' });
}

it('says what is wrong, lets the person try again, and leads into the app', async () => {
  await openEmailLogin();
  // The at sign is missing but a password is there, so the screen's own hint is INVALID_EMAIL.
  await signIn('guest.example.com', 'Guest-2027');
  expect((await screen.findByRole('alert')).textContent).toBe('Please enter a valid email address.');

  await signIn('guest@example.com', '');
  expect(await screen.findByText('Wrong e-mail address or password.')).toBeTruthy();

  await signIn('guest@example.com', 'Guest-2027');
  await waitFor(() => expect(openTrees()).toEqual(['DrawerStack']));
});

it('sends the mail again to somebody who hasn’t confirmed their address', async () => {
  await openEmailLogin();
  await signIn('new@example.com', 'Guest-2027');
  fireEvent.click(await screen.findByRole('button', { name: 'Resend Email' }));
  expect(await screen.findByText("We've sent you a new email. Please check your inbox.")).toBeTruthy();
  expect(app.backend.hotel.post.letters).toMatchObject([{ to: 'new@example.com' }]);
});

it('doesn’t ask an installer for an e-mail address', async () => {
  await openEmailLogin();
  // A hint would be shown before any refusal, so reading the refusal here also shows that this
  // name raised no hint.
  await signIn('000-harbour', 'secret');
  expect((await screen.findByRole('alert')).textContent).toBe('Wrong property ID or secret.');
});

it('leads on whoever has gone back before the answer came', async () => {
  await openEmailLogin();
  // The token's answer is held back, which leaves time to press Back while the attempt is still
  // open.
  app.backend.hotel.troubles.make('late', '/oauth/token', 300);
  await signIn('guest@example.com', 'Guest-2027');
  fireEvent.click(await screen.findByRole('button', { name: 'Back' }));
  // From here on LoginOptions has to finish the sign-in, and must not take the open attempt for a
  // leftover to be cleared.
  expect(getNavigation()?.getCurrentRoute()?.name).toBe('LoginOptions');
  await waitFor(() => expect(openTrees()).toEqual(['DrawerStack']));
  expect(app.state().account.info?.id).toBe(1001);
});

describe('somebody with a session who comes to the ways in', () => {
  // The session and the room come before the sign-in screens, because LoginOptions judges the
  // session when it mounts.
  beforeEach(async () => {
    await open();
    await app.signIn();
    app.dispatch(pairingActions.pairToRoomRequest({ pairingCode: '4321' }));
    await app.until(({ pairingRoom }) => pairingRoom.info);
  });

  it('is led on', async () => {
    act(() => navigateToAuth('LoginOptions'));
    await waitFor(() => expect(openTrees()).toEqual(['DrawerStack']));
    expect(app.state().account.info?.id).toBe(1001);
  });

  it('is signed out whole, room and all, while their address isn’t confirmed', async () => {
    // Put straight into the store: the token stays, but its owner may no longer be led on.
    app.dispatch(accountActions.userProfileSuccess({ id: 1001, email_verified: false }));
    act(() => navigateToAuth('LoginOptions'));
    await waitFor(() => expect(app.state().account.token).toBeFalsy());
    expect(app.state().pairingRoom.info).toBeUndefined();
    // The revoking runs in a saga of its own after the store is emptied, so it needs a wait of its
    // own.
    await waitFor(() => expect(app.requests.at(-1)?.path).toContain('oauth/revoke'));
  });
});
