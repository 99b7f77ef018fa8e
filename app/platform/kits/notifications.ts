import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  type NotificationResponse,
  requestPermissionsAsync,
} from 'expo-notifications';

/** iOS asks the person only while it has no answer yet. */
export const askForNotifications = () =>
  requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } });

/** "granted", "denied", or "undetermined" while nobody has been asked. */
export const getNotificationStatus = async (): Promise<string> => (await getPermissionsAsync()).status;

export interface DeviceNotification {
  title: string;
  body: string;
  data: unknown;
  /** Somebody has tapped it; otherwise it has only arrived. */
  isOpened: boolean;
}

function read({ request }: Notification, isOpened: boolean): DeviceNotification {
  const { title, body, data } = request.content;
  const { trigger } = request;
  // An iPhone hands over all that came with it; what the hotel says stands in a field of that.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { title: title ?? '', body: body ?? '', data: payload?.data ?? data, isOpened };
}

/** Each as it comes, and each that is opened: also the one that has started the app. */
export function onNotification(listener: (notification: DeviceNotification) => void) {
  let lastOpened = '';
  const open = (response: NotificationResponse | null) => {
    const id = response?.notification.request.identifier;
    if (!response || !id || id === lastOpened) return;
    lastOpened = id;
    clearLastNotificationResponse();
    listener(read(response.notification, true));
  };
  addNotificationReceivedListener((notification) => listener(read(notification, false)));
  addNotificationResponseReceivedListener(open);
  open(getLastNotificationResponse());
}

/** Only a browser is started by a link that stands for a notification. */
export const takeNotificationId = (): number | undefined => undefined;
