import type { TextStorage } from './storage';

export type { TextStorage };

export const storage: TextStorage = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, text) => localStorage.setItem(key, text),
  remove: async (keys) => {
    for (const key of keys) localStorage.removeItem(key);
  },
};

/** A browser has no key store that a page's own scripts could not read as well. */
export const sealedStorage = storage;
