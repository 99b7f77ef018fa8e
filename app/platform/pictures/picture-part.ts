import { File } from 'expo-file-system';

/** A picture of the app's own as a form carries it. */
export const picturePart = async (address: string): Promise<Blob> =>
  new File(address.startsWith('/') ? `file://${encodeURI(address)}` : address);
