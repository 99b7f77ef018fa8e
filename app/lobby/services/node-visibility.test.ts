/*
 * Checks when `filterOut` hides a lobby node, and how quickly a large menu passes through it.
 * Three tables feed it: the first varies device, person and room, the second the clock, the third
 * the feature that a node leads to. Their nodes start from one that nothing hides and override a
 * few fields, so the overrides and the state decide the outcome. The tables say whether a node is
 * shown while `filterOut` says whether it is hidden, hence the negated expectations. The last test
 * times `separateNodes` and `visibleChildren` together.
 */
import type { Presets } from '#/core/records';
import { type GuestServiceNode, separateNodes } from '#/core/service-tree';
import type { RootState } from '#/core/state/root';
import { stateWith } from '#/core/utils/test-state';
import { filterOut, visibleChildren } from './node-visibility';

/**
 * `_all` settles display, visibility and room type at once. As `membership_tiers` it still asks
 * for a loyalty record that isn't empty, so `signedIn` fails where `gold` passes.
 */
const everywhere = { _all: '1' } as const;

/**
 * The overrides are spread last, so an explicit `undefined` removes a default: `{ display_on:
 * undefined }` gives a node without a channel, which is hidden.
 */
const nodeWith = (fields: Partial<GuestServiceNode> = {}): GuestServiceNode => ({
  id: 1,
  tag: '',
  node_type: 'lobby_row',
  display_on: everywhere,
  visibilities: everywhere,
  room_types: everywhere,
  ...fields,
});

const guest = stateWith({});
/**
 * A device type other than `guest_device` makes `filterDisplayOn` look at `fixed_app` instead of
 * `downloadable_app`.
 */
const tablet = stateWith({ metaInfo: { deviceType: 'fixed_device' } });
/**
 * The room type must match a key of `room_types` exactly: `Suite: '1'` shows the node here, and
 * `Double: '1'` hides it.
 */
const paired = stateWith({ pairingRoom: { info: { room: { room_type: 'Suite' } } } });
const person = (info: object) => stateWith({ account: { info: { id: 1, ...info } } });
const signedIn = person({});
const gold = person({ user_loyalty: { loyal_level: 'Gold' } });
/**
 * The role's `type_id` and the property's id are both 12, which ties the role to the current
 * hotel.
 */
const staff = stateWith({
  account: { info: { id: 1, roles: [{ name: 'frontdesk', type: 'Property', type_id: 12 }] } },
  property: { info: { id: 12 } },
});

// Without this, the clock set by a time case would stay in force for the tests after it.
afterEach(() => vi.useRealTimers());

// Named audiences add up: `visitor` with `signed_in` asks for somebody signed out and signed in,
// so nobody sees that node. A channel counts only while `ios` and `android` are both '0'; with
// `ios: '1'`, `downloadable_app: '1'` no longer helps an Android phone. A platform's own flag
// needs no channel, which is why the tablet passes with `fixed_app: '0'`. Room types are compared
// only once a room is paired.
it.each<[string, Partial<GuestServiceNode>, RootState, boolean]>([
  // The browser of the tests counts as Android.
  ['without a channel', { display_on: undefined }, guest, false],
  [
    'for phones of any kind, on a phone',
    { display_on: { downloadable_app: '1', ios: '0', android: '0' } },
    guest,
    true,
  ],
  [
    'for phones of any kind, on a tablet',
    { display_on: { downloadable_app: '1', ios: '0', android: '0' } },
    tablet,
    false,
  ],
  ['for another platform', { display_on: { downloadable_app: '1', ios: '1', android: '0' } }, guest, false],
  ['for this platform, whatever the device', { display_on: { fixed_app: '0', android: '1' } }, tablet, true],
  ['without visibilities', { visibilities: undefined }, guest, true],
  ['for staff', { visibilities: { staff: '1' } }, signedIn, false],
  ['for staff', { visibilities: { staff: '1' } }, staff, true],
  ['for visitors', { visibilities: { visitor: '1' } }, guest, true],
  ['for visitors', { visibilities: { visitor: '1' } }, signedIn, false],
  ['for visitors who are signed in', { visibilities: { visitor: '1', signed_in: '1' } }, signedIn, false],
  ['for a room', { visibilities: { connected: '1' } }, guest, false],
  ['for a room', { visibilities: { connected: '1' } }, paired, true],
  ['before pairing', { visibilities: { disconnected: '1' } }, paired, false],
  ['for members', { visibilities: { member: '1' } }, guest, false],
  ['for members', { visibilities: { member: '1' } }, signedIn, true],
  ['for members of any tier', { visibilities: { member: '1' }, membership_tiers: everywhere }, signedIn, false],
  ['for members of any tier', { visibilities: { member: '1' }, membership_tiers: everywhere }, gold, true],
  ['for another tier', { visibilities: { member: '1' }, membership_tiers: { Silver: '1' } }, gold, false],
  ['for this tier', { visibilities: { member: '1' }, membership_tiers: { Gold: '1' } }, gold, true],
  ['for another room type', { room_types: { _all: '0', Double: '1' } }, paired, false],
  ['for this room type', { room_types: { _all: '0', Suite: '1' } }, paired, true],
  ['for another room type, without a room', { room_types: { _all: '0', Double: '1' } }, guest, true],
])('a node %s: %o', (_, fields, state, isShown) => {
  expect(filterOut(nodeWith(fields), undefined, state)).toBe(!isShown);
});

