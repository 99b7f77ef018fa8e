import { openApp } from '#/core/testing';
import { pushActions } from './push-slice';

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

  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 30_000);
  app.dispatch(pushActions.initPushNotification());
  expect(askForNotifications).toHaveBeenCalledTimes(2);
  vi.restoreAllMocks();
  app.close();
});
