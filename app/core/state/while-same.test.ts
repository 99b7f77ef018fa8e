/*
 * Runs the app's real store against the in-process hotel and checks what becomes of an answer that
 * arrives after its user or hotel has changed. Each test holds back one answer, changes the state,
 * then lets the answer go and looks at the store. Waiting for `asked` comes before the change, so
 * that the request is already under way.
 */
import { accountActions } from '#/account/account-slice';
import { openApp } from '#/core/testing';
import { propertyActions } from '#/property/property-slice';

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

const { propertyGetAllDataRequest, requestRoomNumbers } = propertyActions;

beforeEach(async () => {
  app = openApp();
  await app.started();
});

it('forgets a hotel that was asked for by somebody who has signed out', async () => {
  await app.signIn();
  const answer = app.holdBack('/all_data');
  app.dispatch(propertyGetAllDataRequest({ id: 14 }));
  await answer.asked();
  app.dispatch(accountActions.requestLogout());
  await app.until(({ account }) => !account.info);
  await answer.letGo();
  expect(app.state().property.info).toBeUndefined();
  expect(app.state().property.fetching).toBeFalsy();
});

it('goes on loading a visitor’s hotel while they sign in', async () => {
  const answer = app.holdBack('/all_data');
  app.dispatch(propertyGetAllDataRequest({ id: 14 }));
  await answer.asked();
  // `forSameUser` reads undefined before this and true after it, and `untilOther` ends a run only
  // when a defined subject changes.
  await app.signIn();
  await answer.letGo();
  await app.until(({ property }) => property.info?.id === 14);
});

it('doesn’t take the rooms of one hotel for those of the next, nor wait for them', async () => {
  app.dispatch(propertyGetAllDataRequest({ id: 14 }));
  await app.until(({ property }) => property.info?.id === 14);
  const answer = app.holdBack('/rooms');
  app.dispatch(requestRoomNumbers());
  await answer.asked();
  app.dispatch(propertyGetAllDataRequest({ id: 12 }));
  await app.until(({ property }) => property.info?.id === 12);
  await answer.letGo();
  // Going from hotel 14 to 12 ends the room run, and `whileSame` then puts the failure with the
  // reason 'Failed'.
  expect(app.state().property).toMatchObject({ roomNumbersFetching: false, roomNumbersError: 'Failed' });
  expect(app.state().property.roomNumbersPayload).toBeUndefined();
});

it('signs in the last who asked, not the last who is answered', async () => {
  const answer = app.holdBack('/oauth/token');
  app.dispatch(accountActions.requestPincodeLogin({ provider: 'pincode', pinCode: '246810' }));
  await answer.asked();
  // Only the first answer from the path is held, so this sign-in gets its token while the pin
  // code's still waits.
  await app.signIn();
  await answer.letGo();
  expect(app.state().account.info?.id).toBe(1001);
  expect(app.requests.filter(({ path }) => path.includes('/users/profile'))).toHaveLength(1);
});
