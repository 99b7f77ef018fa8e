import { currentState } from '#/core/state/store';
import type { RoomComponent, RoomDevice } from '#/hub/pairing/pairing-slice';

/** The groups of devices and headings of the room that this phone is paired with. */
export const roomGroups = ({ pairingRoom } = currentState()) => pairingRoom.info?.room?.devices;

/** A heading of the room and the devices under it. */
export interface Zone {
  key: string;
  name: string;
  devices: RoomComponent[];
}

/**
 * The room's zones for one control, which shows some kinds of device. A device that stands before its group's first
 * heading has no place, and a heading without devices isn't shown.
 */
export const zonesOf = (groups: readonly RoomDevice[] | null | undefined, isShown: (kind: string) => boolean) =>
  (groups ?? [])
    .flatMap(({ components }) => {
      const zones: Zone[] = [];
      for (const component of components ?? []) {
        const { component_type: kind, component_uid: key, name = '' } = component;
        if (kind === 'text') zones.push({ key, name, devices: [] });
        else if (isShown(kind)) zones.at(-1)?.devices.push(component);
      }
      return zones;
    })
    .filter(({ devices }) => devices.length > 0);
