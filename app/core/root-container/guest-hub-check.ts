import { metaInfoActions } from '#/core/meta-info-slice';
import { isCurrentlyPaired, isIotTokenExpired } from '#/core/pairing-state';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, getStore } from '#/core/state/store';

const HUB_PRESETS = [
  'hub2_api_gateway_endpoint',
  'hub2_aws_cognito_region',
  'hub2_aws_iot_region',
  'hub2_iot_endpoint',
];

/** Keeps a paired phone's link to its room alive: a fresh pass before the old one runs out, else a new connection. */
export function guestSendDataRequest() {
  const { appState, hub, property } = currentState();
  if (!isCurrentlyPaired() || !HUB_PRESETS.every((key) => property.presets?.[key])) return;
  if (isIotTokenExpired()) {
    getStore()?.dispatch(metaInfoActions.checkDeviceDataRequest());
  } else if (hub.hubState === 'DISCONNECTED' && appState.appState === 'active') {
    getStore()?.dispatch(featureActions.reConnectAws());
  }
}
