/*
 * Gives the device id for backend requests under the name its callers use, and describes the
 * system and app version in text.
 */
import { currentState } from '#/core/state/store';
import { appVersion, bundleId, osVersion, platformName } from '#/platform/device/device';

/** The id that backend requests carry as `device_uid`. */
export { getUniqueId as getDeviceUIDForCore } from '#/platform/device/device';

export const getOSText = () => `${platformName === 'ios' ? 'iOS' : 'Android'} ${osVersion}`;

export const getAppVersionText = () => `${appVersion} (Platform : ${platformName} , bundleId: ${bundleId})`;

/**
 * Keeps the major version only: "14.8" gives 14. Elsewhere it is undefined, so a comparison with a
 * number fails.
 */
export const getIOSVersion = () => (platformName === 'ios' ? Number.parseInt(osVersion, 10) : undefined);

export const checkIOSVersion14 = () => getIOSVersion() === 14;

export const isHuaweiServiceAvailable = (state = currentState()) => state.huawei.huaweiAvailability === 'SUCCESS';
