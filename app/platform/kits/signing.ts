import { CryptoDigestAlgorithm, digest } from 'expo-crypto';

type Bytes = Uint8Array<ArrayBuffer>;

const BLOCK = 64;

const sha256 = async (data: BufferSource) => new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, data));

/** HMAC with SHA-256 (RFC 2104). */
export async function hmac(secret: Bytes, message: Bytes) {
  const key = secret.length > BLOCK ? await sha256(secret) : secret;
  const padded = (pad: number, text: Bytes) =>
    sha256(new Uint8Array([...Array.from({ length: BLOCK }, (_, index) => (key[index] ?? 0) ^ pad), ...text]));
  return padded(0x5c, await padded(0x36, message));
}

/** Phones lack the browser's Web Crypto. This is as much of it as signing a request takes. */
export function provideSigning() {
  const scope = globalThis as { crypto?: { subtle?: object } };
  scope.crypto ??= {};
  scope.crypto.subtle ??= {
    importKey: async (_format: string, key: Bytes | ArrayBuffer) => new Uint8Array(key),
    sign: (_algorithm: string, key: Bytes, message: Bytes) => hmac(key, message),
    digest: (_algorithm: string, data: BufferSource) => sha256(data),
  };
}
