/*
 * Drives the whole TV drawer through a real store and checks the commands that its keys send to
 * the room. open() seeds the state with one TV of a given layout, renders the drawer and returns
 * helpers; pressAll() then turns the keys in sight into lines such as 'Up: KEYPAD UP', to be
 * compared with the expected ones. Time is faked, so a test must move the clock itself to get past
 * the 200 ms pause between presses and the waiting of digit entry.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore, type UnknownAction } from 'redux';
import { reportLayouts } from '#/core/layout-testing';
import { type RootState, reducers } from '#/core/state/root';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import { hubActions } from '#/hub/hub-slice';
import type { DrawerProps } from '#/navigation/screen-props';
import { TvControl } from './TvControl';

/**
 * vi.mock is lifted above the imports, so the object its factory reads must be hoisted too.
 * isConnected looks at isUp on each call, which lets a test cut the link halfway.
 */
const link = vi.hoisted(() => ({ isUp: true }));
vi.mock('#/hub/hub-client', async (original) => ({ ...(await original<object>()), isConnected: () => link.isUp }));

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const drawer = {
  navigation: { getParent() {}, getState: () => ({ routes: [] }), goBack: vi.fn() },
  state: { routes: [] },
} as unknown as DrawerProps;

beforeEach(() => {
  vi.useFakeTimers();
  reportLayouts();
});
afterEach(() => {
  setMockStore(undefined);
  vi.useRealTimers();
});

const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

/** Opens the remote of a room with one TV of the layout, and keeps what is sent. */
function open(remote_layout: unknown, presets?: object) {
  const config = {
    remote_layout,
    streaming: [{ source: 'CAST', title: 'Cast' }],
    sources: [{ source: 'HDMI1', title: 'Console' }],
  };
  const components = [{ component_type: 'tv', component_uid: 'tv-7', name: 'Bedroom', config }];
  const room = { devices: [{ components }] };
  const state = stateWith({
    property: { presets: presets as Record<string, unknown> | undefined },
    pairingRoom: { info: { room } },
    hub: { currentTv: { key: 'tv-7', label: 'Bedroom', config } },
  });
  const sent: string[] = [];
  // createStore first calls the reducer without a state, so the default value seeds the store.
  // Later actions pass here on their way to the real reducers, and those with a hubMsg are noted
  // in order.
  const store = createStore((before: RootState = state, action: UnknownAction) => {
    if ('hubMsg' in action) sent.push(String(action.hubMsg));
    return reducers(before, action);
  });
  setMockStore(store);
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Provider store={store}>
        <TvControl {...drawer} />
      </Provider>
    </SafeAreaProvider>,
  );
  pass(0);
  // splice empties sent in place and hands over what opening alone has sent, so that tests find
  // only the results of their own presses in it.
  const told = sent.splice(0);
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  const hear = (command: string) => act(() => store.dispatch(hubActions.mergeTvState(command)));
  return { sent, told, press, hear };
}

/** Presses every key in sight and tells what the room was sent, without the TV's own key. */
function pressAll({ sent }: ReturnType<typeof open>) {
  // Digits is left out because pressing it would swap the keys while the list is being walked.
  const keys = screen.getAllByRole('button').filter((key) => key.getAttribute('aria-label') !== 'Digits');
  return keys.flatMap((key) => {
    pass(200);
    fireEvent.click(key);
    const name = key.getAttribute('aria-label');
    // A key that sends nothing adds no line, and one that sends twice adds two. 'KEYPAD tv-7 UP'
    // from the key Up becomes 'Up: KEYPAD UP'.
    return sent.splice(0).map((command) => `${name}: ${command.replace(' tv-7', '')}`);
  });
}

const arrows = (ok: string) => ['Up: KEYPAD UP', 'Left: KEYPAD LEFT', ok, 'Right: KEYPAD RIGHT', 'Down: KEYPAD DOWN'];
const volume = ['Volume up: VOLUME UP', 'Volume down: VOLUME DOWN'];
const channel = ['Channel up: CHANNEL UP', 'Channel down: CHANNEL DOWN'];
const colors = ['Red: KEYPAD RED', 'Green: KEYPAD GREEN', 'Yellow: KEYPAD YELLOW', 'Blue: KEYPAD BLUE'];
/**
 * No power state is reported in the table test, so the key asks for ON, and does so again on later
 * passes, since a press alone doesn't flip it.
 */
