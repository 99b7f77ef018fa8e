/*
 * Checks what a tap on a service node sets off, by recording it as a list of events. The helper
 * tap builds a state, installs a fake navigator and a fake store, runs executeNodeType and returns
 * routes, sheets, action types and browser openings in the order in which they came. The fakes are
 * global, so tap removes them before it returns, and calls have to be awaited one after another.
 * Most cases compare the whole list, so an additional or reordered event fails them too.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import { NavigatorReference } from '#/navigation/navigation-service';
import { executeNodeType } from './execute-node';
import type { NodeCall } from './node-call';
import { getZonesScenes } from './room-devices';

type Changes = Parameters<typeof stateWith>[0];

/**
 * display_on is filled in because a node with an empty one counts as hidden, which a category case
 * below relies on. The given fields come last and replace the defaults.
 */
const node = (fields: Partial<GuestServiceNode>): GuestServiceNode => ({
  id: 1,
  tag: '',
  node_type: 'action',
  display_on: { _all: '1' },
  ...fields,
});
/**
 * As more is spread last, a data field in it would replace the whole action.
 */
const action = (action_type: string, data: object, more: Partial<GuestServiceNode> = {}) =>
  node({ data: { action: { action_type, data } }, ...more });

/** Taps the node and tells what happened: routes, sheets, actions for the workers, links and alerts. */
async function tap(tapped: GuestServiceNode, changes: Changes = {}, call: Partial<NodeCall> = {}) {
  const events: unknown[] = [];
  // A sheet is recorded when its name is set; openDrawer stays empty, or one sheet would give two
  // events.
  const sheet = {
    setParams: ({ drawerName }: { drawerName: string }) => events.push(`sheet ${drawerName}`),
    openDrawer: () => {},
  };
  const root = {
    isReady: () => true,
    // A nested route names its goal in params.screen, which wins over the outer name. A route with
    // an address is recorded as an array instead: the outer name, the address and, if there is
    // one, the address to share. The params must be an object, since they are taken apart at once.
    dispatch({ payload: { name, params } }: { payload: { name: string; params: Record<string, string | undefined> } }) {
      const { screen = name, url, sharedUrl } = params;
      events.push(url ? [name, url, sharedUrl].filter(Boolean) : screen);
    },
    getParent: () => sheet,
    reset: () => events.push('home'),
  };
  const release = NavigatorReference(root as never);
  const state = stateWith(changes);
  // No reducer runs: an action leaves only its type in the list, and the state stays the same
  // throughout the tap.
  setMockStore({
    getState: () => state,
    dispatch: ({ type }: { type: string }) => events.push(type),
  } as never);
  // window.open returns null when the browser blocks it, so the fake returns an object to stand
  // for success.
  const openWindow = vi.spyOn(window, 'open').mockImplementation((url) => {
    events.push(['browser', String(url)]);
    return {} as Window;
  });
  executeNodeType({ node: tapped, ...call });
  // Two turns of the microtask queue let work behind resolved promises add its events before the
  // fakes go.
  await Promise.resolve();
  await Promise.resolve();
  openWindow.mockRestore();
  release();
  setMockStore(undefined);
  return events;
}

/**
 * Called without arguments it still means a paired room, just one with nothing to control. Only a
 * state without pairingRoom leads to PairToRoomModal in the cases below.
 */
const room = (components: object[] = [], presets = {}) =>
  ({ pairingRoom: { info: { room: { devices: [{ components }], presets } } } }) as Changes;
/**
 * Signed in. The token is the one expected in the address of the hotel's own store further down.
 */
const guest: Changes = { account: { info: { id: 7, reservation: {} }, token: 'secret' } };
/**
 * Hangs the nodes under a lobby root, where navigate_to can find them by id.
 */
const menu = (...children: GuestServiceNode[]): Changes => ({
  property: { info: { id: 12 }, guestServices: { lobby: node({ id: 'root', children }) } },
});
const tv = (component_uid: string) => ({ component_uid, component_type: 'tv', name: component_uid });

