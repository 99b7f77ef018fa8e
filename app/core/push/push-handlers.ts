import { isStaff } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, getStore } from '#/core/state/store';
import { platformName } from '#/platform/device';
import { askForNotifications, type DeviceNotification, onNotification } from '#/platform/kits/notifications';
import { type BackgroundMessage, huaweiPush, type OpenedNotification } from '#/platform/kits/push-kits';

/** What every push source hands to the push worker. */
export interface PushRequest {
  title?: string;
  body?: string;
  data: Record<string, unknown>;
  /** True when the person opened the message, false when it only arrived. */
  user_interaction: boolean;
}

/** The message's data; nothing for a text that holds no record. */
function readData(text?: string): PushRequest['data'] | undefined {
  if (!text) return {};
  try {
    const data: unknown = JSON.parse(text);
    return data && typeof data === 'object' ? (data as PushRequest['data']) : undefined;
  } catch {
    return undefined;
  }
}

const textIn = (value: unknown) => (typeof value === 'string' ? value : '');

const handOver = (request: PushRequest) => getStore()?.dispatch(featureActions.handlePushNotificationRequest(request));

function onNotificationOpened(message?: OpenedNotification) {
  const extras = message?.extras;
  const data = extras && !extras.notification ? undefined : readData(extras?.notification?.data);
  if (!data) return;
  const title = textIn(data.title) || 'Title';
  const body = textIn(data.body) || 'Message';
  handOver({ title, body, data, user_interaction: true });
}

async function onBackgroundMessage(message?: BackgroundMessage) {
  const data = readData(message?.data);
  if (!data) return;
  const title = textIn(data.title);
  const body = textIn(data.body);
  if (!title && !body) return;
  // The system waits for this handler, not for the notification.
  huaweiPush.showNotification({ title, message: body, data }).then(
    () => handOver({ title, body, data, user_interaction: false }),
    () => {},
  );
}

/** Staff read on the app's icon how many guests wait for an answer. */
export function showBadge(ofGuest?: number) {
  const count = isStaff() ? (currentState().account.info?.unread_numbers?.live_chat_messages ?? 0) : ofGuest;
  if (count !== undefined) getStore()?.dispatch(featureActions.setBadgeNumber(count));
}

/** The phone shows nothing of its own while the app runs. */
function onHuaweiMessage(message?: BackgroundMessage) {
  const data = readData(message?.data);
  if (!data) return;
  const title = textIn(data.title);
  const body = textIn(data.body);
  showBadge(Number.parseInt(String(data.badge_number), 10) || 0);
  if (title || body) huaweiPush.showNotification({ title, message: body, data }).catch(() => {});
  handOver({ title, body, data, user_interaction: false });
}

function onDeviceNotification({ title, body, data, isOpened }: DeviceNotification) {
  if (!isOpened) showBadge();
  const fields = data && typeof data === 'object' ? (data as PushRequest['data']) : {};
  handOver({ title, body, data: fields, user_interaction: isOpened });
}

const ask = () => {
  askForNotifications().catch(() => {});
};

/** Android asks when the push worker sets itself up; iOS when the app is loaded. */
export const askOnAndroid = () => platformName === 'android' && ask();

/** For the entry, once the store exists: also an app that is started without a screen hears its messages. */
export function installPushHandlers() {
  onNotification(onDeviceNotification);
  if (platformName === 'ios') {
    ask();
  } else {
    huaweiPush.onNotificationOpened(onNotificationOpened);
    huaweiPush.onMessage(onHuaweiMessage);
    huaweiPush.setBackgroundMessageHandler(onBackgroundMessage);
  }
}

const keepAvailability = (answer: string) => getStore()?.dispatch(featureActions.huaweiAvailability(answer));
const keepToken = (token?: string) => getStore()?.dispatch(featureActions.huaweiPushToken(token ?? ''));
/** The backend would take the reason for a token. */
const forgetToken = () => keepToken();

/** Keeps whether Huawei's push can be used, and its token now and whenever it changes; the answer ends it. */
export function followHuaweiToken() {
  if (platformName === 'android') {
    huaweiPush.getToken('').then(keepToken, forgetToken);
    huaweiPush.checkAvailability().then(keepAvailability, ({ message }: Error) => keepAvailability(message));
  }
  return huaweiPush.onToken(keepToken, forgetToken);
}
