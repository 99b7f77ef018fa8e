/*
 * Ties each action of the meta-info slice listed here to the function that does its work, so a
 * caller only dispatches and need not import that function.
 */
import { provideAppToken } from '#/core/backend/app-token';
import { checkDeviceDataRequest, checkDeviceStatusRequest } from '#/core/launch/device-checks';
import { popupMessageRequest, requestWeatherTemperature } from '#/core/launch/launch-extras';
import { requestMobileLaunch } from '#/core/launch/mobile-launch';
import { defineWorker, onFirst, onLatest } from '#/core/state/worker';
import { metaInfoActions } from './meta-info-slice';

/**
 * The token request is registered through onFirst, the others through onLatest; a new action needs
 * its own line here before this worker answers it.
 */
export const metaInfoWorker = defineWorker(
  onFirst(metaInfoActions.getAppToken, provideAppToken),
  onLatest(metaInfoActions.requestMobileLaunch, requestMobileLaunch),
  onLatest(metaInfoActions.popupMessageRequest, popupMessageRequest),
  onLatest(metaInfoActions.requestWeatherTemperature, requestWeatherTemperature),
  onLatest(metaInfoActions.checkDeviceStatusRequest, checkDeviceStatusRequest),
  onLatest(metaInfoActions.checkDeviceDataRequest, checkDeviceDataRequest),
);
