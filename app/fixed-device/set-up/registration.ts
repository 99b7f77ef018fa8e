import { existLanguage } from '#/i18n/exist-language';
import { type TranslationKey, translate } from '#/i18n/translate';
import { roomTextFixedDeviceSetup } from '../room-text';
import type { Fact } from './SetUpPage';
import type { ChosenRoom, RoomDevice, SetUpState } from './set-up-slice';

/**
 * What becomes of the tablet: it is new in a room, moves to another one, takes the place of a device there, or does both of
 * these at once.
 */
export type SetUpStatus = 'ADD' | 'MOVE' | 'REPLACE' | 'SELECT';

export interface SetUpPlan {
  status?: SetUpStatus;
  /** The device whose place it takes. */
  device_uid?: string;
  device_name?: string;
}

export const isTablet = ({ device_type }: RoomDevice) => device_type === 'fixed_device';

export const nextLabel = (devices: readonly RoomDevice[] | null) =>
  `${translate('DEVICE')} ${(devices ?? []).filter(isTablet).length + 1}`;

/** Where somebody else has registered the tablet meanwhile, it can only be moved. */
export function currentStatus({ status = 'ADD' }: SetUpPlan, { mobileSyncPayload, roomSelected }: SetUpState) {
  const roomId = mobileSyncPayload?.room_information?.room_id;
  const isElsewhere = roomId && String(roomId) !== String(roomSelected?.id);
  return status === 'ADD' && isElsewhere ? 'MOVE' : status;
}

const inEnglish = (text: string, key: TranslationKey) => (existLanguage() === 'en' ? text : translate(key));

export const roomFacts = ({ type, number }: ChosenRoom): Fact[] => [
  // "Villa Type", where the hotel calls its rooms villas.
  [inEnglish(`${roomTextFixedDeviceSetup()} Type`, 'ROOM_TYPE'), type ?? ''],
  [roomTextFixedDeviceSetup(), number ?? ''],
];

/** Where the tablet is, and where it will be. */
export function locations(plan: SetUpPlan, uid: string, state: SetUpState): { from: Fact[]; to: Fact[] } {
  const { room_type: type, room_number: number, device_name } = state.mobileSyncPayload?.room_information ?? {};
  const isReplacing = plan.status === 'REPLACE';
  const idLabel = inEnglish('Device ID', 'DEVICE_UID');
  const place = roomFacts({ type, number });
  const label = plan.device_name || (isReplacing ? idLabel : nextLabel(state.roomDevicesPayload));
  return {
    from: [...(isReplacing && !type ? [] : place), [device_name || idLabel, uid]],
    to: [...roomFacts(state.roomSelected ?? {}), [label, plan.device_uid || uid]],
  };
}
