import { Linking } from 'react-native';
import { schemeOf } from './link-scheme';

/** Opens a link outside the app; rejects when it can't be opened. A phone asked beforehand denies apps that it has. */
export async function openLink(url: string) {
  if (!schemeOf(url)) throw new Error('Not a link');
  await Linking.openURL(url);
}

/** Where the device's owner says what the app may do. */
export const openAppSettings = () => Linking.openSettings().catch(() => {});
