import { getRandomValues } from 'expo-crypto';

export { randomUUID } from 'expo-crypto';

/** Unpredictable bytes, fit for passwords. */
export const randomBytes = (count: number) => getRandomValues(new Uint8Array(count));
