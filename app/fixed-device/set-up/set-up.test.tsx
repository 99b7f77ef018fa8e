import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
// Read before a test waits for them: on a busy machine that takes longer than an installer would wait.
import './FixDeviceConfirmation';
import './FixDeviceFinish';
import './FixDeviceManageDevice';
import './FixDeviceModifyDevice';
import './ManagePropertyModal';
import './RoomPicker';
import './SetupDeviceRoom';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp } from '#/core/testing';
import { getNavigation, navigate, navigateToAuth } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';
import { setUpActions } from './set-up-slice';

const ROOM_101 = 345;
const ROOM_102 = 346;
const room101 = { id: ROOM_101, number: '101', type: 'Suite Room' };

let app: ReturnType<typeof openApp>;
let uid: string;

/** An installer has signed in. */
beforeEach(async () => {
  // The app goes on by itself between a test's steps.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  app = openApp();
  uid = await getDeviceUIDForCore();
  await app.started();
  app.dispatch(setUpActions.mobileSignInRequest({ email: '000-12', password: 'Tablet-2027' }));
  await app.until(({ fixDevice }) => fixDevice.mobileSignInPayload);
});
afterEach(() => {
  cleanup();
  app.close();
});

async function sync() {
  app.dispatch(setUpActions.mobileSyncRequest());
  await app.until(({ fixDevice }) => !fixDevice.mobileSyncFetching);
  await showScreens(app);
}

async function openConfirmation() {
  await sync();
  app.dispatch(setUpActions.roomDevicesRequest(room101));
  await app.until(({ fixDevice }) => fixDevice.roomDevicesPayload);
  act(() => navigateToAuth('FixDeviceConfirmation', { status: 'ADD' }));
  await screen.findByText(uid);
}

const press = async (name: RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
const isFinished = () => waitFor(() => expect(getNavigation()?.getCurrentRoute()?.name).toBe('FixDeviceFinish'));
const roomId = () => app.backend.hotel.tablets.find(uid)?.roomId;

it('registers a tablet though the answer got lost on the way', async () => {
  await openConfirmation();
  app.backend.hotel.troubles.make('cut', '/mobile/register');
  await press(/^confirm$/i);
  await isFinished();
  expect(roomId()).toBe(ROOM_101);
});

it('says that a registration failed, and lets the installer try again', async () => {
  await openConfirmation();
  app.backend.hotel.troubles.make('error', '/mobile/register');
  await press(/^confirm$/i);
  expect(await screen.findByText('Something went wrong, please try again.')).toBeTruthy();
  expect(roomId()).toBeUndefined();
  await press(/^ok$/i);
  app.backend.hotel.troubles.end();
  await press(/^confirm$/i);
  await isFinished();
  expect(roomId()).toBe(ROOM_101);
});

it('moves a tablet that somebody has registered elsewhere meanwhile', async () => {
  await openConfirmation();
  app.backend.hotel.tablets.put({ uid, roomId: ROOM_102 });
  await press(/^confirm$/i);
  expect(await screen.findByText('This device is already registered to room 102.')).toBeTruthy();
  await press(/^ok$/i);
  expect(await screen.findByText(/^current location$/i)).toBeTruthy();
  await press(/^confirm$/i);
  await isFinished();
  expect(roomId()).toBe(ROOM_101);
});

it('lets a tablet take the place of another one in its own room', async () => {
  app.backend.hotel.tablets.put({ uid, roomId: ROOM_102 });
  await sync();
  act(() => navigateToAuth('FixDeviceManageDevice', { fromAboutScreen: true }));
  await press(/^manage devices$/i);
  await press(/^replace$/i);
  await press(/^confirm$/i);
  await isFinished();
  expect(app.backend.hotel.tablets.inRoom(ROOM_102)).toMatchObject([{ uid, name: 'Device 1' }]);
});

it('moves a room’s tablet for whoever knows the hotel’s id and secret', async () => {
  app.backend.hotel.tablets.put({ uid, roomId: ROOM_102 });
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  await showScreens(app);
  act(() => navigate('ManagePropertyModal'));
  const enter = async (secret: string) => {
    fireEvent.change(await screen.findByRole('textbox', { name: 'Property ID' }), { target: { value: '000-12' } });
    fireEvent.change(screen.getByLabelText('Property Secret'), { target: { value: secret } });
    await press(/^confirm$/i);
  };
  await enter('guess');
  expect(await screen.findByText('Invalid pairing code or access token')).toBeTruthy();
  await enter('Tablet-2027');
  for (const name of [/^manage devices$/i, /^move$/i, /^room number$/i, /^select$/i, /^next$/i, /^confirm$/i])
    await press(name);
  await isFinished();
  expect(roomId()).toBe(ROOM_101);
  await press(/^ok$/i);
  await waitFor(() => expect(getNavigation()?.getCurrentRoute()?.name).toBe('Lobby'));
});
