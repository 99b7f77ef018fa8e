/*
 * Makes the room field out of placeField: the guest searches the rooms by name, and the field
 * counts as filled only while its text is one of roomsData.
 */
import { placeField } from '../place-field';

/**
 * No rooms gives false, and one "12a" among numbers does too, so the letter keyboard stays.
 */
const isNumeric = (rooms: readonly string[]) => rooms.length > 0 && !rooms.some((room) => /[a-z]/i.test(room));

export const room = placeField(
  ({ roomsData }) => ({
    type: 'text_input_room',
    roomsData,
    keyboardType: isNumeric(roomsData ?? []) ? 'number-pad' : 'default',
  }),
  ({ values }, _chosen, { roomsData }) => roomsData?.includes(String(values)) ?? false,
);
