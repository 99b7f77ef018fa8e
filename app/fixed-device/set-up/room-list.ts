import type { Id } from '#/core/records';
import type { TabletRecord } from './set-up-slice';

export interface RoomEntry {
  id?: Id;
  /** Its number; empty for an entry that stands for no room. */
  room: string;
  type: string;
}

const NO_ROOM: RoomEntry = { room: '', type: '-' };

const isText = (number: string) => Number.isNaN(Number(number));

/** 9 comes before 12A and 101; names without any number go by their letters. */
function compare({ room: a }: RoomEntry, { room: b }: RoomEntry) {
  if (isText(a) && isText(b)) return a < b ? -1 : Number(a > b);
  return Number.parseInt(a, 10) - Number.parseInt(b, 10) || 0;
}

/** The hotel's rooms in which the tablet could stand: all but the one where it is now. */
export function roomsToChoose({ property_information, room_information }: TabletRecord): RoomEntry[] {
  const types = property_information?.room_types;
  if (!types) return [NO_ROOM];
  return types
    .flatMap(({ name, rooms = [] }) =>
      rooms.map(({ id, number }) => ({ id, room: String(number), type: `${name} Room` })),
    )
    .sort(compare)
    .filter(({ id }) => String(id) !== String(room_information?.room_id));
}
