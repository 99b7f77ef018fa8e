/*
 * Drives the PIN sign-in through a running app and checks the route, the screen and the store.
 * Each test starts with a fresh app standing at LoginOptions, which is closed again afterwards.
 * The helper enter types a PIN and returns once the answer has reached the state, so the next step
 * can build on it. The last test passes the screens by and asks the test backend directly.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
// Read before a test waits for them: on a busy machine that takes longer than a guest would wait.
import './PinCodeContact';
import './PinCodeLogin';
import '../LoginOptions';
import { accountActions } from '#/account/account-slice';
import { openApp } from '#/core/testing';
import { getNavigation, navigateToAuth } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';

let app: ReturnType<typeof openApp>;

beforeEach(async () => {
  // The app goes on by itself between a test's steps.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  app = openApp();
  await app.started();
  await showScreens(app);
  act(() => navigateToAuth('LoginOptions'));
});
afterEach(() => {
  cleanup();
  app.close();
});

const route = () => getNavigation()?.getCurrentRoute()?.name;
const openPin = () => act(() => navigateToAuth('PinCodeLogin'));

async function enter(pin: string) {
  // Noted before typing: the wait below ends when the count differs from this or a token has come,
  // so earlier refusals can't be taken for the new one.
  const refusals = app.state().account.countPincode ?? 0;
  fireEvent.change(await screen.findByLabelText(/6-digit/), { target: { value: pin } });
  await waitFor(() => expect(app.state().account.countPincode !== refusals || app.state().account.token).toBeTruthy());
}

it('lets staff in who mistype once, and to their hotel', async () => {
  openPin();
  await enter('111111');
  expect((await screen.findByRole('alert')).textContent).toMatch(/Wrong PIN/);
  await enter('246810');
  // One root route is left, so nobody gets back from the hotel to the sign-in screens.
  await waitFor(() =>
    expect(
      getNavigation()
        ?.getRootState()
        ?.routes.map(({ name }) => name),
    ).toEqual(['DrawerStack']),
  );
  // The mistyped PIN had raised the count to 1; the sign-in that followed has put it back to 0.
  expect(app.state()).toMatchObject({
    account: { info: { id: 2001 }, countPincode: 0 },
    property: { info: { id: 12 } },
  });
});

it('closes after three wrong PINs, until a manager taps ten times', async () => {
  openPin();
  // Each refusal is awaited before the next PIN is typed, and the third reaches MOST_REFUSALS.
  for (const pin of ['111111', '222222', '333333']) await enter(pin);
  const message = await screen.findByText(/wrong PIN too many times/i);
  fireEvent.click(screen.getByRole('button', { name: /^ok$/i }));
  // OK left the count at 3, so the PIN page gives way to the contact page as soon as it opens.
  openPin();
  await waitFor(() => expect(route()).toBe('PinCodeContact'));
  expect(message).toBeTruthy();
  const text = await screen.findByText(/wrong PIN too many times/i);
  for (const _ of Array(10)) fireEvent.click(text);
  await waitFor(() => expect(app.state().account.countPincode).toBe(0));
});

it('has no use for somebody who is signed in', async () => {
  app.dispatch(accountActions.userProfileSuccess({ id: 1, email_verified: false }));
  // The e-mail address is not confirmed, so isWelcome doesn't hold; the token alone makes the PIN
  // page turn somebody away.
  app.dispatch(accountActions.setUserToken({ access_token: 'held' }));
  openPin();
  expect(await screen.findByText('Already paired')).toBeTruthy();
  await waitFor(() => expect(route()).not.toBe('PinCodeLogin'));
});

it('is refused by the hotel itself after five guesses', async () => {
  const guess = (pin_code: string) =>
    app.backend.hotel.fetch(
      new Request('http://hotel/api/oauth/token', {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ pin_code, grant_type: 'password', client_id: 'solvera-app', client_secret: 'sandbox' }),
      }),
    );
  for (const _ of Array(5)) expect((await guess('000000')).status).toBe(401);
  // This PIN signed staff in above, so the 429 shows that the limit holds for a right one too.
  expect((await guess('246810')).status).toBe(429);
});
