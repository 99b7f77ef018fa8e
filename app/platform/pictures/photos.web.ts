/*
 * Gets photos through a hidden file input and gives each back as a JPEG at a `blob:` address.
 * `chooseFiles` waits for the dialog, then `shrinkAll` hands the files one by one to `shrink`,
 * which redraws them at the size from `fitInto`. Each new address holds its picture in memory
 * until it is revoked or the page ends.
 */
import { fitInto, type Photo, type PhotoSize } from './photo-size';

export type { Photo, PhotoSize };

/** The browser's own dialog; nothing when it is left without a choice. */
async function chooseFiles({ fromCamera = false, isMany = false }) {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*', multiple: isMany });
  if (fromCamera) input.setAttribute('capture', 'environment');
  input.hidden = true;
  document.body.append(input);
  // Choosing and cancelling both end the wait; without `oncancel`, a closed dialog would leave the
  // caller waiting.
  await new Promise((resolve) => {
    input.onchange = resolve;
    input.oncancel = resolve;
    input.click();
  });
  input.remove();
  return [...(input.files ?? [])];
}

/** Draws a photo at its new size at once: browsers hold no canvas of 40 megapixels. */
async function shrink(file: File, size: PhotoSize): Promise<Photo> {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  try {
    await image.decode();
    const canvas = document.createElement('canvas');
    Object.assign(canvas, fitInto({ width: image.naturalWidth, height: image.naturalHeight }, size));
    canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
    const blob = await new Promise<Blob | null>((resolve) => {
      canvas.toBlob(resolve, 'image/jpeg', size.quality);
    });
    if (!blob) throw new Error('The photo is too large');
    return { path: URL.createObjectURL(blob), mime: blob.type };
  } finally {
    // Runs after a failure too; the file's own address is needed only until the picture is drawn.
    URL.revokeObjectURL(image.src);
  }
}

async function shrinkAll(files: readonly File[], size: PhotoSize) {
  const photos: Photo[] = [];
  for (const file of files) photos.push(await shrink(file, size));
  return photos;
}

export const takePhoto = async (size: PhotoSize) => shrinkAll(await chooseFiles({ fromCamera: true }), size);

/**
 * The input can't be told a number, so the surplus is cut off: with a limit of 3, five chosen
 * files give the first three.
 */
export const choosePhotos = async (size: PhotoSize, limit = 1) =>
  shrinkAll((await chooseFiles({ isMany: limit > 1 })).slice(0, limit), size);
