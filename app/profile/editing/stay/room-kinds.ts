import type { Loyalty } from '#/account/account-records';
import { fieldOf } from '#/core/presets';
import { type Option, optionsOf } from './options';

/** What a guest can prefer of a room: the brand's list, and the field of the guest's record. */
const KINDS = {
  bed_type: { list: 'bed_type_list', field: 'bed_type' },
  room_type: { list: 'room_type_list', field: 'room_type' },
  floor_location: { list: 'floor_location_list', field: 'floor_location' },
  pillow: { list: 'pillow_list', field: 'pillow_type' },
} as const;

export const NO_PREFERENCE = 'no_preference';

export interface RoomKind {
  code: string;
  title: string;
  data: unknown;
  /** Nothing where the guest has no preference, or one that the brand doesn't offer any more. */
  chosen?: Option;
}

export const isShown = (code: string, included: unknown) => fieldOf(included, code) === true;

/** The kinds that the brand offers, each with the guest's choice. */
export const roomKinds = (brand: unknown, included: unknown, loyalty?: Loyalty): RoomKind[] =>
  Object.entries(KINDS).flatMap(([code, { list, field }]) => {
    const offered = fieldOf(brand, list);
    if (!offered || !isShown(code, included)) return [];
    return {
      code,
      title: String(fieldOf(offered, 'title') ?? ''),
      data: fieldOf(offered, 'data'),
      chosen: optionsOf(offered).find((option) => option.code === loyalty?.[field]),
    };
  });

/** The code of the row that stands for what the guest's record says; nothing while it says nothing at all. */
export function chosenCode(kind: string, loyalty?: Loyalty) {
  if (!loyalty) return undefined;
  const field = kind in KINDS ? KINDS[kind as keyof typeof KINDS].field : kind;
  return String(loyalty[field] || NO_PREFERENCE);
}
