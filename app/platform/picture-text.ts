import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import type { ImageSource } from 'expo-image';

/** A PNG picture of the app's own as a text that can be sent. */
export async function pictureAsText(picture: ImageSource | number) {
  const { uri } = Asset.fromModule(picture as number);
  // Android has it as a resource, which only a copy turns into a file.
  const { localUri } = await Asset.fromURI(uri).downloadAsync();
  return `data:image/png;base64,${await new File(localUri ?? uri).base64()}`;
}
