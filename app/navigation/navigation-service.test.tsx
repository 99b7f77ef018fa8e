/*
 * Drives the navigation service against the app's screens and reads the outcome from the root's
 * navigation state and the page. `open` starts a signed-in guest, at a link if one is given, and
 * the helpers walk the navigators in front to tell which screens and drawers show. The first case
 * needs the service without a root handle, so it must not open the app. Where a move takes effect
 * later than its call, the case waits for the outcome.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { openApp } from '#/core/testing';
import { analytics } from '#/platform/kits/analytics';
import { brandActions } from '#/property/brand-slice';
import {
  deepNavigate,
  deepReplace,
  getNavigation,
  goBack,
  navigate,
  navigateToAuth,
  navigateToBottomTab,
  openLightingControl,
  openRoomControlList,
  openTvRemoteControl,
  pop,
  replace,
  toggleLeftDrawer,
} from './navigation-service';
import { showScreens } from './testing';

interface TreeState {
  index?: number;
  routes: readonly { name: string; key?: string; params?: object; state?: TreeState }[];
  history?: readonly { type?: string }[];
}

let app: ReturnType<typeof openApp>;

async function open(link = '') {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  // Set before the app opens, so that it starts at the link; the empty default also clears what an
  // earlier case left.
  location.hash = link;
  app = openApp({ account: { info: { id: 1001, email_verified: true, role: 'guest' } } });
  await app.started();
  // A brand without the wheels, whose guests begin in the lobby.
  app.dispatch(brandActions.setBrandData({ presets: {} }));
  await showScreens(app);
}
afterEach(() => {
  cleanup();
  app?.close();
});

/** The navigators that are in front, from the root down. */
function levels(state = getNavigation()?.getRootState() as TreeState | undefined): TreeState[] {
  // A state that isn't fully set up may lack an index; its last route then counts as the one in
  // front.
  const below = state?.routes[state.index ?? state.routes.length - 1]?.state;
  return state ? [state, ...(below ? levels(below) : [])] : [];
}
const showing = (name: string) => levels().find(({ routes }) => routes.some((route) => route.name === name));
/**
 * Takes a route inside the drawer navigator, not the drawer's own id: `RoomControlList` asks about
 * the sheet, `LeftDrawerStack` about the list of controls, `MainStack` about the left menu. An
 * open drawer leaves a `drawer` entry in its navigator's history.
 */
const isDrawerOpen = (route: string) => showing(route)?.history?.some(({ type }) => type === 'drawer') ?? false;
const mainStack = () => showing('MainScreen')?.routes.map(({ name }) => name);
const placeNow = () => getNavigation()?.getCurrentRoute();

it('moves nowhere and reports nothing before the app has started', () => {
  const report = vi.spyOn(analytics, 'logScreenView');
  navigate('About');
  deepNavigate('About');
  goBack();
  toggleLeftDrawer();
  openTvRemoteControl(undefined);
  expect(report).not.toHaveBeenCalled();
});

it('goes back to a screen that is open, and tells several screens of one route apart by their keys', async () => {
  await open();
  navigate('TopListNode', { node: 1 }, 1);
  navigate('TopListNode', { node: 2 }, 2);
  navigate('About');
  expect(mainStack()).toEqual(['MainScreen', 'TopListNode', 'TopListNode', 'About']);
  // Key 1 is still open beneath, so the second list and `About` are dropped, and its params are
  // replaced.
  navigate('TopListNode', { node: 'one' }, 1);
  expect(mainStack()).toEqual(['MainScreen', 'TopListNode']);
  expect(placeNow()?.params).toEqual({ node: 'one' });

  navigate('About');
  navigate('Folio');
  navigate('About');
  expect(mainStack()).toEqual(['MainScreen', 'TopListNode', 'About']);
  // Takes off `About` and the list, which leaves the tabs with the lobby in front.
  pop(2);
  expect(placeNow()?.name).toBe('Lobby');
  navigate('UserProfile');
  expect(mainStack()).toEqual(['MainScreen']);
});

it('opens a room-control sheet from any handle, later when the handle lies within the drawers', async () => {
  await open();
  openRoomControlList(getNavigation());
  // The root has no drawers around it, so the sheet is found through the main stack and opens
  // without delay.
  openTvRemoteControl(getNavigation());
  expect(showing('RoomControlList')?.routes[0]?.params).toMatchObject({ drawerName: 'tv-remote' });
  expect(isDrawerOpen('RoomControlList')).toBe(true);
  // Closes just the topmost drawer: the sheet goes and the list beneath stays open.
  goBack();
  expect(isDrawerOpen('RoomControlList')).toBe(false);
  expect(isDrawerOpen('LeftDrawerStack')).toBe(true);

  // A handle with the drawer as its parent takes the delayed way: params are set at once, opening
  // follows after 200 ms. `handles` is read only when `getParent` is called, by which time it is
  // filled.
  const inside = { getParent: (id?: string) => handles.get(id ?? '') };
  const handles = new Map([['RoomControl', { setParams: vi.fn(), openDrawer: vi.fn() }]]);
  openLightingControl(inside);
  const drawer = handles.get('RoomControl');
  expect(drawer?.setParams).toHaveBeenCalledWith({
    drawerName: 'lighting',
    nodeTag: '',
    timeStampOpen: expect.any(Number),
  });
  expect(drawer?.openDrawer).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(drawer?.openDrawer).toHaveBeenCalled());
});

