import { requireNativeModule } from 'expo';

/** Forgets what pages in the app's browser have left on the device: who is signed in there, and what they remember. */
export const clearWebData = async () => requireNativeModule<{ clear(): Promise<void> }>('WebData').clear();