const power = 'Tv Power: POWER ON';
const input = 'Input: KEYPAD INPUT';
const mute = 'Mute: MUTE ON';
const stream = 'Cast: INPUT CAST';
const media = [
  'Rewind: KEYPAD REWIND',
  'Play or pause: KEYPAD PLAY',
  'Stop: KEYPAD STOP',
  'Fast forward: KEYPAD FORWARD',
];

const razuve = {
  header: ['Tv Power: POWER TOGGLE', input],
  corners: ['Menu: KEYPAD MENU', 'Guide: KEYPAD GUIDE', 'Movies: KEYPAD MOVIES', 'Back: KEYPAD RETURN'],
  pad: arrows('OK: KEYPAD ENTER'),
  hand: [...volume, 'Mute: KEYPAD MUTE', ...channel],
  digits: ['CC: KEYPAD CC', 'Last: KEYPAD RETURN'],
};
const zazad = {
  header: [power],
  corners: ['Guide: KEYPAD GUIDE', 'TV: KEYPAD TV', 'Menu: KEYPAD MENU', 'Back: KEYPAD BACK'],
  pad: arrows('OK: KEYPAD OK'),
  hand: [...volume, mute, ...channel],
  extras: [...colors, ...media],
  digits: ['CC: KEYPAD CC', 'Last: KEYPAD LAST'],
};
const heroAppsAmp = {
  header: [power, input],
  corners: [stream, 'Menu: KEYPAD HOME', 'Back: KEYPAD BACK'],
  pad: arrows('OK: KEYPAD ENTER'),
  hand: channel,
};

// Leaving out extras or digits means that the remote has no such tab or key. An empty digits list,
// as for MVI, means that the Digits key is there but opens nothing beyond the numbers.
it.each<[string, Partial<Record<'header' | 'corners' | 'pad' | 'hand' | 'extras' | 'digits', string[]>>]>([
  ['Razuve', razuve],
  ['lg', razuve],
  [
    'ACENTIC',
    {
      ...razuve,
      corners: ['Guide: KEYPAD GUIDE', 'Movies: KEYPAD MOVIES', 'Menu: KEYPAD MENU', 'Back: KEYPAD RETURN'],
      extras: [...colors, 'Play: KEYPAD PLAY', 'Pause: KEYPAD PAUSE', 'Wakeup: KEYPAD WAKEUP', 'Exit: KEYPAD EXIT'],
    },
  ],
  [
    'SONIFI',
    {
      header: [power, input],
      corners: ['Menu: KEYPAD MENU', 'Guide: KEYPAD GUIDE', 'Back: KEYPAD RETURN', 'Exit: KEYPAD EXIT'],
      pad: arrows('SELECT: KEYPAD ENTER'),
      hand: [...volume, mute, ...channel],
      extras: [
        'Info: KEYPAD INFO',
        'Rewind: KEYPAD REWIND',
        'Play or pause: KEYPAD PLAY',
        'Fast forward: KEYPAD FORWARD',
      ],
      digits: [],
    },
  ],
  [
    'HEROAPPS',
    {
      header: [power, input],
      corners: ['Source: KEYPAD SOURCE', 'Menu: KEYPAD HOME', 'Back: KEYPAD BACK'],
      pad: arrows('OK: KEYPAD ENTER'),
      hand: [...volume, mute, ...channel],
      extras: [
        ...colors,
        'Rewind: KEYPAD REWIND',
        'Play: KEYPAD PLAY',
        'Fast forward: KEYPAD FORWARD',
        'Pause: KEYPAD PAUSE',
      ],
      digits: ['Prev: KEYPAD PREV', 'NEXT: KEYPAD NEXT'],
    },
  ],
  ['HEROAPPS_AMP', heroAppsAmp],
  ['HEROAPPS_VEYLA', { ...heroAppsAmp, header: [power], hand: [...volume, mute, ...channel] }],
  ['HEROAPPS_AMP_VEYLA', { ...heroAppsAmp, header: [power] }],
  [
    'MVI',
    {
      header: [power, 'Menu: KEYPAD MENU'],
      pad: arrows('OK: KEYPAD OK'),
      hand: [...volume, mute, ...channel],
      digits: [],
    },
  ],
  ['ZAZAD', zazad],
  ['ZAZAD_RUVEL', { ...zazad, corners: zazad.corners.map((key) => key.replace('TV:', 'Movies:')) }],
  [
    'ALGARDATA',
    {
      header: [power, input],
      corners: ['Guide: KEYPAD GUIDE', 'Home: KEYPAD HOME'],
      pad: arrows('OK: KEYPAD ENTER'),
      hand: [...volume, mute, ...channel],
      digits: [],
    },
  ],
])('each key of the remote for %s sends its command, once', (layout, expected) => {
  const { header = [], corners = [], pad = [], hand = [], extras, digits } = expected;
  const inputs = ['Console: INPUT HDMI1'];
  const remote = open(layout, {});
  expect(remote.told).toEqual(layout === 'ACENTIC' ? [] : ['QUERY']);
  // Buttons are found in document order, so this checks their order as well as their commands.
  expect(pressAll(remote)).toEqual([...header, ...corners, ...pad, ...hand, ...inputs]);

  const extrasTab = screen.queryByRole('tab', { name: 'EXTRAS' });
  expect(Boolean(extrasTab)).toBe(Boolean(extras));
  if (extrasTab) {
    fireEvent.click(extrasTab);
    expect(pressAll(remote)).toEqual([...header, ...(extras ?? []), ...hand, ...inputs]);
  }

  expect(Boolean(screen.queryByRole('button', { name: 'Digits' }))).toBe(Boolean(digits));
  if (digits) {
    remote.press('Digits');
    // Number commands are dropped by their ending, a space and then digits. 'Console: INPUT HDMI1'
    // stays, because its digit follows a letter.
    expect(pressAll(remote).filter((sent) => !/ \d+$/.test(sent))).toEqual([...header, ...digits, ...hand, ...inputs]);
  }
});

