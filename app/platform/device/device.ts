import * as Application from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { randomUUID } from '#/platform/random';

export type PlatformName = 'android' | 'ios';

export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
export const isBrowser: boolean = false;
/** "17.2" on iOS; on Android the release, such as "13", and not the number of its API. */
export const osVersion = String(Platform.OS === 'android' ? Platform.constants.Release : Platform.Version);
export const maker = Platform.OS === 'android' ? Platform.constants.Manufacturer : 'Apple';

export const appVersion = Application.nativeApplicationVersion ?? '';
export const buildNumber = Application.nativeBuildVersion ?? '';
export const bundleId = Application.applicationId ?? '';

const KEY_STORE = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** A key store that can't be read now still holds the text: then another one serves for this run. */
async function keptText(name: string) {
  const made = randomUUID();
  try {
    const kept = await SecureStore.getItemAsync(name, KEY_STORE);
    if (kept) return kept;
    await SecureStore.setItemAsync(name, made, KEY_STORE);
  } catch {}
  return made;
}

/** Random texts, made once and kept. Two that ask at the same time get the same. */
const texts = new Map<string, Promise<string>>();

function randomText(name: string) {
  const text = texts.get(name) ?? keptText(name);
  texts.set(name, text);
  return text;
}

/** Names this device to the backend. The platform's own ids can be read by others, or are the same on many devices. */
export const getUniqueId = () => randomText('device-id');

/** Proves to the backend that it is this device, and not somebody who has read its name. */
export const getDeviceKey = () => randomText('device-key');
