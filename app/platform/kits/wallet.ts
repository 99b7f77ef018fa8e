import { Directory, File, Paths } from 'expo-file-system';

const FOLDER = 'pkpass';
const TIMEOUT = 30_000;

/** Fetches a pass into the app's own files, over an earlier one of that name; fails where it can't be had. */
export async function downloadPass(address: string, name: string) {
  const folder = new Directory(Paths.document, FOLDER);
  folder.create({ intermediates: true, idempotent: true });
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), TIMEOUT);
  try {
    await File.downloadFileAsync(address, new File(folder, name), { idempotent: true, signal: timeout.signal });
  } finally {
    clearTimeout(timer);
  }
  return `/${FOLDER}/${name}`;
}

/** For a person who leaves. */
export function forgetPasses() {
  try {
    const folder = new Directory(Paths.document, FOLDER);
    if (folder.exists) folder.delete();
  } catch {}
}

export interface Wallet {
  /** Whether the phone's wallet takes the pass, by its place among the app's files. */
  checkCanAddPass(path: string): Promise<boolean>;
  /** Shows the pass that was just checked; also settles when the person decides against it. */
  addPassToWallet(): Promise<void>;
}

/** Apple's wallet takes passes only from an app that the hotel company has registered: this one answers as any other. */
export const wallet: Wallet = {
  checkCanAddPass: async () => false,
  addPassToWallet: async () => {
    throw new Error('No pass has been checked');
  },
};
