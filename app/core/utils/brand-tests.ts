import { config } from '#/core/config';

/** Layouts and pictures of its own on most screens. */
export const brandIsRuvel = () => config.brandId === 183;
/** Guests can't change their profile in the app. */
export const brandIsOrmund = () => config.brandId === 96;
/** Map links open in the device's own map app. */
export const brandIsUlbrook = () => config.brandId === 43 || config.brandId === 95;
/** The forgotten-password screen shows no way to sign up. */
export const brandIsIlmarch = () => config.brandId === 58;
