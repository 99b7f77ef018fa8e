/*
 * Plays the phone's part against installPushHandlers: the kits are mocks, and a test takes the
 * callback that was registered on one and calls it with a message. A spy on the store's dispatch
 * collects what is handed over instead of letting it reach the store. Handlers must therefore be
 * installed before a test reads a mock's last call.
 */
import { openApp } from '#/core/testing';
import type * as kits from '#/platform/kits/push-kits';
import { installPushHandlers } from './push-handlers';

/**
 * The vi.mock factories are moved above the imports, so what they use has to be created in
 * vi.hoisted.
 */
const { kit, device, askForNotifications } = vi.hoisted(() => ({
  device: { platformName: 'android' },
  askForNotifications: vi.fn(async () => {}),
  kit: {
    onNotificationOpened: vi.fn<kits.HuaweiPush['onNotificationOpened']>(),
    onMessage: vi.fn<kits.HuaweiPush['onMessage']>(),
    setBackgroundMessageHandler: vi.fn<kits.HuaweiPush['setBackgroundMessageHandler']>(),
    showNotification: vi.fn<kits.HuaweiPush['showNotification']>(),
  },
}));
vi.mock('#/platform/kits/push-kits', () => ({ huaweiPush: kit }));
vi.mock('#/platform/kits/notifications', () => ({ askForNotifications, onNotification: () => {} }));
vi.mock('#/platform/device/device', async (original) => ({
  ...(await original<object>()),
  // A getter is read on each access, so a test can switch the platform after the import.
  get platformName() {
    return device.platformName;
  },
}));

let app: ReturnType<typeof openApp>;
let handedOver: unknown[];

beforeEach(() => {
  vi.clearAllMocks();
  device.platformName = 'android';
  app = openApp();
  handedOver = [];
  vi.spyOn(app.store, 'dispatch').mockImplementation((action) => {
    // Other actions, such as the badge number, pass through here too; only push requests are
    // collected.
    if ('handlePushNotificationRequestPayload' in action) handedOver.push(action.handlePushNotificationRequestPayload);
    return action;
  });
});
afterEach(() => app.close());

const request = (title: string, body: string, data: object, user_interaction: boolean) => [
  { title, body, data, user_interaction },
];

const opened = (data?: string) => ({ extras: { notification: { data } } });

// A missing text and '{}' both read as an empty record and get the default texts, whereas broken
// JSON, null or extras without a notification hand over nothing.
it.each<[string, kits.OpenedNotification | undefined, unknown[]]>([
  ['no message', undefined, request('Title', 'Message', {}, true)],
  ['no extras', {}, request('Title', 'Message', {}, true)],
  ['extras without a notification', { extras: {} }, []],
  ['empty data', opened('{}'), request('Title', 'Message', {}, true)],
  [
    'a title and a body',
    opened('{"title":"Spa","body":"19:00"}'),
    request('Spa', '19:00', { title: 'Spa', body: '19:00' }, true),
  ],
  ['data that is no JSON', opened('{'), []],
  ['data that is no record', opened('null'), []],
])('hands over an opened notification: %s', (_case, message, expected) => {
  installPushHandlers();
  kit.onNotificationOpened.mock.lastCall?.[0](message);
  expect(handedOver).toEqual(expected);
});

const spa = { title: 'Spa', message: '', data: { title: 'Spa' } };

// The columns after the message say whether the kit shows it, what it is asked to show, and what
// is handed over. A rejected notification is still asked for once but hands over nothing.
it.each<[string, kits.BackgroundMessage | undefined, boolean, unknown[], unknown[]]>([
  ['a title alone', { data: '{"title":"Spa"}' }, true, [[spa]], request('Spa', '', { title: 'Spa' }, false)],
  ['one that the kit cannot show', { data: '{"title":"Spa"}' }, false, [[spa]], []],
  ['neither title nor body', { data: '{"command":"unlock_device"}' }, true, [], []],
  ['no data', undefined, true, [], []],
  ['data that is no JSON', { data: 'Spa' }, true, [], []],
])('shows a background message, then hands it over: %s', async (_case, message, isShown, notifications, expected) => {
  kit.showNotification.mockImplementation(() => (isShown ? Promise.resolve() : Promise.reject(new Error())));
  installPushHandlers();
  await kit.setBackgroundMessageHandler.mock.lastCall?.[0](message);
  // The handler does not wait for the notification, so the handover in its then-callback gets one
  // more turn of the microtask queue.
  await Promise.resolve();
  expect(kit.showNotification.mock.calls).toEqual(notifications);
  expect(handedOver).toEqual(expected);
});

it('shows what arrives while the app runs, and hands it over also where there is nothing to show', () => {
  kit.showNotification.mockResolvedValue();
  installPushHandlers();
  const receive = kit.onMessage.mock.lastCall?.[0];
  receive?.({ data: '{"title":"Spa","body":"19:00","badge_number":"2"}' });
  receive?.({ data: '{"command":"update_badge"}' });
  receive?.({ data: 'Spa' });
  // The second message has no title or body and the third is no JSON, so only the first is shown.
  expect(kit.showNotification).toHaveBeenCalledOnce();
  expect(handedOver).toEqual([
    expect.objectContaining({ title: 'Spa', user_interaction: false }),
    expect.objectContaining({ data: { command: 'update_badge' } }),
  ]);
  // "2" is parsed to 2 and a missing badge_number becomes 0; the unreadable message returns before
  // the badge is set, hence two entries and not three.
  const badges = vi
    .mocked(app.store.dispatch)
    .mock.calls.flatMap(([action]) => ('badgeNumber' in action ? [action.badgeNumber] : []));
  expect(badges).toEqual([2, 0]);
});

it('asks for the permission on iOS and listens to Huawei’s kit on Android only', () => {
  installPushHandlers();
  expect(askForNotifications).not.toHaveBeenCalled();
  device.platformName = 'ios';
  installPushHandlers();
  expect(askForNotifications).toHaveBeenCalledOnce();
  // This one call comes from the Android install above; the iOS install adds none.
  expect(kit.onNotificationOpened).toHaveBeenCalledOnce();
});
