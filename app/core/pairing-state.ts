import { currentState } from '#/core/state/store';

export const isCurrentlyPaired = (state = currentState()) => Boolean(state.pairingRoom.info);

/** On an in-room tablet: somebody stays in its room. */
export const isFixedDeviceCheckin = ({ pairingRoom, metaInfo } = currentState()) =>
  Boolean(pairingRoom.info?.room?.checked_in || metaInfo.fixedDeviceInfo?.pairing_status);

/** True when the pass to the room's hub is missing or runs out within the margin. */
export function isIotTokenExpired(marginMinutes = 15, force = false, state = currentState()) {
  const expiry = state.pairingRoom.iot?.message?.expiry;
  return force || !expiry || Date.now() > (expiry - marginMinutes * 60) * 1000;
}
