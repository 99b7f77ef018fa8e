import { getAppToken } from '#/core/app-token';
import { checkDeviceDataRequest, checkDeviceStatusRequest } from '#/core/device-checks';
import { popupMessageRequest, requestWeatherTemperature } from '#/core/launch-extras';
import { metaInfoActions } from '#/core/meta-info-slice';
import { requestMobileLaunch } from '#/core/mobile-launch';
import { defineWorker, onLatest } from '#/core/worker';

export const metaInfoWorker = defineWorker(
  onLatest(metaInfoActions.getAppToken, getAppToken),
  onLatest(metaInfoActions.requestMobileLaunch, requestMobileLaunch),
  onLatest(metaInfoActions.popupMessageRequest, popupMessageRequest),
  onLatest(metaInfoActions.requestWeatherTemperature, requestWeatherTemperature),
  onLatest(metaInfoActions.checkDeviceStatusRequest, checkDeviceStatusRequest),
  onLatest(metaInfoActions.checkDeviceDataRequest, checkDeviceDataRequest),
);
