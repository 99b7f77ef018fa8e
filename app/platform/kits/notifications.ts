import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';

/** iOS asks the person only while it has no answer yet. */
export const askForNotifications = () =>
  requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } });

/** "granted", "denied", or "undetermined" while nobody has been asked. */
export const getNotificationStatus = async (): Promise<string> => (await getPermissionsAsync()).status;
