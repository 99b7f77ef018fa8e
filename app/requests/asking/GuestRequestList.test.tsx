/*
 * Draws the request form over a fixed state and checks who gets the form, who is sent to sign in
 * or pair first, and what a press on the main button does. The state never changes, so what
 * differs between drawings comes from the node passed in or from what is typed.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import type { AccountInfo } from '#/account/account-records';
import type { GuestServiceNode, NodeData } from '#/core/service-tree';
import { stateWith } from '#/core/utils/test-state';
import { navigate } from '#/navigation/navigation-service';
import { GuestRequestList } from './GuestRequestList';

// With `spy: true` the real functions still run, while their calls are recorded for the checks.
vi.mock('#/navigation/navigation-service', { spy: true });

afterEach(cleanup);

/**
 * Given up front, because the provider draws its children only once it knows the insets, and
 * nothing is measured in this environment.
 */
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * `data` is spread last, so a test can add to the node or replace its one required text field.
 */
const nodeOf = (id: number, data: NodeData = {}): GuestServiceNode => ({
  id,
  tag: '',
  node_type: 'fulfillment',
  data: { selections: [{ title: 'Note', selection_type: 'text_input', force_input: true }], ...data },
});

function open(node: GuestServiceNode, info?: Partial<AccountInfo>, isPaired = false) {
  // An empty `info` is enough to count as paired; without the key the guest has no room.
  const state = stateWith({ account: { info: info as AccountInfo }, pairingRoom: isPaired ? { info: {} } : {} });
  const draw = (shown: GuestServiceNode) => (
    <Provider store={createStore(() => state)}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <GuestRequestList route={{ key: 'a', name: 'GuestRequestList', params: { node: shown } }} />
      </SafeAreaProvider>
    </Provider>
  );
  const { rerender } = render(draw(node));
  // Draws the same tree with another node, as when the screen stays mounted and only its params
  // change.
  return { goOnTo: (next: GuestServiceNode) => rerender(draw(next)) };
}

const guest = { id: 1001, role: 'guest' };

// The last column is the button that leads on, or undefined where the form itself must appear.
// `unpaired_available` only has to be a non-empty string, so '0' opens the form as well.
test.each([
  ['nobody', undefined, false, {}, 'Sign In Now'],
  ['a guest without a room', guest, false, {}, 'Pair to Room'],
  ['a guest in a room', guest, true, {}, undefined],
  ['a guest who needs no room', guest, false, { unpaired_available: '0' }, undefined],
  ['the staff', { id: 2001, role: 'frontdesk' }, false, {}, undefined],
])('a request by %s', (_who, info, isPaired, data, wayIn) => {
  open(nodeOf(1, data), info, isPaired);
  // The text field must be missing exactly when a way in is expected: both sides are true for a
  // gate and false for a form.
  expect(screen.queryByRole('textbox', { name: /^Note/ }) === null).toBe(wayIn !== undefined);
  if (wayIn) expect(screen.getByText(new RegExp(wayIn, 'i'))).toBeTruthy();
  expect(screen.getByTestId('button_request').textContent).toBe(wayIn ? 'PREVIOUS MENU' : 'REQUEST');
});

test('what is missing is asked for, then the request goes on; the next one starts empty', async () => {
  const { goOnTo } = open(nodeOf(1), guest, true);
  const note = () => screen.getByRole<HTMLInputElement>('textbox', { name: /^Note/ });
  fireEvent.click(screen.getByTestId('button_request'));
  expect(note().getAttribute('aria-label')).toBe('Note, Required, Please fill all the required fields');
  expect(navigate).not.toHaveBeenCalled();

  fireEvent.change(note(), { target: { value: 'Two pillows' } });
  expect(note().getAttribute('aria-label')).toBe('Note, Required');
  fireEvent.click(screen.getByTestId('button_request'));
  expect(navigate).toHaveBeenLastCalledWith(
    'GuestRequestModal',
    expect.objectContaining({ bodyText: 'Note: Two pillows\n' }),
  );

  // Another node id gives the form another key, so React builds it anew and the typed text is
  // gone.
  goOnTo(nodeOf(2));
  expect(note().value).toBe('');
});
