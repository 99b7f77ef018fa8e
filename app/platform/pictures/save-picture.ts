import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { PermissionsAndroid, type Rationale } from 'react-native';
import { osVersion, platformName } from '#/platform/device/device';
import { randomUUID } from '#/platform/random';

/** Asks where the system wants it. Android explains why up to version 12, and asks for nothing since. */
export async function maySavePictures(explanation: Rationale) {
  if (platformName === 'android' && Number.parseInt(osVersion, 10) < 13)
    return (await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE', explanation)) === 'granted';
  return (await requestPermissionsAsync(true, [])).granted;
}

/** Puts a picture among the person's own photos. */
export async function savePicture(address: string) {
  if (!address.startsWith('http')) {
    await Asset.create(address.startsWith('/') ? `file://${encodeURI(address)}` : address);
    return;
  }
  const file = new File(Paths.cache, `${randomUUID()}.png`);
  try {
    await File.downloadFileAsync(address, file);
    await Asset.create(file.uri);
  } finally {
    if (file.exists) file.delete();
  }
}