/**
 * Daily hours use just the UTC time of day, so the date written here has no effect: 22:00 becomes
 * minute 1320 on whatever day the test runs.
 */
const at = (time: string) => `2027-03-01T${time}:00Z`;

// 5 March 2027 is a Friday
it.each<[string, Partial<GuestServiceNode>, string, boolean]>([
  [
    'from 22:00 to 06:00 on Fridays',
    { start_time: at('22:00'), end_time: at('06:00'), weekday_frequency: [5] },
    '2027-03-05T23:59:40Z',
    true,
  ],
  [
    'from 22:00 to 06:00 on Fridays',
    { start_time: at('22:00'), end_time: at('06:00'), weekday_frequency: [5] },
    '2027-03-06T05:00:00Z',
    true,
  ],
  [
    'from 22:00 to 06:00 on Fridays',
    { start_time: at('22:00'), end_time: at('06:00'), weekday_frequency: [5] },
    '2027-03-05T05:00:00Z',
    false,
  ],
  [
    'from 23:00 to 05:00 the next day',
    { start_time: at('23:00'), end_time: '2027-03-02T05:00:00Z' },
    '2027-03-05T01:00:00Z',
    true,
  ],
  [
    'from 23:00 to 05:00 the next day',
    { start_time: at('23:00'), end_time: '2027-03-02T05:00:00Z' },
    '2027-03-05T12:00:00Z',
    false,
  ],
  ['from 09:00', { start_time: at('09:00') }, '2027-03-05T01:00:00Z', true],
  ['from 09:00 on Fridays', { start_time: at('09:00'), weekday_frequency: [5] }, '2027-03-05T08:00:00Z', false],
  ['from 09:00 on Fridays', { start_time: at('09:00'), weekday_frequency: [5] }, '2027-03-05T23:00:00Z', true],
  ['at weekends', { weekday_frequency: [0, 6] }, '2027-03-05T12:00:00Z', false],
  ['at weekends, as a category', { weekday_frequency: [0, 6], tag: 'category_list' }, '2027-03-05T12:00:00Z', true],
  ['in February', { start_date: '2027-02-01', end_date: '2027-02-28' }, '2027-03-05T12:00:00Z', false],
  [
    'in February, as a link',
    { start_date: '2027-02-01', end_date: '2027-02-28', data: { kind: 'url' } },
    '2027-03-05T12:00:00Z',
    true,
  ],
  ['with dates that nobody can read', { start_date: 'soon', end_date: 'later' }, '2027-03-05T12:00:00Z', true],
])('a node %s, %o at %s', (_, fields, now, isShown) => {
  // The clock must be set before `filterOut` runs, because the hours and dates are compared with a
  // `new Date()` made inside that call.
  vi.useFakeTimers({ now: new Date(now) });
  // For 22:00 to 06:00 on Fridays, start is 1320 and end is 360, so the hours cross midnight.
  // Saturday 05:00 is minute 300, within the end, and its previous day is (6 + 6) % 7 = 5, a
  // listed Friday: open. Friday 05:00 falls back on Thursday, 4, which isn't listed: closed.
  expect(filterOut(nodeWith(fields), undefined, guest)).toBe(!isShown);
});