describe('a tap on', () => {
  // Each case gives a name, the node, the changes to the state, the exact events and, where
  // needed, more fields for the call. An empty list means that the tap must do nothing.
  it.each<[string, GuestServiceNode, Changes, unknown[], Partial<NodeCall>?]>([
    ['a page', node({ node_type: 'full_page' }), {}, ['FullPage']],
    ['a page of the brand', node({ node_type: 'full_page' }), {}, ['BrandFullPage'], { isBrandLobby: true }],
    [
      'a page on a map',
      node({ node_type: 'full_page' }),
      {},
      ['TopFullPage'],
      { parentNode: { node_type: 'interactive_map' } },
    ],
    ['a list', node({ node_type: 'list' }), {}, ['ListNode']],
    [
      'a list in the left menu',
      node({ node_type: 'list' }),
      {},
      ['TopListNode'],
      { childStack: true, isBrandLobby: true },
    ],
    ['the remote without a room', node({ tag: 'tvremote' }), {}, ['PairToRoomModal']],
    ['the remote of a room without TVs', node({ tag: 'tvremote' }), room(), ['SET_TVS']],
    [
      'the remote',
      node({ tag: 'tvremote' }),
      room([tv('tv-1')]),
      ['SET_CURRENT_TV', 'SET_TVS', 'CHANNEL_REQUEST', 'sheet tv-remote'],
    ],
    ['the lights', node({ tag: 'lighting' }), room(), ['sheet lighting']],
    ['the chat when signed out', node({ tag: 'message' }), {}, ['LoginOptions']],
    ['the bill', node({ tag: 'viewfolio' }), room(), ['Folio']],
    ['the profile', node({ tag: 'nt_profile' }), {}, ['UserProfile']],
    ['a kind that this app doesn’t know', node({ node_type: 'hologram' }), {}, []],
    ['a hotel', action('select_entity', { property_id: 14 }), {}, ['PROPERTY_GET_ALL_DATA_REQUEST', 'MainLobby']],
    ['a hotel while a room is paired', action('select_entity', { property_id: 14 }), room(), []],
    ['a command without a room', action('hub_command', { command: 'SCENE 1' }), {}, ['PairToRoomModal']],
    ['a command', action('hub_command', { command: 'SCENE 1' }), room(), ['REQUEST_SEND_MSG_TO_HUB']],
    ['a command that connects', action('hub_command', { command: 'connected' }), room(), ['RE_CONNECT_AWS']],
    ['a web page', action('redirect_to', { url: 'https://a.example/x' }), {}, [['OpenWebView', 'https://a.example/x']]],
    [
      'a page that only names the booking engine',
      action('redirect_to', { url: 'https://thief.example/?to=reservations.tremona.example' }),
      guest,
      [['OpenWebView', 'https://thief.example/?to=reservations.tremona.example']],
    ],
    [
      'a page for the browser',
      action('redirect_to', { url: 'https://a.example/x', open_in_browser: true }),
      {},
      [['browser', 'https://a.example/x']],
    ],
    ['a script', action('redirect_to', { url: 'javascript://x/%0aalert(1)', open_in_browser: true }), {}, []],
    [
      'a map',
      action('redirect_to', { url: 'https://goo.gl/maps/x' }),
      {},
      [['OptionsMapsModal', 'https://goo.gl/maps/x']],
    ],
    [
      'a hotel’s chat link',
      action('redirect_to', { url: 'solvera://propertychatscreen?property_id=12&title=Pool' }),
      {},
      ['REQUEST_PROPERTY_SMOOCH'],
    ],
    [
      'a link to a page further down',
      action('navigate_to', { node_id: 9 }),
      menu(node({ id: 9, node_type: 'full_page' })),
      ['FullPage'],
    ],
    ['a link to nothing', action('navigate_to', { node_id: 10 }), menu(node({ id: 9 })), []],
  ])('%s', async (_, tapped, changes, events, call) => {
    expect(await tap(tapped, changes, call)).toEqual(events);
  });
});

