import { isStaff } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, getStore } from '#/core/state/store';
import { platformName } from '#/platform/device/device';
import { askForNotifications, type DeviceNotification, onNotification } from '#/platform/kits/notifications';
import { type BackgroundMessage, huaweiPush, type OpenedNotification } from '#/platform/kits/push-kits';
import { isData, type PushData, textIn } from './push-data';

/** The message's data; nothing for a text that holds no record. */
function readData(text?: string): PushData | undefined {
  if (!text) return {};
  try {
    const data: unknown = JSON.parse(text);
    return isData(data) ? data : undefined;
  } catch {
    return undefined;
  }
}

const textsIn = ({ title, body }: PushData) => ({ title: textIn(title), body: textIn(body) });

/** A message's texts stand in its data, unless they came beside it. */
export const handOver = (data: PushData, user_interaction: boolean, texts = textsIn(data)) =>
  getStore()?.dispatch(featureActions.handlePushNotificationRequest({ ...texts, data, user_interaction }));

function onNotificationOpened(message?: OpenedNotification) {
  const extras = message?.extras;
  const data = extras && !extras.notification ? undefined : readData(extras?.notification?.data);
  if (!data) return;
  const { title, body } = textsIn(data);
  handOver(data, true, { title: title || 'Title', body: body || 'Message' });
}

async function onBackgroundMessage(message?: BackgroundMessage) {
  const data = readData(message?.data);
  if (!data) return;
  const { title, body } = textsIn(data);
  if (!title && !body) return;
  // The system waits for this handler, not for the notification.
  huaweiPush.showNotification({ title, message: body, data }).then(
    () => handOver(data, false),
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
  const { title, body } = textsIn(data);
  showBadge(Number.parseInt(String(data.badge_number), 10) || 0);
  if (title || body) huaweiPush.showNotification({ title, message: body, data }).catch(() => {});
  handOver(data, false);
}

function onDeviceNotification({ title, body, data, isOpened }: DeviceNotification) {
  if (!isOpened) showBadge();
  handOver(isData(data) ? data : {}, isOpened, { title, body });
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
