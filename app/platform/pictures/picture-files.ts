import { Directory, File, Paths } from 'expo-file-system';
import { platformName } from '#/platform/device/device';

const SIGNATURES = 'signature';

/** Where signatures, photos made smaller and photos from the camera lie until they have been sent. */
const FOLDERS = [SIGNATURES, 'ImageManipulator', 'ImagePicker'];

/** Writes a signature, a PNG as a data address, into a file. The answer is the file's address. */
export async function keepSignature(name: string, data: string) {
  const folder = new Directory(Paths.cache, SIGNATURES);
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(folder, name);
  file.write(data.slice(data.indexOf(',') + 1), { encoding: 'base64' });
  return platformName === 'ios' ? decodeURI(file.uri).replace('file://', '') : file.uri;
}

/** What is gone already needs no deleting. */
function remove(what: () => { exists: boolean; delete: () => void }) {
  try {
    const found = what();
    if (found.exists) found.delete();
  } catch {}
}

/** For a picture that has been sent or is wanted no more. */
export const forgetPicture = (address: string) =>
  remove(() => new File(address.startsWith('/') ? `file://${encodeURI(address)}` : address));

/** For a person who leaves, and an app that starts again: whatever was never sent. */
export function forgetPictures() {
  for (const name of FOLDERS) remove(() => new Directory(Paths.cache, name));
}
