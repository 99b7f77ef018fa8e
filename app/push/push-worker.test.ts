/*
 * Starts the app with its test backend and checks two rules of the push worker: permission is
 * asked for again only after a pause, and a guest who signs in during the start has their channel
 * subscribed.
 */
import { openApp } from '#/core/testing';
import { pushActions } from './push-slice';

/**
 * Hoisted because `vi.mock` moves above the imports, and its factory needs this mock.
 */
const askForNotifications = vi.hoisted(() => vi.fn(async () => {}));
vi.mock('#/platform/kits/notifications', async (original) => ({
  ...(await original<object>()),
  askForNotifications,
}));

it('asks whether it may notify, and not again when the answer brings the app back to the front', async () => {
  const app = openApp();
  await app.started();
  expect(askForNotifications).toHaveBeenCalledOnce();
  app.dispatch(pushActions.initPushNotification());
  expect(askForNotifications).toHaveBeenCalledOnce();

  // The clock now stands still 30,000 ms ahead, enough for the worker's pause of 30 to be over.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
  app.dispatch(pushActions.initPushNotification());
  expect(askForNotifications).toHaveBeenCalledTimes(2);
  vi.restoreAllMocks();
  app.close();
});

it('still reaches whoever signs in while the app only begins to listen', async () => {
  const app = openApp();
  await app.started();
  const { hotel } = app.backend;
  const { fetch } = hotel;
  const channels: string[] = [];
  hotel.fetch = async (request) => {
    // A body can be read only once, so the clone is read and the request itself goes on intact.
    if (request.url.includes('/pushes/subscribe')) channels.push((await request.clone().json()).channel);
    return fetch(request);
  };
  await app.signIn();
  // Once for the sign-in, and once more when the start has come that far.
  const ofGuest = () => channels.filter((channel) => channel === 'mobile_user_1001');
  await vi.waitFor(() => expect(ofGuest()).toHaveLength(2), 10_000);
  app.close();
});
