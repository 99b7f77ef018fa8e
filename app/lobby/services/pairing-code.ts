import { currentState } from '#/core/state/store';
import { translate } from '#/i18n/translate';

/**
 * The code that pairs further phones with the guest's room; empty without a room. It is never stored: after a start
 * without a network, words stand for it until it comes.
 */
export function pairingCode({ pairingRoom } = currentState()) {
  const stay = pairingRoom.info?.room?.checked_in;
  return stay ? (stay.pairing_code ?? translate('PAIRING_CODE_TO_COME')) : '';
}

/** The hotel's texts say where the code belongs. */
export const fillPairingCode = (text = '', code = '') => text.replace(/\{\{pairingCode\}\}/gi, () => code);