it('finds the drawers of a fresh signed-in tree, beneath which nothing is left of the one before', async () => {
  await open();
  navigateToAuth('LoginOptions');
  deepReplace('About');
  await vi.waitFor(() => expect(placeNow()?.name).toBe('About'));
  toggleLeftDrawer();
  expect(isDrawerOpen('MainStack')).toBe(true);
  toggleLeftDrawer();
  expect(isDrawerOpen('MainStack')).toBe(true);
  openRoomControlList(getNavigation());
  expect(isDrawerOpen('LeftDrawerStack')).toBe(true);
  // One root route means that the sign-in and the signed-in tree under it are both gone.
  expect(levels()[0]?.routes).toHaveLength(1);
});

const isReachable = (element: HTMLElement | null): boolean =>
  !element || (!element.inert && isReachable(element.parentElement));

it('keeps the keyboard out of a tab that is not in front', async () => {
  await open();
  const inLobby = document.activeElement;
  navigateToBottomTab('MessageList');
  await vi.waitFor(() => expect(document.activeElement).not.toBe(inLobby));
  const inMessages = document.activeElement as HTMLElement;
  expect(isReachable(inMessages)).toBe(true);
  navigateToBottomTab('MainLobby');
  await vi.waitFor(() => expect(isReachable(inMessages)).toBe(false));
});

it.each([
  ['viewfolioscreen', 'Folio'],
  ['profilescreen', 'UserProfile'],
])('starts at the link "%s", takes it out of the address bar, and knows a way back', async (link, name) => {
  await open(link);
  expect(placeNow()?.name).toBe(name);
  expect(location.hash).toBe('');
  goBack();
  await vi.waitFor(() => expect(placeNow()?.name).toBe('Lobby'));
});

it('opens a link while the app runs', async () => {
  await open();
  location.hash = 'hotelscreen/5/6/14';
  await app.until(({ property }) => String(property.info?.id) === '14');
  expect(placeNow()?.name).toBe('Lobby');
  expect(screen.getByRole('tab', { name: 'My Stay', selected: true })).toBeTruthy();
});

// The third case opens a card of the same route, so closing by route name, or whatever is on top,
// would take the wrong one.
it.each([
  ['a screen', () => navigate('About'), () => placeNow()?.name === 'About'],
  ['another card', () => navigate('PairToRoomModal'), () => placeNow()?.name === 'PairToRoomModal'],
  ['another message', () => navigate('ErrorModal', { buttonName: 'Done' }), () => screen.queryByText(/done/i)],
  ['nothing', () => {}, () => placeNow()?.name === 'Lobby'],
])('closes the card that was answered, not what its answer leads to: %s', async (_, onPressFirstButton, isThere) => {
  await open();
  navigate('ErrorModal', { buttonName: 'Go on', onPressFirstButton });
  fireEvent.click(await screen.findByRole('button', { name: /go on/i }));
  await vi.waitFor(() => {
    expect(isThere()).toBeTruthy();
    expect(screen.queryByText(/go on/i)).toBeNull();
  });
  expect(isThere()).toBeTruthy();
});

/**
 * The last two differ in what lies beneath: `navigateToAuth` puts the sign-in over the signed-in
 * tree, `replace` puts it in that tree's place.
 */
const standpoints: [string, () => void][] = [
  ['the lobby', () => {}],
  ['a page', () => navigate('About')],
  ['a card', () => navigate('PairToRoomModal')],
  ['another tab', () => navigateToBottomTab('MessageList')],
  ['the sign-in', () => navigateToAuth('EmailLogin')],
  ['the sign-in alone', () => replace('Auth', { screen: 'EmailLogin' })],
];

it.each(standpoints)('finds every screen by its name from %s', async (_, goThere) => {
  await open();
  for (const name of ['LoginOptions', 'Folio', 'Lobby', 'MessageList', 'LanguageModal', 'FullPage', 'BrandListNode']) {
    // Repeated for each name, to start from the same standpoint; for the lobby it does nothing, so
    // there each later name is sought from the screen before.
    goThere();
    // Without this wait the check below could be met by a screen that was already in front.
    await vi.waitFor(() => expect(placeNow()?.name).not.toBe(name));
    navigate(name, { node: { id: 7 } });
    await vi.waitFor(() => expect(placeNow()).toMatchObject({ name, params: { node: { id: 7 } } }));
  }
});

it('leads back from the sign-in to the hotel where it was asked for', async () => {
  await open('loginscreen');
  deepNavigate('MainScreen', { screen: 'MainLobby' });
  await vi.waitFor(() => expect(placeNow()?.name).toBe('Lobby'));
  navigate('TopListNode', { node: { id: 7 } });
  // The key tells this very screen from a new one of the same name, so going back must not have
  // rebuilt it.
  const hotel = placeNow()?.key;
  navigate('LoginOptions');
  fireEvent.click(await screen.findByRole('button', { name: 'Back' }));
  await vi.waitFor(() => expect(placeNow()?.key).toBe(hotel));
});

it('opens a tab in a fresh signed-in tree', async () => {
  await open('loginscreen');
  deepReplace('Home');
  await vi.waitFor(() => expect(placeNow()?.name).toBe('BrandHome'));
});
