import { currentState } from '#/core/store';

/** The code that pairs further phones with the guest's room; empty without a room. */
export const pairingCode = ({ pairingRoom } = currentState()) => pairingRoom.info?.room?.checked_in?.pairing_code ?? '';

/** The hotel's texts say where the code belongs. */
export const fillPairingCode = (text = '', code = '') => text.replace(/\{\{pairingCode\}\}/gi, () => code);
