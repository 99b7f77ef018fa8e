/*
 * Checks how the answers of a form become a request, or which refusal they lead to. The small
 * field records below are spread into forms, and each test runs them through the same function
 * with shared facts, overriding only what the case is about. The clock stands still, because
 * whether a chosen time has gone by depends on the present.
 */
import type { SelectionField } from '#/widgets/form/form-field';
import { type FormFacts, handOffOf } from './hand-off';

const facts: FormFacts = {
  node: { id: 9, tag: '', node_type: 'fulfillment', type: 'GuestServiceNode' },
  signatures: {},
  staffId: 0,
  rooms: [{ id: 345, number: '101' }],
  locations: [{ id: 1, name: 'Pool' }],
};

const wanted = { force_input: true };
const sits = { title: 'Seat', selection_type: 'pick_one' };
const signs = { title: 'Signed', selection_type: 'signature' };
const photo = { path: 'a.jpg', mime: 'image/jpeg' };

beforeEach(() => {
  // Only Date is faked. At 14:25 the time 14:10 has gone by and 18:00 is still to come, whenever
  // the tests run.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-03-05T14:25') });
});
afterEach(() => {
  vi.useRealTimers();
});

test('a request tells every answer in the form’s order, photos before signatures', () => {
  // None of these fields is required, so the empty note doesn't end the reading and the fields
  // after it still count. The signature is at position 1, which is the key that its path is stored
  // under.
  const fields: SelectionField[] = [
    { title: 'When', selection_type: 'pick_time', values: '18:00', auto_reminder: true },
    { ...signs },
    { title: 'Without', selection_type: 'pick_multiple', values: [{ name: 'Nuts', select: true }, { name: 'Fish' }] },
    { ...sits, values: [{ name: 'Window', select: true }, { name: 'Fire' }] },
    { title: 'Note', selection_type: 'text_input', values: '' },
    { title: 'Look', selection_type: 'add_photo', values: [photo, photo] },
    { title: 'Room', selection_type: 'text_input_room', values: '101: Rossi' },
    { title: 'Keep', selection_type: 'add_to_guest_profile', values: [{ name: 'Yes', select: true }, { name: 'No' }] },
  ];
  const { handOff } = handOffOf(fields, { ...facts, signatures: { 1: 'sign.png' }, staffId: 2001 });
  expect(handOff).toMatchObject({
    bodyText: 'When: 18:00\nWithout: Nuts, Seat: Window \nNote: \n',
    room_number: '101',
    location_id: null,
    dataImage: [photo, photo, { path: 'sign.png', mime: 'image/png', type: 'signature' }],
    dataTitle: ['Look', 'Look', 'Signed'],
    autoReminder: [{ title: 'When: 18:00' }],
    addToGuestProfile: true,
    staff_id: 2001,
  });
  // The node's options are made from the whole form, also from fields that add nothing to the
  // text.
  expect(handOff?.sendNodeIdOptions.selection_options).toHaveLength(fields.length);
});

/**
 * Not required, so it can only be refused for its time.
 */
const passed = { selection_type: 'pick_time', values: '14:10' };
const room = { selection_type: 'text_input_room', values: '101' };
const place = { selection_type: 'text_input_location', values: 'Pool' };

// Each row holds a name, the fields, the expected reason (undefined where the form passes) and, if
// needed, facts that replace the shared ones. The last two rows differ in how a missing answer
// acts: an unchosen option lets the reading go on, so the later time is found and outranks it,
// while an empty text ends the reading before the time is seen.
test.each<[string, SelectionField[], string | undefined, Partial<FormFacts>?]>([
  ['nobody', [{ ...wanted, selection_type: 'pick_number', values: 0 }], 'required'],
  ['no to the newsletter', [{ ...wanted, ...sits, values: [{ name: 'Yes' }], value: false }], undefined],
  [
    'no seat, though it is signed',
    [
      { ...wanted, ...sits, values: [{ name: 'A' }] },
      { ...wanted, ...signs },
    ],
    'required',
    { signatures: { 1: 'a' } },
  ],
  ['a seat in a house without seats', [{ ...wanted, ...sits, values: [] }], undefined],
  ['an unknown room', [{ ...wanted, ...room, values: '7' }], 'required'],
  ['a place that can’t be looked up', [{ ...wanted, ...place }], undefined, { locations: null }],
  ['a room and a place', [room, place], 'place'],
  ['half an e-mail', [{ ...wanted, selection_type: 'email_input', values: 'elena@' }], 'required'],
  ['nobody of the staff', [{ ...wanted, selection_type: 'text_input_staff', values: '' }], 'required'],
  [
    'somebody of the staff',
    [{ ...wanted, selection_type: 'text_input_staff', values: '' }],
    undefined,
    { defaultStaff: 'Samir' },
  ],
  ['no seat and a time gone by', [{ ...wanted, ...sits, values: [{ name: 'A' }] }, passed], 'time'],
  ['a time gone by after an empty text', [{ ...wanted, selection_type: 'text_input', values: '' }, passed], 'required'],
])('a request for %s: %o → %s', (_what, fields, refusal, more = {}) => {
  expect(handOffOf(fields, { ...facts, ...more }).refusal?.reason).toBe(refusal);
});

test('whoever is refused hears where the first fault lies', () => {
  const note = { selection_type: 'text_input', values: 'Now' };
  const seat = { ...wanted, ...sits, values: [{ name: 'A' }] };
  const positionIn = (...fields: SelectionField[]) => handOffOf(fields, facts).refusal?.position;
  // Both seats lack an answer; the first one's position is kept.
  expect(positionIn(note, seat, seat)).toBe(1);
  // The seat at 0 is missing too, but a time gone by takes precedence, so its position is told.
  expect(positionIn(seat, note, passed)).toBe(2);
  // Room and place are each valid alone. Together they are refused, and the position is that of
  // the place.
  expect(positionIn(room, note, place)).toBe(2);
});

test('of two places with one name the chosen one is told', () => {
  // Both places would match by name, and the first would win; the id kept with the field decides
  // instead.
  const locations = [1, 2].map((id) => ({ id, name: 'Pool' }));
  expect(handOffOf([{ ...place, valueId: 2 }], { ...facts, locations }).handOff?.location_id).toBe(2);
});
