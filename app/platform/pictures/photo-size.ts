/** How a photo arrives: a JPEG, made smaller where it is larger. */
export interface PhotoSize {
  width: number;
  height?: number;
  /** 0 to 1 */
  quality: number;
}

export type Photo = {
  /** The address of a file that only this app reads. */
  path: string;
  mime: string;
};

interface Size {
  width: number;
  height: number;
}

/** The size at which a picture fits, in its own proportion. */
export function fitInto({ width, height }: Size, most: PhotoSize): Size {
  const scale = Math.min(1, most.width / width, (most.height ?? Number.POSITIVE_INFINITY) / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
