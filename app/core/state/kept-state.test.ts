/*
 * Runs the app against `localStorage` to check two things: what a sign-out leaves in the state,
 * and what is written to the device. A marker text is planted where it must not survive and then
 * searched for. The storage tests first wait for a harmless value to be written, because writes
 * come later than the dispatch and an empty storage would pass the search for the marker too.
 */
import { accountActions } from '#/account/account-slice';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp } from '#/core/testing';
import { setUpActions } from '#/fixed-device/set-up/set-up-slice';
import { membershipActions } from '#/loyalty/membership-slice';
import { propertyActions } from '#/property/property-slice';

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

const SECRET = 'only-for-the-last-guest';

it('empties every slice at sign-out but for what belongs to the device and the hotel company', async () => {
  app = openApp();
  await app.started();
  // The first app only supplies the slice names; the second one starts with the marker as a field
  // in each of those slices.
  const everywhere = Object.fromEntries(Object.keys(app.state()).map((name) => [name, { [SECRET]: name }]));
  app.close();
  app = openApp(everywhere);
  await app.started();
  app.dispatch(accountActions.logoutSuccess());
  const left = Object.entries(app.state()).filter(([, slice]) => SECRET in slice);
  // Slices that keep only named fields at sign-out, such as `hub`, `location` and `account`, are
  // absent here, since the marker isn't among those fields.
  expect(left.map(([name]) => name).sort()).toEqual([
    'appState',
    'brand',
    'company',
    'fixDevice',
    'huawei',
    'language',
    'metaInfo',
    'pushNotifications',
    'soti',
    'startup',
  ]);
});

it('never writes down what opens a chat', async () => {
  app = openApp();
  await app.started();
  app.dispatch(accountActions.userProfileSuccess({ id: 1001, first_name: 'Elena', smooch_user_jwt: SECRET }));
  app.dispatch(propertyActions.setPropertyData({ info: { id: 12, smooch_user_jwt: SECRET } }));
  // This slice is not stored at all, whereas the two above are stored without their
  // `smooch_user_jwt`.
  app.dispatch(guestChatActions.requestOpenChatWindow({ smoochUserId: '1001', smoochJwtToken: SECRET }));
  await vi.waitFor(() => expect(JSON.stringify(localStorage)).toContain('Elena'));
  expect(JSON.stringify(localStorage)).not.toContain(SECRET);
});

it('leaves a room’s tablet its hotel, without the last guest’s key to the chat there', async () => {
  app = openApp();
  await app.started();
  // Without this device type the sign-out would put `property` back to its initial state.
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  app.dispatch(propertyActions.setPropertyData({ info: { id: 12, name: 'Harbour', smooch_user_jwt: SECRET } }));
  app.dispatch(accountActions.logoutSuccess());
  expect(app.state().property.info).toEqual({ id: 12, name: 'Harbour', smooch_user_jwt: null });
});

it('never writes down what staff see of a member', async () => {
  app = openApp();
  await app.started();
  // The role decides: for staff, `userHistoriesPayload` is left out of the stored account, though
  // a guest's own is kept.
  app.dispatch(accountActions.userProfileSuccess({ id: 2001, first_name: 'Samir', role: 'frontdesk' }));
  app.dispatch(accountActions.userHistoriesSuccess([{ id: SECRET }]));
  app.dispatch(membershipActions.membershipScannerSuccess({ id: 1005, first_name: SECRET }));
  await vi.waitFor(() => expect(JSON.stringify(localStorage)).toContain('Samir'));
  expect(JSON.stringify(localStorage)).not.toContain(SECRET);
});

it('never writes down what lets somebody set up a tablet', async () => {
  app = openApp();
  await app.started();
  app.dispatch(setUpActions.mobileSignInSuccess({ access_token: SECRET, property_id: 121_212 }));
  await vi.waitFor(() => expect(JSON.stringify(localStorage)).toContain('121212'));
  expect(JSON.stringify(localStorage)).not.toContain(SECRET);
});
