import * as Application from 'expo-application';
import { Platform } from 'react-native';

export type PlatformName = 'android' | 'ios';

export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
export const isBrowser: boolean = false;
/** "17.2" on iOS; on Android the release, such as "13", and not the number of its API. */
export const osVersion = String(Platform.OS === 'android' ? Platform.constants.Release : Platform.Version);
export const maker = Platform.OS === 'android' ? Platform.constants.Manufacturer : 'Apple';

export const appVersion = Application.nativeApplicationVersion ?? '';
export const buildNumber = Application.nativeBuildVersion ?? '';
export const bundleId = Application.applicationId ?? '';

/** The platform's own id of this device; may be empty. */
export async function getUniqueId() {
  if (platformName === 'android') return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? '';
}

/** Android hides the Wi-Fi address from apps: it answers this placeholder, or nothing. */
export const HIDDEN_MAC_ADDRESS = '02:00:00:00:00:00';
export const getMacAddress = async () => HIDDEN_MAC_ADDRESS;
