import { getDeviceUIDForCore } from './device-identity';
import { featureActions } from './feature-actions';
import { currentState, getStore } from './store';

const USER_CHANNEL = 'mobile_user_';

/** The push channels of this device and, when somebody is signed in, of that user. */
export async function getAllChannel() {
  const uid = (await getDeviceUIDForCore()).replace(/[^a-z0-9]/gi, '');
  const userId = currentState().account.info?.id;
  const userChannel = userId ? `${USER_CHANNEL}${userId}` : '';
  if (userChannel) getStore()?.dispatch(featureActions.setLastSubscribeUser(userChannel));
  return [uid && `mobile_device_${uid}`, userChannel].filter(Boolean);
}

/** Answers whether the device and its user could be subscribed to their channels. */
export async function subscribeDevice() {
  try {
    getStore()?.dispatch(featureActions.requestSubscribeToPusher(await getAllChannel()));
    return true;
  } catch {
    return false;
  }
}

/** The last user's messages must not reach a phone that nobody is signed in on. */
export function unSubscribeLastUser() {
  const { lastSubscribeUser } = currentState().pushNotifications;
  if (lastSubscribeUser) getStore()?.dispatch(featureActions.requestUnsubscribePusher([lastSubscribeUser]));
}

export const isUserChannel = (channel: string) => channel.startsWith(USER_CHANNEL);