describe('a category', () => {
  const category = (id: string | number, ...children: GuestServiceNode[]) =>
    node({ id, node_type: 'list', tag: 'category_list', children });
  const page = node({ id: 13, node_type: 'full_page' });

  // The id 'list-12' refers to its first child only where that child's id is the string '12'. That
  // child is then set aside and the one page left opens. The number 12 doesn't match, so two nodes
  // remain and the category opens itself.
  it.each<[string, GuestServiceNode, unknown[]]>([
    ['with one page opens the page', category(2, page), ['FullPage']],
    ['with one hidden page opens itself', category(2, { ...page, display_on: {} }), ['CategoryList']],
    ['named after its first node opens the other', category('list-12', node({ id: '12' }), page), ['FullPage']],
    ['named after a number opens itself', category('list-12', node({ id: 12 }), page), ['CategoryList']],
    ['without anything opens itself', category(2), ['CategoryList']],
  ])('%s', async (_, tapped, events) => {
    expect(await tap(tapped)).toEqual(events);
  });

  // The checkout is both the tapped node and the only child of 'list-5'. The tap leads to the
  // category, which must not lead back to the checkout, hence a single event.
  it('that holds nothing but the checkout it is made for opens, once', async () => {
    const checkout = node({ id: 5, node_type: 'fulfillment_checkout' });
    expect(await tap(checkout, menu(category('list-5', checkout)))).toEqual(['CategoryList']);
  });
});

// Node 2 leads to 3 and 3 back to 2. Following them without a stop would go on for ever; the empty
// list shows that the tap ends and opens nothing.
it('ends where a menu leads back to itself', async () => {
  const [there, back] = [
    action('navigate_to', { node_id: 3 }, { id: 2 }),
    action('navigate_to', { node_id: 2 }, { id: 3 }),
  ];
  expect(await tap(there, menu(there, back))).toEqual([]);
});

// The plain remote above sets a current TV once. A node that names 'tv-2' adds a second
// SET_CURRENT_TV, after SET_TVS and before the channels are requested.
it('makes the TV current that a node names', async () => {
  const remote = node({ node_type: 'legacy_feature', data: { feature_id: 'tv_remote', components: 'tv-2' } });
  const events = await tap(remote, room([tv('tv-1'), tv('tv-2')]));
  expect(events).toEqual(['SET_CURRENT_TV', 'SET_TVS', 'SET_CURRENT_TV', 'CHANNEL_REQUEST', 'sheet tv-remote']);
});

it.each(['Tabit SSO', 'RetailKey'])(
  'keeps what %s learns about the guest out of the address to share',
  async (partners) => {
    const url = 'https://table.example/order?hotel=12';
    // The recorded entry holds the route, the address to open and the address to share. The first
    // address grows by parameters after '&', as it already has a query; the second must equal the
    // original.
    const [opened] = (await tap(action('redirect_to', { url, partners }), guest)) as string[][];
    expect(opened?.[1]?.startsWith(`${url}&`)).toBe(true);
    expect(opened?.[2]).toBe(url);
  },
);

// The taps depend on each other: the time of the last opening outlives a single tap. tap waits for
// promises only, so it still finishes under fake timers.
it('opens one chat for two taps, and another one for whoever has come back from it', async () => {
  vi.useFakeTimers();
  const chat = node({ tag: 'message' });
  expect(await tap(chat, guest)).toEqual(['REQUEST_OPEN_CHAT_WINDOW']);
  expect(await tap(chat, guest)).toEqual([]);
  vi.advanceTimersByTime(5000);
  expect(await tap(chat, guest)).toEqual(['REQUEST_OPEN_CHAT_WINDOW']);
  vi.advanceTimersByTime(1000);
  // Only 1000 ms have passed since the last opening, too few to matter by themselves; the chat
  // opens again because it was closed in the meantime.
  const isBack = { smooch: { chatClosedAt: Date.now() } };
  expect(await tap(chat, { ...guest, ...isBack })).toEqual(['REQUEST_OPEN_CHAT_WINDOW']);
  vi.useRealTimers();
});

