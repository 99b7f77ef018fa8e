import { requireOptionalNativeModule } from 'expo';

/** From `modules/media-volume`, for Android alone: an iPhone lets no app turn it up. */
const mediaVolume = requireOptionalNativeModule<{ turnUp(): Promise<void> }>('MediaVolume');

/** As loud as the device can be, whoever had turned it down. */
export const turnUpVolume = async () => mediaVolume?.turnUp();
