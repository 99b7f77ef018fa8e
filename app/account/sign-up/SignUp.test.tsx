/*
 * Runs the sign-up and the lost password through the real screens against a backend that lives in
 * the test. The helpers press and type the way a guest would, by label and role, and the tests
 * then look at the route, the texts, the store or the mail sent. Each test gets an app of its own,
 * so accounts and letters don't carry over.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
// Read before a test waits for them: on a busy machine that takes longer than a guest would wait.
import '../sign-in/EmailLogin';
import './SendEmail';
import './SignUp';
import './SignUpSuccess';
import '#/widgets/ErrorModal';
import { appStateActions } from '#/core/launch/app-state-slice';
import { openApp } from '#/core/testing';
import { getNavigation, navigateToAuth } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';

let app: ReturnType<typeof openApp>;

beforeEach(async () => {
  // The app goes on by itself between a test's steps.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  // The screens need a started app, so they are shown last.
  app = openApp();
  await app.started();
  await showScreens(app);
});
afterEach(() => {
  // The screens are taken down before the app they read from is closed.
  cleanup();
  app.close();
});

const route = () => getNavigation()?.getCurrentRoute()?.name;
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
/** On the screen in front: those beneath it keep their fields. */
const type = async (name: string, value: string) =>
  fireEvent.change((await screen.findAllByLabelText(name)).at(-1) as HTMLElement, { target: { value } });
/**
 * The keys are the fields' labels in capitals, as the form shows them. A text is matched whole, so
 * PASSWORD doesn't also find CONFIRM PASSWORD.
 */
const noa = {
  'FIRST NAME': 'Noa',
  'LAST NAME': 'Berg',
  EMAIL: 'noa@example.com',
  PASSWORD: 'Secret-2027',
  'CONFIRM PASSWORD': 'Secret-2027',
};
async function fillIn() {
  for (const [field, value] of Object.entries(noa)) await type(field, value);
}

const submit = () => press(/sign up/i);
/**
 * Read anew with each call, and undefined as long as no mail was sent.
 */
const letter = () => app.backend.hotel.post.letters[0];
const openMail = () => app.backend.hotel.fetch(new Request(`http://hotel${letter()?.link?.path}`));

it('makes an account, though the network fails at first, and lets its owner in once the address is confirmed', async () => {
  act(() => navigateToAuth('SignUp'));
  await fillIn();
  // The box is still unticked, so the first try has to end at the terms.
  await submit();
  expect((await screen.findByRole('alert')).textContent).toMatch(/accept the terms/);

  fireEvent.click(screen.getByRole('checkbox'));
  // Cut off after the form is complete, so the network is the one thing left to fail.
  app.backend.isOpen = false;
  await submit();
  expect(await screen.findByText(/not connected to the internet/)).toBeTruthy();
  await press(/^ok$/i);

  app.backend.isOpen = true;
  // What was typed is still there.
  await submit();
  await waitFor(() => expect(route()).toBe('SignUpSuccess'));
  expect(screen.getByText('noa@example.com')).toBeTruthy();

  // Asked before the mail was opened, so the account must still count as unconfirmed.
  fireEvent.click(screen.getByText('click here'));
  expect(await screen.findByText(/haven't verified/)).toBeTruthy();
  await press(/^ok$/i);
  // Back from the mail.
  app.dispatch(appStateActions.appStateChanged('background'));
  // Opened while the app is in the background; the sign-up screens are expected to give way once
  // it is active again.
  await openMail();
  app.dispatch(appStateActions.appStateChanged('active'));
  await waitFor(() =>
    expect(
      getNavigation()
        ?.getRootState()
        ?.routes.map(({ name }) => name),
    ).toEqual(['DrawerStack']),
  );
  expect(app.state().account.info).toMatchObject({ first_name: 'Noa', email_verified: true });
});

it.each([
  [
    'is lost',
    () => {
      throw new TypeError('Failed to fetch');
    },
  ],
  ['can’t be read', () => new Response('{"id":10', { status: 201 })],
])('leads whoever signed up to the sign-in when the answer %s', async (_, answer) => {
  act(() => navigateToAuth('SignUp'));
  await fillIn();
  fireEvent.click(screen.getByRole('checkbox'));
  // The backend still handles the request and makes the account; just its answer is swapped, for a
  // thrown error or for JSON that breaks off. That is why the second try, with the real answer
  // back in place, meets an address already registered.
  const { fetch } = app.backend.hotel;
  app.backend.hotel.fetch = async (request) => {
    await fetch(request);
    return answer();
  };
  await submit();
  await press(/^ok$/i);
  app.backend.hotel.fetch = fetch;
  await submit();
  expect(await screen.findByText(/already registered/)).toBeTruthy();
  await press(/log in now/i);
  await waitFor(() => expect(route()).toBe('EmailLogin'));
});

it('sends a lost password’s owner a mail, and back to where they came from', async () => {
  act(() => navigateToAuth('EmailLogin'));
  fireEvent.click(await screen.findByText('Click here to reset'));
  await screen.findByText(/a link to reset your password/);
  await type('EMAIL', 'guest@example.com');
  await press(/^reset$/i);
  await press(/^ok$/i);
  // The page came from the sign-in, and the modal's button leads back there.
  await waitFor(() => expect(route()).toBe('EmailLogin'));
  expect(letter()?.to).toBe('guest@example.com');
});
