import { call } from 'typed-redux-saga';
import { startTimeOutFunction, stopTimeOutFunction } from '#/core/retry-timers';
import { currentState } from '#/core/state/store';
import { checkPairingRoom } from '#/hub/pairing/pairing-slice';
import { getIpAddress } from '#/platform/device/network';
import { isConnected } from './hub-client';
import { sendCommandWithIp } from './send-command';

const OFFER_EVERY = 15_000;
const OFFERS = 10;

/** What tells a Zazad TV where pictures will come from; the room's last one decides. */
export function getZazadCastingCommand(state = currentState()) {
  const components = (checkPairingRoom(state)?.room?.devices ?? []).flatMap((device) => device.components ?? []);
  const tv = components.findLast(
    ({ component_type, config }) => /^tv$/i.test(component_type) && /^zazad$/i.test(String(config?.remote_layout)),
  );
  return tv && String(tv.config?.casting_command || 'CASTING {{ip}}');
}

/** Offers this device as a source of pictures until the hub accepts it, and again when its address has changed. */
export function* offerCasting(earlierOffers = 0) {
  const command = getZazadCastingCommand();
  if (!command) return;
  const next = earlierOffers + 1;
  const { hub, metaInfo } = currentState();

  if (!hub.castingStatus) {
    if (isConnected() && /\{ip\}/i.test(command)) yield* call(sendCommandWithIp, command);
    if (next > OFFERS) stopTimeOutFunction('requestCasting');
    else startTimeOutFunction('requestCasting', OFFER_EVERY, next);
    return;
  }
  const address = yield* call(getIpAddress);
  if (address === '0.0.0.0') return;
  if (address === metaInfo.ip) return stopTimeOutFunction('requestCasting');
  yield* call(sendCommandWithIp, command, address);
  startTimeOutFunction('requestCasting', OFFER_EVERY, next);
}
