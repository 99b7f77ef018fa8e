/** A page may ask only when it is touched, and has no push service to use the answer for. */
export const askForNotifications = async () => {};
export const getNotificationStatus = async () => '';
