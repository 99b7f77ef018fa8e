import { Linking } from 'react-native';
import { schemeOf } from './link-scheme';

/** Whether the device has an app for the link. */
export const canOpenLink = async (url: string) => Boolean(schemeOf(url)) && Linking.canOpenURL(url).catch(() => false);

/** Opens a link outside the app; rejects when it can't be opened. */
export async function openLink(url: string) {
  if (!schemeOf(url)) throw new Error('Not a link');
  await Linking.openURL(url);
}

/** Where the device's owner says what the app may do. */
export const openAppSettings = () => Linking.openSettings().catch(() => {});
