/*
 * Checks the plain functions behind the set-up screens: the order of the rooms, the reading of a
 * code, and what a plan and the state say about the tablet. No screen is drawn; the states are
 * built on INITIAL_STATE and passed in.
 */
import { currentStatus, locations, nextLabel } from './registration';
import { roomsToChoose } from './room-list';
import { accountInCode } from './set-up-code';
import { INITIAL_STATE } from './set-up-slice';

const tablet = (device_uid: string) => ({ device_uid, device_name: 'Device 1', device_type: 'fixed_device' });

// Names that begin with a letter compare as text, so A10 precedes A9, '1' being less than '9'. 12A
// against a number is read as 12, so it precedes 101.
it.each([
  [
    ['9', '101', '12'],
    ['9', '12', '101'],
  ],
  [
    ['A9', 'A10', 'B2'],
    ['A10', 'A9', 'B2'],
  ],
  [
    ['101', '12A'],
    ['12A', '101'],
  ],
])('lists rooms %s as people look for them', (numbers, expected) => {
  const rooms = numbers.map((number) => ({ id: number, number }));
  const listed = roomsToChoose({ property_information: { room_types: [{ name: 'Deluxe', rooms }] } });
  expect(listed.map(({ room }) => room)).toEqual(expected);
  expect(listed[0]?.type).toBe('Deluxe Room');
});

it('never offers a tablet the room that it is in', () => {
  const room_types = [{ name: 'Deluxe', rooms: [{ id: 1, number: '101' }] }];
  // The id is the number 1 and the room_id the string '1'; they must match all the same.
  expect(roomsToChoose({ property_information: { room_types }, room_information: { room_id: '1' } })).toEqual([]);
  expect(roomsToChoose({})).toEqual([{ room: '', type: '-' }]);
});

// The split at '/' puts the id fourth and the secret fifth. Without the secret the result is
// undefined; capitals don't match, so that code counts as foreign.
it.each([
  ['solvera://fixeddevicesetup/000-12/secret', { email: '000-12', password: 'secret' }],
  ['solvera://fixeddevicesetup/000-12', undefined],
  ['solvera://FIXEDDEVICESETUP/000-12/secret', 'none'],
])('reads the code %s', (text, account) => {
  expect(accountInCode(text)).toEqual(account);
});

/**
 * Two of the three devices are tablets, so the next one is Device 3.
 */
const chosen = {
  ...INITIAL_STATE,
  roomSelected: { id: 2, number: '102', type: 'Double Room' },
  roomDevicesPayload: [tablet('a'), tablet('b'), { ...tablet('c'), device_type: 'guest_device' }],
};
const registered = {
  ...chosen,
  mobileSyncPayload: {
    room_information: { room_id: 1, room_number: '101', room_type: 'Suite', device_name: 'Device 4' },
  },
};
const room102 = [
  ['Room Type', 'Double Room'],
  ['Room', '102'],
];

// The last plan has no device_name and its state no record, so the place is left out and the id's
// label stands in on both sides.
it.each([
  [
    'goes to another room',
    { status: 'MOVE' },
    registered,
    {
      from: [
        ['Room Type', 'Suite'],
        ['Room', '101'],
        ['Device 4', 'me'],
      ],
      to: [...room102, ['Device 3', 'me']],
    },
  ],
  [
    'takes a place in another room',
    { status: 'SELECT', device_uid: 'a', device_name: 'Device 1' },
    registered,
    {
      from: [
        ['Room Type', 'Suite'],
        ['Room', '101'],
        ['Device 4', 'me'],
      ],
      to: [...room102, ['Device 1', 'a']],
    },
  ],
  [
    'takes a place as a new tablet',
    { status: 'REPLACE', device_uid: 'a' },
    chosen,
    { from: [['Device ID', 'me']], to: [...room102, ['Device ID', 'a']] },
  ],
] as const)('says where a tablet is and will be that %s', (_, plan, state, expected) => {
  expect(locations(plan, 'me', state)).toEqual(expected);
});

it('counts the tablets of a room for the name of the next one', () => {
  expect(nextLabel(chosen.roomDevicesPayload)).toBe('Device 3');
  expect(nextLabel(null)).toBe('Device 1');
});

it('moves a tablet that somebody has put elsewhere meanwhile', () => {
  expect(currentStatus({ status: 'ADD' }, chosen)).toBe('ADD');
  expect(currentStatus({ status: 'ADD' }, registered)).toBe('MOVE');
  // Only ADD gives way to MOVE.
  expect(currentStatus({ status: 'SELECT' }, registered)).toBe('SELECT');
});