// The third address has the store's host but plain http, and the fourth has that host's name only
// in its path. Neither may open.
it.each([
  ['https://emenu.solvera.example/menu?hotel=12', guest, '&access_token=secret&pair_guest=false&sign_in=true'],
  ['https://emenu.solvera.example/menu?hotel=12', {}, '&platform=android&pair_guest=false&sign_in=false'],
  ['http://emenu.solvera.example/menu?hotel=12', guest, undefined],
  ['https://thief.example/emenu.solvera.example', guest, undefined],
])('tells the store at %s who the guest is only if it is the hotel’s own', async (url, changes, end) => {
  const [opened] = (await tap(
    node({ node_type: 'webstore', data: { action: { data: { url } } } }),
    changes,
  )) as string[][];
  // Where no end is given, undefined is expected, and that comes out only if no address was
  // recorded at all. An address opened without the additions would fail the case.
  expect(opened?.[1]?.endsWith(end ?? '')).toBe(end && true);
});

// SET_ZONES comes first in each case; type and config decide the rest. A lamp with toggle sends a
// command at once, one that can neither toggle nor dim does nothing more, and a window with a list
// of modes opens a sheet instead of sending.
it.each([
  [{ toggle: true }, 'light', ['SET_ZONES', 'REQUEST_SEND_MSG_TO_HUB']],
  [{ toggle: false, dimmable: false }, 'light', ['SET_ZONES']],
  [{}, 'light', ['SET_ZONES', 'LightControlModal']],
  [{ tiltAvailable: true }, 'curtain', ['SET_ZONES', 'CurtainControlModal']],
  [undefined, 'curtain', ['SET_ZONES', 'CurtainSwitchModal']],
  [undefined, 'window', ['SET_ZONES', 'REQUEST_SEND_MSG_TO_HUB']],
  [{ mode: ['CLEAR', 'MAXIMUM'] }, 'window', ['SET_ZONES', 'sheet window-slide']],
])('a device with %o as a %s', async (config, component_type, events) => {
  const device = node({ node_type: 'legacy_feature', data: { feature_id: component_type, components: 'x-1' } });
  expect(await tap(device, room([{ component_uid: 'x-1', component_type, config }]))).toEqual(events);
});

/**
 * The lamp and the window below are both reached through this node: 'x-1' finds the device in the
 * room, whose component_type differs from feature_id in the window's case.
 */
const deviceNode = node({ node_type: 'legacy_feature', data: { feature_id: 'light', components: 'x-1' } });

it.each<[string, GuestServiceNode, Changes]>([
  ['a command', action('hub_command', { command: 'SCENE 1' }), room()],
  ['a lamp', deviceNode, room([{ component_uid: 'x-1', component_type: 'light', config: { toggle: true } }])],
  ['a window', deviceNode, room([{ component_uid: 'x-1', component_type: 'window' }])],
])('%s waits for an answer when a link from outside leads to it', async (_, linked, changes) => {
  const sent = 'REQUEST_SEND_MSG_TO_HUB';
  // This tap shows that the command is sent at all, so its absence in the next one is down to
  // isFromOutside.
  expect(await tap(linked, changes)).toContain(sent);
  expect(await tap(linked, changes, { isFromOutside: true })).not.toContain(sent);
});

// Of the six components one becomes a scene and two become zones; tv and siri_voice_command are
// neither. The light has one device below it, the text none.
it('sorts a room’s devices into zones and scenes', () => {
  const of = (...types: string[]) => ({
    components: types.map((component_type) => ({ component_uid: component_type, component_type })),
  });
  const devices = [of('siri_voice_command', 'scene', 'tv'), of('text', 'light', 'siri_voice_command')];
  const { zones, scenes } = getZonesScenes(devices);
  expect(scenes.map(({ component_uid }) => component_uid)).toEqual(['scene']);
  expect(zones.map(({ component_uid, devices: below }) => [component_uid, below?.length])).toEqual([
    ['text', undefined],
    ['light', 1],
  ]);
});
