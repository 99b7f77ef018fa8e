import { config } from '#/core/config';
import { currentState } from '#/core/state/store';
import { existLanguage } from '#/i18n/exist-language';
import { translate } from '#/i18n/translate';

interface RoomWord {
  language?: string;
  room_text?: string;
}

const callsThemRooms = ['Ulbrook Resort', 'Ulbrook Dev'];

/** The hotel's own word for a room in the current language; some call them villas or suites. */
export function roomText(withFallback = false, state = currentState()) {
  if (callsThemRooms.includes(config.brand)) return translate('ROOM');
  const words = state.property.presets?.app_home_room_text;
  if (!Array.isArray(words)) return withFallback ? translate('ROOM') : '';
  const wordIn = (code: string) =>
    (words as RoomWord[]).find(({ language }) => language?.toLowerCase() === code.toLowerCase())?.room_text;
  return wordIn(existLanguage(state)) || wordIn('en') || '';
}

export const roomTextFixedDeviceSetup = (state = currentState()) => roomText(true, state);

/** Of the room that this tablet is registered to; until it has reported to its hotel, the one that was chosen for it. */
export const registeredRoomNumber = ({ fixDevice, metaInfo } = currentState()) =>
  metaInfo.fixedDeviceInfo?.room_number || metaInfo.fixedDeviceRoomNumber || fixDevice.roomSelected?.number || '';

/** Of the room that this device is paired with, else of the one that it is registered to. */
export const roomNumber = (state = currentState()) =>
  state.pairingRoom.info?.room?.number || registeredRoomNumber(state);