/**
 * The node's own tag stays empty, so the feature is found through the action's `node_tag` alone.
 */
const leadingTo = (node_tag: string, fields = {}) => nodeWith({ data: { action: { data: { node_tag } } }, ...fields });
/**
 * The key feature reads its presets from the state, not from the argument of `filterOut`. A
 * `property` inside `state` would replace these presets as a whole.
 */
const withKeys = (presets: object, state = {}) =>
  stateWith({ property: { presets: { app_feature_enable_mobile_key: '1', ...presets } }, ...state });
const reserved = { account: { info: { id: 1, reservation: { booking_id: 7 } } } };

// Key cases still pass `{}` as presets, since a missing argument skips the feature checks
// altogether, as the second bill case shows. With `remote_key`, a reservation and a paired room
// are both required; an empty `info` object is enough to count as paired.
it.each<[string, GuestServiceNode, Presets | undefined, RootState, boolean]>([
  ['the bill of a hotel that keeps none', leadingTo('viewfolio'), { pmsconfig_no_pms: 'true' }, guest, false],
  ['the same where no presets are known', leadingTo('viewfolio'), undefined, guest, true],
  ['a remote that is switched off', leadingTo('tvremote'), { app_feature_enable_tv_remote: 'false' }, guest, false],
  ['a remote', leadingTo('tvremote'), {}, guest, true],
  ['no events', leadingTo('itinerary_ivvy'), {}, guest, false],
  ['events', leadingTo('itinerary_ivvy'), {}, stateWith({ spaBooker: { spaIvvyPayload: [{}] } }), true],
  ['parking without a reservation', leadingTo('parking_access'), {}, guest, false],
  ['a key where there are none', leadingTo('mobile_key'), {}, guest, false],
  ['a key', leadingTo('mobile_key'), {}, withKeys({}), true],
  [
    'a code for the door without a room',
    leadingTo('mobile_key'),
    {},
    withKeys({ app_feature_mobile_key: 'remote_key' }, reserved),
    false,
  ],
  [
    'a code for the door',
    leadingTo('mobile_key'),
    {},
    withKeys({ app_feature_mobile_key: 'remote_key' }, { ...reserved, pairingRoom: { info: {} } }),
    true,
  ],
])('a node that leads to %s', (_, node, presets, state, isShown) => {
  expect(filterOut(node, presets, state)).toBe(!isShown);
});

it('splits and filters a menu of 5,000 nodes at once', () => {
  // 50 rows with 99 children each make 5,000 nodes. Row r takes id 100r + 1 and its children 100r
  // + 2 to 100r + 100, so ids don't collide; the root added below has 0.
  const children = Array.from({ length: 50 }, (_, row) =>
    nodeWith({
      id: row * 100 + 1,
      children: Array.from({ length: 99 }, (__, child) =>
        nodeWith({
          id: row * 100 + child + 2,
          start_time: at('09:00'),
          end_time: at('17:00'),
          visibilities: { visitor: '1' },
        }),
      ),
    }),
  );
  const tree = [nodeWith({ id: 0, children })];
  const run = () => {
    const start = performance.now();
    const { lobby } = separateNodes({ tree, timestamp: 1 });
    const rows = visibleChildren(lobby, {}, guest);
    // The results are dropped because the children's hours make them depend on the real time of
    // day; the call is here for its cost.
    for (const row of rows) visibleChildren(row, {}, guest);
    // Guards against a run that is fast merely because the rows were lost on the way.
    expect(rows).toHaveLength(50);
    return performance.now() - start;
  };
  // The fastest of ten runs is the one least disturbed by warm-up, garbage collection or a busy
  // machine.
  const fastest = Math.min(...Array.from({ length: 10 }, run));
  expect(fastest).toBeLessThan(50);
});
