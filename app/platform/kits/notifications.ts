import { requestPermissionsAsync } from 'expo-notifications';

/** iOS asks the person only while it has no answer yet. */
export const askForNotifications = () =>
  requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } });
