/*
 * Checks which nodes of a menu a person gets to see, by role, pairing, room type and hours, first
 * one filter at a time and then through the two functions that combine them. Two states are
 * shared, a visitor's and one paired with a suite; tests that need an account or a time zone build
 * their own. The clock is faked for the hours alone and put back after each test.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { stateWith } from '#/core/utils/test-state';
import {
  filterRowsByRoomTypes,
  filterRowsByVisibilities,
  getFilteredLeftMenuChildren,
  getFilteredLobbyRowsAndPromoPayload,
} from './lobby-filters';
import { filterRowsByTimeBased } from './open-hours';

/**
 * Has display_on set for all unless a test overrides it, so that a node drops out only for the
 * reason under test.
 */
const node = (fields: Partial<GuestServiceNode> = {}): GuestServiceNode => ({
  id: 1,
  tag: '',
  node_type: 'lobby_row',
  display_on: { _all: '1' },
  ...fields,
});
const visitor = stateWith({});
const inSuite = stateWith({ pairingRoom: { info: { room: { room_type: '12' } } } });

afterEach(() => vi.useRealTimers());

// The columns are flags, paired, role and shown. The staff flag is read before _all, so a person
// without a role doesn't see the sixth; the visitor flag isn't read at all, so the fifth stays
// hidden.
it.each<[GuestServiceNode['visibilities'], unknown, string | undefined, boolean]>([
  [undefined, false, undefined, true],
  [{ connected: '1', disconnected: '1' }, true, undefined, true],
  [{ connected: '1', disconnected: '1' }, false, undefined, true],
  [{ disconnected: '1' }, true, undefined, false],
  [{ visitor: '1' }, false, undefined, false],
  [{ staff: '1', _all: '1' }, true, undefined, false],
  [{ staff: '1' }, true, 'guest', false],
  [{ staff: '1' }, false, 'frontdesk', true],
])('shows what is for %j, paired %s, to %s: %s', (visibilities, isPaired, role, isShown) => {
  expect(filterRowsByVisibilities({ visibilities }, isPaired, role)).toBe(isShown);
});

it('keeps a node in the rooms that it is for, and everywhere without a room', () => {
  const { info } = inSuite.pairingRoom;
  // The default applies to undefined only, so the null in the fourth case does mean no room.
  const kept = (types: GuestServiceNode['room_types'], room = info, skips = false) =>
    filterRowsByRoomTypes({ room_types: types }, room, skips);
  expect([
    kept({ _all: '1' }),
    kept({ 12: '1' }),
    kept({}),
    kept({ 13: '1' }, null),
    kept({ 13: '1' }, info, true),
  ]).toEqual(Array(5).fill(true));
  expect(kept({ 13: '1' })).toBe(false);
});

it.each<[string, Partial<GuestServiceNode>, boolean]>([
  // 2 January 2027 is a Saturday; in Auckland it is Sunday by then.
  ['without hours', {}, true],
  ['on the hotel’s Sundays', { weekday_frequency: [0] }, true],
  ['on the hotel’s Saturdays', { weekday_frequency: [6] }, false],
  ['in the evening', { start_time: '2020-01-01T18:00:00Z', end_time: '2020-01-01T23:00:00Z' }, true],
  [
    'over midnight',
    { start_time: '2020-01-01T21:00:00Z', end_time: '2020-01-01T02:00:00Z', weekday_frequency: [6] },
    true,
  ],
  [
    'over the midnight before',
    { start_time: '2020-01-01T23:00:00Z', end_time: '2020-01-01T22:30:00Z', weekday_frequency: [5] },
    true,
  ],
  ['next week', { start_date: '2027-01-05', end_date: '2027-01-09' }, false],
])('knows what is open %s', (_, hours, isOpen) => {
  // It is 22:00 UTC on Saturday. Hours from 21:00 to 02:00 began that day, hence 6; those from
  // 23:00 to 22:30 began on Friday and still run, hence 5.
  vi.useFakeTimers({ now: new Date('2027-01-02T22:00:00Z') });
  const hotel = stateWith({ property: { info: { id: 1, full_time_zone: 'Pacific/Auckland' } } });
  expect(filterRowsByTimeBased(hours, hotel)).toBe(isOpen);
});

it('splits a menu into rows and the last promotions', () => {
  const hidden = node({ id: 3, display_on: {} });
  const children = [
    node({ id: 2, children: [node({ id: 4 }), hidden] }),
    hidden,
    node({ id: 5, node_type: 'list', tag: 'promotions_ver2' }),
    node({ id: 6, node_type: 'list', tag: 'promotions_ver3' }),
    node({ id: 7, node_type: 'group_chat', visibilities: { staff: '1' } }),
  ];
  const split = (state = visitor) => getFilteredLobbyRowsAndPromoPayload([node({ children })], false, state);
  // Both 5 and 6 are promotions; each one found replaces the one before, so 6 is left.
  expect(split().promoPayload).toMatchObject({ id: 6 });
  expect(split().lobbyRows).toMatchObject([{ id: 2, filteredChildren: [{ id: 4 }] }]);
  // An account without a role counts as staff, which adds the group chat to the one row.
  expect(split(stateWith({ account: { info: { id: 1 } } })).lobbyRows).toHaveLength(2);
  expect(getFilteredLobbyRowsAndPromoPayload([])).toEqual({ lobbyRows: [], promoPayload: [] });
});

it('offers the bill and the TV remote where the hotel has them', () => {
  const leadsTo = (id: number, node_tag: string) => node({ id, data: { action: { data: { node_tag } } } });
  const left_menu = node({
    tag: 'left_menu',
    children: [leadsTo(1, 'viewfolio'), leadsTo(2, 'tvremote'), node({ id: 3 })],
  });
  const ids = (presets?: object) =>
    getFilteredLeftMenuChildren({ children: [left_menu] }, presets as never, false, visitor).map(({ id }) => id);
  expect(ids()).toEqual([3]);
  expect(ids({ pmsconfig_no_pms: 'false', app_feature_enable_tv_remote: 'false' })).toEqual([1, 2, 3]);
  expect(ids({ pmsconfig_no_pms: 'true' })).toEqual([3]);
});
