import AsyncStorage from '@react-native-async-storage/async-storage';
import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

/** Texts in files that only this app reads. */
export interface TextStorage {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(keys: readonly string[]): Promise<void>;
}

export const storage: TextStorage = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (keys) => AsyncStorage.multiRemove([...keys]),
};

const KEY_NAME = 'kept-state-key';

let key: Promise<AESEncryptionKey> | undefined;

async function loadKey() {
  const kept = await SecureStore.getItemAsync(KEY_NAME);
  if (kept) return AESEncryptionKey.import(kept, 'base64');
  const made = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(KEY_NAME, await made.encoded('base64'), {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  return made;
}

function sealingKey() {
  key ??= loadKey().catch((error) => {
    key = undefined;
    throw error;
  });
  return key;
}

/** The same storage for what nobody else may read: encrypted, with the key in the device's key store. */
export const sealedStorage: TextStorage = {
  ...storage,
  async get(name) {
    const sealed = await storage.get(name);
    if (sealed === null) return null;
    // Android takes the whole only as bytes, but its parts as text: the first 12 bytes are the nonce.
    const parts = AESSealedData.fromParts(sealed.slice(0, 16), sealed.slice(16));
    // Rejects while the key store is locked. What its key doesn't open was sealed with one that is gone.
    const ownKey = await sealingKey();
    const plain = await aesDecryptAsync(parts, ownKey).catch(() => null);
    return plain && new TextDecoder().decode(plain);
  },
  async set(name, text) {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await sealingKey());
    await storage.set(name, await sealed.combined('base64'));
  },
};
