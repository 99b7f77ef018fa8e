import { requireOptionalNativeModule } from 'expo';

/** From `modules/web-data`, which a ready-made shell to try the app in doesn't have. */
const webData = requireOptionalNativeModule<{ clear(): Promise<void> }>('WebData');

/** Forgets what pages in the app's browser have left on the device: who is signed in there, and what they remember. */
export const clearWebData = async () => webData?.clear();
