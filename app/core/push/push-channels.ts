import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, getStore } from '#/core/state/store';

const USER_CHANNEL = 'mobile_user_';

/** The channel of whoever is signed in. It is remembered: somebody else's messages may have to be called off later. */
export function getUserChannel() {
  const userId = currentState().account.info?.id;
  const channel = userId ? `${USER_CHANNEL}${userId}` : '';
  if (channel) getStore()?.dispatch(featureActions.setLastSubscribeUser(channel));
  return channel;
}

/** The push channels of this device and, when somebody is signed in, of that user. */
export async function getAllChannel() {
  const uid = (await getDeviceUIDForCore()).replace(/[^a-z0-9]/gi, '');
  return [uid && `mobile_device_${uid}`, getUserChannel()].filter(Boolean);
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
  if (!lastSubscribeUser) return;
  getStore()?.dispatch(featureActions.requestUnsubscribePusher([lastSubscribeUser]));
  // Nothing on the device names them any more.
  getStore()?.dispatch(featureActions.setLastSubscribeUser(''));
}

export const isUserChannel = (channel: string) => channel.startsWith(USER_CHANNEL);
