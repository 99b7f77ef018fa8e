/*
 * Plays a visit from scanning a card to the recorded note, as staff with the real screens and a
 * test backend. The camera is replaced by a button that reads out whatever camera.sees holds, so a
 * test sets that text first and then presses the button. Every test begins on the scanner.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { openApp, staff } from '#/core/testing';
import { deepNavigate } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';

/**
 * Vitest moves vi.mock above the imports, so the object its factory refers to has to be hoisted as
 * well.
 */
const camera = vi.hoisted(() => ({ sees: '' }));
vi.mock('#/platform/pictures/code-scanner', () => ({
  CodeScanner: ({ onRead }: { onRead: (text: string) => void }) => (
    <button type="button" aria-label="Hold it up" onClick={() => onRead(camera.sees)} />
  ),
}));

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  app = openApp();
  await app.started();
  // Has to be staff, since the backend refuses a guest who looks up a member.
  await app.signIn(staff);
  await showScreens(app);
  act(() => deepNavigate('MembershipQrScanner'));
});
afterEach(() => {
  cleanup();
  app.close();
});

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Counts every attempt, including those that the backend answered with an error.
 */
const visits = () => app.requests.filter(({ path }) => path.includes('membership_tracking'));

it('records a member’s visit with a note, again where it was lost, and then forgets who it was', async () => {
  // Only recording fails. Looking up the member still works, so the test gets as far as the note.
  app.backend.hotel.troubles.make('error', '/membership_tracking');
  camera.sees = 'SC-2041-7783';
  await press('Hold it up');
  fireEvent.change(await screen.findByPlaceholderText('Note :'), { target: { value: 'Late check-out' } });
  await press(/continue/i);
  // The member's profile opens although the visit isn't recorded yet: the screen doesn't wait for
  // the answer.
  await screen.findByRole('heading', { name: 'Ms. Amina Okafor' });

  await screen.findByText(/couldn't be recorded/);
  // Ended before the retry, as that sends its request straight away.
  app.backend.hotel.troubles.end();
  await press('Retry');
  await vi.waitFor(() => expect(app.state().membership.membershipTrackingPayload).toBeTruthy());
  // Two requests with the same content show that the retry lost neither the note nor the member.
  // 1005 is the account's id, not the code on the card.
  expect(visits().map(({ body }) => JSON.parse(body))).toEqual(
    Array(2).fill(expect.objectContaining({ user_id: 1005, notes: 'Late check-out' })),
  );

  await press('EXIT');
  await screen.findByRole('button', { name: 'Hold it up' });
  // The scanner clears the member when it opens, and the orders below depend on that.
  await vi.waitFor(() => expect(app.state().membership.membershipScannerPayload).toBeNull());
  const orders = () => app.requests.filter(({ path }) => path.includes('user_histories')).slice(-2);
  // The last two requests for orders: first the member's, then one without that id, so staff get
  // their own again.
  await vi.waitFor(() => expect(orders().map(({ path }) => path.includes('user_id=1005'))).toEqual([true, false]));
});

it('tells of a code that is no member’s, and records nothing', async () => {
  camera.sees = 'HELLO';
  await press('Hold it up');
  await screen.findByText(/couldn't read this QR code/);
  expect(visits()).toEqual([]);
  await press('OK');
});

it('doesn’t blame a card for a missing network', async () => {
  // Cut off only after signing in and opening the scanner, which both need the backend.
  app.backend.isOpen = false;
  camera.sees = 'SC-2041-7783';
  await press('Hold it up');
  // The scanner shows this text in place of the one about an unreadable code.
  await screen.findByText(/not connected to the internet/);
});
