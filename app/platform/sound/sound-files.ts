import { File } from 'expo-file-system';

/** Brings a file to an address; the answer is the address that took it. */
export async function uploadSound(address: string, path: string, type: string) {
  const { status } = await new File(path).upload(address, { httpMethod: 'PUT', headers: { 'Content-Type': type } });
  if (status !== 200) throw new Error(`Not taken: ${status}`);
  return address;
}

/** What is gone already needs no deleting. */
export function forgetSound(path: string) {
  try {
    new File(path).delete();
  } catch {}
}
