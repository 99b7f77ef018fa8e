/*
 * Runs the phones' notification code against a mocked Expo module. Registering stores each
 * listener in `system`, and the test then calls them by hand, so `onNotification` has to run
 * before `tap` or `receive` reaches anything.
 */
import type { NotificationResponse } from 'expo-notifications';
import type * as native from './notifications';

/**
 * `vi.mock` is hoisted above ordinary declarations, so the state that its factory uses is hoisted
 * too.
 */
const system = vi.hoisted(() => ({
  launchedBy: null as unknown,
  receive: (_notification: unknown) => {},
  tap: (_response: unknown) => {},
}));
vi.mock('expo-notifications', () => ({
  addNotificationReceivedListener: (listener: typeof system.receive) => (system.receive = listener),
  addNotificationResponseReceivedListener: (listener: typeof system.tap) => (system.tap = listener),
  getLastNotificationResponse: () => system.launchedBy,
  clearLastNotificationResponse: () => {},
}));

const notification = (identifier: string, data: object, trigger: object | null = null) => ({
  request: { identifier, trigger, content: { title: 'Spa', body: '19:00', data } },
});
const response = (...of: Parameters<typeof notification>) =>
  ({ notification: notification(...of) }) as unknown as NotificationResponse;

it('hands over each notification, and each tap once, also the one that started the app', async () => {
  // What phones run; a browser's twin would come otherwise.
  const { onNotification } = (await vi.importActual('./notifications.ts')) as typeof native;
  const heard: unknown[] = [];
  // Set before `onNotification`, which reads it once while registering.
  system.launchedBy = response('a', { command: 'new_message' });
  onNotification(({ data, isOpened }) => heard.push([data, isOpened]));
  // The identifier is still "a", the last one opened, so this adds no second entry.
  system.tap(system.launchedBy);
  // The content's data is empty here: "update_badge" can only come from the trigger's payload.
  system.receive(notification('b', {}, { type: 'push', payload: { aps: {}, data: { command: 'update_badge' } } }));
  system.tap(response('b', { command: 'update_badge' }));
  expect(heard).toEqual([
    [{ command: 'new_message' }, true],
    [{ command: 'update_badge' }, false],
    [{ command: 'update_badge' }, true],
  ]);
});
