/*
 * Checks what each kind of search finds, in which order, and what a chosen entry answers. `search`
 * joins the two steps: the kind builds entries from the data, then `findEntries` filters them.
 */
import { findEntries, type SearchData, searchKinds } from './search-lists';

const data: SearchData = {
  roomsData: ['101: Silva, Ana', '2', '12 (sea view)'],
  roomsCodeData: [101, 2, 12],
  locationsData: [{ name: 'Lab' }, { name: 'Pool' }, { name: 'ABC' }],
  staff: [
    { user_id: 7, first_name: 'Mia', last_name: 'Berg', avatar: 'mia.png', status: 'online' },
    { user_id: 8, first_name: 'Leo', last_name: 'Marsh', status: 'away' },
  ],
};

const search = (type: string, query: string) => findEntries(searchKinds[type]?.entries(data) ?? [], query);

// Names are joined so that their order is tested too. "(sea" is no valid pattern and is looked for
// as written; " 1 " is trimmed and finds 12 and 101, but not 2.
it.each([
  ['text_input_room', '', '2|12 (sea view)|101: Silva, Ana'],
  ['text_input_room', 'silva', '101: Silva, Ana'],
  ['text_input_room', '(sea', '12 (sea view)'],
  ['pairing_code_table', ' 1 ', '12|101'],
  ['text_input_location', 'ab', 'Lab|ABC'],
  ['text_input_location', '   ', 'Lab|Pool|ABC'],
  ['text_input_staff', '', '--- Unassigned --- |Leo Marsh|Mia Berg'],
  ['text_input_staff', 'berg', 'Mia Berg'],
  ['anything_else', '', ''],
])('%s: "%s" finds %s', (type, query, names) => {
  expect(
    search(type, query)
      .map(({ name }) => name)
      .join('|'),
  ).toBe(names);
});

it('answers a room by its text, and a person with who that is', () => {
  expect(search('pairing_code_table', '101')[0]?.answer).toEqual(['101']);
  expect(search('text_input_staff', 'mia')[0]?.answer).toEqual(['Mia Berg', 7, 'mia.png', 'online']);
});
