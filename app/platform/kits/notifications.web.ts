import type { DeviceNotification } from './notifications';

/** A page may ask only when it is touched, and has no push service to use the answer for. */
export const askForNotifications = async () => {};
export const getNotificationStatus = async () => '';

export const onNotification = (_listener: (notification: DeviceNotification) => void) => {};

/** A link such as "/?notification=7" opens the app as a tap on that notification does, once. */
export function takeNotificationId() {
  const address = new URL(location.href);
  const id = Number(address.searchParams.get('notification'));
  if (!id) return undefined;
  address.searchParams.delete('notification');
  history.replaceState(history.state, '', address);
  return id;
}