it('keys that tell what the TV does follow it, and ask for the opposite', () => {
  const { sent, press, hear } = open('SONIFI', {});
  hear('POWER tv-7 ON');
  hear('MUTE tv-7 ON');
  press('Tv Power');
  pass(200);
  press('Unmute');
  pass(200);
  // No report says that the mute has ended, yet the key is called Mute again after Volume up. The
  // press of Mute follows without a pause, so it sends nothing and the list ends with VOLUME.
  press('Volume up');
  press('Mute');
  expect(sent).toEqual(['POWER tv-7 OFF', 'MUTE tv-7 OFF', 'VOLUME tv-7 UP']);

  hear('MUTE tv-7 ON');
  link.isUp = false;
  press('Volume up');
  expect(screen.getByRole('button', { name: 'Unmute' })).toBeDefined();
  link.isUp = true;
});

it.each([
  ['RAZUVE', 'KEYPAD'],
  ['SONIFI', 'KEYPAD'],
  ['MVI', 'CHANNEL'],
])('digits on %s make one number, also while the room reports something else', (layout, verb) => {
  const { sent, press, hear } = open(layout);
  // A report after each digit changes the store in the middle of a number, which must not lose the
  // digits typed so far.
  const type = (digits: string) => {
    for (const digit of digits) {
      press(digit);
      pass(100);
      hear('MUTE tv-7 ON');
    }
  };
  press('Digits');
  type('105');
  type('42');
  // After five digits in 500 ms, 105 has gone out and 42 still waits; the two quiet seconds below
  // send it.
  expect(sent).toEqual([`${verb} tv-7 105`]);
  pass(2000);
  expect(sent.splice(0)).toEqual([`${verb} tv-7 105`, `${verb} tv-7 42`]);
  pass(5000);
  expect(sent).toEqual([]);
});

// A missing or null setting counts as yes, while false and the text 'true' both hide a key, so two
// such settings leave 5 - 2 = 3. Without presets none of the five shows.
it.each([
  [{}, 5],
  [{ app_feature_tvremote_menu: null, app_feature_epg_data: true }, 5],
  [{ app_feature_tvremote_menu: 'true', app_feature_epg_data: false }, 3],
  [undefined, 0],
])('with the presets %j the hotel shows %i of five keys', (presets, shown) => {
  open('RAZUVE', presets);
  const keys = ['Input', 'Menu', 'Guide', 'Movies', 'Back'].filter((name) => screen.queryByRole('button', { name }));
  expect(keys).toHaveLength(shown);
});

// A layout that is missing or no text, such as 5, still gets a remote, but an unknown name gets
// none. Plain objects inherit '__proto__', so a bare lookup by name would find something there.
it.each([
  [undefined, true],
  [null, true],
  [5, true],
  ['SOMETHING_NEW', false],
  ['__proto__', false],
])('the layout %j has a remote: %s', (layout, hasRemote) => {
  open(layout);
  expect(Boolean(screen.queryByRole('button', { name: 'OK' }))).toBe(hasRemote);
});
