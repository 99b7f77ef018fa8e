/*
 * Runs both sheets against the app's real store and workers, with a recorded list of requests to
 * count. Each test starts with a new app that is signed in, and closes it afterwards. `goBack` is
 * a mock, so a sheet stays on the page after it "closes" and a second call would be noticed.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openApp } from '#/core/testing';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { PairToRoomModal } from './PairToRoomModal';
import { pairingActions } from './pairing-slice';
import { UnpairToRoomModal } from './UnpairToRoomModal';

// Only `showAlert` is replaced; the module's other exports stay real for the code that imports
// them.
vi.mock('#/platform/touch/alert', async (original) => ({ ...(await original<object>()), showAlert: vi.fn() }));

let app: ReturnType<typeof openApp>;
const goBack = vi.fn();

beforeEach(async () => {
  vi.clearAllMocks();
  app = openApp();
  await app.started();
  await app.signIn();
});
afterEach(() => app.close());

type Sheet = typeof PairToRoomModal | typeof UnpairToRoomModal;
/**
 * The cast is needed because just the parts that the sheets use are given: `goBack` and empty
 * params.
 */
const props = { navigation: { goBack }, route: { params: {} } } as unknown as ScreenProps<'PairToRoomModal'>;
const open = (Sheet: Sheet) =>
  render(
    <Provider store={app.store}>
      <Sheet {...props} />
    </Provider>,
  );
const press = (name: RegExp) => fireEvent.click(screen.getByRole('button', { name }));
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
/**
 * Matches any part of a path, so 'pair_room' would count calls to 'unpair_room' as well.
 */
const count = (path: string) => app.requests.filter((request) => request.path.includes(path)).length;

it('a wrong code is sent once and can be put right at once', async () => {
  open(PairToRoomModal);
  press(/connect/i);
  expect(screen.getByRole('alert').textContent).toBe('Invalid pairing code or access token');

  type('1234');
  press(/connect/i);
  press(/connect/i);
  await screen.findByText('Pairing code is invalid');
  // Two quick taps made one request, and the refusal left the sheet open.
  expect([count('pair_room'), goBack.mock.calls.length]).toEqual([1, 0]);

  type('4321');
  expect(screen.queryByText('Pairing code is invalid')).toBeNull();
  // Comes well within 2000 ms of the last taps and works only because typing made a new gate.
  press(/connect/i);
  await waitFor(() => expect(goBack).toHaveBeenCalledOnce());
  expect(app.state().pairingRoom.info?.room?.number).toBe('101');
});

describe('leaving the room', () => {
  // Pairs through the store and waits for the room, since the sheet would close by itself without
  // one. Each test then begins with the request to leave just sent.
  beforeEach(async () => {
    app.dispatch(pairingActions.pairToRoomRequest({ pairingCode: '4321' }));
    await app.until(({ pairingRoom }) => pairingRoom.info);
    open(UnpairToRoomModal);
    press(/^confirm$/i);
  });

  it('closes the sheet once', async () => {
    await waitFor(() => expect(goBack).toHaveBeenCalled());
    expect(app.state().pairingRoom.info).toBeNull();
    expect(goBack).toHaveBeenCalledOnce();
    expect(showAlert).not.toHaveBeenCalled();
  });

  it('that fails says why, once', () => {
    // The failure is dispatched by hand while the real request is still open; `act` lets the
    // effect run before the checks.
    act(() => {
      app.dispatch(pairingActions.unpairRoomFailure("Can't get user token."));
    });
    expect(goBack).toHaveBeenCalledOnce();
    expect(showAlert).toHaveBeenCalledExactlyOnceWith('Disconnect Failed', "Can't get user token.", expect.anything(), {
      cancelable: true,
    });
  });
});
