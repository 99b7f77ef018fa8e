import { setBadgeCountAsync } from 'expo-notifications';

/** The number of unread messages at the app's icon; 0 takes it away. A launcher may know no such numbers. */
export const showIconBadge = (count: number) => setBadgeCountAsync(count).catch(() => false);
