/*
 * Takes the modal through sending with a real store and the test backend: a plain request, one
 * whose picture is refused, and one sent while the backend is closed. `open` brings a guest into a
 * room and draws the modal; the tests then press its buttons or those of the alert, and look at
 * the navigation and at the requests that the backend saw.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { aMoment, openApp } from '#/core/testing';
import { pairingActions } from '#/hub/pairing/pairing-slice';
import type { Navigation } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { GuestRequestModal } from './GuestRequestModal';
import type { HandOff } from './hand-off';

// The real alert still runs; the spy records its buttons, which `press` needs.
vi.mock('#/platform/touch/alert', { spy: true });

let app: ReturnType<typeof openApp>;
// The tree is taken down before the app closes, so no mounted component is left listening to a
// closed app.
afterEach(() => {
  cleanup();
  app.close();
});

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** A guest in room 101, about to send a request. */
async function open(more: Partial<HandOff>) {
  // The order matters: pairing needs somebody signed in, and signing in needs a started app. The
  // wait for the room is needed because the sentence on the card names it.
  app = openApp();
  await app.started();
  await app.signIn();
  app.dispatch(pairingActions.pairToRoomRequest({ pairingCode: '4321' }));
  await app.until(({ pairingRoom }) => pairingRoom.info?.room);
  // Stands in for the navigator, so that leaving the modal shows as a recorded call. `getParent`
  // answers undefined, as for a screen without a navigator above it.
  const navigation = { navigate: vi.fn(), goBack: vi.fn(), getParent: () => undefined };
  const params: HandOff = {
    node: { id: 1, tag: '', node_type: 'fulfillment', title: 'Broken lamp', data: { fulfillment_type: 'repair' } },
    bodyText: 'What is it: a lamp\n',
    room_number: null,
    location_id: null,
    dataImage: [],
    dataTitle: [],
    autoReminder: [],
    addToGuestProfile: null,
    sendNodeIdOptions: { id: 1, type: null, selection_options: [] },
    staff_id: 0,
    ...more,
  };
  render(
    <Provider store={app.store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <GuestRequestModal
          navigation={navigation as unknown as Navigation}
          route={{ key: 'a', name: 'GuestRequestModal', params }}
        />
      </SafeAreaProvider>
    </Provider>,
  );
  return { navigation, confirm: () => fireEvent.click(screen.getByTestId('onClickConfirm')) };
}

/**
 * Presses a button of the latest alert by its text. The buttons are the third argument of
 * `showAlert`. If no button matches, nothing happens, and the expectation after it has to notice.
 */
const press = (text: RegExp) =>
  vi
    .mocked(showAlert)
    .mock.lastCall?.[2]?.find((button) => text.test(button.text))
    ?.onPress?.();

it('says which request goes to which room, and leads to the list once it has arrived', async () => {
  const { navigation, confirm } = await open({});
  expect(screen.getByRole('dialog').textContent).toContain('You have just requested Broken lamp for room 101');
  confirm();
  // A second press while the first is still on its way must not send the request twice, hence the
  // count of 1 below.
  confirm();
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalledWith('MainLobby'));
  expect(app.requests.filter(({ path }) => path.includes('/rooms/345/fulfillments?'))).toHaveLength(1);
});

it('offers pictures that didn’t arrive again, and holds nobody whose pictures are refused each time', async () => {
  // Text in place of an image, so the upload is refused each time, however often it is tried.
  const path = URL.createObjectURL(new Blob(['no picture'], { type: 'text/plain' }));
  const { navigation, confirm } = await open({ dataImage: [{ path }], dataTitle: ['Show us'] });
  confirm();
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  // A retry sends only the picture again. The request itself has already arrived, which is why a
  // single call to `/fulfillments?` is counted at the end.
  press(/retry/i);
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(2));
  expect(navigation.navigate).not.toHaveBeenCalled();
  press(/cancel/i);
  expect(navigation.navigate).toHaveBeenCalledWith('MainLobby');
  expect(app.requests.filter(({ path }) => path.includes('/fulfillments?'))).toHaveLength(1);
});

it('stays open when the request failed, and sends it at the next press', async () => {
  // The checks look through all recorded calls, so alerts of the tests before are dropped first.
  vi.mocked(showAlert).mockClear();
  const { navigation, confirm } = await open({});
  app.backend.isOpen = false;
  confirm();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Sorry', expect.stringMatching(/internet/i)));
  expect(navigation.navigate).not.toHaveBeenCalled();
  app.backend.isOpen = true;
  // Gives the failed attempt time to finish, inside `act` so that React applies its updates before
  // the next press.
  await act(aMoment);
  confirm();
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalledWith('MainLobby'));
});
