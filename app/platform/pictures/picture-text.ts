import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import type { ImageSource } from 'expo-image';
import type { Photo } from './photo-size';

/** A PNG picture of the app's own as a text that can be sent. */
export async function pictureAsText(picture: ImageSource | number) {
  const { uri } = Asset.fromModule(picture as number);
  // Android has it as a resource, which only a copy turns into a file.
  const { localUri } = await Asset.fromURI(uri).downloadAsync();
  return `data:image/png;base64,${await new File(localUri ?? uri).base64()}`;
}

/** The same of a photo that was just taken or chosen. */
export const photoAsText = async ({ path, mime }: Photo) => `data:${mime};base64,${await new File(path).base64()}`;
