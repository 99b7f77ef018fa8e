/*
 * Works out how the device names itself to the backend and describes its system and app version in
 * text. On Android the id comes from the first source that yields one: the MAC address, the
 * platform's unique id, then a UUID kept in the store.
 */
import {
  appVersion,
  bundleId,
  getMacAddress,
  getUniqueId,
  HIDDEN_MAC_ADDRESS,
  osVersion,
  platformName,
} from '#/platform/device';
import { randomUUID } from '#/platform/random';
import { metaInfoActions } from './meta-info-slice';
import { currentState, getStore } from './store';

/** Made once and kept, for an Android device that tells nothing of its own. */
function keptUuid() {
  const kept = currentState().metaInfo.androidUUID;
  if (kept) return kept;
  const uuid = randomUUID();
  // Storing the UUID is what keeps the id stable: the next call finds it and returns early.
  getStore()?.dispatch(metaInfoActions.setAndroidUuid(uuid));
  return uuid;
}

/** The id that backend requests carry as `device_uid`. */
export async function getDeviceUIDForCore() {
  if (platformName !== 'android') return getUniqueId();
  const address = await getMacAddress();
  // A hidden address is a shared constant, so it can't tell devices apart. A real one loses its
  // colons: "a1:b2:c3:d4:e5:f6" becomes "a1b2c3d4e5f6".
  if (address && address !== HIDDEN_MAC_ADDRESS) return address.replaceAll(':', '');
  return (await getUniqueId()) || keptUuid();
}

export const getOSText = () => `${platformName === 'ios' ? 'iOS' : 'Android'} ${osVersion}`;

export const getAppVersionText = () => `${appVersion} (Platform : ${platformName} , bundleId: ${bundleId})`;

export const getIOSVersion = () => (platformName === 'ios' ? Number.parseInt(osVersion, 10) : undefined);

export const checkIOSVersion14 = () => getIOSVersion() === 14;

export const isHuaweiServiceAvailable = (state = currentState()) => state.huawei.huaweiAvailability === 'SUCCESS';
