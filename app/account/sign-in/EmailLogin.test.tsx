import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
// Read before a test waits for it: on a busy machine that takes longer than a guest would wait.
import './EmailLogin';
import { openApp } from '#/core/testing';
import { NavigationRoot } from '#/navigation/NavigationRoot';
import { getNavigation, navigateToAuth } from '#/navigation/navigation-service';

let app: ReturnType<typeof openApp>;

// The app goes on by itself between a test's steps.
beforeEach(() => vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false));

beforeEach(async () => {
  app = openApp();
  await app.started();
  render(<NavigationRoot />, { wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider> });
  await waitFor(() => expect(getNavigation()?.isReady()).toBe(true));
  act(() => navigateToAuth('EmailLogin'));
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
  app.close();
});

const openTrees = () =>
  getNavigation()
    ?.getRootState()
    ?.routes.map(({ name }) => name);

async function signIn(email: string, password: string) {
  fireEvent.change(await screen.findByRole('textbox', { name: 'EMAIL' }), { target: { value: email } });
  const field = screen.getByLabelText('PASSWORD');
  fireEvent.change(field, { target: { value: password } });
  fireEvent.keyDown(field, { key: 'Enter' });
}

it('says what is wrong, lets the person try again, and leads into the app', async () => {
  await signIn('guest.example.com', 'Guest-2027');
  expect((await screen.findByRole('alert')).textContent).toBe('Please enter a valid email address.');

  await signIn('guest@example.com', '');
  expect(await screen.findByText('Wrong e-mail address or password.')).toBeTruthy();

  await signIn('guest@example.com', 'Guest-2027');
  await waitFor(() => expect(openTrees()).toEqual(['DrawerStack']));
});

it('sends the mail again to somebody who hasn’t confirmed their address', async () => {
  const post = vi.spyOn(console, 'log').mockImplementation(() => {});
  await signIn('new@example.com', 'Guest-2027');
  fireEvent.click(await screen.findByRole('button', { name: 'Resend Email' }));
  expect(await screen.findByText("We've sent you a new email. Please check your inbox.")).toBeTruthy();
  expect(post).toHaveBeenCalledWith(expect.stringContaining('Mail to new@example.com'));
});
