import { Asset } from 'expo-asset';
import type { ImageSource } from 'expo-image';
import type { Photo } from './photo-size';

/** A PNG picture of the app's own as a text that can be sent. */
export async function pictureAsText(picture: ImageSource | number) {
  const answer = await fetch(Asset.fromModule(picture as number).uri).catch(() => undefined);
  if (!answer?.ok) throw new Error('NETWORK_ERROR');
  const bytes = new Uint8Array(await answer.arrayBuffer());
  return `data:image/png;base64,${btoa(String.fromCharCode(...bytes))}`;
}

/** The same of a photo that was just taken or chosen. */
export async function photoAsText({ path }: Photo) {
  const blob = await (await fetch(path)).blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
