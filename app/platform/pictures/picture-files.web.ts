/** A browser has no files of the app's own: the picture is its address. */
export const keepSignature = async (_name: string, data: string) => data;

export function forgetPicture(address: string) {
  if (address.startsWith('blob:')) URL.revokeObjectURL(address);
}

/** They end with the page. */
export const forgetPictures = () => {};
