import { metaInfoActions } from '#/core/meta-info-slice';
import { getStore } from '#/core/state/store';
import { getIpAddress } from '#/platform/device/network';
import { hubActions } from './hub-slice';

/** Asks the room's hub for something: `sendCommand('DIM', 'light-5', 128)`. */
export const sendCommand = (...words: (string | number)[]) =>
  getStore()?.dispatch(hubActions.requestSendMsgToHub(words.join(' ')));

const PLACEHOLDER = /\{\{ip\}\}|\{ip\}/gi;

/** Sends a command with the address that a TV casts from: the given one, or this device's own. */
export async function sendCommandWithIp(command = '', address = '') {
  const dispatch = getStore()?.dispatch;
  if (!command || !dispatch) return;
  dispatch(hubActions.resetCasting());
  const ip = address || (await getIpAddress().catch(() => ''));
  if (!ip || ip === '0.0.0.0') return;
  dispatch(hubActions.requestSendMsgToHub(command.replace(PLACEHOLDER, ip)));
  dispatch(metaInfoActions.setIp(ip));
}
