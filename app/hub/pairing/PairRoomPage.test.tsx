/*
 * Runs the page in a started app with staff signed in, against a backend that can be told to fail.
 * Alerts and navigation are mocked, so the tests play the search sheet themselves and read the
 * reasons from the alert's arguments. They cover a room with a code, one without a guest, an
 * unknown number, and failures of both requests.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openApp, staff } from '#/core/testing';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { show } from '#/room-control/testing';
import { PairRoomPage } from './PairRoomPage';

vi.mock('#/platform/touch/alert', async (original) => ({ ...(await original<object>()), showAlert: vi.fn() }));
vi.mock('#/navigation/navigation-service', async (original) => ({ ...(await original<object>()), navigate: vi.fn() }));

let app: ReturnType<typeof openApp>;
const goBack = vi.fn();
beforeEach(async () => {
  // The tests count calls of the shared mocks, so calls from an earlier test must be gone.
  vi.clearAllMocks();
  app = openApp({ property: { info: { id: 12 } } });
  await app.started();
  await app.signIn(staff);
});
afterEach(() => app.close());

const open = () =>
  show(
    <PairRoomPage {...({ navigation: { goBack }, route: {} } as unknown as ScreenProps<'PairRoomPage'>)} />,
    app.store,
  );
const press = (name: RegExp) => fireEvent.click(screen.getByRole('button', { name }));

/** As the search sheet does once a room is tapped. */
async function choose(room: string) {
  // The page looks the chosen number up in the loaded rooms, so a choice made before they arrive
  // would be refused as unknown.
  await app.until(({ property }) => property.roomNumbersPayload?.length && !property.roomNumbersFetching);
  press(/^Room Number/);
  // The second argument of the latest navigate call holds the sheet's parameters, among them the
  // callback that sets the room.
  const sheet = vi.mocked(navigate).mock.lastCall?.[1] as { onPress: (room: string) => void } | undefined;
  sheet?.onPress(room);
  await screen.findByRole('button', { name: `Room Number, ${room}` });
}

it.each([
  ['101', '4321'],
  ['201', /check in its guest first/],
])('tells staff what the guest of room %s needs', async (room, answer) => {
  open();
  press(/Lookup/);
  await choose(room);
  press(/Lookup/);
  await screen.findByText(answer);
  press(/Lookup/);
  expect(screen.getByRole('button', { name: `Room Number, ${room}` })).toBeDefined();
  // Of the three presses only the second asks the backend: the first comes before a room is
  // chosen, and the third just closes the card.
  expect(app.requests.filter(({ path }) => path.includes('room_status'))).toHaveLength(1);
});

it('says why there is no code, and stays', async () => {
  open();
  await choose('999');
  press(/Lookup/);
  // "999" isn't among the loaded rooms, so the refusal comes straight from the press, with nothing
  // to wait for.
  expect(showAlert).toHaveBeenLastCalledWith('Sorry', 'Not found this room number', expect.anything());
  await choose('101');
  app.backend.hotel.troubles.make('error', '/room_status');
  press(/Lookup/);
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(2));
  expect([goBack.mock.calls.length, screen.queryByText('4321')]).toEqual([0, null]);
});

it('leads back when the rooms can’t be read', async () => {
  app.backend.hotel.troubles.make('error', '/rooms');
  open();
  await waitFor(() => expect(showAlert).toHaveBeenCalledOnce());
  // The third argument of showAlert is the list of buttons; this presses the first, OK, which is
  // what leads back.
  vi.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(goBack).toHaveBeenCalledOnce();
});
