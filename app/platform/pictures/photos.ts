import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { fitInto, type Photo, type PhotoSize } from './photo-size';
import { forgetPicture } from './picture-files';

export type { Photo, PhotoSize };

async function shrink({ uri, ...own }: ImagePicker.ImagePickerAsset, size: PhotoSize): Promise<Photo> {
  const { width, height } = fitInto(own, size);
  const context = ImageManipulator.manipulate(uri);
  if (width < own.width) context.resize({ width, height });
  const image = await context.renderAsync();
  const { uri: path } = await image.saveAsync({ format: SaveFormat.JPEG, compress: size.quality });
  // What the camera gave, in full size, is needed no more.
  forgetPicture(uri);
  return { path, mime: 'image/jpeg' };
}

async function shrinkAll({ assets }: ImagePicker.ImagePickerResult, size: PhotoSize) {
  const photos: Photo[] = [];
  // One after the other: a phone's memory holds few at full size.
  for (const asset of assets ?? []) photos.push(await shrink(asset, size));
  return photos;
}

/** One photo from the camera; none when the person changes their mind. */
export const takePhoto = async (size: PhotoSize) =>
  shrinkAll(await ImagePicker.launchCameraAsync({ mediaTypes: ['images'] }), size);

/** Up to so many photos of the person's own. */
export async function choosePhotos(size: PhotoSize, limit = 1) {
  const result = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
  });
  return shrinkAll(result, size);
}
