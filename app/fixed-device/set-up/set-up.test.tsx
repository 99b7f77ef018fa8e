/*
 * Presses through the set-up screens as an installer would, against a backend in the same process.
 * Each test starts with a fresh app and a signed-in installer; sync and openConfirmation bring it
 * further, to a finished lookup and an open confirmation. Tests then alter the backend's tablets
 * or make trouble on a path, and check what the screens, the store or the backend make of it. The
 * app is shared through one variable, which the helpers and afterEach read.
 */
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
import { flushKeptState } from '#/core/state/persistence';
import { guest, openApp } from '#/core/testing';
import { deepReplace, getNavigation, navigate, navigateToAuth } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';
import { serveInProcess } from '../../../sandbox/in-process';
import { setUpActions } from './set-up-slice';

// Takes the camera's place. A press hands over the same code each time, so pressing again means
// that it is still in view.
vi.mock('#/platform/pictures/code-scanner', () => ({
  CodeScanner: ({ onRead }: { onRead: (text: string) => void }) => (
    <button
      type="button"
      aria-label="Hold it up"
      onClick={() => onRead('solvera://fixeddevicesetup/000-12/Tablet-2027')}
    />
  ),
}));

/**
 * Backend ids, which differ from the numbers on the doors: 345 is room 101.
 */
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
  // Without the token, the requests that follow would fail with 'No Token'.
  await app.until(({ fixDevice }) => fixDevice.mobileSignInPayload);
});
afterEach(() => {
  cleanup();
  app.close();
  // Also gives Date.now back after the test that turns the clock.
  vi.restoreAllMocks();
});

async function sync() {
  app.dispatch(setUpActions.mobileSyncRequest());
  // Waits for the end of the fetch and not for a payload, so a failed lookup doesn't hang here.
  await app.until(({ fixDevice }) => !fixDevice.mobileSyncFetching);
  await showScreens(app);
}

/**
 * Room 101 is chosen before the screen opens. The device id is read asynchronously, so its text
 * shows that the screen has it.
 */
async function openConfirmation() {
  await sync();
  app.dispatch(setUpActions.roomDevicesRequest(room101));
  await app.until(({ fixDevice }) => fixDevice.roomDevicesPayload);
  act(() => navigateToAuth('FixDeviceConfirmation', { status: 'ADD' }));
  await screen.findByText(uid);
}

/**
 * Waits for the button, so a press may directly follow a step that opens a screen. Two matches
 * make it fail, hence the anchored patterns.
 */
