import type { Id } from '#/core/records';
import { type StaffRecord, sortingRoomNumberCode, sortStaffName } from '#/core/utils/ordering';
import type { TranslationKey } from '#/i18n/translate';

/** What a guest or a member of the staff can look through. */
export interface SearchData {
  /** Each with its number, and who stays there where that is known. */
  roomsData?: readonly string[] | null;
  roomsCodeData?: readonly Id[] | null;
  locationsData?: readonly { id?: Id; name?: string }[] | null;
  staff?: readonly StaffRecord[];
}

export interface SearchEntry {
  /** What its row shows. */
  name: string;
  /** What it can be found by. */
  found: readonly string[];
  /** What the opener gets. */
  answer: readonly unknown[];
  person?: StaffRecord;
}

interface SearchKind {
  placeholder: TranslationKey;
  isCentred?: boolean;
  entries: (data: SearchData) => SearchEntry[];
}

const entry = (name = '', answer: unknown = name): SearchEntry => ({ name, found: [name], answer: [answer] });

const inRoomOrder = (rooms?: readonly Id[] | null) =>
  [...(rooms ?? [])].sort(sortingRoomNumberCode).map((room) => entry(String(room)));

function staffEntry(person: StaffRecord): SearchEntry {
  const { first_name = '', last_name = '', user_id, avatar, status } = person;
  const name = `${first_name} ${last_name}`;
  return { name, found: [first_name, last_name], answer: [name, user_id, avatar, status], person };
}

export const searchKinds: Partial<Record<string, SearchKind>> = {
  text_input_room: {
    placeholder: 'SEARCH_ROOM',
    isCentred: true,
    entries: ({ roomsData }) => inRoomOrder(roomsData),
  },
  pairing_code_table: {
    placeholder: 'SEARCH_ROOM',
    isCentred: true,
    entries: ({ roomsCodeData }) => inRoomOrder(roomsCodeData),
  },
  text_input_location: {
    placeholder: 'SEARCH_LOCATION',
    entries: ({ locationsData }) =>
      (locationsData ?? []).map(({ id, name }) => ({ ...entry(name), answer: [name, id] })),
  },
  text_input_staff: {
    placeholder: 'SEARCH_STAFF',
    entries: ({ staff }) => (sortStaffName(staff) ?? []).map(staffEntry),
  },
};

const LONGEST_QUERY = 100;

/** A query may be a pattern; what is no pattern is looked for as it is written. */
function patternOf(query: string) {
  try {
    return new RegExp(query, 'i');
  } catch {
    return new RegExp(query.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&'), 'i');
  }
}

export function findEntries(entries: readonly SearchEntry[], query: string) {
  const pattern = patternOf(query.trim().slice(0, LONGEST_QUERY));
  return entries.filter(({ found }) => found.some((text) => pattern.test(text)));
}
