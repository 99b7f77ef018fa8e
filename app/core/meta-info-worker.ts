import { provideAppToken } from './app-token';
import { checkDeviceDataRequest, checkDeviceStatusRequest } from './device-checks';
import { popupMessageRequest, requestWeatherTemperature } from './launch-extras';
import { metaInfoActions } from './meta-info-slice';
import { requestMobileLaunch } from './mobile-launch';
import { defineWorker, onFirst, onLatest } from './worker';

export const metaInfoWorker = defineWorker(
  onFirst(metaInfoActions.getAppToken, provideAppToken),
  onLatest(metaInfoActions.requestMobileLaunch, requestMobileLaunch),
  onLatest(metaInfoActions.popupMessageRequest, popupMessageRequest),
  onLatest(metaInfoActions.requestWeatherTemperature, requestWeatherTemperature),
  onLatest(metaInfoActions.checkDeviceStatusRequest, checkDeviceStatusRequest),
  onLatest(metaInfoActions.checkDeviceDataRequest, checkDeviceDataRequest),
);