const press = async (name: RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
const isFinished = () => waitFor(() => expect(getNavigation()?.getCurrentRoute()?.name).toBe('FixDeviceFinish'));
const roomId = () => app.backend.hotel.tablets.find(uid)?.roomId;

it('registers a tablet though the answer got lost on the way', async () => {
  await openConfirmation();
  // The backend still carries the request out. The lookup that follows finds the tablet in 345,
  // where it had no room before, and so the failure becomes a success.
  app.backend.hotel.troubles.make('cut', '/mobile/register');
  await press(/^confirm$/i);
  await isFinished();
  expect(roomId()).toBe(ROOM_101);
});

it('says that a registration failed, and lets the installer try again', async () => {
  await openConfirmation();
  // This time nothing is registered, so the lookup can't turn the failure into a success.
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

it('lets the hotel start the tablet anew, whatever it is busy with', async () => {
  await openConfirmation();
  const { asked, letGo } = app.holdBack('/mobile/register');
  await press(/^confirm$/i);
  await asked();
  act(() => deepReplace('RefreshAppWaiting'));
  await waitFor(() => expect(getNavigation()?.getCurrentRoute()?.name).toBe('RefreshAppWaiting'));
  // Let go at the end, so that the held request doesn't outlast the test.
  await letGo();
});

it('moves a tablet that somebody has registered elsewhere meanwhile', async () => {
  await openConfirmation();
  // Done behind the app's back, after its own lookup. The failed registration then finds room 346
  // instead of 345, shows the error, and keeps the tablet's place so that the installer can go on
  // to a move.
  app.backend.hotel.tablets.put({ uid, roomId: ROOM_102 });
  await press(/^confirm$/i);
  expect(await screen.findByText('This device is already registered to room 102.')).toBeTruthy();
  await press(/^ok$/i);
  expect(await screen.findByText(/^current location$/i)).toBeTruthy();
  await press(/^confirm$/i);
  await isFinished();
  expect(roomId()).toBe(ROOM_101);
});

it('signs in once for a code that stays in view while something is wrong', async () => {
  const signIns = () => app.requests.filter(({ path }) => path.includes('oauth/token')).length;
  const before = signIns();
  let now = Date.now();
  vi.spyOn(Date, 'now').mockImplementation(() => now);
  const holdUp = async () => {
    now += 6000;
    await press(/^hold it up$/i);
  };
  await showScreens(app);
  act(() => navigateToAuth('QrcodeLogin'));
  app.backend.hotel.troubles.make('error', '/mobile/sync');
  await holdUp();
  await screen.findByText('Something went wrong, please try again.');
  await holdUp();
  app.backend.hotel.troubles.end();
  await press(/^ok$/i);
  await holdUp();
  await screen.findByRole('button', { name: /^room number$/i });
  // The code is held up three times, but the second reading falls while the message is open and
  // starts no sign-in.
  expect(signIns()).toBe(before + 2);
});

it('knows its hotel’s tablet again that was switched off before its last page was left', async () => {
  app.dispatch(setUpActions.mobileRegisterRequest({ uid, room_id: ROOM_101 }));
  await app.until(({ fixDevice }) => fixDevice.mobileRegisterPayload);
  // Writes the state out before closing, as the second app starts from what was kept.
  await flushKeptState();
  app.close();
  app = openApp('as left', serveInProcess(app.backend.hotel));
  const { metaInfo } = await app.started();
  expect(metaInfo.deviceType).toBe('fixed_device');
});

it('knows that it took a place in its own room though the answer got lost on the way', async () => {
  app.backend.hotel.tablets.put({ uid, roomId: ROOM_102 });
  app.dispatch(setUpActions.mobileSyncRequest());
  await app.until(({ fixDevice }) => fixDevice.mobileSyncPayload);
  app.backend.hotel.troubles.make('cut', '/mobile/replace');
  // The room stays 346, so only a changed device name can show that the replace went through.
  const swap = { old_uid: '7f3a90c2-102', new_uid: uid, device_type: 'fixed_device', room_id: ROOM_102 } as const;
  app.dispatch(setUpActions.mobileReplaceRequest(swap));
  const { fixDevice } = await app.until((state) => !state.fixDevice.mobileReplaceFetching);
  expect(fixDevice.mobileReplaceError).toBeNull();
});

it('lets a tablet take the place of another one in its own room', async () => {
  app.backend.hotel.tablets.put({ uid, roomId: ROOM_102 });
  await sync();
  act(() => navigateToAuth('FixDeviceManageDevice', { fromAboutScreen: true }));
  await screen.findByText(uid);
  await press(/^manage devices$/i);
  await press(/^replace$/i);
  await press(/^confirm$/i);
  await isFinished();
  // The list must have exactly one entry, so the replaced tablet has to be gone from the room.
  expect(app.backend.hotel.tablets.inRoom(ROOM_102)).toMatchObject([{ uid, name: 'Device 1' }]);
});

it('moves a room’s tablet for whoever knows the hotel’s id and secret, and leaves its guest behind', async () => {
  app.backend.hotel.tablets.put({ uid, roomId: ROOM_102 });
  await app.signIn(guest);
  // A move signs the guest out only when the tablet counts as a fixed device.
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
  // Moving from 346 to 345 has signed the guest out; the number 101 comes from the room chosen on
  // the way.
  expect(app.state().account.info).toBeUndefined();
  expect(app.state().metaInfo.fixedDeviceInfo?.room_number).toBe('101');
  await press(/^ok$/i);
  await waitFor(() => expect(getNavigation()?.getCurrentRoute()?.name).toBe('Lobby'));
});
